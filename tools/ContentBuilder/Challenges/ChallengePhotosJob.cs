using Roamly.Engine;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>What the lists of challenges show: photos of groups and levels, and some of the things that are searched.</summary>
sealed class ChallengePhotosJob(ChallengeGroup group, IReadOnlyList<PictureJob> pictures) : Job($"challenge_{group.ID}")
{
    const int IconSize = 160;

    /// <summary>How much of the picture is seen: enough to tell where it is.</summary>
    const float GroupSeen = 1500,
        LevelSeen = 1200;

    /// <summary>The hole in the frame of a group, and twice that of a level: the window of a won level shows it again.</summary>
    static readonly SKSizeI GroupSize = new(364, 216),
        LevelSize = new(540, 348);

    public static string PhotoOf(string id) => $"previews/{id}";

    public static string IconOf(LevelRecipe level) => $"{LevelFiles.KeyOf(level)}/icon";

    public override int Weight => 10;

    public override IReadOnlyList<string> Inputs =>
        [
            "src/Illustration/Ink",
            "src/Illustration/Items",
            "tools/ContentBuilder/Challenges",
            "tools/ContentBuilder/Levels/PhotoPrint.cs",
            "tools/ContentBuilder/Pictures",
        ];

    public override string Recipe => string.Join('\n', group.Levels.Select(level => $"{level.ID}: {level.Text}"));

    public override IReadOnlyList<Job> After => pictures;

    public override IEnumerable<Pack> Make() => [new(Name, [.. Photos(), .. group.Levels.Select(Icon)])];

    IEnumerable<BundleFile> Photos()
    {
        for (int i = 0; i < pictures.Count; i++)
        {
            var level = group.Levels[i];
            using var image = pictures[i].ReadImage();
            if (i == 0)
                yield return Photo(group.ID, GroupSeen, GroupSize);
            yield return Photo(level.ID, LevelSeen, LevelSize);

            BundleFile Photo(string id, float width, SKSizeI size)
            {
                float height = width * size.Height / size.Width,
                    left = level.Part.X + (level.Part.Width - width) / 2,
                    top = level.Part.Y + (level.Part.Height - height) / 2;
                return new(PhotoOf(id), "Image", PhotoPrint.Make(image, (left, top, width), size, ImageFiles.Picture));
            }
        }
    }

    /// <summary>The first of the level's kinds.</summary>
    static BundleFile Icon(LevelRecipe level)
    {
        var sprite = ItemSprite.ForBar(level.Kinds[0], IconSize);
        using var image = sprite.Image;
        return new(IconOf(level), "Image", ImageFiles.Small(image));
    }
}
