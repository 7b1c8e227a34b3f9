using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Roamly.Engine;

/// <summary>Draws into the window with Skia on OpenGL.</summary>
sealed unsafe class CardSurface : WindowSurface
{
    const int Rgba8 = 0x8058,
        RendererName = 0x1F01;

    /// <summary>What drivers call themselves that only pretend to be a graphics card.</summary>
    static readonly string[] Pretenders =
    [
        "llvmpipe",
        "softpipe",
        "swrast",
        "SwiftShader",
        "Software Renderer",
        "GDI Generic",
        "Basic Render",
    ];

    /// <summary>Where Linux shows the graphics cards of computers, laptops, virtual machines and small boards.</summary>
    static readonly string[] Devices = ["/dev/dri", "/dev/nvidiactl", "/dev/dxg", "/dev/mali0", "/dev/kgsl-3d0"];

    SDL_GLContextState* _context;
    GRGlInterface? _interface;
    GRContext? _gpu;
    GRBackendRenderTarget? _target;
    SKSurface? _surface;
    delegate* unmanaged<uint> _resetStatus;
    bool _waits;
    int _width,
        _height;

    CardSurface(SDL_Window* window)
        : base(window) { }

    public override GRContext? Gpu => _gpu;

    public override bool Waits => _waits;

    /// <summary>
    /// Without a graphics card the processor draws faster by itself than through OpenGL. False saves the time to ask a driver;
    /// with the variable by which one asks for a driver without a card, the way through OpenGL can be tried out on any machine.
    /// </summary>
    public static bool IsWorthTrying => !OperatingSystem.IsLinux() || TakesPretenders || Devices.Any(System.IO.Path.Exists);

    static bool TakesPretenders => Environment.GetEnvironmentVariable("LIBGL_ALWAYS_SOFTWARE") is "1" or "true";

    /// <summary>What a window needs so that OpenGL can draw into it.</summary>
    public static void Prepare()
    {
        SDL_GL_ResetAttributes();
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_DEPTH_SIZE, 0);
        // Without a word about the version a Mac answers with one from 2006.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MAJOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_MINOR_VERSION, 3);
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, SDL_GL_CONTEXT_PROFILE_CORE);
        // 1: the driver tells us when it had to start anew.
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_RESET_NOTIFICATION, 1);
    }

    /// <summary>Null where there is no OpenGL, one that Skia cannot use, or no graphics card behind it.</summary>
    public static CardSurface? Create(SDL_Window* window)
    {
        var surface = new CardSurface(window);
        if (surface.Connect())
        {
            PictureTexture.Pixels = SKColorType.Rgba8888;
            return surface;
        }
        surface.Dispose();
        return null;
    }

    public override SKCanvas Begin()
    {
        if (_resetStatus != null && _resetStatus() != 0)
            Reconnect();
        return _surface!.Canvas;
    }

    public override void Present(SKRegion? moved)
    {
        _gpu!.Flush();
        SDL_GL_SwapWindow(Window);
    }

    public override void Resize(int width, int height)
    {
        (_width, _height) = (width, height);
        _surface?.Dispose();
        _target?.Dispose();
        _target = new(width, height, 0, 8, new GRGlFramebufferInfo(0, Rgba8));
        _surface = SKSurface.Create(_gpu, _target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    public override void Dispose()
    {
        _surface?.Dispose();
        _target?.Dispose();
        _gpu?.Dispose();
        _interface?.Dispose();
        (_surface, _target, _gpu, _interface) = (null, null, null, null);
        if (_context != null)
            SDL_GL_DestroyContext(_context);
        _context = null;
    }

    bool Connect()
    {
        _context = SDL_GL_CreateContext(Window);
        if (_context == null)
            return false;
        var getString = (delegate* unmanaged<int, byte*>)SDL_GL_GetProcAddress("glGetString"u8);
        string name = getString == null ? "" : Marshal.PtrToStringUTF8((nint)getString(RendererName)) ?? "";
        Log.Info($"Graphics: {name}");
        if (!TakesPretenders && Pretenders.Any(one => name.Contains(one, StringComparison.OrdinalIgnoreCase)))
            return false;
        // Skia would call functions of EGL that are not there on X11, and crash.
        _interface = GRGlInterface.CreateOpenGl(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        _gpu = _interface == null ? null : GRContext.CreateGl(_interface);
        if (_gpu == null)
            return false;
        // Some systems give an address for every name, so ask first.
        if (SDL_GL_ExtensionSupported("GL_KHR_robustness"u8))
            _resetStatus = (delegate* unmanaged<uint>)SDL_GL_GetProcAddress("glGetGraphicsResetStatus"u8);
        int interval = 0;
        _waits = SDL_GL_SetSwapInterval(1) && SDL_GL_GetSwapInterval(&interval) && interval != 0;
        return true;
    }

    /// <summary>The driver was reset and everything on the card is gone. Textures notice by the new context.</summary>
    void Reconnect()
    {
        Log.Warning("The graphics card was reset.");
        _gpu!.AbandonContext();
        Dispose();
        if (!Connect())
            throw new InvalidOperationException("The graphics card does not come back after a reset.");
        Resize(_width, _height);
    }
}
