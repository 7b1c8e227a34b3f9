namespace Code.Logic;

/// <summary>Tells whether things are drawn larger, for players who see them badly.</summary>
public interface IReadOnlyBigScale
{
    event Action<bool>? OnStateChanged;

    /// <summary>How much larger they are now: 1 while it is off.</summary>
    float Scale { get; }

    bool IsActive { get; }
}

/// <summary>Switches it.</summary>
public interface IBigScale : IReadOnlyBigScale
{
    void SetActive(bool isActive);
}
