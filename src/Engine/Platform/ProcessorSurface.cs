using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Roamly.Engine;

/// <summary>
/// Draws into the window without a graphics card. A frame is written down first; then each processor draws a band of it.
/// </summary>
sealed unsafe class ProcessorSurface(SDL_Window* window) : WindowSurface(window)
{
    readonly SKPictureRecorder _recorder = new();
    SKSurface[] _bands = [];
    int _width,
        _height;

    public override GRContext? Gpu => null;

    public override SKCanvas Begin() => _recorder.BeginRecording(SKRect.Create(_width, _height));

    public override void Present()
    {
        using var frame = _recorder.EndRecording();
        Parallel.ForEach(_bands, band => band.Canvas.DrawPicture(frame));
        SDL_UpdateWindowSurface(Window);
    }

    public override void Resize(int width, int height)
    {
        Clear();
        var pixels = SDL_GetWindowSurface(Window);
        if (pixels == null)
            throw new InvalidOperationException($"Nothing can be drawn into the window: {SDL_GetError()}");
        (_width, _height) = (pixels->w, pixels->h);
        int count = Math.Clamp(Environment.ProcessorCount, 1, 8),
            rows = (_height + count - 1) / count;
        _bands = new SKSurface[(_height + rows - 1) / rows];
        for (int i = 0; i < _bands.Length; i++)
        {
            int top = i * rows;
            var info = new SKImageInfo(_width, Math.Min(rows, _height - top), SKColorType.Bgra8888, SKAlphaType.Opaque);
            _bands[i] = SKSurface.Create(info, pixels->pixels + top * pixels->pitch, pixels->pitch);
            _bands[i].Canvas.Translate(0, -top);
        }
    }

    public override void Dispose()
    {
        Clear();
        _recorder.Dispose();
    }

    void Clear()
    {
        foreach (var band in _bands)
            band.Dispose();
        _bands = [];
    }
}
