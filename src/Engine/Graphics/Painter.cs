using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Draws one frame: knows the way from the world to the pixels, and how much of what is drawn now shines through. Everything is
/// drawn with y downwards in its own place, so pictures and letters stand upright.
/// </summary>
public sealed class Painter : IDisposable
{
    readonly Stack<float> _alphas = new();
    readonly List<Component> _failed = [];
    readonly SpriteBatch _batch = new();
    readonly EffectShaders _effects = new();
    readonly SKPaint _paint = new();
    readonly Lens _lens;
    SKCanvas _canvas = null!;
    Matrix3x2 _place = Matrix3x2.Identity;
    bool _entered;

    internal Painter(App app)
    {
        CloseUps = new(app);
        _lens = new(CloseUps);
    }

    /// <summary>
    /// Stands in the place that was entered last. Take it anew from here after drawing sprites, or they come too late.
    /// </summary>
    public SKCanvas Canvas
    {
        get
        {
            _batch.Flush();
            if (_entered)
                _canvas.SetMatrix(ToSkia(_place));
            _entered = false;
            return _canvas;
        }
    }

    public GRContext? Gpu { get; private set; }

    /// <summary>Where the whole screen lies on the canvas.</summary>
    internal SKRect Screen { get; set; }

    /// <summary>For whom only what lies behind it is drawn; usually nobody.</summary>
    internal Frost? Viewer { get; set; }

    /// <summary>Whether all is there that the <see cref="Viewer"/> sees.</summary>
    internal bool IsDone { get; set; }

    /// <summary>Where to write down what is drawn; nowhere for pictures that nobody compares.</summary>
    internal Tracks? Tracks { get; set; }

    /// <summary>Pictures as they look from near.</summary>
    internal CloseUps CloseUps { get; }

    /// <summary>From the world to pixels, y downwards.</summary>
    public Matrix4x4 View { get; internal set; } = Matrix4x4.Identity;

    /// <summary>How visible everything is that is drawn now, from the groups around it.</summary>
    public float Alpha { get; private set; } = 1;

    /// <summary>Pixels for one unit of the place that was entered last.</summary>
    public float PixelsPerUnit => MathF.Sqrt(MathF.Abs(_place.GetDeterminant()));

    /// <summary>Makes the transform's place the one to draw in.</summary>
    public void Enter(Transform place) => (_place, _entered) = (WayTo(place), true);

    /// <summary>Writes down that a thing is drawn here, or cuts off what is.</summary>
    /// <param name="imprint">What is drawn there, if nothing else is.</param>
    /// <param name="snaps">Whether it looks the same until it has come to the next pixel.</param>
    internal void Track(Component thing, Box area, Imprint? imprint = null, bool snaps = false)
    {
        if (Tracks == null)
            return;
        var way = WayTo(thing.Transform);
        if (snaps && way.M12 == 0)
        {
            var own = thing.Rect.Area;
            var corner = Vector2.Transform(new(own.Min.X, -own.Max.Y), way);
            way.Translation += Vector2.Round(corner) - corner;
        }
        Tracks.Add(thing, way, area, Alpha, imprint);
    }

    /// <summary>Draws in pixels from now on, from the upper left corner.</summary>
    internal void EnterPixels() => (_place, _entered) = (Matrix3x2.Identity, true);

    public void PushAlpha(float alpha)
    {
        _alphas.Push(Alpha);
        Alpha *= alpha;
    }

    public void PopAlpha() => Alpha = _alphas.Pop();

    /// <summary>Draws a sprite as large as a rectangle of the place.</summary>
    /// <param name="colour">Multiplied with the sprite.</param>
    /// <param name="sliced">Whether the sprite's border keeps its natural size.</param>
    public void Draw(Sprite sprite, Box area, Colour colour, Material? material = null, bool sliced = false) =>
        Draw(sprite, area, colour, material, EffectValues.None, sliced);

    public void Dispose()
    {
        CloseUps.Dispose();
        _batch.Dispose();
        _effects.Dispose();
        _paint.Dispose();
    }

    internal static SKMatrix ToSkia(Matrix3x2 way) => new(way.M11, way.M21, way.M31, way.M12, way.M22, way.M32, 0, 0, 1);

    /// <summary>A rectangle of the place, which counts y upwards, as Skia wants it.</summary>
    internal static SKRect Upright(Box box) => new(box.Min.X, -box.Max.Y, box.Max.X, -box.Min.Y);

    internal void Begin(SKCanvas canvas, GRContext? gpu)
    {
        _canvas = canvas;
        Gpu = gpu;
        _batch.Begin(canvas, gpu != null);
        _lens.Begin(canvas, gpu);
    }

    /// <summary>Draws one thing. If that fails, all others are drawn nevertheless.</summary>
    internal void Try(Component thing, Action<Component, Painter> draw)
    {
        int saves = _canvas.SaveCount;
        try
        {
            draw(thing, this);
        }
        catch (Exception error)
        {
            _canvas.RestoreToCount(saves);
            _failed.Add(thing);
            Log.Error($"'{thing.Object.Name}' cannot be drawn and is switched off: {error}");
        }
    }

    /// <summary>What has failed once would fail in every frame.</summary>
    internal void SwitchOffFailed()
    {
        foreach (var thing in _failed)
            thing.Enabled = false;
        _failed.Clear();
    }

    /// <summary>Draws what is still waiting for neighbours.</summary>
    internal SKCanvas Finish()
    {
        _batch.Flush();
        return _canvas;
    }

