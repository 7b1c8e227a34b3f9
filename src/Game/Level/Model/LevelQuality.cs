namespace Code.Logic;

/// <summary>Which of a level's backgrounds are shown.</summary>
public enum LevelQuality
{
    Default,
    High,
}
