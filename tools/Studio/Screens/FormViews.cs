using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>Places that come back in another form: with everything twice, or as an old engraving.</summary>
static class FormViews
{
    /// <summary>What the grey square hides: things that tell by their shape.</summary>
    static readonly string[] Printed =
    [
        "Umbrella",
        "Guitar",
        "Pony",
        "Balloon",
        "BirthdayCake",
        "Spyglass",
        "Passport",
        "PuzzlePiece",
        "Telephone",
        "Saw",
        "Rabbit",
        "Trumpet",
    ];

    static readonly Lazy<(PlaceView All, SKImage Gone)> PairsView = new(MakePairs);
    static readonly Lazy<PlaceView> EngravingView = new(MakeEngraving);
    static readonly Lazy<SKColorFilter> GreyLook = new(MakeGrey);

    /// <summary>The harbour, with 24 kinds of things and two of each.</summary>
    public static PlaceView Pairs => PairsView.Value.All;

    /// <summary>The same when its <see cref="Twins"/> have left their places.</summary>
    public static SKImage TwinsGone => PairsView.Value.Gone;

    /// <summary>The café square. It keeps its colours until it is shown through <see cref="Grey"/>.</summary>
    public static PlaceView Engraving => EngravingView.Value;

    /// <summary>Takes the colours out of a picture and keeps its light parts from turning white.</summary>
    public static SKColorFilter Grey => GreyLook.Value;

    static (PlaceView All, SKImage Gone) MakePairs()
    {
        var picture = Atlas.Named("harbour").Picture();
        using var whole = picture.Draw();
        var items = DealPairs(HidingPlan.For(picture, whole));
        var twins = Twins(items);
        Hide(picture, whole, items.Except(twins));
        var gone = SKImage.FromBitmap(whole);
        Hide(picture, whole, twins);
        return (new(SKImage.FromBitmap(whole), items), gone);
    }

    static PlaceView MakeEngraving()
    {
        var picture = Atlas.Named("cafes").Picture();
        using var whole = picture.Draw();
        var items = HidingPlan.For(picture, whole).Deal(new([.. Printed.Select(ItemKind.Named)], 5, .35f));
        Hide(picture, whole, items);
        return new(SKImage.FromBitmap(whole), items);
    }

    static void Hide(Picture picture, SKBitmap whole, IEnumerable<HiddenItem> items)
    {
        using var canvas = new SKCanvas(whole);
        foreach (var item in items)
            HidingProof.Draw(canvas, picture.Theme, item.Kind, item.Spot, item.Size, item.Tilt, item.Mirrored);
    }

    /// <summary>Dealt until two of a kind lie so close together that a narrow window shows both.</summary>
    static IReadOnlyList<HiddenItem> DealPairs(HidingPlan plan)
    {
        ItemKind[] kinds = [.. Printed.Select(ItemKind.Named).Concat(Collections.Toys.Kinds).Distinct().Take(24)];
        return Enumerable.Range(1, 12).Select(seed => plan.Deal(new(kinds, 2, .35f, seed))).MinBy(items => Apart(Twins(items)))!;
    }

    /// <summary>The two of a kind that can best be seen together.</summary>
    public static HiddenItem[] Twins(IReadOnlyList<HiddenItem> items) =>
        items.GroupBy(item => item.Kind.Name).Select(pair => pair.OrderBy(item => item.Box.Left).ToArray()).MinBy(Apart)!;

    /// <summary>How far two things are from lying side by side in the middle of the picture, well seen.</summary>
    static float Apart(HiddenItem[] twins)
    {
        SKPoint left = twins[0].Spot.Foot,
            right = twins[1].Spot.Foot;
        float hidden = 2 - twins[0].Visible - twins[1].Visible,
            aside = SKPoint.Distance(new((left.X + right.X) / 2, (left.Y + right.Y) / 2), new(1800, 1700));
        return MathF.Abs(right.X - left.X - 560) + MathF.Abs(MathF.Abs(right.Y - left.Y) - 150) + aside * .4f + hidden * 600;
    }

    static SKColorFilter MakeGrey()
    {
        const float power = 1.6f;
        float factor = 1 / MathF.Pow(BrightestUsual(Engraving.Image), power);
        byte[] curve = [.. Enumerable.Range(0, 256).Select(i => Curved(i / 255f))];
        byte Curved(float light) => (byte)Math.Clamp(255 * factor * MathF.Pow(light, power), 0, 255);
        float[] grey = [.3f, .59f, .11f, 0, 0];
        using var pale = SKColorFilter.CreateColorMatrix([.. grey, .. grey, .. grey, 0, 0, 0, 1, 0]);
        using var firm = SKColorFilter.CreateTable(curve);
        return SKColorFilter.CreateCompose(firm, pale);
    }

    /// <summary>The brightness that nearly all of a picture stays below.</summary>
    static float BrightestUsual(SKImage image)
    {
        using var whole = SKBitmap.FromImage(image);
        using var small = Files.Piece(whole, whole.Info.Rect, 512);
        float[] lights =
        [
            .. small.Pixels.Select(pixel => (.3f * pixel.Red + .59f * pixel.Green + .11f * pixel.Blue) / 255).Order(),
        ];
        return lights[(int)(lights.Length * .95f)];
    }
}
