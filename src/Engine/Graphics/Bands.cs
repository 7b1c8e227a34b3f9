using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Pixels in memory that the processors draw together. A frame is written down first; then each of them draws a band of it, and
/// only what differs from the last one.
/// </summary>
sealed class Bands : IDisposable
{
    /// <summary>More than there are processors: who is held up by other work leaves the rest of them to the others.</summary>
    static readonly int Most = 3 * Crew.Size;

    readonly SKPictureRecorder _recorder = new();
    readonly SKSurface[] _bands;
    readonly SKRectI _whole;
    readonly int _rows;

    public Bands(SKImageInfo info, nint pixels, int pitch)
    {
        _whole = info.Rect;
        _rows = (info.Height + Most - 1) / Most;
        _bands = new SKSurface[(info.Height + _rows - 1) / _rows];
        for (int i = 0; i < _bands.Length; i++)
        {
            int top = i * _rows;
            var size = info.WithSize(info.Width, Math.Min(_rows, info.Height - top));
            _bands[i] = SKSurface.Create(size, pixels + top * pitch, pitch);
            _bands[i].Canvas.Translate(0, -top);
        }
    }

    public SKCanvas Begin() => _recorder.BeginRecording(_whole);

    /// <summary>Draws what was written down since <see cref="Begin"/>, and says where.</summary>
    /// <param name="moved">Where it differs from the last frame; everywhere, if nothing is said.</param>
    public SKRectI Draw(SKRegion? moved)
    {
        using var frame = _recorder.EndRecording();
        if (moved == null)
            Crew.Shared.Do(_bands.Length, i => _bands[i].Canvas.DrawPicture(frame));
        else if (moved.Op(_whole, SKRegionOperation.Intersect))
            Crew.Shared.Do(_bands.Length, i => DrawPart(i, frame, moved));
        return moved?.Bounds ?? _whole;
    }

    public void Dispose()
    {
        foreach (var band in _bands)
            band.Dispose();
        _recorder.Dispose();
    }

    void DrawPart(int band, SKPicture frame, SKRegion moved)
    {
        var canvas = _bands[band].Canvas;
        using var part = new SKRegion(moved);
        part.Translate(0, -band * _rows);
        if (!part.Intersects(canvas.DeviceClipBounds))
            return;
        canvas.Save();
        canvas.ClipRegion(part);
        canvas.DrawPicture(frame);
        canvas.Restore();
    }
}
