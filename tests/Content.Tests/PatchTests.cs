using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder.Tests;

public sealed class PatchTests
{
    /// <summary>
    /// Both pictures are stored with losses. Laid over the one, the patch must give the other, or players would see its edges. The first
    /// change goes on outside of its box.
    /// </summary>
    [Fact]
    public void A_stored_patch_turns_one_stored_picture_into_the_other()
    {
        using SKBitmap plain = Draw(isOdd: false),
            changed = Draw(isOdd: true);
        var cutter = new PatchCutter(plain, changed);
        Assert.Null(cutter.Cut(new(10, 150, 80, 70)));
        PixelRect[] corners = [cutter.Cut(new(60, 40, 50, 40))!.Value, cutter.Cut(new(200, 120, 70, 60))!.Value];
        var (file, patches) = cutter.Make();
        using SKBitmap first = SKBitmap.Decode(PairImages.Store(plain)),
            second = SKBitmap.Decode(PairImages.Store(changed)),
            atlas = SKBitmap.Decode(file);
        Assert.NotEqual(second.Pixels, first.Pixels);
        using (var canvas = new SKCanvas(first))
            foreach (var (at, patch) in corners.Zip(patches))
                canvas.DrawBitmap(
                    atlas,
                    SKRect.Create(patch.X, patch.Y, patch.Width, patch.Height),
                    SKRect.Create(at.X, at.Y, at.Width, at.Height),
                    default(SKSamplingOptions)
                );
        Assert.Equal(second.Pixels, first.Pixels);
    }

    /// <summary>Grain and colours as in a real picture.</summary>
    static SKBitmap Draw(bool isOdd)
    {
        var picture = new SKBitmap(new SKImageInfo(320, 240, SKColorType.Bgra8888, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(picture);
        var dice = new Random(5);
        using var paint = new SKPaint { IsAntialias = true };
        for (int i = 0; i < 4000; i++)
        {
            paint.Color = SKColor.FromHsl(dice.Next(360), 70, dice.Next(30, 80));
            canvas.DrawCircle(dice.Next(320), dice.Next(240), dice.Next(2, 9), paint);
        }
        paint.Color = SKColors.Red;
        if (isOdd)
            canvas.DrawCircle(101.5f, 77.3f, 21, paint);
        paint.Color = SKColors.Blue;
        if (isOdd)
            canvas.DrawRect(217, 131, 30, 33, paint);
        return picture;
    }
}
