using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine.Tests;

/// <summary>If things only move, the rest of the picture is kept. Nobody must see that.</summary>
public sealed class TracksTests : IDisposable
{
    /// <summary>In units of the canvas.</summary>
    const float Pixel = 12;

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

    [Fact]
    public void A_hole_in_the_dusk_wanders_without_drawing_the_rest_anew()
    {
        Stage.Put(Stage.Plain(SKColors.White, 90, 160), 0, 0);
        var canvas = new SceneObject("canvas", rectangle: true).Add<Canvas>();
        var dusk = new SceneObject("dusk", canvas.Transform, rectangle: true).Add<Shade>();
        (dusk.Rect.Size, dusk.Colour) = (new(2000, 3000), Colour.Black.Fade(.5f));
        foreach (var (x, size) in new[] { (0, 900f), (0, 500f), (200, 240f) })
        {
            (dusk.Hole, dusk.Corner) = (Box.Around(new(x, 0), new(size)), size / 2);
            _stage.App.Frame(1 / 60.0, _window);
            _window.Bitmap.SetPixel(0, 159, SKColors.Magenta);
            dusk.Hole = new(dusk.Hole.Min + new Vector2(60, 0), dusk.Hole.Size);
            _stage.App.Frame(1 / 60.0, _window);
            Assert.Equal(SKColors.Magenta, _window.Bitmap.GetPixel(0, 159));
            // The round edge comes out a shade brighter or darker when only a part of it is drawn.
            Compare(rounding: 16);
        }
    }

    [Fact]
    public void What_drifts_is_drawn_anew_only_along_its_lines()
    {
        Stage.Put(Stage.Painted(90, 160, static canvas => canvas.DrawColor(SKColors.Teal)), 0, 0);
        var canvas = new SceneObject("canvas", rectangle: true).Add<Canvas>();
        var cloud = new SceneObject("cloud", canvas.Transform, rectangle: true).Add<Image>();
        (cloud.Art, cloud.Rect.Size) = (new Cloud(), new Vector2(130, 190) * Pixel);
        Compare();
        (int X, int Y, bool IsEven)[] drifts = [(1, 0, true), (-3, 0, true), (1, -2, true), (0, 1, true), (5, 0, false)];
        foreach (var (x, y, isEven) in drifts)
        {
            cloud.Rect.AnchoredPosition += new Vector2(x, y) * Pixel;
            // The corner lies in the cloud.
            _window.Bitmap.SetPixel(0, 159, SKColors.Magenta);
            _stage.App.Frame(1 / 60.0, _window);
            Assert.Equal(isEven, _window.Bitmap.GetPixel(0, 159) == SKColors.Magenta);
            Compare();
        }
    }

    [Fact]
    public void What_moves_behind_frosted_glass_is_not_drawn()
    {
        Stage.Put(Stage.Plain(SKColors.White, 90, 160), 0, 0);
        var canvas = new SceneObject("canvas", rectangle: true).Add<Canvas>();
        var behind = Paper(SKColors.Navy, new(1080, 1920));
        var frost = new SceneObject("frost", canvas.Transform, rectangle: true).Add<Frost>();
        frost.Rect.Stretch();
        var before = Paper(SKColors.Red, new(300, 300));
        Compare();
        Assert.True(SpinWait.SpinUntil(HasSeenAll, TimeSpan.FromSeconds(30)));
        Compare();
        foreach (var paper in new[] { behind, before })
        {
            paper.AnchoredPosition += new Vector2(20, 50) * Pixel;
            _window.Bitmap.SetPixel(0, 159, SKColors.Magenta);
            _stage.App.Frame(1 / 60.0, _window);
            Assert.Equal(SKColors.Magenta, _window.Bitmap.GetPixel(0, 159));
            Compare();
        }

        // It looks for some seconds, and shows in the next picture what it saw last.
        bool HasSeenAll()
        {
            _stage.App.Frame(.1);
            return Time.Now > 3 && !frost.IsLooking;
        }

        RectTransform Paper(SKColor colour, Vector2 size)
        {
            var paper = new SceneObject("paper", canvas.Transform, rectangle: true).Add<TextureImage>();
            (paper.Texture, paper.Rect.Size) = (Stage.Plain(colour).Texture, size);
            return paper.Rect;
        }
    }

    void Compare(int rounding = 0)
    {
        _stage.App.Frame(1 / 60.0, _window);
        using var whole = _stage.Shoot();
        for (int y = 0; y < whole.Height; y++)
        for (int x = 0; x < whole.Width; x++)
            if ((x, y) != (0, 159) && whole.GetPixel(x, y) != _window.Bitmap.GetPixel(x, y))
                Assert.InRange(Math.Abs(whole.GetPixel(x, y).Red - _window.Bitmap.GetPixel(x, y).Red), 1, rounding);
        _stage.App.Frame(1 / 60.0, _window);
    }

    /// <summary>An even colour up to its edge, with a few thin and half transparent lines.</summary>
    sealed record Cloud : IArtwork
    {
        public Vector2 Size => new(100);

        public Print Print(float pixelsPerUnit, Vector2 size, ArtState state)
        {
            var info = new SKImageInfo((int)MathF.Round(size.X * pixelsPerUnit), (int)MathF.Round(size.Y * pixelsPerUnit));
            using var surface = SKSurface.Create(info);
            surface.Canvas.ClipRect(new(0, 40, 60, info.Height));
            surface.Canvas.Clear(SKColors.White);
            using var ink = new SKPaint { Color = SKColors.Navy.WithAlpha(100), IsAntialias = true };
            surface.Canvas.DrawLine(33, 47, 55, 93, ink);
            surface.Canvas.DrawPoint(40, 79, ink);
            return new(surface.Snapshot(), info.Rect);
        }
    }
}
