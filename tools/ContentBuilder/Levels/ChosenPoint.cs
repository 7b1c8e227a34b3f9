using System.Text.RegularExpressions;
using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>
/// A point that somebody chose or refused for a kind after a look at the picture, and why:
/// "Owl 2040 1310 The owl has the best seat."
/// </summary>
public sealed partial record ChosenPoint(Pin Pin, string Reason, int Line)
{
    /// <summary>The points of a list, one in each line.</summary>
    public static IReadOnlyList<ChosenPoint> Read(Recipe recipe, string name, IReadOnlyList<ItemKind> kinds) =>
        [.. recipe.Lines(name).Select(line => Read(recipe, line.Line, line.Text, kinds))];

    public static ChosenPoint Read(Recipe recipe, int line, string text, IReadOnlyList<ItemKind> kinds)
    {
        var match = Form().Match(text);
        if (!match.Success)
            throw new ContentError(
                recipe.File,
                line,
                $"'{text}' is no kind, a point of the picture and a sentence that says why, as in "
                    + "'Owl 2040 1310 The owl has the best seat.'"
            );
        var kind =
            kinds.FirstOrDefault(kind => kind.Name == match.Groups[1].Value)
            ?? throw new ContentError(
                recipe.File,
                line,
                $"Here nothing is called '{match.Groups[1].Value}'. Name one of the kinds."
            );
        return new(
            new(kind, new(int.Parse(match.Groups[2].Value), int.Parse(match.Groups[3].Value))),
            match.Groups[4].Value,
            line
        );
    }

    /// <summary>The picture has no such place, or not any more.</summary>
    public ContentError Refused(string file, string reason) =>
        new(
            file,
            Line,
            $"The {Pin.Kind.Name} cannot lie at {Pin.Point.X} {Pin.Point.Y}: {reason}. "
                + "Choose another point, or take the line out."
        );

    [GeneratedRegex(@"^(\w+)\s+(\d{1,4})\s+(\d{1,4})\s+(\S.*)$")]
    private static partial Regex Form();
}
