using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>
/// The calendar comes back to the same part of a town after some days, at another hour. Whoever remembers where things lay should
/// not find the next ones there.
/// </summary>
static class DailyRepeats
{
    /// <summary>So many things may lie where others did.</summary>
    const int Most = 2;

    /// <summary>What is wrong with levels that lie too much like the last one in their part of the place.</summary>
    /// <param name="levels">In the order of the calendar.</param>
    public static IEnumerable<(LevelRecipe Last, LevelRecipe Level, ContentError Complaint)> Find(
        IReadOnlyList<LevelRecipe> levels
    )
    {
        var last = new Dictionary<object, LevelRecipe>();
        foreach (var level in levels)
        {
            var part = (level.Picture.Place, level.Part);
            if (last.TryGetValue(part, out var before) && Shared(before, level) is { Length: > Most } shared)
                yield return (
                    before,
                    level,
                    new(
                        level.File,
                        level.Line,
                        $"{level.ID} hides {shared.Length} things where {before.ID} did in the same part of the place, and at most {Most} "
                            + $"may lie there: {string.Join(", ", shared)}. Choose other points."
                    )
                );
            last[part] = level;
        }
    }

    static string[] Shared(LevelRecipe last, LevelRecipe level) =>
        [
            .. from pin in level.Pinned.Select(chosen => chosen.Pin)
            let other = last.Pinned.Select(chosen => chosen.Pin).FirstOrDefault(other => IsSame(pin, other))
            where other != null
            select $"{pin.Kind.Name} {pin.Point.X} {pin.Point.Y} ({other.Kind.Name} {other.Point.X} {other.Point.Y})",
        ];

    static bool IsSame(Pin one, Pin other) => SKPoint.Distance(one.Point, other.Point) < Pin.Reach;
}
