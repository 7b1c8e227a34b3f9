using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Roamly.Engine;

/// <summary>
/// Runs the game in a window: as many steps a second as the display shows, and a picture whenever something has changed.
/// </summary>
public sealed unsafe class DesktopHost : IDisposable
{
    /// <summary>Milliseconds between two steps while nobody can see the game.</summary>
    const int Nap = 250;

    /// <summary>
    /// The same while nobody plays and nothing moves. Any input ends it. Longer steps would not count whole, and clocks run slow.
    /// </summary>
    const int Doze = (int)(900 * Clock.LongestFrame);

    /// <summary>Seconds in which the sound fades away when the player has gone, and comes back.</summary>
    const float FadeTime = 1;

    /// <summary>Milliseconds between two looks whether the first picture is whole.</summary>
    const uint Moment = 5;

    /// <summary>Steps between two looks where the window is, and whether the program was started once more.</summary>
    const int Listening = 15;

    static readonly string[] AskingForHelp = ["--help", "-h", "-?", "/?"];

    static DesktopHost? _current;

    readonly Window _window;
    readonly DeviceReader _devices;
    readonly SoundCard _sound;
    readonly Pace _pace;
    readonly Doorbell _bell;
    bool _awake,
        _stepping;

    DesktopHost(DesktopGame game, string folder, string[] arguments)
    {
        App = new(folder);
        _pace = new(App.Clock);
        using var icon = game.Icon?.Invoke();
        _window = new(game.Name, Path.Combine(folder, "window"), icon);
        _devices = new(App);
        App.Audio = _sound = new();
        App.Computer.Internet = Network.Reach;
        App.Computer.Download = Network.Download;
        App.Computer.Send = Network.Send;
        App.Computer.Open = Browser.Open;
        App.Computer.Copy = static text => SDL_SetClipboardText(text);
        App.Computer.Paste = static () => SDL_GetClipboardText() ?? "";
        App.Computer.Reshape = _window.Reshape;
        App.Computer.Languages = Languages();
        App.Computer.Region = RegionInfo.CurrentRegion.TwoLetterISORegionName;
        App.Computer.Arguments = arguments;
        App.Computer.LaunchAddress = AddressIn(arguments);
        App.Computer.FullScreenChanged += () =>
        {
            if (App.Computer.IsFullScreen != _window.IsFullScreen)
                _window.IsFullScreen = App.Computer.IsFullScreen;
        };
        _bell = new(folder);
        Resize();
        _current = this;
        SDL_AddEventWatch(&WhileResizing, 0);
    }

    App App { get; }

    /// <summary>Plays until the window is closed or the system asks the program to end. Returns the exit code.</summary>
    public static int Run(DesktopGame game, params string[] arguments)
    {
        if (SystemLibraries.FindMissing() is { Length: > 0 } missing)
        {
            Tell(game, $"{game.Words?.Invoke(Languages()).Lacks}\n{missing}");
            return 1;
        }
        if (arguments.Any(AskingForHelp.Contains))
        {
            Help(game);
            return 0;
        }
        string folder = DataFolder(game.Name);
        FreedMemory.ReturnLargeBlocks();
        // Without this Skia draws with instructions that every processor has, and not with all that this one can do.
        SKGraphics.Init();
        using var copy = OnlyCopy.Enter(folder);
        if (copy == null)
        {
            if (!new Doorbell(folder).Ring(AddressIn(arguments)))
                Tell(game, game.Words?.Invoke(Languages()).AlreadyOpen ?? "");
            return 0;
        }
        using var log = new LogFile(Path.Combine(folder, "log.txt"));
        // Whoever plays from a terminal wants to read there only what has gone wrong.
        Log.Shown = LogLevel.Warning;
        try
        {
            Play(game, folder, arguments);
            return 0;
        }
        catch (Exception error)
        {
            Log.Error($"{game.Name} has to end: {error}");
            // The rest of a long explanation is in the log.
            string reason = error.GetBaseException().Message.Split([". ", "\n"], StringSplitOptions.None)[0];
            Tell(game, $"{game.Words?.Invoke(Languages()).Failed}\n{reason}");
            return 1;
        }
        finally
        {
            SDL_Quit();
        }
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(&WhileResizing, 0);
        _current = null;
        // First the game, whose last words may need the window.
        App.Dispose();
        _window.Dispose();
    }

    static string? AddressIn(string[] arguments) =>
        arguments.FirstOrDefault(word => Uri.TryCreate(word, UriKind.Absolute, out _));

    static void Help(DesktopGame game)
    {
        // On Windows a program with a window has no console.
        if (OperatingSystem.IsWindows())
            Tell(game, game.Help);
        else
            Console.WriteLine(game.Help);
    }

