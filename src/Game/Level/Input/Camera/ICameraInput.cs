namespace Code.Core.Input;

/// <summary>The player's hold on the camera.</summary>
public interface ICameraInput
{
    /// <summary>While it is held, the camera ignores the player.</summary>
    SharedLock Lock { get; }
}
