namespace Code.Data;

/// <summary>What is remembered of one level. The modes that play known levels keep lists of the same record.</summary>
public sealed class ProgressData
{
    /// <summary>The level's <see cref="LevelDescriptor.ID"/>.</summary>
    public string ID = "";

    /// <summary>Won at least once.</summary>
    public bool Complete;

    public bool Unlock;

    /// <summary>Misses and hints of the play under way.</summary>
    public int ErrorCount,
        HintCount,
        NotFreeHintCount;

    /// <summary>The pass through the level order in which it was last won, from 1.</summary>
    public int Loop;

    /// <summary>Seconds spent in the play under way.</summary>
    public double Time;

    /// <summary>Seconds on the level's clock.</summary>
    public double EndTime;

    public int Life;

    /// <summary>Identifiers of the items found in the play under way.</summary>
    public List<string> FindItem = [];

    public LevelPackDataSave PackData = new();
}
