using System.Globalization;
using System.Text.RegularExpressions;
using Roamly.Illustration;

namespace Roamly.ContentBuilder;

/// <summary>
/// A point that somebody chose or refused for a kind after a look at the picture, and why:
/// "Owl 2040 1310 The owl has the best seat." Between the two may stand how it was set right there:
/// "Oar 1510 2233 [moved 12 -8, turned 90] He rows with it."
/// </summary>
public sealed partial record ChosenPoint(Pin Pin, string Reason, int Line)
{
    /// <summary>Farther away is another place, with another light.</summary>
    const float Farthest = 100;

    /// <summary>What is smaller can't be told, and what is larger looks like a sticker.</summary>
    const float Smallest = .6f,
        Largest = 1.4f;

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
        var nudge =
            ReadNudge(match.Groups[4].Value)
            ?? throw new ContentError(
                recipe.File,
                line,
                $"'{match.Groups[4].Value}' is none of 'moved 12 -8', up to {Farthest} pixels to the right and down, 'turned 90', "
                    + "'sized 0.8', 'flipped', 'held' and 'in front', with commas between them."
            );
        var kind =
            kinds.FirstOrDefault(kind => kind.Name == match.Groups[1].Value)
            ?? throw new ContentError(
                recipe.File,
                line,
                $"Here nothing is called '{match.Groups[1].Value}'. Name one of the kinds."
            );
        return new(
            new(kind, new(int.Parse(match.Groups[2].Value), int.Parse(match.Groups[3].Value))) { Nudge = nudge },
            match.Groups[5].Value,
            line
        );
    }

    static Nudge? ReadNudge(string text)
    {
        var nudge = Nudge.None;
        foreach (string word in text.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            string[] parts = word.Split(' ');
            float[] numbers =
            [
                .. parts
                    .Skip(1)
                    .Select(part => float.TryParse(part, CultureInfo.InvariantCulture, out float number) ? number : float.NaN),
            ];
            Nudge? next = (parts[0], numbers) switch
            {
                ("moved", [>= -Farthest and <= Farthest and var right, >= -Farthest and <= Farthest and var down]) => nudge with
                {
                    Right = (int)right,
                    Down = (int)down,
                },
                ("turned", [>= -180 and <= 180 and var turn]) => nudge with { Turn = (int)turn },
                ("sized", [>= Smallest and <= Largest and var size]) => nudge with { Size = size },
                ("flipped", []) => nudge with { IsFlipped = true },
                ("held", []) => nudge with { IsHeld = true },
                _ => word == "in front" ? nudge with { IsInFront = true } : null,
            };
            if (next == null)
                return null;
            nudge = next;
        }
        return nudge;
    }

    /// <summary>The picture has no such place, or not any more.</summary>
    public ContentError Refused(string file, string reason) =>
        new(
            file,
            Line,
            $"The {Pin.Kind.Name} cannot lie at {Pin.Point.X} {Pin.Point.Y}: {reason}. "
                + "Choose another point, or take the line out."
        );

    [GeneratedRegex(@"^(\w+)\s+(\d{1,4})\s+(\d{1,4})\s+(?:\[([^\]]+)\]\s+)?(\S.*)$")]
    private static partial Regex Form();
}
