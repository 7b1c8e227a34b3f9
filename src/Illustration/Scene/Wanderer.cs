namespace Roamly.Illustration;

/// <summary>
/// Something that is left out of the picture because it moves in the game: an animal that runs to another point when it is clicked,
/// or a thing that goes to and fro by itself.
/// </summary>
/// <param name="Solids">What it consists of, where it begins.</param>
/// <param name="Way">How far it gets, in units of the world.</param>
public sealed record Wanderer(IReadOnlyList<Solid> Solids, (float X, float Y, float Z) Way, float Seconds, bool IsTimid)
{
    const int Looks = 12;

    /// <summary>The same in pixels of the picture.</summary>
    public SKPoint Offset { get; } = View.Project(default, Way.X, Way.Y, Way.Z);

    /// <summary>What it covers of the picture at its start.</summary>
    public SKRect Bounds { get; } = Solids.Select(solid => solid.Bounds).Aggregate(SKRect.Union);

    /// <summary>Does it come by here? Nothing may be hidden there.</summary>
    public bool Passes(SKRect box) => Shares().Any(share => BoundsAt(share).IntersectsWith(box));

    /// <summary>Is it behind this for some of its way?</summary>
    internal bool IsBehind(Solid other) =>
        Shares().Any(share => BoundsAt(share).IntersectsWith(other.Bounds) && DepthOrder.IsBehind(MarkerAt(share), other));

    /// <summary>All that it covers on its way.</summary>
    public SKRect Trail => SKRect.Union(Bounds, BoundsAt(1));

    internal SKPath Swept => Polygon(Hull([.. Corners(Bounds), .. Corners(BoundsAt(1))]));

    static SKPoint[] Corners(SKRect box) =>
        [new(box.Left, box.Top), new(box.Right, box.Top), new(box.Right, box.Bottom), new(box.Left, box.Bottom)];

    static IEnumerable<float> Shares() => Enumerable.Range(0, Looks + 1).Select(look => (float)look / Looks);

    SKRect BoundsAt(float share)
    {
        var box = Bounds;
        box.Offset(Offset.X * share, Offset.Y * share);
        return box;
    }

    /// <summary>What it takes of the world after a share of its way.</summary>
    Solid MarkerAt(float share) =>
        new()
        {
            X0 = Solids.Min(solid => solid.X0) + Way.X * share,
            Y0 = Solids.Min(solid => solid.Y0) + Way.Y * share,
            Z0 = Solids.Min(solid => solid.Z0) + Way.Z * share,
            X1 = Solids.Max(solid => solid.X1) + Way.X * share,
            Y1 = Solids.Max(solid => solid.Y1) + Way.Y * share,
            Z1 = Solids.Max(solid => solid.Z1) + Way.Z * share,
            Draw = static _ => { },
        };
}

/// <summary>A wanderer as the game gets it: its picture, where that begins, and the scenery that stands in front of its way.</summary>
public sealed record WandererPrint(Wanderer Wanderer, SKPointI Corner, SKBitmap Image, Cover? Cover)
{
    /// <summary>A multiplied shadow is a little lighter than one that is laid on top.</summary>
    const float Softer = .7f;

    public static WandererPrint Of(Picture picture, Wanderer wanderer)
    {
        var area = AreaOf(wanderer);
        return new(wanderer, area.Location, Draw(picture, wanderer, 1), new CoverCutter(picture).Cut(wanderer));
    }

    static SKRectI AreaOf(Wanderer wanderer) => SKRectI.Ceiling(SKRect.Inflate(wanderer.Bounds, 12, 6), outwards: true);

    /// <summary>Only its image, so many times as large.</summary>
    public static SKBitmap Draw(Picture picture, Wanderer wanderer, int zoom)
    {
        var area = AreaOf(wanderer);
        var image = new SKBitmap(
            new SKImageInfo(area.Width * zoom, area.Height * zoom, SKColorType.Bgra8888, SKAlphaType.Premul)
        );
        using var canvas = new SKCanvas(image);
        canvas.Scale(zoom);
        canvas.Translate(-area.Left, -area.Top);
        var pen = new Pen(canvas, picture.Theme, Stage.Origin, area);
        DrawShadows(pen, wanderer);
        foreach (var solid in wanderer.Solids)
        {
            pen.StartWith(solid.Seed);
            solid.Draw(pen);
        }
        using var light = new SKPaint { BlendMode = SKBlendMode.Modulate, Color = picture.Light.At(new(area.MidX, area.MidY)) };
        canvas.DrawPaint(light);
        canvas.Flush();
        return image;
    }

    static void DrawShadows(Pen pen, Wanderer wanderer)
    {
        using var colour = SKColorFilter.CreateBlendMode(pen.Theme.ShadowColour, SKBlendMode.SrcIn);
        using var paint = new SKPaint { Color = SKColors.White.Fade(pen.Theme.ShadowStrength * Softer), ColorFilter = colour };
        pen.Canvas.SaveLayer(paint);
        foreach (var solid in wanderer.Solids)
            solid.Shadow?.Invoke(pen);
        pen.Canvas.Restore();
    }
}
