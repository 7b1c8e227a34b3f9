namespace Roamly.Illustration;

/// <summary>The ground of a picture without all that stands on it: whatever moves stays on the kind on which it stood.</summary>
sealed class BareGround
{
    /// <summary>Coarse enough that joints and tufts melt into the stone or grass around them.</summary>
    const int Cell = 8;

    /// <summary>Three colours together. A quay, its wall and its water are further apart.</summary>
    const int Alike = 42;

    readonly SKRectI part;
    readonly SKColor[] colours;

    public BareGround(Picture picture, SKRect area)
    {
        part = SKRectI.Intersect(SKRectI.Ceiling(area), SKRectI.Create(Stage.Width, Stage.Height));
        using var ground = new SKBitmap(part.Width, part.Height);
        using (var canvas = new SKCanvas(ground))
        {
            canvas.Translate(-part.Left, -part.Top);
            foreach (var layer in picture.Ground)
            {
                var pen = new Pen(canvas, picture.Theme, Stage.Origin, part);
                pen.StartWith(3);
                layer(pen);
            }
        }
        using var coarse = ground.Resize(
            new SKImageInfo(part.Width / Cell, part.Height / Cell),
            new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear)
        );
        colours = coarse.Pixels;
    }

    /// <summary>Is it the same all the way from a foot to where it would go, and as far around as it reaches?</summary>
    public bool IsSame(SKPoint foot, float step, float reach)
    {
        var here = At(foot.X, foot.Y);
        float from = MathF.Min(0, step) - reach,
            to = MathF.Max(0, step) + reach;
        for (float x = from; x <= to; x += Cell)
        for (int y = -2; y <= 2; y++)
            if (Differ(here, At(foot.X + x, foot.Y + y * Cell)) > Alike)
                return false;
        return true;
    }

    SKColor At(float x, float y)
    {
        int width = part.Width / Cell,
            column = Math.Clamp((int)(x - part.Left) / Cell, 0, width - 1),
            row = Math.Clamp((int)(y - part.Top) / Cell, 0, part.Height / Cell - 1);
        return colours[row * width + column];
    }

    static int Differ(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) + Math.Abs(one.Green - other.Green) + Math.Abs(one.Blue - other.Blue);
}
