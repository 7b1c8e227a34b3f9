using Roamly.Engine;
using Roamly.Game.Content.Files;
using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>The root file, which lists all levels and collections.</summary>
sealed class ContentListJob(
    IReadOnlyList<LevelRecipe> levels,
    IReadOnlyList<LevelRecipe> events,
    IReadOnlyList<DifferenceJob> differences,
    IReadOnlyList<LevelRecipe> daily,
    IReadOnlyList<ChallengeGroup> challenges,
    IReadOnlyDictionary<PictureRecipe, PictureJob> pictures
) : Job("content")
{
    public override IReadOnlyList<Job> After => [.. levels.Select(level => pictures[level.Picture]).Distinct(), .. differences];

    public override IReadOnlyList<string> Inputs =>
        [
            "content/levels",
            ContentPlan.EventLevels,
            "content/differences",
            SmallLevels.Daily,
            ChallengeGroup.File,
            "tools/ContentBuilder/Challenges",
            Configuration.Path,
            "src/Illustration/Items",
            "src/Game/Content/Files",
            "tools/ContentBuilder/Lists",
        ];

    public override IEnumerable<Pack> Make()
    {
        DifferenceRules.CheckOrder(differences);
        var brightness = levels
            .Select(level => level.Picture)
            .Distinct()
            .ToDictionary(picture => picture, picture => Brightness.Of(pictures[picture]));
        var list = new ContentFile(
            [.. levels.Select(level => Entry(level, brightness[level.Picture]) with { Ground = GroundJob.KeyOf(level.Picture) })],
            [.. Collections.All.Select(CollectionJob.KeyOf)]
        )
        {
            Events = [.. events.Select(level => Entry(level))],
            Differences = [.. differences.Select(job => job.Level.Entry)],
            DailyLevels = [.. daily.Select(DailyEntry)],
            ChallengeGroups = [.. challenges.Select(group => group.Entry)],
        };
        yield return new("content", [new(ContentFile.Key, "Content", DataFile.Write(list))]);
    }

    /// <summary>The atlas of the bar holds nothing but the one thing, and so serves as its picture.</summary>
    static DailyLevelEntry DailyEntry(LevelRecipe level) =>
        new(level.ID, LevelFiles.KeyOf(level), level.Kinds[0].Name, $"{LevelFiles.CollectionOf(level)}/bar");

    static LevelEntry Entry(LevelRecipe level, float brightness = 1) =>
        new(
            level.Form ?? level.ID,
            level.Form ?? level.ID,
            level.ID,
            $"previews/{level.ID}",
            $"levels/{level.ID}",
            level.Kinds.Count * level.Each,
            $"flags/{level.ID[..2].ToUpperInvariant()}",
            [PictureJob.KeyOf(level.Picture)],
            brightness
        );
}
