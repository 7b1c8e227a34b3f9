using Roamly.Engine;
using Roamly.Game.Content.Files;
using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>The root file, which lists all levels and collections.</summary>
sealed class ContentListJob(IReadOnlyList<LevelRecipe> levels, IReadOnlyList<DifferenceRecipe> differences) : Job("content")
{
    public override IReadOnlyList<string> Inputs =>
        [
            "content/levels",
            "content/differences",
            Configuration.Path,
            "src/Illustration/Items",
            "src/Game/Content/Files",
            "tools/ContentBuilder/Lists",
        ];

    public override IEnumerable<Pack> Make() =>
        [
            new(
                "content",
                [
                    new(
                        ContentFile.Key,
                        "Content",
                        DataFile.Write(
                            new ContentFile([.. levels.Select(Entry)], [.. Collections.All.Select(CollectionJob.KeyOf)])
                            {
                                Differences = [.. differences.Select(level => level.Entry)],
                            }
                        )
                    ),
                ]
            ),
        ];

    static LevelEntry Entry(LevelRecipe level) =>
        new(
            level.ID,
            level.ID,
            level.ID,
            $"previews/{level.ID}",
            $"levels/{level.ID}",
            level.Kinds.Count * level.Each,
            $"flags/{level.ID[..2].ToUpperInvariant()}",
            [PictureJob.KeyOf(level.Picture)]
        );
}
