namespace Roamly.Illustration;

/// <summary>No two things of a kind are equally old: one has faded in the sun, another one has darkened.</summary>
static class Patina
{
    public static void Apply(SKBitmap drawing, Dice dice)
    {
        // In the order of the matrix: hue, of which 1 is the whole circle, saturation and lightness.
        float hue = dice.Between(-.045f, .015f),
            bright = dice.Between(.68f, .97f),
            light = dice.Between(.88f, 1.02f);
        using var filter = SKColorFilter.CreateHslaColorMatrix(
            [1, 0, 0, 0, hue, 0, bright, 0, 0, 0, 0, 0, light, 0, 0, 0, 0, 0, 1, 0]
        );
        using var paint = new SKPaint { ColorFilter = filter, BlendMode = SKBlendMode.Src };
        using var fresh = drawing.Copy();
        using var canvas = new SKCanvas(drawing);
        canvas.DrawBitmap(fresh, 0, 0, default(SKSamplingOptions), paint);
    }
}
