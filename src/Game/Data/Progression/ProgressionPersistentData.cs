namespace Code.Data;

/// <summary>The order of levels that the player is in the middle of.</summary>
public sealed class ProgressionPersistentData
{
    /// <summary>The levels' UIDs, as the player plays them.</summary>
    public List<string> Progression { get; set; } = [];

    /// <summary>The levels' IDs at the same places.</summary>
    public List<string> ProgressionIds { get; set; } = [];

    /// <summary>The configured order from which it was made.</summary>
    public List<string> OriginalProgression { get; set; } = [];
}
