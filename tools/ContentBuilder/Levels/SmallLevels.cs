using System.Globalization;
using Roamly.Game.Content.Files;
using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>
/// Reads lists of levels that play in a part of a picture. Each is one line: picture, part, difficulty, and what is hidden there.
/// "daily_01: harbour_winter upper_left 0.2 Suitcase"
/// Indented lines below choose and refuse single places: "pinned Suitcase 640 2310 It has missed the ferry."
/// </summary>
public static class SmallLevels
{
    public const string Daily = "content/daily.txt";

    /// <summary>How many things a picture of the calendar hides.</summary>
    const int DailyThings = 10;

    const string Pinned = "pinned",
        Forbidden = "forbidden";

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
        var lines = list.Lines(id);
        var words = lines.Count > 0 ? lines[0].Text.Split(' ', StringSplitOptions.RemoveEmptyEntries) : [];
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
        var kinds = KindList.Read(list, id, words[3..], picture.Place);
        var chosen = lines.Skip(1).ToLookup(line => line.Text.Split(' ')[0], line => ReadPoint(list, line, kinds));
        return new(id, picture, part, kinds, each, difficulty)
        {
            File = list.File,
            Line = lines[0].Line,
            Text = list.Text(id),
            IsFixed = true,
            Pinned = [.. chosen[Pinned]],
            Forbidden = [.. chosen[Forbidden]],
        };
    }

    static ChosenPoint ReadPoint(Recipe list, (int Line, string Text) line, IReadOnlyList<ItemKind> kinds)
    {
        string word = line.Text.Split(' ')[0];
        return word is Pinned or Forbidden
            ? ChosenPoint.Read(list, line.Line, line.Text[word.Length..].TrimStart(), kinds)
            : throw new ContentError(list.File, line.Line, $"Below a level stands '{Pinned}' or '{Forbidden}', not '{word}'.");
    }

    /// <summary>Animals wake up; toys and luggage glint; everything else gets its colours back.</summary>
    static FoundThings FoundAs(ItemKind kind) =>
        Collections.Garden.Kinds.Contains(kind) || Collections.Pets.Kinds.Contains(kind) ? FoundThings.Hop
        : Collections.Toys.Kinds.Contains(kind) || Collections.Travel.Kinds.Contains(kind) ? FoundThings.Glint
        : FoundThings.Colour;
}
