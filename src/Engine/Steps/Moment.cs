namespace Roamly.Engine;

/// <summary>The places in a frame at which waiting steps go on.</summary>
public enum Moment
{
    /// <summary>At the very beginning.</summary>
    FixedStep,

    /// <summary>After all components have been updated.</summary>
    Update,

    /// <summary>When everything has moved, before the layout.</summary>
    EndOfFrame,
}
