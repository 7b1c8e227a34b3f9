namespace Code.Logic;

/// <summary>What others may know of the camera of a level.</summary>
public interface ICameraReader
{
    /// <summary>Raised once, when the camera has its first size.</summary>
    event Action? CompleteInitialize;

    /// <summary>Half the height of what is seen, in units of the world.</summary>
    float GetZoom();

    bool IsInitialize();
}
