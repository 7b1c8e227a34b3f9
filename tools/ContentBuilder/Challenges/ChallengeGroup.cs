using Roamly.Game.Content.Files;
using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>Challenges that belong together: their names begin alike.</summary>
public sealed record ChallengeGroup(string ID, IReadOnlyList<LevelRecipe> Levels)
{
    public const string File = "content/challenges.txt";

    /// <summary>Things of each kind.</summary>
    const int Each = 4;

    /// <summary>From here on a level counts as harder than easy, and as hard.</summary>
    const float Medium = .2f,
        Hard = .4f;

    public string Title => $"challenge_{ID}";

    /// <summary>One of the group, and one of each level.</summary>
    internal IReadOnlyList<ChallengePhoto> Photos => [ChallengePhoto.Of(this), .. Levels.Select(ChallengePhoto.Of)];

    public static IReadOnlyList<ChallengeGroup> ReadAll(Recipe list, IReadOnlyList<PictureRecipe> pictures) =>
        [
            .. SmallLevels
                .Read(list, pictures, Each)
                .Select(level => level with { Collection = FindCollection(level, list) })
                .GroupBy(level => level.ID.Split('_')[0])
                .Select(levels => new ChallengeGroup(levels.Key, [.. levels])),
        ];

    public ChallengeGroupEntry Entry =>
        new(
            ID,
            Title,
            ChallengePhoto.KeyOf(ID),
            [.. Levels.Select(ChallengePhotosJob.IconOf)],
            [
                .. Levels.Select(level => new ChallengeEntry(
                    level.ID,
                    ChallengePhoto.KeyOf(level.ID),
                    LevelFiles.KeyOf(level),
                    level.Kinds.Count * level.Each,
                    level.Difficulty < Medium ? "Easy"
                        : level.Difficulty < Hard ? "Medium"
                        : "Hard"
                )),
            ]
        );

    static Collection FindCollection(LevelRecipe level, Recipe list) =>
        Collections.All.FirstOrDefault(collection => level.Kinds.All(collection.Kinds.Contains))
        ?? throw list.Wrong(level.ID, "No collection has all of these kinds. Take them from one.");
}
