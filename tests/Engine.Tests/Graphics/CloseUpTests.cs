using SkiaSharp;

namespace Roamly.Engine.Tests;

public sealed class CloseUpTests : IDisposable
{
    readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    /// <summary>
    /// On the left of the picture a close-up can be drawn, on the right not. On each side lies a thing out of an atlas with many.
    /// </summary>
    [Fact]
    public void From_near_a_picture_gets_sharp_and_things_only_where_it_does()
    {
        using var picture = Stage.Picture(4096, 256, static canvas => canvas.Clear(SKColors.Blue));
        using var things = Stage.Picture(64, 3000, static canvas => canvas.Clear(SKColors.Yellow));
        picture.CloseUp = static part => part.MidX < 2048 ? Sharp(part, SKColors.Red) : null;
        things.CloseUp = static part => Sharp(part, part == SKRectI.Create(8, 2900, 16, 16) ? SKColors.Lime : SKColors.Black);
        var shown = Stage.Put(new(picture, pixelsPerUnit: 1), 0, 0);
        foreach (int x in (int[])[-20, 20])
            Stage.Put(new(things, new(8, 2900, 16, 16), pixelsPerUnit: 1), x, 0, order: 1).Transform.SetParent(shown.Transform);
        Assert.Equal([SKColors.Blue, SKColors.Yellow, SKColors.Yellow, SKColors.Blue], Look(1));
        // The other processors have a scene to open first.
        Assert.Equal([SKColors.Blue, SKColors.Yellow, SKColors.Yellow, SKColors.Blue], Look(2));
        _stage.Run(60);
        Assert.Equal([SKColors.Red, SKColors.Lime, SKColors.Yellow, SKColors.Blue], Look(2));
        Assert.Equal([SKColors.Blue, SKColors.Yellow, SKColors.Yellow, SKColors.Blue], Look(1));

        SKColor[] Look(int scale)
        {
            shown.Transform.LocalScale = new(scale, scale, 1);
            using var seen = _stage.Shoot();
            return [.. new[] { -6, -20, 20, 6 }.Select(x => seen.GetPixel(seen.Width / 2 + x * scale, seen.Height / 2))];
        }
    }

    /// <summary>Four parts of the picture meet in the middle of the window.</summary>
    [Fact]
    public void While_a_picture_moves_without_a_card_its_close_ups_are_drawn_one_by_one()
    {
        using var picture = Stage.Picture(4096, 1024, static canvas => canvas.Clear(SKColors.Blue));
        using var surface = new PictureSurface(90, 160);
        using var end = new ManualResetEventSlim();
        int begun = 0;
        picture.CloseUp = _ =>
        {
            Interlocked.Increment(ref begun);
            end.Wait();
            return null;
        };
        var shown = Stage.Put(new(picture, pixelsPerUnit: .5f), 0, 0);
        for (int i = 0; i < 100; i++)
        {
            shown.Transform.Position = new(i % 2 * 4, 0, 0);
            _stage.App.Frame(1.0 / Time.FrameRate, surface);
        }
        SpinWait.SpinUntil(() => begun > 0, TimeSpan.FromSeconds(30));
        int drawing = begun;
        end.Set();
        Assert.Equal(1, drawing);
    }

    static SKImage Sharp(SKRectI part, SKColor colour)
    {
        using var surface = SKSurface.Create(new SKImageInfo(part.Width * 2, part.Height * 2));
        surface.Canvas.Clear(colour);
        return surface.Snapshot();
    }
}
