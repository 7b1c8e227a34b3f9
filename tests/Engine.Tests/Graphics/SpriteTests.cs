using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine.Tests;

public sealed class SpriteTests : IDisposable
{
    static readonly SKColor Red = SKColors.Red,
        Blue = SKColors.Blue,
        Lime = SKColors.Lime;

    readonly Stage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Layer_then_order_then_depth_decide_what_is_in_front()
    {
        var red = Stage.Put(Stage.Plain(Red), 0, 0);
        var blue = Stage.Put(Stage.Plain(Blue), 0, 0);
        Assert.Equal(Blue, _stage.At(0, 0));
        red.Transform.Position = new(0, 0, -1);
        Assert.Equal(Red, _stage.At(0, 0));
        blue.SortingOrder = 1;
        Assert.Equal(Blue, _stage.At(0, 0));
        red.SortingLayer = SortingLayer.Item;
        Assert.Equal(Red, _stage.At(0, 0));
        // Back from a pause it stands where it stood.
        (red.SortingLayer, blue.SortingOrder, red.Transform.Position) = (SortingLayer.Default, 0, default);
        red.Enabled = false;
        red.Enabled = true;
        Assert.Equal(Blue, _stage.At(0, 0));
    }

    [Fact]
    public void Cameras_draw_their_layers_one_over_the_other()
    {
        var item = Stage.Put(Stage.Plain(Red), 0, 0, order: 5);
        Stage.Put(Stage.Plain(Blue), 0, 0);
        var over = new SceneObject("over").Add<Camera>();
        over.OrthographicSize = 40;
        over.Depth = 1;
        over.LayerMask = Layers.Mask("UI");
        Assert.Equal(Red, _stage.At(15 - 6, 0));
        item.Object.Layer = Layers.UI;
        _stage.Camera.LayerMask = ~Layers.Mask("UI");
        // The second camera shows it twice as large.
        Assert.Equal(Red, _stage.At(15, 15));
        over.Enabled = false;
        Assert.Equal(Blue, _stage.At(5, 5));
    }

    [Theory]
    [InlineData(0, 1, 1, -6, 4)] // as it is: the mark is at the upper left
    [InlineData(90, 1, 1, -4, -6)]
    [InlineData(0, -1, 1, 6, 4)]
    [InlineData(0, 2, 1, -12, 4)]
    [InlineData(90, 2, -1, 4, -12)]
    public void It_turns_mirrors_and_stretches(float angle, float scaleX, float scaleY, float x, float y)
    {
        var sprite = Stage.Painted(
            16,
            12,
            canvas =>
            {
                canvas.Clear(Blue);
                using var paint = new SKPaint { Color = Red };
                canvas.DrawRect(0, 0, 4, 4, paint);
            }
        );
        var place = Stage.Put(sprite, 0, 0).Transform;
        place.LocalAngle = angle;
        place.LocalScale = new(scaleX, scaleY, 1);
        Assert.Equal(Red, _stage.At(x, y));
        Assert.Equal(Blue, _stage.At(-x, -y));
        var bounds = place.Object.Get<SpriteRenderer>()!.Bounds;
        Assert.Equal(angle == 0 ? 8 * MathF.Abs(scaleX) : 6 * MathF.Abs(scaleY), bounds.Extents.X, .001f);
    }

    [Fact]
    public void A_sliced_sprite_keeps_its_border()
    {
        var sprite = Stage.Painted(
            12,
            12,
            canvas =>
            {
                canvas.Clear(Red);
                using var paint = new SKPaint { Color = Blue };
                canvas.DrawRect(3, 3, 6, 6, paint);
            },
            border: new(3, 3, 3, 3)
        );
        var renderer = Stage.Put(sprite, 0, 0);
        renderer.Size = new(60, 40);
        Assert.Equal(Red, _stage.At(-25, 0));
        renderer.IsSliced = true;
        Assert.Equal(Blue, _stage.At(-20, 12));
        Assert.Equal(Red, _stage.At(-28.5f, 0));
        Assert.Equal(Red, _stage.At(0, 18.5f));
    }

