using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>Two versions of one corner with all nine differences in it.</summary>
static class FullPair
{
    const int Wanted = 9,
        PartWidth = 2300,
        PartHeight = 1294;

    static readonly Lazy<(SKImage First, SKImage Second, SKPoint[] Places)> Made = new(Make);

    public static (SKImage First, SKImage Second, SKPoint[] Places) Views => Made.Value;

    static (SKImage, SKImage, SKPoint[]) Make()
    {
        var picture = Atlas.Named("harbour").Picture();
        using var whole = picture.Draw();
        // One search spreads over the whole place; a corner needs several.
        Difference[] all =
        [
            .. Enumerable.Range(1, 4).AsParallel().AsOrdered().SelectMany(seed => Difference.Find(picture, whole, 60, seed)),
        ];
        var parts =
            from x in Enumerable.Range(0, 8)
            from y in Enumerable.Range(0, 8)
            select SKRectI.Create(x * 250, y * 250, PartWidth, PartHeight);
        var (part, chosen) = parts.Select(part => (part, Apart(part, all))).MaxBy(choice => choice.Item2.Count);
        using var changed = whole.Copy();
        using (var canvas = new SKCanvas(changed))
            foreach (var difference in chosen)
                canvas.DrawBitmap(difference.Patch, difference.PatchAt.X, difference.PatchAt.Y, default(SKSamplingOptions));
        using SKBitmap first = Files.Piece(whole, part),
            second = Files.Piece(changed, part);
        return (SKImage.FromBitmap(first), SKImage.FromBitmap(second), [.. chosen.Select(difference => In(part, difference))]);
    }

    static SKPoint In(SKRectI part, Difference difference) =>
        new((difference.Box.MidX - part.Left) / part.Width, (difference.Box.MidY - part.Top) / part.Height);

    /// <summary>Differences whose rings neither touch each other nor the edge.</summary>
    static List<Difference> Apart(SKRectI part, Difference[] all)
    {
        const float ring = PartWidth * .13f;
        var inside = SKRect.Inflate(part, -ring * .6f, -ring * .6f);
        var chosen = new List<Difference>();
        foreach (var difference in all)
        {
            SKPoint at = new(difference.Box.MidX, difference.Box.MidY);
            if (
                chosen.Count < Wanted
                && inside.Contains(at)
                && chosen.All(other => SKPoint.Distance(at, new(other.Box.MidX, other.Box.MidY)) > ring)
            )
                chosen.Add(difference);
        }
        return chosen;
    }
}
