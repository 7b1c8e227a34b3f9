using SkiaSharp;

namespace Roamly.Engine.Tests;

public sealed class FrostTests : IDisposable
{
    readonly HeadlessHost _host = new(100, 100);
    readonly Camera _camera = new SceneObject("camera").Add<Camera>();
    readonly SceneObject _windows = new("windows", rectangle: true);
    readonly SceneObject _behind = new("behind", rectangle: true);
    readonly Shade _wall;

    public FrostTests()
    {
        _camera.Background = new(1, 1, 1);
        _behind.Add<Canvas>();
        _wall = Layer(_behind).Add<Shade>(shade => shade.Colour = new(1, 0, 0));
        _windows.Add<Canvas>(static canvas => canvas.SortingOrder = 1);
        Layer(_windows).Add<Frost>();
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void What_moves_behind_it_arrives_and_then_stands_still_until_it_goes()
    {
        _wall.Colour = new(0, 1, 0);
        Assert.Equal(SKColors.Lime, Look());
        _wall.Colour = new(1, 0, 0);
        _host.WaitUntil(() => Colour() == SKColors.Red);
        _host.Run(3 * Time.FrameRate);
        _wall.Colour = new(0, 0, 1);
        Assert.Equal(SKColors.Red, Look());
        var group = _windows.Add<CanvasGroup>(static group => group.Alpha = .5f);
        Assert.InRange(Look().Blue, 120, 135);
        group.Alpha = 1;
        Assert.Equal(SKColors.Red, Look());
        _windows.Get<Canvas>()!.Enabled = false;
        Assert.Equal(SKColors.Blue, Look());
    }

    [Fact]
    public void It_looks_again_when_the_window_changes_or_another_one_opens()
    {
        Assert.Equal(SKColors.Red, Look());
        _wall.Colour = new(0, 0, 1);
        _host.App.Screen.Resize(90, 100);
        Assert.Equal(SKColors.Blue, Look());
        Layer(_windows).Add<Shade>(shade => shade.Colour = new(0, 1, 0));
        Layer(_windows).Add<Frost>();
        Assert.Equal(SKColors.Lime, Look());
        Assert.Equal(SKColors.Lime, Look());
    }

    [Fact]
    public void It_can_overlook_the_interface()
    {
        _windows.GetBelow<Frost>()!.SeesInterface = false;
        Assert.Equal(SKColors.White, Look());
    }

    static SceneObject Layer(SceneObject on)
    {
        var layer = new SceneObject("layer", on.Transform);
        layer.Rect.Stretch();
        return layer;
    }

    /// <summary>The colour that shows when another thread has blurred what lies behind it. No time passes meanwhile.</summary>
    SKColor Look()
    {
        _host.Run();
        Colour();
        _host.WaitUntil(() => !_host.App.Renderer.IsBusy);
        return Colour();
    }

    SKColor Colour()
    {
        var size = _host.App.Screen.Pixels.Size;
        using var surface = new PictureSurface((int)size.X, (int)size.Y);
        using var picture = surface.Bitmap;
        _host.App.World.Changed();
        _host.App.Frame(0, surface);
        return picture.GetPixel(50, 50);
    }
}
