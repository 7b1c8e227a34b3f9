using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>
/// What is authored of a picture: a place in a moment. All levels that name it share its one drawing and its hiding places.
/// </summary>
public sealed record PictureRecipe(string Name, Place Place, Variant Moment)
{
    public const string File = "content/pictures.txt";

    /// <summary>For each picture the points at which no kind looks right, or one that it names, and why.</summary>
    public const string RefusedFile = "content/refused.txt";

    public IReadOnlyList<SKPointI> Refused { get; init; } = [];

    /// <summary>What the game puts somewhere else, since here this one kind looks wrong.</summary>
    public IReadOnlyList<Pin> Misfits { get; init; } = [];

    /// <summary>What is refused, in a line.</summary>
    public string RefusedText =>
        string.Join(
            ' ',
            [
                .. Refused.Select(point => $"{point.X} {point.Y}"),
                .. Misfits.Select(pin => $"{pin.Kind.Name} {pin.Point.X} {pin.Point.Y}"),
            ]
        );

    public bool IsRefused(HidingSpot spot) => Refused.Any(point => SKPoint.Distance(spot.Foot, point) < Pin.Reach);

    public Theme Theme => Place.ThemeIn(Moment);

    /// <summary>All pictures, one in each line.</summary>
    public static IReadOnlyList<PictureRecipe> ReadAll(Recipe list, Recipe? refused = null)
    {
        refused ??= new(RefusedFile, "");
        PictureRecipe[] pictures =
        [
            .. list
                .Names.ToArray()
                .Select(name =>
                    (Picture: Read(list, name), Refused: refused.Lines(name).ToLookup(line => char.IsLetter(line.Text[0])))
                )
                .Select(pair =>
                    pair.Picture with
                    {
                        Refused = [.. pair.Refused[false].Select(ReadPoint)],
                        Misfits =
                        [
                            .. pair.Refused[true]
                                .Select(line => ChosenPoint.Read(refused, line.Line, line.Text, ItemKind.All).Pin),
                        ],
                    }
                ),
        ];
        refused.Done();
        return pictures;

        SKPointI ReadPoint((int Line, string Text) line) =>
            line.Text.Split(' ', 3) is [var x, var y, { Length: > 0 }]
            && int.TryParse(x, out int left)
            && int.TryParse(y, out int top)
                ? new(left, top)
                : throw new ContentError(
                    refused.File,
                    line.Line,
                    "A refused place is a point of the picture and a sentence that says why."
                );
    }

    /// <summary>"harbour 3 autumn evening cloudy": the place and, if it is not the best, its moment.</summary>
    public static PictureRecipe Read(Recipe list, string name)
    {
        var words = list.Words(name);
        var place = list.OneOf(name, words.ElementAtOrDefault(0) ?? "", Atlas.Places, place => place.Name);
        return new(name, place, words.Length == 1 ? place.Best : ReadMoment(list, name, words[1..]));
    }

    /// <summary>The seed, the season, the hour and, if it is not clear, the weather.</summary>
    static Variant ReadMoment(Recipe list, string name, string[] words)
    {
        if (words.Length is < 3 or > 4 || !int.TryParse(words[0], out int seed))
            throw list.Wrong(
                name,
                "A picture is a place, a seed, a season, an hour and perhaps a weather: 'harbour 3 autumn evening cloudy'."
            );
        T Word<T>(string word)
            where T : struct, Enum => Enum.Parse<T>(list.OneOf(name, word, Enum.GetNames<T>(), name => name.ToLowerInvariant()));
        return new(
            seed,
            Word<Season>(words[1]),
            Word<DayTime>(words[2]),
            words.Length > 3 ? Word<Weather>(words[3]) : Weather.Clear
        );
    }
}
