using System.Numerics;
using System.Text;
using Roamly.Engine;

namespace Roamly.Game.Content.Files;

/// <summary>
/// One level: where it plays, and what is hidden there. All places are pixels of the whole picture, from its
/// upper left, also where the level shows only a part of it; <see cref="InWorld"/> turns them into places of the world.
/// </summary>
/// <param name="Picture">The key of the <see cref="PictureFile"/>.</param>
/// <param name="Part">The part of it that the level shows.</param>
/// <param name="Bounds">The part in which the camera begins its limits; usually a small box in the middle.</param>
/// <param name="Atlas">The key of the image that holds the sprites of its items.</param>
/// <param name="Collection">The key of the collection with the level's own kinds.</param>
/// <param name="Later">Where the game puts whatever it deals while it runs.</param>
/// <param name="Harder">Where some of the items would be harder to find.</param>
public sealed record LevelFile(
    string ID,
    string Picture,
    PixelRect Part,
    PixelRect Bounds,
    string Atlas,
    string Collection,
    IReadOnlyList<LevelItem> Items,
    LaterRounds Later,
    IReadOnlyList<HarderPlace>? Harder = null
)
{
    /// <summary>What becomes of things that are found.</summary>
    public FoundThings Found { get; init; }

    /// <summary>Picture pixels in one unit of the world.</summary>
    public const float PixelsPerUnit = 100;

    /// <summary>A place of the picture in the world: the middle of the level's part is at the origin, and y points up.</summary>
    public Vector2 InWorld(float x, float y) =>
        new Vector2(x - Part.X - Part.Width / 2f, Part.Y + Part.Height / 2f - y) / PixelsPerUnit;
}

/// <summary>How a thing shows that it is found.</summary>
public enum FoundThings
{
    /// <summary>It leaves the picture.</summary>
    Leave,

    /// <summary>It stays and glints.</summary>
    Glint,

    /// <summary>It wakes up and hops.</summary>
    Hop,

    /// <summary>It gets its colours back.</summary>
    Colour,
}

/// <summary>A thing to find, placed with care. Its sprite already has the light of the spot.</summary>
/// <param name="Id">Saved finds name it: it stays the same when the level is drawn anew.</param>
/// <param name="Kind">The key of its kind in the collection.</param>
/// <param name="Place">The number of its hiding place.</param>
/// <param name="Box">What the player may tap.</param>
/// <param name="Visible">The share of it that can be seen.</param>
/// <param name="Difficulty">From 0, seen at once, to 1, found last.</param>
/// <param name="Shadow">What it casts on the ground; none if it is held or swims. Its light is in it, too.</param>
/// <param name="IsInFront">Whether nothing covers it there.</param>
public sealed record LevelItem(
    string Id,
    string Kind,
    int Place,
    SpritePart Sprite,
    PixelRect Box,
    float Visible,
    float Difficulty,
    SpritePart? Shadow = null,
    bool IsInFront = false
)
{
    /// <summary>Made of the level, the kind and its number, so that a level that is drawn anew keeps what was found.</summary>
    /// <param name="number">Counts those of its kind in the level, from 0.</param>
    public static string IdOf(string level, string kind, int number)
    {
        string hash = Bundle.HashOf(Encoding.UTF8.GetBytes($"{level} {kind} {number}"));
        return $"{level}_{Guid.ParseExact(hash, "N")}";
    }
}

/// <summary>Another place for an item, which stands there as any thing from the level's collection does.</summary>
/// <param name="Item">Its number in the level's list.</param>
/// <param name="Place">The number of the hiding place.</param>
public readonly record struct HarderPlace(int Item, int Place);
