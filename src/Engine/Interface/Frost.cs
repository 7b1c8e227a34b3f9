using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Shows what lies behind it a little out of focus, as behind frosted glass. It looks until all has come to its place that was
/// still on the way when it appeared or the window got another size. What moves on behind it seems to stand still.
/// </summary>
public sealed class Frost : Graphic
{
    /// <summary>Of the picture that is stretched over the window. It looks and costs the same in every one.</summary>
    const int Height = 540;

    /// <summary>In pixels of that picture. Enough that nobody sees how large these are.</summary>
    const float Softness = 1.3f;

    /// <summary>Seconds for which it looks.</summary>
    const double Arrival = 1.5;

    static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    readonly SKPaint _paint = new();
    SKImage? _behind;
    SKRect _shown;
    double _end;
    int _place = -1;

    /// <summary>Whether it shows the interface behind it as well, or only the world.</summary>
    public bool SeesInterface { get; set; } = true;

    /// <summary>Whether it is just now taking in what lies behind it, to show it in one of the next pictures.</summary>
    public bool IsLooking { get; private set; }

    /// <summary>Whether it has nothing to show yet.</summary>
    internal bool IsBusy => _shown != default && _behind == null;

    /// <summary>Whether nothing behind it can be seen, as long as it looks the same as in the last picture.</summary>
    internal bool HidesAll =>
        this.Exists() && IsLive && _behind != null && _place == Transform.Version && _shown == Whole() && Opacity() == 1;

    /// <summary>The canvas that draws it.</summary>
    internal Canvas? Canvas => Object.GetAbove<Canvas>();

    protected internal override void OnEnabled() => App.Current.Renderer.Add(this);

    protected internal override void OnDisabled()
    {
        App.Current.Renderer.Remove(this);
        Forget();
    }

    /// <summary>Looks at what lies behind it, unless it has seen all of it arrive. Called before a picture is drawn.</summary>
    internal void Look(Renderer renderer, GRContext? gpu)
    {
        var shown = Whole();
        if (shown == _shown && (IsLooking || Time.Now > _end) || Opacity() == 0)
            return;
        if (shown != _shown)
        {
            Forget();
            (_shown, _end) = (shown, Time.Now + Arrival);
        }
        IsLooking = true;
        SKImageInfo info = new(Math.Max(1, (int)(Height * shown.Width / shown.Height)), Height);
        using var recorder = new SKPictureRecorder();
        renderer.DrawBehind(this, recorder.BeginRecording(info.Rect), info.Size);
        var picture = recorder.EndRecording();
        if (gpu == null)
            LookAsync(picture, info, shown).Forget();
        else
            Show(Blur(picture, info, gpu));
    }

    /// <summary>The processor takes as long for it as for some frames, so that another thread does it.</summary>
    async Task LookAsync(SKPicture picture, SKImageInfo info, SKRect shown)
    {
        var behind = await Task.Run(() => Blur(picture, info, null));
        if (_shown != shown)
        {
            behind.Dispose();
            return;
        }
        Show(behind);
        Object.World.Changed();
    }

    void Show(SKImage behind)
    {
        _behind?.Dispose();
        (_behind, IsLooking) = (behind, false);
    }

    /// <summary>Blurs once, out of sight.</summary>
    internal static void WarmUp(GRContext gpu)
    {
        using var recorder = new SKPictureRecorder();
        var info = new SKImageInfo(Height, Height);
        recorder.BeginRecording(info.Rect).Clear(SKColors.White);
        Blur(recorder.EndRecording(), info, gpu).Dispose();
    }

    static SKImage Blur(SKPicture picture, SKImageInfo info, GRContext? gpu)
    {
        using var small = gpu == null ? SKSurface.Create(info) : SKSurface.Create(gpu, false, info);
        small.Canvas.DrawPicture(picture);
        picture.Dispose();
        using var sharp = small.Snapshot();
        using var blur = SKImageFilter.CreateBlur(Softness, Softness, SKShaderTileMode.Clamp);
        using var paint = new SKPaint { ImageFilter = blur };
        small.Canvas.DrawImage(sharp, 0, 0, Smooth, paint);
        return small.Snapshot();
    }

    internal override void Draw(Painter painter)
    {
        if (painter.Viewer == this)
            painter.IsDone = true;
        if (painter.IsDone || _behind == null)
            return;
        var canvas = painter.Canvas;
        _paint.ColorF = Colour.Fade(Colour.Alpha * painter.Alpha).Float;
        canvas.Save();
        canvas.ClipRect(Painter.Upright(Rect.Area));
        canvas.ResetMatrix();
        canvas.DrawImage(_behind, painter.Screen, Smooth, _paint);
        if (painter.Viewer == null)
        {
            _place = canvas.GetDeviceClipBounds(out var seen) && ((SKRect)seen).Contains(_shown) ? Transform.Version : -1;
            if (HidesAll)
            {
                App.Current.Renderer.Cover = this;
                painter.Tracks?.Hide();
            }
        }
        canvas.Restore();
    }

    static SKRect Whole()
    {
        var pixels = App.Current.Screen.Pixels;
        return SKRect.Create(pixels.Min.X, pixels.Min.Y, pixels.Width, pixels.Height);
    }

    float Opacity()
    {
        float opacity = Colour.Alpha;
        for (var place = (Transform)Transform; place != null; place = place.Parent)
            opacity *= place.Object.Get<CanvasGroup>()?.Alpha ?? 1;
        return opacity;
    }

    void Forget()
    {
        _behind?.Dispose();
        _behind = null;
        _shown = default;
    }
}