    [Fact]
    public void A_damaged_picture_is_named()
    {
        using var picture = SKImage.Create(new(300, 300));
        using var file = picture.Encode(SKEncodedImageFormat.Png, 100);
        byte[] bytes = file.ToArray();
        Assert.Equal(new Vector2(300, 300), PictureTexture.Decode("whole", () => bytes).Size);
        foreach (int length in (int[])[0, 10, bytes.Length / 2])
        {
            var error = Assert.Throws<InvalidDataException>(() => PictureTexture.Decode("harbour", () => bytes[..length]));
            Assert.Contains("harbour", error.Message);
        }
    }

    [Fact]
    public void What_cannot_be_drawn_hurts_nothing_else()
    {
        var canvas = new SceneObject("canvas", rectangle: true);
        canvas.Add<Canvas>();
        var torn = new SceneObject("torn", canvas.Transform).Add<Image>();
        torn.Art = new Torn();
        var whole = new SceneObject("whole", canvas.Transform).Add<Image>();
        whole.Sprite = Stage.Plain(Red);
        torn.Rect.Size = whole.Rect.Size = new(500);
        Assert.Equal(Red, _stage.At(0, 0));
        Assert.False(torn.Enabled);
    }

    sealed record Torn : IArtwork
    {
        public Vector2 Size => new(100);

        public Print Print(float pixelsPerUnit, Vector2 size, ArtState state) => throw new InvalidOperationException("torn");
    }

    [Fact]
    public void Masked_sprites_show_only_inside_the_masks_of_their_range()
    {
        var masked = Stage.Put(Stage.Plain(Red, 80, 80), 0, 0, order: 5);
        var free = Stage.Put(Stage.Plain(Blue, 10, 10), 30, 30, order: 6);
        masked.IsMasked = true;
        Assert.NotEqual(Red, _stage.At(0, 0));
        foreach (float x in (float[])[-20, 20])
        {
            var mask = new SceneObject("mask").Add<SpriteMask>();
            mask.Size = new(20, 20);
            mask.Transform.Position = new(x, 0, 0);
            (mask.Back, mask.Front) = ((SortingLayer.Default, -9), (SortingLayer.Default, 9));
        }
        Assert.Equal(Red, _stage.At(-20, 0));
        Assert.Equal(Red, _stage.At(20, 9));
        Assert.NotEqual(Red, _stage.At(0, 0));
        Assert.Equal(Blue, _stage.At(30, 30));
        masked.SortingOrder = 10;
        Assert.NotEqual(Red, _stage.At(20, 0));
    }

    [Fact]
    public void Effects_change_colours_for_one_or_for_all()
    {
        var shared = new Material();
        var one = Stage.Put(Stage.Plain(Lime), -20, 0);
        var other = Stage.Put(Stage.Plain(Lime), 20, 0);
        one.Material = other.Material = shared;
        one.Material[Effect.Named("_ColorSwapBlend")] = 1;
        Assert.Equal(new(150, 150, 150), _stage.At(-20, 0));
        Assert.Equal(Lime, _stage.At(20, 0));
        one.Material[Effect.SwapPower] = 2;
        Assert.Equal(new(88, 88, 88), _stage.At(-20, 0));
        // What shines through keeps its colours.
        one.Sprite = Stage.Plain(Lime.WithAlpha(128));
        Stage.Put(Stage.Plain(Red), -20, 0, order: -1);
        var mixed = _stage.At(-20, 0);
        Assert.InRange(mixed.Red, 170, 173);
        Assert.InRange(mixed.Green, 42, 45);

        var block = new PropertyBlock();
        block[Effect.Named("_Lenght")] = 0;
        other.SetProperties(block);
        var mine = new PropertyBlock();
        other.GetProperties(mine);
        mine[Effect.Grayscale] = 2;
        mine[Effect.Tolerance] = 1.5f;
        other.SetProperties(mine);
        Assert.Equal(0, mine[Effect.Shine]);
        Assert.Equal(new(75, 202, 75), _stage.At(20, 0));

        // Writing the same again is no reason to draw.
        _stage.App.World.IsChanged = false;
        other.SetProperties(mine);
        Assert.False(_stage.App.World.IsChanged);
    }

