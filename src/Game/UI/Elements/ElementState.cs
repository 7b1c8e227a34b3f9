namespace Code.UI.Differences.Data;

/// <summary>How a level stands in a list of levels that open one after the other.</summary>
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
