using System.Numerics;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Roamly.Engine;

/// <summary>The window of the game: its shape, its place on the desktop, and what is drawn in it.</summary>
sealed unsafe class Window : IDisposable
{
    const float Narrowest = 9 / 16f,
        Widest = Screen.Widest / Screen.Height,
        Usual = 16 / 9f;

    const SDL_WindowFlags Flags =
        SDL_WindowFlags.SDL_WINDOW_RESIZABLE | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY | SDL_WindowFlags.SDL_WINDOW_HIDDEN;

    readonly SDL_Window* _window;
    readonly string _placeFile;
    WindowPlace _place;

    public Window(string title, string placeFile, SKImage? icon)
    {
        _placeFile = placeFile;
        _place = WindowPlace.Read(placeFile) is { } last
            ? last.Fit(DesktopAround(last))
            : WindowPlace.First(Desktop, Desktop.Height > Desktop.Width ? Narrowest : Usual);
        if (CardSurface.IsWorthTrying)
        {
            CardSurface.Prepare();
            _window = Create(title, Flags | SDL_WindowFlags.SDL_WINDOW_OPENGL);
            Surface = _window == null ? null! : CardSurface.Create(_window)!;
        }
        if (Surface == null)
        {
            Log.Info("There is no graphics card, so the processor draws.");
            // A window made for OpenGL cannot be drawn in any other way.
            SDL_DestroyWindow(_window);
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0"u8);
            _window = Create(title, Flags);
            if (_window == null)
                throw new InvalidOperationException($"No window can be opened: {SDL_GetError()}");
            Surface = new ProcessorSurface(_window);
        }
        SetIcon(icon);
        Measure();
    }

    public WindowSurface Surface { get; }

    /// <summary>The inside in pixels.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>Pixels for one unit in which the system counts.</summary>
    public float Density => SDL_GetWindowPixelDensity(_window);

    /// <summary>Pixels in an inch, as far as the system's magnification tells.</summary>
    public float Dpi => 96 * SDL_GetWindowDisplayScale(_window);

    /// <summary>Frames a second that its display shows. Without a graphics card 60 are enough work.</summary>
    public int FrameRate
    {
        get
        {
            var mode = Surface.Gpu == null ? null : SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_window));
            return mode == null ? Time.FrameRate : Math.Max(Time.FrameRate, (int)MathF.Round(mode->refresh_rate));
        }
    }

    public bool IsMinimized => (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0;

    public bool IsFullScreen
    {
        get => (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_FULLSCREEN) != 0;
        set => SDL_SetWindowFullscreen(_window, value);
    }

    bool IsMaximized => (SDL_GetWindowFlags(_window) & SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) != 0;

    static SKRectI Desktop => DesktopOn(SDL_GetPrimaryDisplay());

    public void Show()
    {
        SDL_ShowWindow(_window);
        if (_place.IsMaximized)
            SDL_MaximizeWindow(_window);
        if (_place.IsFullScreen)
            IsFullScreen = true;
    }

    public void ToFront()
    {
        if (IsMinimized)
            SDL_RestoreWindow(_window);
        SDL_RaiseWindow(_window);
    }

    /// <summary>Takes another shape, as large as at the first start.</summary>
    public void Reshape(float shape)
    {
        var place = WindowPlace.First(Desktop, shape);
        SDL_SetWindowSize(_window, place.Width, place.Height);
        SDL_SetWindowPosition(_window, place.X, place.Y);
    }

    /// <summary>Lets the system send letters, and show its own help for writing them, only while a text is edited.</summary>
    public void TakeText(bool wanted)
    {
        if (wanted == SDL_TextInputActive(_window))
            return;
        if (wanted)
            SDL_StartTextInput(_window);
        else
            SDL_StopTextInput(_window);
    }

    /// <summary>Follows the window after it has got another size. True if the inside has changed.</summary>
    public bool Measure()
    {
        int wide,
            high;
        SDL_GetWindowSizeInPixels(_window, &wide, &high);
        if (Size == new Vector2(wide, high) || wide == 0 || high == 0)
            return false;
        Size = new(wide, high);
        Surface.Resize(wide, high);
        return true;
    }

    /// <summary>Writes down its place if that has changed. The display can go away before the game has time to end.</summary>
    public void Remember()
    {
        const SDL_WindowFlags unseen = SDL_WindowFlags.SDL_WINDOW_HIDDEN | SDL_WindowFlags.SDL_WINDOW_MINIMIZED;
        if ((SDL_GetWindowFlags(_window) & unseen) != 0)
            return;
        var before = _place;
        int x,
            y,
            width,
            height;
        SDL_GetWindowPosition(_window, &x, &y);
        SDL_GetWindowSize(_window, &width, &height);
        // In full screen the system tells neither where the window will come back, nor whether it was maximised.
        _place =
            IsFullScreen ? _place with { IsFullScreen = true }
            : IsMaximized ? _place with { IsMaximized = true, IsFullScreen = false }
            : new(x, y, width, height, false, false);
        if (_place != before)
            _place.Write(_placeFile);
    }

    public void Dispose()
    {
        Remember();
        Surface.Dispose();
        SDL_DestroyWindow(_window);
    }

    SDL_Window* Create(string title, SDL_WindowFlags flags)
    {
        var window = SDL_CreateWindow(title, _place.Width, _place.Height, flags);
        if (window == null)
            return null;
        SDL_SetWindowPosition(window, _place.X, _place.Y);
        SDL_SetWindowMinimumSize(window, 360, 480);
        SDL_SetWindowAspectRatio(window, Narrowest, Widest);
        return window;
    }

    static SKRectI DesktopAround(WindowPlace place)
    {
        var inside = new SDL_Rect
        {
            x = place.X,
            y = place.Y,
            w = place.Width,
            h = place.Height,
        };
        return DesktopOn(SDL_GetDisplayForRect(&inside));
    }

    static SKRectI DesktopOn(SDL_DisplayID display)
    {
        SDL_Rect desktop;
        return SDL_GetDisplayUsableBounds(display, &desktop)
            ? SKRectI.Create(desktop.x, desktop.y, desktop.w, desktop.h)
            : SKRectI.Create(1280, 720);
    }

    void SetIcon(SKImage? icon)
    {
        if (icon == null)
            return;
        var info = new SKImageInfo(icon.Width, icon.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        using var pixels = new SKBitmap(info);
        icon.ReadPixels(info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        var surface = SDL_CreateSurfaceFrom(
            info.Width,
            info.Height,
            SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888,
            pixels.GetPixels(),
            pixels.RowBytes
        );
        SDL_SetWindowIcon(_window, surface);
        SDL_DestroySurface(surface);
    }
}
