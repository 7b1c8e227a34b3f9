using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Roamly.Engine;

/// <summary>Draws into the window without a graphics card.</summary>
sealed unsafe class ProcessorSurface(SDL_Window* window) : WindowSurface(window)
{
    Bands? _bands;

    public override GRContext? Gpu => null;

    public override SKCanvas Begin() => _bands!.Begin();

    public override void Present(SKRegion? moved)
    {
        var drawn = _bands!.Draw(moved);
        if (drawn.IsEmpty)
            return;
        var place = new SDL_Rect
        {
            x = drawn.Left,
            y = drawn.Top,
            w = drawn.Width,
            h = drawn.Height,
        };
        SDL_UpdateWindowSurfaceRects(Window, &place, 1);
    }

    public override void Resize(int width, int height)
    {
        Dispose();
        var pixels = SDL_GetWindowSurface(Window);
        if (pixels == null)
            throw new InvalidOperationException($"Nothing can be drawn into the window: {SDL_GetError()}");
        _bands = new(new(pixels->w, pixels->h, SKColorType.Bgra8888, SKAlphaType.Opaque), pixels->pixels, pixels->pitch);
    }

    public override void Dispose()
    {
        _bands?.Dispose();
        _bands = null;
    }
}
