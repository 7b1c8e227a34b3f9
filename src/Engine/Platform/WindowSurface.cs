using SDL;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>The inside of the window, drawn by the graphics card or, where there is none, by the processor.</summary>
abstract unsafe class WindowSurface(SDL_Window* window) : ISurface, IDisposable
{
    protected SDL_Window* Window { get; } = window;

    public abstract GRContext? Gpu { get; }

    /// <summary>Whether showing a frame waits for the display, so that nobody else has to.</summary>
    public virtual bool Waits => false;

    public abstract SKCanvas Begin();

    public abstract void Present(SKRegion? moved);

    /// <summary>Follows a new size of the window.</summary>
    public abstract void Resize(int width, int height);

    public abstract void Dispose();
}
