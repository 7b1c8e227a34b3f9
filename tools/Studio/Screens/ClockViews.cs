using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>The pictures of the levels against the clock: a part of a place, with only the things of that level.</summary>
static class ClockViews
{
    /// <summary>How much of a picture such a level shows.</summary>
    public const int Width = 2560,
        Height = 1920;

    public static readonly string[] ChallengeKinds = ["Donut", "IceCream", "Cupcake", "Lollipop", "Pretzel"];

    /// <summary>How many of each kind have left the picture.</summary>
    public static readonly int[] ChallengeFound = [2, 1, 4, 0, 2];

    static readonly Lazy<PlaceView> DailyView = new(() => Make("winter", new(12), new(1536, 0), ["Suitcase"], 10, [0])),
        ChallengeView = new(() => Make("harbour", new(11, Season.Winter), new(768, 576), ChallengeKinds, 4, ChallengeFound));

    public static PlaceView Daily => DailyView.Value;
    public static PlaceView Challenge => ChallengeView.Value;

    /// <summary>A small picture of a level that is still to be chosen.</summary>
    public static SKImage Preview(string place, Variant moment)
    {
        using var part = Atlas.Named(place).Picture(moment).Draw(SKRect.Create(768, 576, Width, Height), .25f);
        return SKImage.FromBitmap(part);
    }

    static PlaceView Make(string place, Variant moment, SKPointI corner, string[] kinds, int each, int[] found)
    {
        var picture = Atlas.Named(place).Picture(moment);
        using var whole = picture.Draw();
        var part = SKRectI.Create(corner.X, corner.Y, Width, Height);
        var search = new Search([.. kinds.Select(ItemKind.Named)], each, .25f, Seed: 5)
        {
            Part = SKRectI.Inflate(part, -110, -110),
        };
        var dealt = HidingPlan.For(picture, whole).Deal(search);
        HiddenItem[] hidden = [.. kinds.SelectMany((kind, i) => dealt.Where(item => item.Kind.Name == kind).Skip(found[i]))];
        using (var canvas = new SKCanvas(whole))
            foreach (var item in hidden)
                HidingProof.Draw(canvas, picture.Theme, item.Kind, item.Spot, item.Size, item.Tilt, item.Mirrored);
        using var shown = Files.Piece(whole, part);
        return new(SKImage.FromBitmap(shown), [.. hidden.Select(item => item with { Box = Moved(item.Box, corner) })]);
    }

    static SKRect Moved(SKRect box, SKPointI corner)
    {
        box.Offset(-corner.X, -corner.Y);
        return box;
    }
}