    /// <summary>More ways to lose colours than are remembered, all in one frame.</summary>
    [Fact]
    public void Every_sprite_keeps_its_effect_until_it_is_drawn()
    {
        const int count = 320,
            columns = 16;
        var lime = Stage.Plain(Lime, 4, 4);
        for (int i = 0; i < count; i++)
        {
            var one = Stage.Put(lime, i % columns * 5 - 40, i / columns * 5 - 50, order: i);
            one.Colour = new(1, .98f, 1);
            one.Material[Effect.Named("_ColorSwapBlend")] = 1;
            one.Material[Effect.SwapPower] = 1 + i * .01f;
        }
        using var picture = _stage.Shoot();
        Assert.DoesNotContain(picture.Pixels, pixel => pixel.Green > pixel.Red + 1);
    }

    [Theory]
    [InlineData(.13f)]
    [InlineData(.5f)]
    [InlineData(1.3f)]
    public void A_picture_in_tiles_shows_no_seams(float zoom)
    {
        const int width = 2560,
            height = 1280;
        void Paint(SKCanvas canvas)
        {
            canvas.Clear(SKColors.Beige);
            var dice = new Random(5);
            using var paint = new SKPaint();
            for (int i = 0; i < 3000; i++)
            {
                paint.Color = new((uint)dice.Next() | 0xff000000);
                canvas.DrawCircle(dice.Next(width), dice.Next(height), dice.Next(4, 30), paint);
            }
        }
        _stage.App.Screen.Resize(540, 300);
        _stage.Camera.OrthographicSize = 150 / zoom;
        Stage.Put(Stage.Painted(width, height, Paint), 100, 10);
        using var expected = new SKBitmap(540, 300);
        using (var canvas = new SKCanvas(expected))
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height));
            Paint(surface.Canvas);
            using var whole = surface.Snapshot();
            canvas.Clear(new SKColor(0xff2a1f3d));
            canvas.Translate(270 + (100 - width / 2f) * zoom, 150 - (10 + height / 2f) * zoom);
            canvas.Scale(zoom);
            canvas.DrawImage(whole, 0, 0, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
        }
        using var picture = _stage.Shoot();
        Assert.InRange(picture.Bytes.Zip(expected.Bytes, (a, b) => Math.Abs(a - b)).Max(), 0, 30);
    }

    /// <summary>A window with an odd number of pixels has one in the middle. Parts of the picture meet just there.</summary>
    [Fact]
    public void No_seam_shows_where_parts_of_a_picture_meet_within_a_pixel()
    {
        const int width = 91,
            height = 161;
        using var stage = new Stage(width, height);
        using var picture = Stage.Picture(4096, 3072, static canvas => canvas.Clear(SKColors.Blue));
        picture.CloseUp = static _ => null;
        Stage.Put(new(picture, pixelsPerUnit: 100), 0, 0);
        for (int x = 256; x < 4096; x += 256)
        for (float zoom = .7f; zoom < 4; zoom *= 1.13f)
        {
            stage.Camera.OrthographicSize = height / 200f / zoom;
            stage.Camera.Transform.Position = new((x - 2048) / 100f, (x / 2 - 1024) / 100f, -10);
            using var seen = stage.Shoot();
            Assert.All(Enumerable.Range(0, width), column => Assert.Equal(SKColors.Blue, seen.GetPixel(column, 70)));
            Assert.All(Enumerable.Range(0, height), row => Assert.Equal(SKColors.Blue, seen.GetPixel(30, row)));
        }
    }
}
