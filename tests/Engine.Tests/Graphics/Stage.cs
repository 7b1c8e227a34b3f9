using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine.Tests;

/// <summary>
/// A small window in which one unit of the world is one pixel, the middle being (0, 0), and what it takes to fill it.
/// </summary>
sealed class Stage : IDisposable
{
    readonly HeadlessHost _host;

    public Stage(int width = 90, int height = 160)
    {
        _host = new(width, height);
        Camera = new SceneObject("camera").Add<Camera>(camera => camera.OrthographicSize = height / 2f);
        Camera.Transform.Position = new(0, 0, -10);
    }

    public App App => _host.App;
    public Camera Camera { get; }

    /// <summary>A sprite of one colour, with one unit for a pixel.</summary>
    public static Sprite Plain(SKColor colour, int width = 20, int height = 20) =>
        Painted(width, height, canvas => canvas.Clear(colour));

    public static Sprite Painted(int width, int height, Action<SKCanvas> paint, Border border = default) =>
        new(Picture(width, height, paint), pixelsPerUnit: 1, border: border);

    public static PictureTexture Picture(int width, int height, Action<SKCanvas> paint) =>
        new(
            "test",
            () =>
            {
                using var surface = SKSurface.Create(new SKImageInfo(width, height));
                paint(surface.Canvas);
                return surface.Snapshot();
            }
        );

    public static SpriteRenderer Put(Sprite sprite, float x, float y, int order = 0, float depth = 0)
    {
        var renderer = new SceneObject("sprite").Add<SpriteRenderer>();
        renderer.Sprite = sprite;
        renderer.SortingOrder = order;
        renderer.Transform.Position = new(x, y, depth);
        return renderer;
    }

    public void Run(int frames) => _host.Run(frames);

    public SKBitmap Shoot() => _host.Picture();

    /// <summary>The colour that shows at a place of the world.</summary>
    public SKColor At(float x, float y)
    {
        using var picture = Shoot();
        var pixel = App.Screen.ToPixel(new Vector2(Camera.WorldToScreen(new(x, y, 0)).X, Camera.WorldToScreen(new(x, y, 0)).Y));
        return picture.GetPixel((int)pixel.X, (int)pixel.Y);
    }

    public void Dispose() => _host.Dispose();
}
