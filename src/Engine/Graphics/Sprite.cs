using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Distances from the edges of a sprite, in pixels. What lies between them is stretched when the sprite is sliced.
/// </summary>
public readonly record struct Border(float Left, float Bottom, float Right, float Top);

/// <summary>A part of a texture as it stands in the world or in the interface.</summary>
/// <param name="texture">Where its pixels are.</param>
/// <param name="part">Its rectangle in pixels, from the upper left corner, or none for the whole texture.</param>
/// <param name="pixelsPerUnit">How many pixels are one unit of the world.</param>
/// <param name="pivot">
/// The point that lies at the object's position, in shares from the lower left corner; the middle if none.
/// </param>
public sealed class Sprite(
    Texture texture,
    Box? part = null,
    float pixelsPerUnit = 100,
    Vector2? pivot = null,
    Border border = default
)
{
    public Texture Texture { get; } = texture;
    public Box Part { get; } = part ?? new(Vector2.Zero, texture.Size);
    public float PixelsPerUnit { get; } = pixelsPerUnit;
    public Vector2 Pivot { get; } = pivot ?? new(.5f);
    public Border Border { get; } = border;

    /// <summary>Its natural size in units.</summary>
    public Vector2 Size => Part.Size / PixelsPerUnit;

    internal SKRect Source => new(Part.Min.X, Part.Min.Y, Part.Max.X, Part.Max.Y);
}
