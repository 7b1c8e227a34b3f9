namespace Code.Core;

/// <summary>Tells whether the player taps right or wrong.</summary>
public interface ICoreObserver
{
    event Action? RightClick;

    /// <summary>With the point of the screen.</summary>
    event Action<Vector3>? MissClick;
}
