using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>How a part of the interface is shown.</summary>
public enum ArtState
{
    Normal,
    Pressed,
    Disabled,
}

/// <summary>
/// A drawing made by code: panel, button, icon, words. It is printed once for the size in pixels in which it shows. Equal ones
/// must print alike, for prints are kept by value: make it a record.
/// </summary>
public interface IArtwork
{
    /// <summary>Its natural size in units of the canvas.</summary>
    Vector2 Size { get; }

    /// <summary>Draws it in this size and detail. Any thread may ask.</summary>
    Print Print(float pixelsPerUnit, Vector2 size, ArtState state);
}

/// <summary>
/// A finished image of an artwork. <paramref name="Target"/> is where it belongs, in pixels from the upper left corner of the
/// artwork's rectangle, y downwards; <paramref name="Middle"/> is the part that is stretched to fill it, if any.
/// </summary>
public sealed record Print(SKImage Image, SKRect Target, SKRectI? Middle = null) : IDisposable
{
    SKRegion? _outlines;

    /// <summary>Where the image changes when it moves by a pixel, in its own pixels.</summary>
    internal SKRegion Outlines => _outlines ??= Engine.Outlines.Of(Image);

    public void Dispose()
    {
        Image.Dispose();
        _outlines?.Dispose();
    }

    /// <summary>The same image for other pixels.</summary>
    internal Print Stretched(float by) =>
        this with
        {
            Target = new(Target.Left * by, Target.Top * by, Target.Right * by, Target.Bottom * by),
        };
}
