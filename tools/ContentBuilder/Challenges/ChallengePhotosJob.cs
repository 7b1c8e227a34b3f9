using Roamly.Engine;
using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>What the lists of challenges show: photos of groups and levels, and some of the things that are searched.</summary>
/// <param name="pictures">Who has taken the photos, for each of them.</param>
sealed class ChallengePhotosJob(ChallengeGroup group, IReadOnlyList<SmallLevelsJob> pictures) : Job($"challenge_{group.ID}")
{
    const int IconSize = 160;

    public static string IconOf(LevelRecipe level) => $"{LevelFiles.KeyOf(level)}/icon";

    public override int Weight => 10;

    public override IReadOnlyList<string> Inputs =>
        ["src/Illustration/Ink", "src/Illustration/Items", "tools/ContentBuilder/Challenges", "tools/ContentBuilder/Pictures"];

    public override string Recipe => string.Join('\n', group.Levels.Select(level => $"{level.ID}: {level.Text}"));

    public override IReadOnlyList<Job> After => [.. pictures.Distinct()];

    public override IEnumerable<Pack> Make() =>
        [
            new(
                Name,
                [
                    .. group.Photos.Zip(
                        pictures,
                        (photo, picture) => new BundleFile(photo.Key, "Image", picture.Read(photo.Key))
                    ),
                    .. group.Levels.Select(Icon),
                ]
            ),
        ];

    /// <summary>The first of the level's kinds.</summary>
    static BundleFile Icon(LevelRecipe level)
    {
        var sprite = ItemSprite.ForBar(level.Kinds[0], IconSize);
        using var image = sprite.Image;
        return new(IconOf(level), "Image", ImageFiles.Small(image));
    }
}
