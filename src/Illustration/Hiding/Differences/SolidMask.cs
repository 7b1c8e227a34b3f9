using System.Runtime.InteropServices;

namespace Roamly.Illustration;

/// <summary>What a solid covers when nothing stands before it, measured in coarse cells around its foot.</summary>
/// <param name="Width">In pixels of the picture, like the other one.</param>
/// <param name="Pixels">How many it covers.</param>
/// <param name="Lopsided">The share that would be elsewhere if it were mirrored.</param>
/// <param name="Top">Its highest point in the picture.</param>
sealed record SolidMask(float Width, int Pixels, float Lopsided, SKPoint Top)
{
    const int Cell = 4;

    public static SolidMask Of(Solid solid, Theme theme)
    {
        var (foot, bounds) = (solid.Foot!.Value, solid.Bounds);
        float half = MathF.Max(foot.X - bounds.Left, bounds.Right - foot.X);
        using var mask = new SKBitmap(
            (int)MathF.Ceiling(2 * half / Cell),
            (int)MathF.Ceiling((bounds.Height + Cell) / Cell)
        );
        using (var canvas = new SKCanvas(mask))
        {
            canvas.Scale(1f / Cell);
            canvas.Translate(half - foot.X, -bounds.Top);
            var pen = new Pen(canvas, theme, Stage.Origin, SKRect.Create(foot.X - half, bounds.Top, 2 * half, bounds.Height));
            pen.StartWith(solid.Seed);
            solid.Draw(pen);
        }
        var pixels = MemoryMarshal.Cast<byte, uint>(mask.GetPixelSpan());
        int all = 0,
            lopsided = 0,
            left = mask.Width,
            right = 0;
        var top = new SKPoint(foot.X, foot.Y);
        for (int i = 0; i < pixels.Length; i++)
        {
            int column = i % mask.Width;
            if (pixels[i] >> 24 <= 127)
                continue;
            if (all++ == 0)
                top = new(foot.X - half + (column + .5f) * Cell, bounds.Top + i / mask.Width * Cell);
            lopsided += pixels[i - column + mask.Width - 1 - column] >> 24 > 127 ? 0 : 1;
            (left, right) = (Math.Min(left, column), Math.Max(right, column + 1));
        }
        return new(Math.Max(0, right - left) * Cell, all * Cell * Cell, all == 0 ? 0 : (float)lopsided / all, top);
    }
}