    /// <param name="own">Values that go before those of the material.</param>
    internal void Draw(Sprite sprite, Box area, Colour colour, Material? material, in EffectValues own, bool sliced)
    {
        var target = Upright(area);
        var tint = colour.Fade(colour.Alpha * Alpha).Bytes;
        var values = (material?.Values ?? EffectValues.AtRest).Under(own);
        var filter = _effects.Filter(values);
        if (material is { Repeats: true })
            Repeat(sprite, target, tint, filter, material.Offset);
        else if (sliced)
            Slice(sprite, target, tint, filter);
        else if (FindPrint(sprite.Texture, tint, values) is { } print)
            Put(print, sprite.Source, target, tint, null);
        else
            Put(sprite.Texture, sprite.Source, target, tint, filter);
        // Without a graphics card a moving light is not worth its time.
        if (Gpu != null && EffectShaders.Shines(values))
            Shine(sprite, target, values[Effect.Shine], tint.Alpha / 255f);
    }

    /// <summary>
    /// What has lost its colours need not lose them in each frame again. A graphics card does that for nothing, and a tint comes
    /// before it.
    /// </summary>
    PictureTexture? FindPrint(Texture texture, SKColor tint, in EffectValues values) =>
        Gpu == null && tint.WithAlpha(255) == SKColors.White && Tones.Of(values) is { } tones
            ? (texture as PictureTexture)?.Printed(tones)
            : null;

    Matrix3x2 WayTo(Transform place)
    {
        var way = place.ToWorld * View;
        return new(way.M11, way.M12, -way.M21, -way.M22, way.M41, way.M42);
    }

    /// <summary>Draws a part of a texture, tile by tile.</summary>
    void Put(Texture texture, SKRect source, SKRect target, SKColor tint, SKColorFilter? filter)
    {
        var scale = new Vector2(target.Width / source.Width, target.Height / source.Height);
        foreach (var tile in _lens.Tiles(texture, source, WayFrom(0, 0)))
        {
            var part = SKRect.Intersect(source, tile.Area);
            if (part.Width <= 0 || part.Height <= 0)
                continue;
            if (texture.HoldsSprites && tile.Zoom == 1)
                _batch.Add(tile.Image, tile.Find(part), WayFrom(part.Left, part.Top), tint, filter);
            else
                _batch.DrawAlone(tile.Image, tile.Find(part), part, WayFrom(0, 0), tint, filter);
        }

        Matrix3x2 WayFrom(float x, float y)
        {
            var corner = new Vector2(target.Left, target.Top) + new Vector2(x - source.Left, y - source.Top) * scale;
            return Matrix3x2.CreateScale(scale) * Matrix3x2.CreateTranslation(corner) * _place;
        }
    }

    void Slice(Sprite sprite, SKRect target, SKColor tint, SKColorFilter? filter)
    {
        var source = sprite.Source;
        var border = sprite.Border;
        // In a rectangle smaller than its borders these shrink with it.
        float scale = MathF.Min(
            1 / sprite.PixelsPerUnit,
            MathF.Min(target.Width / (border.Left + border.Right), target.Height / (border.Top + border.Bottom))
        );
        ReadOnlySpan<float> fromX = [source.Left, source.Left + border.Left, source.Right - border.Right, source.Right],
            fromY = [source.Top, source.Top + border.Top, source.Bottom - border.Bottom, source.Bottom],
            toX = [target.Left, target.Left + border.Left * scale, target.Right - border.Right * scale, target.Right],
            toY = [target.Top, target.Top + border.Top * scale, target.Bottom - border.Bottom * scale, target.Bottom];
        for (int y = 0; y < 3; y++)
        for (int x = 0; x < 3; x++)
        {
            var from = new SKRect(fromX[x], fromY[y], fromX[x + 1], fromY[y + 1]);
            var to = new SKRect(toX[x], toY[y], toX[x + 1], toY[y + 1]);
            if (from.Width > 0 && from.Height > 0 && to.Width > 0 && to.Height > 0)
                Put(sprite.Texture, from, to, tint, filter);
        }
    }

    void Repeat(Sprite sprite, SKRect target, SKColor tint, SKColorFilter? filter, Vector2 offset)
    {
        float scale = 1 / sprite.PixelsPerUnit;
        var way = SKMatrix.CreateScaleTranslation(
            scale,
            scale,
            target.Left - offset.X * sprite.Size.X,
            target.Top + offset.Y * sprite.Size.Y
        );
        var image = sprite.Texture.Tiles(Gpu)[0].Image;
        using var pixels = image.ToShader(SKShaderTileMode.Repeat, SKShaderTileMode.Repeat, SpriteBatch.Sampling, way);
        Fill(target, pixels, tint, filter);
    }

    void Shine(Sprite sprite, SKRect target, float place, float alpha)
    {
        var tile = sprite.Texture.Tiles(Gpu)[0];
        var source = sprite.Source;
        using var light = _effects.Light(tile.Image, source, place, alpha);
        var toSource = SKMatrix.CreateScaleTranslation(
            target.Width / source.Width,
            target.Height / source.Height,
            target.Left - source.Left * target.Width / source.Width,
            target.Top - source.Top * target.Height / source.Height
        );
        using var placed = light.WithLocalMatrix(toSource);
        Fill(target, placed, SKColors.White, null);
    }

    void Fill(SKRect target, SKShader shader, SKColor tint, SKColorFilter? filter)
    {
        _paint.Shader = shader;
        _paint.Color = tint;
        _paint.ColorFilter = filter;
        Canvas.DrawRect(target, _paint);
        _paint.Shader = null;
    }
}
