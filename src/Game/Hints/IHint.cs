namespace Code.Core;

/// <summary>Something that helps the player to find items. Whether it may be used, and who pays, is decided elsewhere.</summary>
public interface IHint
{
    /// <summary>Its effect is still going on.</summary>
    bool IsActive { get; }

    void Use();
}

/// <summary>The magnifier of a level.</summary>
public interface IFocusHint : IHint;

/// <summary>The magnet of a level.</summary>
public interface IMagnetHint : IHint;

/// <summary>What gives a level more time.</summary>
public interface ITimerHint : IHint;
