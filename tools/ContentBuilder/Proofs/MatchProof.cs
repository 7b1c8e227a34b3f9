using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>The halves of matches as the game shows them, with something on every point, and what is searched in them.</summary>
public sealed class MatchProof(BuiltContent content)
{
    const float Small = .25f;

    readonly MatchFile _list = content.Data<MatchFile>(MatchFile.Key);

    /// <summary>All sheets that chance can make in each light.</summary>
    public IEnumerable<(string Light, SKBitmap Sheets)> Sheets()
    {
        foreach (var halves in _list.Halves.GroupBy(half => half.Light))
        {
            var drawn = halves.AsParallel().AsOrdered().Select((half, i) => (half.IsUpper, Picture: Half(half, _list.Packs[i]))).ToArray();
            yield return (halves.Key, Combine([.. drawn.Where(half => half.IsUpper)], [.. drawn.Where(half => !half.IsUpper)]));
            foreach (var half in drawn)
                half.Picture.Dispose();
        }
    }

    /// <summary>Half of a sheet in its own size.</summary>
    public SKBitmap Half(HalfEntry entry, string pack)
    {
        var half = content.Data<HalfFile>(entry.Half);
        var places = content.Data<PictureFile>(half.Picture);
        using SKBitmap image = content.Image(places.Image),
            shapes = content.Shapes(places.Shapes);
        var things = content
            .Data<PackFile>(pack)
            .Items.Select(item => (File: content.Data<CollectionFile>(item.Collection), item.Kind))
            .Select(item => (Atlas: content.Image(item.File.GameAtlas), item.File.Items.First(one => one.Kind == item.Kind).Game))
            .ToArray();
        var sheet = new SKBitmap(HalfFile.Width, HalfFile.Height);
        using var canvas = new SKCanvas(sheet);
        using var border = new SKPathBuilder();
        border.AddPoly([new(0, HalfFile.Height), new(HalfFile.Width, 0), entry.IsUpper ? new(0, 0) : new(HalfFile.Width, HalfFile.Height)], true);
        canvas.ClipPath(border.Detach());
        canvas.Translate(-half.Corner.X, -half.Corner.Y);
        canvas.DrawBitmap(image, 0, 0, default(SKSamplingOptions));
        int next = 0;
        foreach (var place in half.Points.Concat(half.Variants.SelectMany(points => points)).Select(point => places.Places[point]).OrderBy(place => place.Order))
        {
            var (atlas, sprite) = things[next++ % things.Length];
            LevelProof.PutInLight(canvas, atlas, sprite, place, shapes);
        }
        foreach (var (atlas, _) in things)
            atlas.Dispose();
        return sheet;
    }

    /// <summary>Everything that is searched, a pack in each row.</summary>
    public SKBitmap Packs()
    {
        const int cell = 256;
        var sheet = new SKBitmap(16 * cell / 2, _list.Packs.Count / 4 * cell / 2);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.Wheat);
        foreach (var (i, pack) in _list.Packs.Index())
        foreach (var (k, item) in content.Data<PackFile>(pack).Items.Index())
        {
            var collection = content.Data<CollectionFile>(item.Collection);
            using var atlas = content.Image(collection.BarAtlas);
            var area = collection.Items.First(one => one.Kind == item.Kind).Bar.Area;
            var place = SKRect.Create((i % 4 * 4 + k) * cell / 2, i / 4 * cell / 2, cell / 2, cell / 2).AspectFit(new(area.Width, area.Height));
            canvas.DrawBitmap(atlas, SKRect.Create(area.X, area.Y, area.Width, area.Height), place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        }
        return sheet;
    }

    static SKBitmap Combine((bool, SKBitmap Picture)[] upper, (bool, SKBitmap Picture)[] lower)
    {
        var sheets = new SKBitmap((int)(lower.Length * HalfFile.Width * Small), (int)(upper.Length * HalfFile.Height * Small));
        using var canvas = new SKCanvas(sheets);
        using var band = new SKPaint { Color = SKColors.Bisque, StrokeWidth = HalfFile.Band * Small, IsAntialias = true };
        for (int y = 0; y < upper.Length; y++)
        for (int x = 0; x < lower.Length; x++)
        {
            var place = SKRect.Create(x * HalfFile.Width * Small, y * HalfFile.Height * Small, HalfFile.Width * Small, HalfFile.Height * Small);
            foreach (var half in new[] { upper[y].Picture, lower[x].Picture })
                canvas.DrawBitmap(half, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
            canvas.DrawLine(place.Left, place.Bottom, place.Right, place.Top, band);
        }
        return sheets;
    }
}
