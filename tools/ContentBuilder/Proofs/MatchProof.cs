using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>The halves of matches as the game shows them, with something on every point, and what is searched in them.</summary>
public sealed class MatchProof(BuiltContent content)
{
    const float Small = .25f;

    /// <summary>So many packs are tried on each point, for one kind may look at home where another one looks lost.</summary>
    const int Tried = 6;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);

    readonly MatchFile _list = content.Data<MatchFile>(MatchFile.Key);

    /// <summary>All sheets that chance can make in each light.</summary>
    public IEnumerable<(string Light, SKBitmap Sheets)> Sheets()
    {
        foreach (var halves in _list.Halves.GroupBy(half => half.Light))
        {
            var drawn = halves
                .AsParallel()
                .AsOrdered()
                .Select((half, i) => (half.IsUpper, Picture: Half(half, _list.Packs[i])))
                .ToLookup(static half => half.IsUpper, static half => half.Picture);
            yield return (halves.Key, Combine([.. drawn[true]], [.. drawn[false]]));
            foreach (var half in drawn.SelectMany(static halves => halves))
                half.Dispose();
        }
    }

    /// <summary>Both halves of each place together, in their own size, and every point from near with things of some packs side by side.</summary>
    public IEnumerable<(string Place, SKBitmap Sheet, SKBitmap Points)> Places()
    {
        foreach (var (i, halves) in _list.Halves.Chunk(2).Index())
        {
            var strips = Enumerable
                .Range(0, Tried)
                .Select(turn => _list.Packs[(i + turn * _list.Packs.Count / Tried) % _list.Packs.Count])
                .AsParallel()
                .AsOrdered()
                .Select(pack => (Sheet: Whole(halves, pack), Things: halves.SelectMany(half => ThingsIn(half, pack)).ToArray()))
                .Select(drawn => (drawn.Sheet, Points: LevelProof.Near(drawn.Sheet, CornerOf(halves[0]), 1, drawn.Things)))
                .ToArray();
            var points = new SKBitmap(strips.Sum(strip => strip.Points.Width), strips[0].Points.Height);
            using var canvas = new SKCanvas(points);
            foreach (var (turn, strip) in strips.Index())
            {
                canvas.DrawBitmap(strip.Points, turn * strip.Points.Width, 0, default(SKSamplingOptions));
                strip.Points.Dispose();
                if (turn > 0)
                    strip.Sheet.Dispose();
            }
            yield return (halves[0].Half.Split('/')[^1].Replace("_upper", ""), strips[0].Sheet, points);
        }
    }

    SKBitmap Whole(HalfEntry[] halves, string pack)
    {
        var sheet = Half(halves[0], pack);
        using var other = Half(halves[1], pack);
        using var canvas = new SKCanvas(sheet);
        canvas.DrawBitmap(other, 0, 0, default(SKSamplingOptions));
        return sheet;
    }

    PixelPoint CornerOf(HalfEntry entry) => content.Data<HalfFile>(entry.Half).Corner;

    IEnumerable<(PixelPoint Foot, string Words)> ThingsIn(HalfEntry entry, string pack)
    {
        var half = content.Data<HalfFile>(entry.Half);
        var file = content.Data<PictureFile>(half.Picture);
        return Deal(half, file, content.Data<PackFile>(pack))
            .Select(thing => (file.Places[thing.Point].Foot, $"{thing.Item?.Kind ?? "nothing"} {{0}}"));
    }

    /// <summary>For every point that the half can have, the farthest first, something of the pack that the game may put there.</summary>
    static IEnumerable<(int Point, PackItem? Item)> Deal(HalfFile half, PictureFile picture, PackFile pack) =>
        half
            .Points.Concat(half.Variants.SelectMany(static points => points))
            .Distinct()
            .OrderBy(point => picture.Places[point].Order)
            .Select(
                (point, next) =>
                {
                    var unfit = half.Unfit.GetValueOrDefault(point, []);
                    var waiting = Enumerable.Range(next, pack.Items.Count).Select(i => pack.Items[i % pack.Items.Count]);
                    return (point, waiting.FirstOrDefault(item => !unfit.Contains(item.Kind)));
                }
            );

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
            .Select(item =>
                (Atlas: content.Image(item.File.GameAtlas), Thing: item.File.Items.First(one => one.Kind == item.Kind))
            )
            .ToArray();
        var sheet = new SKBitmap(HalfFile.Width, HalfFile.Height);
        using var canvas = new SKCanvas(sheet);
        using var border = new SKPathBuilder();
        SKPoint corner = entry.IsUpper ? default : new(HalfFile.Width, HalfFile.Height);
        border.AddPoly([new(0, HalfFile.Height), new(HalfFile.Width, 0), corner], true);
        canvas.ClipPath(border.Detach());
        canvas.Translate(-half.Corner.X, -half.Corner.Y);
        canvas.DrawBitmap(image, 0, 0, default(SKSamplingOptions));
        foreach (var (point, item) in Deal(half, places, content.Data<PackFile>(pack)))
            if (item != null)
            {
                var (atlas, thing) = things.First(one => one.Thing.Kind == item.Kind);
                LevelProof.PutInLight(canvas, atlas, thing, places.Places[point], shapes);
            }
        foreach (var (atlas, _) in things)
            atlas.Dispose();
        return sheet;
    }

    /// <summary>Everything that is searched, a pack in each row.</summary>
    public SKBitmap Packs()
    {
        const int cell = 128;
        var sheet = new SKBitmap(16 * cell, _list.Packs.Count / 4 * cell);
        using var canvas = new SKCanvas(sheet);
        canvas.Clear(SKColors.Wheat);
        foreach (var (i, pack) in _list.Packs.Index())
        foreach (var (k, item) in content.Data<PackFile>(pack).Items.Index())
        {
            var collection = content.Data<CollectionFile>(item.Collection);
            using var atlas = content.Image(collection.BarAtlas);
            var area = collection.Items.First(one => one.Kind == item.Kind).Bar.Area;
            var place = SKRect.Create((i % 4 * 4 + k) * cell, i / 4 * cell, cell, cell).AspectFit(new(area.Width, area.Height));
            canvas.DrawBitmap(atlas, SKRect.Create(area.X, area.Y, area.Width, area.Height), place, Smooth);
        }
        return sheet;
    }

    static SKBitmap Combine(SKBitmap[] upper, SKBitmap[] lower)
    {
        var (width, height) = (HalfFile.Width * Small, HalfFile.Height * Small);
        var sheets = new SKBitmap((int)(lower.Length * width), (int)(upper.Length * height));
        using var canvas = new SKCanvas(sheets);
        using var band = new SKPaint
        {
            Color = SKColors.Bisque,
            StrokeWidth = HalfFile.Band * Small,
            IsAntialias = true,
        };
        for (int y = 0; y < upper.Length; y++)
        for (int x = 0; x < lower.Length; x++)
        {
            var place = SKRect.Create(x * width, y * height, width, height);
            canvas.DrawBitmap(upper[y], place, Smooth);
            canvas.DrawBitmap(lower[x], place, Smooth);
            canvas.DrawLine(place.Left, place.Bottom, place.Right, place.Top, band);
        }
        return sheets;
    }
}
