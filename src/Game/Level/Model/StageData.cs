namespace Code.Core.GamePart;

/// <summary>One stage of a level that is played in stages.</summary>
public sealed class StageData
{
    /// <summary>Items of each kind.</summary>
    public int ItemCount;

    /// <summary>Kinds of items.</summary>
    public int PackCount;
}
