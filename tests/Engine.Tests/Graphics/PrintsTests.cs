using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine.Tests;

public sealed class PrintsTests : IDisposable
{
    static readonly Vector2 Size = new(100, 50);

    readonly HeadlessHost _host = new();
    readonly Press _press = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Equal_artworks_share_a_print_for_as_long_as_somebody_looks()
    {
        var print = Show(1);
        Assert.Same(print, Show(1));
        Assert.Equal(1, _press.Printed);
        using var surface = new PictureSurface(1, 1);
        for (int i = 0; i < 4000; i++)
        {
            _host.App.World.Changed();
            _host.App.Frame(0, surface);
        }
        Assert.Equal(0, print.Image.Handle);
        Show(1);
        Assert.Equal(2, _press.Printed);
    }

    [Fact]
    public void In_another_size_of_the_window_the_old_print_is_stretched_until_the_new_one_is_ready()
    {
        Show(1);
        // A window that is being dragged larger asks for another detail in each frame.
        for (int i = 1; i <= 20; i++)
        {
            Assert.Equal(100 * (1 + i / 10f), Show(1 + i / 10f).Target.Width, .01f);
            if (i < 5)
                _host.Run();
        }
        _host.RunUntil(() => !_host.App.Renderer.Prints.IsBusy);
        Assert.Equal(300, Show(3).Image.Width);
        Assert.Equal(2, _press.Printed);
        Assert.NotEqual(Environment.CurrentManagedThreadId, _press.Thread);
    }

    [Fact]
    public void What_was_prepared_costs_the_frame_nothing()
    {
        float detail = _host.App.Screen.PixelsPerUnit;
        var ready = _host.App.Renderer.Prints.Prepare(new Sheet(_press), Size);
        _host.RunUntil(() => ready.IsCompletedSuccessfully);
        Assert.NotEqual(Environment.CurrentManagedThreadId, _press.Thread);
        Show(detail);
        Assert.Equal(1, _press.Printed);
    }

    [Fact]
    public void What_lies_on_a_panel_shows_together_with_it()
    {
        var canvas = new SceneObject("canvas", rectangle: true).Add<Canvas>();
        Image On(SceneObject parent, IArtwork art, float side)
        {
            var image = new SceneObject("part", parent.Transform).Add<Image>();
            (image.Rect.Size, image.Art) = (new(side), art);
            return image;
        }
        using var ready = new ManualResetEventSlim();
        On(On(canvas.Object, new Paint(SKColors.Red, ready), 400).Object, new Paint(SKColors.Lime), 20);
        using var surface = new PictureSurface(1080, 1920);
        SKColor[] Look()
        {
            _host.App.Frame(0, surface);
            return [surface.Bitmap.GetPixel(540, 960), surface.Bitmap.GetPixel(440, 960)];
        }
        var nothing = Look();
        Assert.Equal(nothing[1], nothing[0]);
        ready.Set();
        _host.RunUntil(() => !_host.App.Renderer.IsBusy);
        Assert.Equal([SKColors.Lime, SKColors.Red], Look());
        surface.Bitmap.Dispose();
    }

    Print Show(float detail) => _host.App.Renderer.Prints.Get(new Sheet(_press), Size, ArtState.Normal, detail, null)!;

    sealed class Press
    {
        public int Printed { get; set; }
        public int Thread { get; set; }
    }

    sealed record Sheet(Press Press) : IArtwork
    {
        public Vector2 Size => PrintsTests.Size;

        public Print Print(float pixelsPerUnit, Vector2 size, ArtState state)
        {
            Press.Printed++;
            Press.Thread = Environment.CurrentManagedThreadId;
            var info = new SKImageInfo((int)(size.X * pixelsPerUnit), (int)(size.Y * pixelsPerUnit));
            return new(SKImage.Create(info), info.Rect);
        }
    }

    sealed record Paint(SKColor Colour, ManualResetEventSlim? Ready = null) : IArtwork
    {
        public Vector2 Size => PrintsTests.Size;

        public Print Print(float pixelsPerUnit, Vector2 size, ArtState state)
        {
            Ready?.Wait();
            using var surface = SKSurface.Create(new SKImageInfo((int)size.X, (int)size.Y));
            surface.Canvas.Clear(Colour);
            return new(surface.Snapshot(), SKRect.Create(size.X, size.Y));
        }
    }
}
