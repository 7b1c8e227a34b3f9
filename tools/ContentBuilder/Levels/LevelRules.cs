using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>What the game relies on in every finished level.</summary>
static class LevelRules
{
    const int Points = 60;

    /// <summary>Pairs of equal things are put so far apart, in pixels.</summary>
    const double Nearest = 600,
        Farthest = 1600;

    const double Corner = .06;

    public static void Check(LevelFile level, PictureFile picture, string recipe)
    {
        PixelPoint FootOf(LevelItem item) => picture.Places[item.Place].Foot;
        void Demand(bool fine, string otherwise)
        {
            if (!fine)
                throw new ContentError(recipe, 1, otherwise);
        }
        if (level.Items.FirstOrDefault(item => item.Visible < .55f) is { } hidden)
            Demand(
                false,
                $"Of the {hidden.Kind} at {FootOf(hidden)} only {hidden.Visible:P0} can be seen; it must be more than half."
            );
        for (int i = 0; i < level.Items.Count; i++)
        for (int j = 0; j < i; j++)
            Demand(
                !Overlap(picture.AreaOf(level.Items[i]), picture.AreaOf(level.Items[j])),
                $"{level.Items[i].Kind} and {level.Items[j].Kind} overlap at {FootOf(level.Items[i])}. Choose other kinds or another difficulty."
            );
        Demand(
            level.Points.Count >= Points,
            $"The place has {level.Points.Count} free places for things; the game needs {Points}."
        );
        var points = level.Points.Select(point => picture.Places[point].Foot).ToArray();
        int paired = points.Count(point => points.Count(other => InReach(point, other)) >= 2);
        Demand(paired >= Points, $"Only {paired} free places have two others 6 to 16 units away; pairs need {Points} of them.");
    }

    /// <summary>The corners of two sprites are empty and may touch; more than that would hide one behind the other.</summary>
    static bool Overlap(PixelRect one, PixelRect other)
    {
        SKRectI a = SKRectI.Create(one.X, one.Y, one.Width, one.Height),
            b = SKRectI.Create(other.X, other.Y, other.Width, other.Height),
            both = SKRectI.Intersect(a, b);
        return both.Width * both.Height > Corner * Math.Min(a.Width * a.Height, b.Width * b.Height);
    }

    static bool InReach(PixelPoint one, PixelPoint other) =>
        Math.Sqrt(Math.Pow(one.X - other.X, 2) + Math.Pow(one.Y - other.Y, 2)) is >= Nearest and <= Farthest;
}
