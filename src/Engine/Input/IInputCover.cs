using System.Numerics;

namespace Roamly.Engine;

/// <summary>What lies over the world and takes taps for itself: the interface.</summary>
public interface IInputCover
{
    /// <summary>Whether a part that takes hits lies at this point of the canvas.</summary>
    bool Covers(Vector2 point);
}
