namespace Code.Analytic;

/// <summary>Saved counts of won levels: all of them, and those played with everything twice or without colours.</summary>
public sealed class PersistentData
{
    public int LevelCompleteCount,
        DoubleLevelCompleteCount,
        BWLevelCompleteCount;
}
