namespace Code.UI.Differences.Data;

/// <summary>How a level stands in the list of all levels with differences.</summary>
public enum ElementState
{
    None = 0,

    /// <summary>It can be played.</summary>
    Default = 1,
    Complete = 2,
    Lock = 3,
    Develop = 4,
    Reward = 5,
}
