using SkiaSharp;

namespace Code.UI.Look;

/// <summary>
/// A rectangle in the measures of the design: from its upper left corner, x to the right and y downwards. Written as
/// (left, top, width, height), or around a point.
/// </summary>
public readonly record struct Place(float Left, float Top, float Width, float Height)
{
    public float Right => Left + Width;
    public float Bottom => Top + Height;
    public float MidX => Left + Width / 2;
    public float MidY => Top + Height / 2;

    public static Place Around(float x, float y, float width, float height) => new(x - width / 2, y - height / 2, width, height);

    /// <summary>Smaller by so much on every side.</summary>
    public Place Inset(float x, float y) => new(Left + x, Top + y, Width - 2 * x, Height - 2 * y);

    public static implicit operator Place((float Left, float Top, float Width, float Height) box) =>
        new(box.Left, box.Top, box.Width, box.Height);

    // Drawings say in Skia's rectangles where their content belongs.
    public static implicit operator Place(SKRect box) => new(box.Left, box.Top, box.Width, box.Height);

    public static implicit operator SKRect(Place place) => SKRect.Create(place.Left, place.Top, place.Width, place.Height);
}
