namespace Roamly.Game.Content.Files;

/// <summary>A point of a picture, in its pixels, from the upper left.</summary>
public readonly record struct PixelPoint(int X, int Y);

/// <summary>A part of a picture, in its pixels, from the upper left.</summary>
public readonly record struct PixelRect(int X, int Y, int Width, int Height);

/// <summary>A sprite on an atlas. The pivot is the point of it that stands where the sprite is put, counted from its corner.</summary>
public readonly record struct SpritePart(PixelRect Area, PixelPoint Pivot);

/// <summary>Scenery in front of an item, cut from the picture: its part of the atlas, and its upper left corner in the picture.</summary>
public readonly record struct CoverPart(PixelRect Area, PixelPoint Corner);
