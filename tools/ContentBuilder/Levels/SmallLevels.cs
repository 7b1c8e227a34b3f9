using System.Globalization;
using Roamly.Game.Content.Files;
using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>
/// Reads lists of levels that play in a part of a picture. Each is one line: picture, part, difficulty, and what is hidden there.
/// "daily_01: harbour_winter upper_left 0.2 Suitcase"
/// </summary>
public static class SmallLevels
{
    public const string Daily = "content/daily.txt";

    /// <summary>How many things a picture of the calendar hides.</summary>
    const int DailyThings = 10;

    /// <summary>The levels of the calendar. Each has one kind of thing, which stays in the picture when it is found.</summary>
    public static IReadOnlyList<LevelRecipe> ReadDaily(Recipe list, IReadOnlyList<PictureRecipe> pictures)
    {
        var levels = Read(list, pictures, DailyThings).Select(level => level with { Found = FoundAs(level.Kinds[0]) }).ToArray();
        var kinds = new HashSet<ItemKind>();
        foreach (var level in levels)
            if (level.Kinds.Count > 1 || !kinds.Add(level.Kinds[0]))
                throw list.Wrong(level.ID, "A level of the calendar has one kind of thing, and no other has the same.");
        return levels;
    }

    /// <param name="each">How many there are of each kind.</param>
    public static IReadOnlyList<LevelRecipe> Read(Recipe list, IReadOnlyList<PictureRecipe> pictures, int each) =>
        [.. list.Names.ToArray().Select(id => Read(list, id, pictures, each))];

    static LevelRecipe Read(Recipe list, string id, IReadOnlyList<PictureRecipe> pictures, int each)
    {
        var words = list.Words(id);
        if (
            words.Length < 4
            || !float.TryParse(words[2], NumberStyles.Float, CultureInfo.InvariantCulture, out float difficulty)
            || difficulty is < 0 or > 1
        )
            throw list.Wrong(
                id,
                "A level is a picture, a part of it, a difficulty from 0 to 1 and kinds: 'harbour upper_left 0.2 Suitcase'."
            );
        var picture = list.OneOf(id, words[0], pictures, picture => picture.Name);
        var part = PictureParts.Find(list, id, words[1]);
        return new(id, picture, part, KindList.Read(list, id, words[3..], picture.Place), each, difficulty)
        {
            File = list.File,
            Line = list.Lines(id)[0].Line,
            Text = list.Text(id),
            IsFixed = true,
        };
    }

    /// <summary>Animals wake up; toys and luggage glint; everything else gets its colours back.</summary>
    static FoundThings FoundAs(ItemKind kind) =>
        Collections.Garden.Kinds.Contains(kind) || Collections.Pets.Kinds.Contains(kind) ? FoundThings.Hop
        : Collections.Toys.Kinds.Contains(kind) || Collections.Travel.Kinds.Contains(kind) ? FoundThings.Glint
        : FoundThings.Colour;
}
