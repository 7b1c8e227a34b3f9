using Roamly.Game.Content.Files;
using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>What the game relies on in every finished level.</summary>
static class LevelRules
{
    public const int Points = 60;

    const float LeastVisible = .58f;

    /// <summary>Levels follow each other in steps of at least twice this, so that none is easier than the one before.</summary>
    public const float Tolerance = .006f;

    /// <summary>Pairs of equal things are put so far apart, in pixels.</summary>
    const float Nearest = 600,
        Farthest = 1600;

    const double Corner = .06;

    /// <summary>The share of things that may stand wholly free, and that in levels of no more than so many.</summary>
    const float Free = .25f,
        FreeInSmall = .4f;
    const int Small = 30;

    public static void Check(LevelFile level, PictureFile picture, float aim, LevelRecipe recipe)
    {
        PixelPoint FootOf(LevelItem item) => picture.Places[item.Place].Foot;
        void Demand(bool fine, string otherwise)
        {
            if (!fine)
                throw new ContentError(recipe.File, recipe.Line, otherwise);
        }
        foreach (var item in level.Items)
            Demand(
                item.Visible >= LeastVisible,
                $"Of the {item.Kind} at {FootOf(item)} only {item.Visible:P0} can be seen; it must be {LeastVisible:P0}."
            );
        float hard = level.Items.Average(item => item.Difficulty);
        Demand(
            recipe.IsFixed || MathF.Abs(hard - aim) <= Tolerance,
            $"The level came out {(hard > aim ? "harder" : "easier")} than its difficulty asks: {hard:.000} instead of {aim:.000}. "
                + $"Take out chosen points that are too {(hard > aim ? "hard" : "easy")}, or exchange kinds."
        );
        for (int i = 0; i < level.Items.Count; i++)
        for (int j = 0; j < i; j++)
            Demand(
                !Overlap(picture.AreaOf(level.Items[i]), picture.AreaOf(level.Items[j])),
                $"{level.Items[i].Kind} and {level.Items[j].Kind} overlap at {FootOf(level.Items[i])}. Choose other kinds or another difficulty."
            );
        Demand(
            level.Items.Count == recipe.Kinds.Count * recipe.Each,
            $"{level.Items.Count} things are hidden here, and {recipe.Kinds.Count * recipe.Each} are announced."
        );
        Demand(level.Items.All(item => IsIn(level.Part, picture.AreaOf(item))), "Something lies outside of the level's part.");
        if (recipe.IsFixed)
            return;
        Demand(
            level.Later.Points.Count >= Points,
            $"The place has {level.Later.Points.Count} free places for things; the game needs {Points}."
        );
        var points = level.Later.Points.Select(point => picture.Places[point].Foot).ToArray();
        int paired = points.Count(point => points.Count(other => InReach(point, other)) >= 2);
        Demand(paired >= Points, $"Only {paired} free places have two others 6 to 16 units away; pairs need {Points} of them.");
    }

    /// <summary>Few things are there for no reason, unless somebody chose their places.</summary>
    public static void CheckReasons(IReadOnlyList<HiddenItem> items, Search search, LevelRecipe recipe)
    {
        var idle = items.Where(item => item.IsIdle && !search.Pins.Any(pin => pin.Kind == item.Kind && pin.IsAt(item.Spot)));
        var points = idle.Select(item => $"{item.Kind.Name} {item.Spot.Foot.X:F0} {item.Spot.Foot.Y:F0}").ToArray();
        if (!recipe.IsFixed && points.Length > search.MostIdle)
            throw new ContentError(
                recipe.File,
                recipe.Line,
                $"{points.Length} things stand about for no reason, and at most {search.MostIdle} may: {string.Join(", ", points)}. "
                    + "Choose other points for some, or exchange kinds."
            );
    }

    /// <summary>
    /// Most things have an owner or are half behind something: what stands wholly free is found by whoever sweeps roofs and lawns.
    /// </summary>
    public static void CheckFree(IReadOnlyList<HiddenItem> items, LevelRecipe recipe)
    {
        var free = items.Where(item => item.IsFree).ToArray();
        int most = (int)((items.Count <= Small ? FreeInSmall : Free) * items.Count);
        if (items.Count >= Small && free.Length > most)
            throw new ContentError(
                recipe.File,
                recipe.Line,
                $"{free.Length} of {items.Count} things stand wholly free, and at most {most} may: "
                    + string.Join(", ", free.Select(item => $"{item.Kind.Name} {item.Spot.Foot.X:F0} {item.Spot.Foot.Y:F0}"))
                    + ". Give some to somebody who holds them, or put them half behind something."
            );
    }

    /// <summary>The same trick again and again is no trick: who has seen three things on heads only looks at heads.</summary>
    public static void ReportTricks(IReadOnlyList<HiddenItem> items, LevelRecipe recipe)
    {
        if (items.Count < Small)
            return;
        var tricks = items
            .GroupBy(item =>
                item.Spot.Holder == Holder.None
                    ? $"{item.Spot.Surface}{(item.IsFree ? " free" : " behind")}"
                    : $"{item.Spot.Holder}"
            )
            .OrderByDescending(trick => trick.Count())
            .Select(trick => $"{trick.Key} {trick.Count()}");
        Console.WriteLine(
            $"{recipe.ID}: {string.Join(", ", tricks)}; {items.Count(item => item.IsOpen)} of {items.Count} lie wholly open"
        );
        var stuck = items
            .Where(item => item.IsStuck)
            .Select(item => $"{item.Kind.Name} {item.Spot.Foot.X:F0} {item.Spot.Foot.Y:F0}");
        Console.WriteLine($"  behind one figure only, look whether they hover: {string.Join(", ", stuck)}");
    }

    /// <summary>What is dealt when the place is played again should be no easier to find.</summary>
    public static void ReportPoints(IReadOnlyList<HidingSpot> points, LevelRecipe recipe)
    {
        if (points.Count > 0)
            Console.WriteLine(
                $"{recipe.ID}: {points.Count} points for later rounds, {points.Count(spot => HiddenItem.IsFreeAt(spot, spot.Shown))} of them wholly free"
            );
    }

    static bool IsIn(PixelRect part, PixelRect area) =>
        SKRectI.Create(part.X, part.Y, part.Width, part.Height).Contains(SKRectI.Create(area.X, area.Y, area.Width, area.Height));

    /// <summary>The corners of two sprites are empty and may touch; more than that would hide one behind the other.</summary>
    static bool Overlap(PixelRect one, PixelRect other)
    {
        SKRectI a = SKRectI.Create(one.X, one.Y, one.Width, one.Height),
            b = SKRectI.Create(other.X, other.Y, other.Width, other.Height),
            both = SKRectI.Intersect(a, b);
        return both.Width * both.Height > Corner * Math.Min(a.Width * a.Height, b.Width * b.Height);
    }

    static bool InReach(PixelPoint one, PixelPoint other) => InReach(new SKPointI(one.X, one.Y), new(other.X, other.Y));

    public static bool InReach(SKPointI one, SKPointI other) => SKPoint.Distance(one, other) is >= Nearest and <= Farthest;
}
