using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// The canvas on which the whole game lives: always 1920 units high and as wide as the window's shape asks. All that is read or
/// pressed lies in its middle column; a wider window uncovers more around it. The origin is at the lower left.
/// </summary>
public sealed class Screen
{
    public const float Height = 1920,
        Column = 1080,
        Widest = 4640;

    const float UsualDpi = 100;

    float _pixelDpi;

    /// <summary>Raised when the canvas or its resolution has changed.</summary>
    public event Action? Resized;

    /// <summary>The width in units: from 1080 to 4640.</summary>
    public float Width { get; private set; } = Column;

    public Vector2 Size => new(Width, Height);

    /// <summary>The middle column.</summary>
    public Box SafeArea => new((Width - Column) / 2, 0, Column, Height);

    /// <summary>How many pixels of the window one unit is.</summary>
    public float PixelsPerUnit { get; private set; } = 1;

    /// <summary>Units in an inch of the display; 100 pixels if the display does not say.</summary>
    public float Dpi => (_pixelDpi > 0 ? _pixelDpi : UsualDpi) / PixelsPerUnit;

    /// <summary>The canvas in pixels of the window, from its upper left corner. What lies around it stays dark.</summary>
    public Box Pixels { get; private set; } = new(0, 0, Column, Height);

    /// <summary>Fits the canvas into a window of this many pixels.</summary>
    public void Resize(int width, int height, float dpi = 0)
    {
        var before = (Pixels, _pixelDpi);
        _pixelDpi = dpi;
        PixelsPerUnit = MathF.Max(.01f, MathF.Min(height / Height, width / Column));
        Width = Math.Clamp(width / PixelsPerUnit, Column, Widest);
        var size = new Vector2(Width, Height) * PixelsPerUnit;
        Pixels = new((new Vector2(width, height) - size) / 2, size);
        if (before != (Pixels, _pixelDpi))
            Resized?.Invoke();
    }

    /// <summary>From a pixel of the window, counted from its upper left corner, to the canvas.</summary>
    public Vector2 FromPixel(Vector2 pixel)
    {
        var inside = (pixel - Pixels.Min) / PixelsPerUnit;
        return new(inside.X, Height - inside.Y);
    }

    /// <summary>From a point of the canvas to the pixel of the window.</summary>
    public Vector2 ToPixel(Vector2 point) => Pixels.Min + new Vector2(point.X, Height - point.Y) * PixelsPerUnit;
}
