namespace Roamly.Illustration;

/// <summary>How somebody has set a thing right at its hiding place, after a look at it. Every direction is as the player sees it.</summary>
/// <param name="Right">By how many pixels of the picture it is moved.</param>
/// <param name="Down">The same downwards.</param>
/// <param name="Turn">How far it is turned clockwise, in degrees.</param>
/// <param name="Size">How many times as large it is.</param>
/// <param name="IsFlipped">Whether it looks the other way.</param>
/// <param name="IsHeld">Whether somebody or something holds it: then it does not lie flat, and casts no shadow.</param>
/// <param name="IsInFront">Whether it is in front of all that would hide it.</param>
public sealed record Nudge(
    int Right = 0,
    int Down = 0,
    int Turn = 0,
    float Size = 1,
    bool IsFlipped = false,
    bool IsHeld = false,
    bool IsInFront = false
)
{
    /// <summary>Nobody has changed anything.</summary>
    public static readonly Nudge None = new();

    /// <summary>The spot as this thing finds it.</summary>
    /// <param name="isMirrored">Whether the player sees the picture mirrored.</param>
    public HidingSpot At(HidingSpot spot, bool isMirrored = false) =>
        spot with
        {
            Foot = spot.Foot + new SKPoint(isMirrored ? -Right : Right, Down),
            Surface = IsHeld ? Surface.Held : spot.Surface,
            Cover = IsInFront ? null : spot.Cover,
            Hidden = IsInFront ? Silhouette.Empty : spot.Hidden,
        };
}