    static void Tell(DesktopGame game, string text) =>
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, game.Name, text, null);

    static string DataFolder(string name)
    {
        string usual = Environment.GetFolderPath(
            Environment.SpecialFolder.LocalApplicationData,
            Environment.SpecialFolderOption.DoNotVerify
        );
        try
        {
            return Directory.CreateDirectory(Path.Combine(usual, name)).FullName;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"This run will not be remembered: {error.Message}");
            return Directory.CreateTempSubdirectory(name).FullName;
        }
    }

    static void Play(DesktopGame game, string folder, string[] arguments)
    {
        SDL_SetAppMetadata(game.Name, Computer.Version, null);
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0"u8);
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO))
            throw new InvalidOperationException($"There is no screen: {SDL_GetError()}");
        using var host = new DesktopHost(game, folder, arguments);
        // Without these .NET ends at once, and the game could not save.
        using var terminated = PosixSignalRegistration.Create(PosixSignal.SIGTERM, host.EndPolitely);
        using var interrupted = PosixSignalRegistration.Create(PosixSignal.SIGINT, host.EndPolitely);
        using var hungUp = PosixSignalRegistration.Create(PosixSignal.SIGHUP, host.EndPolitely);
        host.App.Input.UsesFingers = !SDL_HasMouse() && HasTouchScreen();
        game.Start();
        host.Loop();
    }

    /// <summary>A touchpad is a device of the same kind, but nobody touches the picture with it.</summary>
    static bool HasTouchScreen()
    {
        using var devices = SDL_GetTouchDevices();
        for (int i = 0; i < devices?.Count; i++)
            if (SDL_GetTouchDeviceType(devices[i]) == SDL_TouchDeviceType.SDL_TOUCH_DEVICE_DIRECT)
                return true;
        return false;
    }

    /// <summary>As the player has set the system. .NET knows only the first of them, and not everywhere.</summary>
    static string[] Languages()
    {
        int count;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales == null)
            return [];
        string[] languages =
        [
            .. Enumerable.Range(0, count).Select(i => Marshal.PtrToStringUTF8((nint)locales[i]->language) ?? ""),
        ];
        SDL_free(locales);
        return languages;
    }

    void EndPolitely(PosixSignalContext signal)
    {
        signal.Cancel = true;
        App.End();
    }

    void Loop()
    {
        // The window opens with a whole picture: its parts are printed by several threads.
        for (Step(); App.Renderer.IsBusy; Step())
            SDL_Delay(Moment);
        _window.Show();
        Log.Info($"First picture after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:f0} ms");
        SDL_Event report;
        while (!App.IsEnding)
        {
            if (_window.IsMinimized && SDL_WaitEventTimeout(&report, Nap))
                Handle(report);
            while (SDL_PollEvent(&report))
                Handle(report);
            Step();
            if (App is { IsResting: true, IsStill: true } && SDL_WaitEventTimeout(&report, Doze))
                Handle(report);
            else if (!_window.IsMinimized)
                _pace.Wait(_window.Surface.Waits);
        }
    }

    void Step()
    {
        _window.TakeText(App.RawInput.WantsText);
        StayAwake(App.Computer.StaysAwake && !App.IsResting);
        _sound.Fade((App.IsResting ? -1 : 1) * App.Clock.RealDelta / FadeTime);
        _sound.IsPaused = _window.IsMinimized || _sound.Loudness == 0;
        if (App.Clock.Frame % Listening == 0)
            LookAround();
        long start = Stopwatch.GetTimestamp();
        _stepping = true;
        App.Frame(_pace.Next(), _window.IsMinimized ? null : _window.Surface);
        _stepping = false;
        App.Clock.Busy = Stopwatch.GetElapsedTime(start).TotalSeconds;
    }

    void LookAround()
    {
        _window.Remember();
        if (_bell.Answer() is not { } address)
            return;
        _window.ToFront();
        App.Computer.Call(address.Length > 0 ? address : null);
    }

    void Handle(in SDL_Event report)
    {
        switch (report.Type)
        {
            case SDL_EventType.SDL_EVENT_QUIT:
                App.End();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_MOVED:
            case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED:
            case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_SCALE_CHANGED:
                Resize();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED:
            case SDL_EventType.SDL_EVENT_WINDOW_RESTORED:
                App.World.Changed();
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED:
                App.SetFocus(true);
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST:
                _devices.Read(report);
                App.SetFocus(false);
                break;
            case SDL_EventType.SDL_EVENT_KEY_DOWN when TogglesFullScreen(report.key):
                App.Computer.IsFullScreen = !App.Computer.IsFullScreen;
                break;
            case SDL_EventType.SDL_EVENT_WINDOW_ENTER_FULLSCREEN:
            case SDL_EventType.SDL_EVENT_WINDOW_LEAVE_FULLSCREEN:
                App.Computer.IsFullScreen = _window.IsFullScreen;
                break;
            default:
                _devices.Read(report);
                break;
        }
    }

    static bool TogglesFullScreen(SDL_KeyboardEvent key) =>
        !key.repeat
        && (key.key == SDL_Keycode.SDLK_F11 || key.key == SDL_Keycode.SDLK_RETURN && (key.mod & SDL_Keymod.SDL_KMOD_ALT) != 0);

    void Resize()
    {
        _window.Measure();
        _devices.Density = _window.Density;
        _devices.Size = _window.Size;
        App.Clock.Rate = _window.FrameRate;
        App.Screen.Resize((int)_window.Size.X, (int)_window.Size.Y, _window.Dpi);
    }

    void StayAwake(bool wanted)
    {
        if (wanted == _awake)
            return;
        _awake = wanted;
        if (wanted)
            SDL_DisableScreenSaver();
        else
            SDL_EnableScreenSaver();
    }

    /// <summary>
    /// While somebody drags an edge of the window, Windows and macOS let no event through but this one. So the game goes on here.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool WhileResizing(nint _, SDL_Event* report)
    {
        bool held = report->Type == SDL_EventType.SDL_EVENT_WINDOW_EXPOSED && report->window.data1 == 1;
        if (!held || _current is not { _stepping: false } host)
            return true;
        try
        {
            host.Resize();
            host.App.World.Changed();
            host.Step();
        }
        catch (Exception error)
        {
            Log.Unhandled(error);
        }
        return true;
    }
}
