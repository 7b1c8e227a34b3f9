using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>What is authored of a level: the place and its moment, what is hidden, how hard it is, and what its photo shows.</summary>
public sealed record LevelRecipe(
    string ID,
    Place Place,
    Variant Moment,
    IReadOnlyList<ItemKind> Kinds,
    int Each,
    float Difficulty
)
{
    /// <summary>Left, top and width of the part of the picture that its photo shows.</summary>
    public required (float Left, float Top, float Width) Photo { get; init; }

    public required string File { get; init; }

    public static LevelRecipe Read(Recipe recipe)
    {
        var place = recipe.OneOf("place", recipe.Text("place"), Atlas.Places, place => place.Name);
        var kinds = recipe.Words("kinds").Select(word => recipe.OneOf("kinds", word, ItemKind.All, kind => kind.Name)).ToArray();
        if (kinds.GroupBy(kind => kind).FirstOrDefault(group => group.Count() > 1) is { } twice)
            throw recipe.Wrong("kinds", $"'{twice.Key.Name}' is listed twice. Name every kind once.");
        var photo = recipe.Numbers("photo", 3, 0, 4096);
        if (photo[0] + photo[2] > 4096 || photo[1] + photo[2] * LevelJob.PhotoHeight / LevelJob.PhotoWidth > 3072)
            throw recipe.Wrong("photo", "The photo (left, top, width) reaches beyond the picture, which is 4096 x 3072.");
        var level = new LevelRecipe(
            recipe.Name,
            place,
            recipe.Has("moment") ? ReadMoment(recipe) : place.Best,
            kinds,
            (int)recipe.Number("each", 1, 5),
            recipe.Number("difficulty", 0, 1)
        )
        {
            Photo = (photo[0], photo[1], photo[2]),
            File = recipe.File,
        };
        recipe.Done();
        return level;
    }

    /// <summary>"3 autumn evening cloudy": the seed, the season, the hour and, if it is not clear, the weather.</summary>
    static Variant ReadMoment(Recipe recipe)
    {
        var words = recipe.Words("moment");
        if (words.Length is < 3 or > 4 || !int.TryParse(words[0], out int seed))
            throw recipe.Wrong(
                "moment",
                "A moment is a seed, a season, an hour and perhaps a weather: '3 autumn evening cloudy'."
            );
        T Word<T>(string word)
            where T : struct, Enum =>
            Enum.Parse<T>(recipe.OneOf("moment", word, Enum.GetNames<T>(), name => name.ToLowerInvariant()));
        return new(
            seed,
            Word<Season>(words[1]),
            Word<DayTime>(words[2]),
            words.Length > 3 ? Word<Weather>(words[3]) : Weather.Clear
        );
    }
}
