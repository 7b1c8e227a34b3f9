using Roamly.Engine;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>A small photo of the middle of a level.</summary>
/// <param name="Width">How much of the picture is seen: enough to tell where it is.</param>
sealed record ChallengePhoto(string Key, LevelRecipe Level, float Width, SKSizeI Size)
{
    /// <summary>The hole in the frame of a group, and twice that of a level: the window of a won level shows it again.</summary>
    static readonly SKSizeI GroupSize = new(364, 216),
        LevelSize = new(540, 348);

    public static string KeyOf(string id) => $"previews/{id}";

    public static ChallengePhoto Of(ChallengeGroup group) => new(KeyOf(group.ID), group.Levels[0], 1500, GroupSize);

    public static ChallengePhoto Of(LevelRecipe level) => new(KeyOf(level.ID), level, 1200, LevelSize);

    /// <summary>All that decides what it shows.</summary>
    public string Text => FormattableString.Invariant($"{Key} {Level.Part} {Width} {Size}");

    public BundleFile Take(SKBitmap picture)
    {
        float height = Width * Size.Height / Size.Width,
            left = Level.Part.X + (Level.Part.Width - Width) / 2,
            top = Level.Part.Y + (Level.Part.Height - height) / 2;
        return new(Key, "Image", PhotoPrint.Make(picture, (left, top, Width), Size, ImageFiles.Picture));
    }
}
