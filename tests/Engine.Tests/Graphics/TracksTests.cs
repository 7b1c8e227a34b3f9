using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine.Tests;

/// <summary>If things only move, the rest of the picture is kept. Nobody must see that.</summary>
public sealed class TracksTests : IDisposable
{
    readonly Stage _stage = new();
    readonly PictureSurface _window = new(90, 160);

    public void Dispose()
    {
        _window.Dispose();
        _stage.Dispose();
    }

    [Fact]
    public void What_moves_and_fades_leaves_no_traces()
    {
        Stage.Put(Stage.Plain(SKColors.Navy, 90, 160), 0, 0);
        var low = Stage.Put(Stage.Plain(SKColors.Lime, 20, 8), -20, 30, order: 1);
        var high = Stage.Put(Stage.Plain(SKColors.Red.WithAlpha(128), 30, 30), 0, 30, order: 2);
        var canvas = new SceneObject("canvas", rectangle: true).Add<Canvas>();
        var group = canvas.Object.Add<CanvasGroup>();
        var paper = new SceneObject("image", canvas.Transform, rectangle: true).Add<TextureImage>();
        paper.Texture = Stage.Plain(SKColors.White).Texture;
        paper.Rect.Size = new(200, 200);
        Compare();

        (Action Change, bool IsWhole)[] steps =
        [
            (() => low.Transform.Position = new(10.3f, 20, 0), false),
            (() => low.Transform.LocalAngle = 30, false),
            (() => high.Transform.Position = new(200, 30, 0), true),
            (() => high.Transform.Position = new(40, 30, 0), true),
            (() => group.Alpha = .4f, false),
            (() => paper.Rect.AnchoredPosition += new Vector2(100, 333), false),
            (() => low.Colour = Colour.White.Fade(.5f), true),
            (() => low.SortingOrder = 3, true),
            (() => _stage.Camera.Transform.Position += new Vector3(3, 4, 0), true),
        ];
        foreach (var (change, isWhole) in steps)
        {
            change();
            // A mark in the corner, which only a whole picture covers.
            _window.Bitmap.SetPixel(0, 159, SKColors.Magenta);
            _stage.App.Frame(1 / 60.0, _window);
            Assert.Equal(isWhole, _window.Bitmap.GetPixel(0, 159) != SKColors.Magenta);
            Compare();
        }
    }

    void Compare()
    {
        _stage.App.Frame(1 / 60.0, _window);
        using var whole = _stage.Shoot();
        for (int y = 0; y < whole.Height; y++)
        for (int x = 0; x < whole.Width; x++)
            if ((x, y) != (0, 159))
                Assert.Equal(whole.GetPixel(x, y), _window.Bitmap.GetPixel(x, y));
        _stage.App.Frame(1 / 60.0, _window);
    }
}
