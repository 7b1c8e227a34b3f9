using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>What makes a pair of pictures fair, as far as it can be counted.</summary>
static class DifferenceRules
{
    const int OfAKind = 5,
        People = 3,
        Colours = 2,
        Kinds = 4,
        InARow = 3;

    /// <summary>Shares of the width.</summary>
    const float Apart = .12f,
        Tap = .059f;

    public static void Check(IReadOnlyList<Difference> found, DifferenceRecipe recipe)
    {
        if (Complaint(found, recipe) is { } complaint)
            throw new ContentError(recipe.File, 1, $"{complaint} Try another seed or another part.\n{List(found)}");
    }

    /// <summary>Why it is not fair; nothing if it is.</summary>
    public static string? Complaint(IReadOnlyList<Difference> found, DifferenceRecipe recipe)
    {
        string? first = null;
        void Demand(bool isFair, string complaint) => first ??= isFair ? null : complaint;
        var kinds = found.GroupBy(difference => difference.Kind).ToArray();
        Demand(found.Count == DifferenceRecipe.Count, $"Only {found.Count} of {DifferenceRecipe.Count} differences were found.");
        Demand(kinds.Length >= Kinds, "Too much differs in the same way.");
        Demand(kinds.All(kind => kind.Count() <= OfAKind), $"More than {OfAKind} things differ in the same way.");
        Demand(
            found.Count(difference => difference.Kind == ChangeKind.Recoloured) <= Colours,
            "Too many things have another colour."
        );
        Demand(found.Count(difference => difference.IsPerson) <= People, "Too many people differ.");
        Demand(found.All(difference => recipe.Part.Contains(difference.Box)), "The edge cuts a difference.");
        Demand(
            found.All(difference => Math.Min(difference.Box.Width, difference.Box.Height) >= Tap * recipe.Part.Width),
            "A difference is too small to be tapped."
        );
        Demand(
            found.All(difference =>
                difference.Box.Width * difference.Box.Height <= Difference.Largest * recipe.Part.Width * recipe.Part.Height
            ),
            "A difference can be tapped far beside it."
        );
        Demand(
            found.All(one => found.All(other => one == other || Distance(one, other) >= Apart * recipe.Part.Width)),
            "Two differences are too close to each other."
        );
        return first;
    }

    /// <summary>Whoever found out that people go missing counts heads ever after: it may happen once in three pairs.</summary>
    public static void CheckOrder(IReadOnlyList<DifferenceJob> pairs)
    {
        const string gone = "Somebody is missing";
        int last = -InARow;
        for (int i = 0; i < pairs.Count; i++)
        {
            if (!pairs[i].ReadFile().Differences.Any(difference => difference.What == gone))
                continue;
            if (i - last < InARow)
                throw new ContentError(
                    pairs[i].Level.File,
                    1,
                    $"{gone}, as in {pairs[last].Name}: let that happen once in {InARow} pairs. Write it below 'without' in one of them."
                );
            last = i;
        }
    }

    static string List(IEnumerable<Difference> found) =>
        string.Join('\n', found.Select(difference => $"  {difference.Kind}: {difference.What}"));

    static float Distance(Difference one, Difference other) =>
        SKPoint.Distance(new(one.Box.MidX, one.Box.MidY), new(other.Box.MidX, other.Box.MidY));
}
