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

    public static void Check(LevelFile level, string recipe)
    {
        void Demand(bool fine, string otherwise)
        {
            if (!fine)
                throw new ContentError(recipe, 1, otherwise);
        }
        if (level.Items.FirstOrDefault(item => item.Visible < .55f) is { } hidden)
            Demand(
                false,
                $"Of the {hidden.Kind} at {hidden.Foot} only {hidden.Visible:P0} can be seen; it must be more than half."
            );
        for (int i = 0; i < level.Items.Count; i++)
        for (int j = 0; j < i; j++)
            Demand(
                !Overlap(level.Items[i], level.Items[j]),
                $"{level.Items[i].Kind} and {level.Items[j].Kind} overlap at {level.Items[i].Foot}. Choose other kinds or another difficulty."
            );
        Demand(
            level.Points.Count >= Points,
            $"The place has {level.Points.Count} free places for things; the game needs {Points}."
        );
        int paired = level.Points.Count(point => level.Points.Count(other => InReach(point.Foot, other.Foot)) >= 2);
        Demand(paired >= Points, $"Only {paired} free places have two others 6 to 16 units away; pairs need {Points} of them.");
    }

    /// <summary>The corners of two sprites are empty and may touch; more than that would hide one behind the other.</summary>
    static bool Overlap(LevelItem one, LevelItem other)
    {
        static SKRectI Box(LevelItem item) =>
            SKRectI.Create(
                item.Foot.X - item.Sprite.Pivot.X,
                item.Foot.Y - item.Sprite.Pivot.Y,
                item.Sprite.Area.Width,
                item.Sprite.Area.Height
            );
        SKRectI a = Box(one),
            b = Box(other),
            both = SKRectI.Intersect(a, b);
        return both.Width * both.Height > Corner * Math.Min(a.Width * a.Height, b.Width * b.Height);
    }

    static bool InReach(PixelPoint one, PixelPoint other) =>
        Math.Sqrt(Math.Pow(one.X - other.X, 2) + Math.Pow(one.Y - other.Y, 2)) is >= Nearest and <= Farthest;
}
