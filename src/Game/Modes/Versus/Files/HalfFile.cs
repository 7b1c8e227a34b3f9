using System.Numerics;

namespace Roamly.Game.Content.Files;

/// <summary>
/// Half of a place, for the sheet of a match: the upper left one, or the lower right one, which brings the band between them. No
/// picture is stored for it, as it shows a part of one that is there. Hiding places are named by their numbers in it.
/// </summary>
/// <param name="Picture">The key of the <see cref="PictureFile"/>.</param>
/// <param name="Corner">Where the sheet's upper left corner lies in the picture: the same for both halves of a place.</param>
/// <param name="Points">Where things may lie in every match.</param>
/// <param name="Variants">More of them. A match takes one of these lists.</param>
public sealed record HalfFile(
    string Picture,
    PixelPoint Corner,
    bool IsUpper,
    IReadOnlyList<int> Points,
    IReadOnlyList<IReadOnlyList<int>> Variants
)
{
    /// <summary>The kinds of matches that would hardly be seen at some of these points, by the number of the place.</summary>
    public IReadOnlyDictionary<int, IReadOnlyList<string>> Unfit { get; init; } = new Dictionary<int, IReadOnlyList<string>>();

    /// <summary>The sheet, in pixels.</summary>
    public const int Width = 3072,
        Height = 2013;

    /// <summary>The band from the lower left to the upper right corner.</summary>
    public const int Band = 40;

    /// <summary>Pixels in one unit of the world.</summary>
    public const float PixelsPerUnit = 100;

    public static Vector2 SizeInWorld => new Vector2(Width, Height) / PixelsPerUnit;

    /// <summary>Where the border between the halves crosses a row of the sheet.</summary>
    public static float BorderAt(float row) => Width * (1 - row / Height);

    /// <summary>A place of the picture in the world: the middle of the sheet is at the origin, and y points up.</summary>
    public Vector2 InWorld(float x, float y) =>
        new Vector2(x - Corner.X - Width / 2f, Corner.Y + Height / 2f - y) / PixelsPerUnit;
}
