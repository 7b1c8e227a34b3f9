namespace Roamly.Game.Content.Files;

/// <summary>A point of a picture, in its pixels, from the upper left.</summary>
public readonly record struct PixelPoint(int X, int Y);

/// <summary>A part of a picture, in its pixels, from the upper left.</summary>
public readonly record struct PixelRect(int X, int Y, int Width, int Height);

/// <summary>
/// A sprite on an atlas. The pivot is the point of it that stands where the sprite is put, counted from its corner.
/// </summary>
public readonly record struct SpritePart(PixelRect Area, PixelPoint Pivot);

/// <summary>
/// Scenery in front of an item. It is a piece of the picture itself, so only its shape is stored: its part of the picture's
/// shapes, and its upper left corner in the picture.
/// </summary>
public readonly record struct CoverPart(PixelRect Area, PixelPoint Corner);
