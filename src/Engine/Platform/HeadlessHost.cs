using System.Numerics;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Runs the game without a window and without a real clock: tests step it frame by frame, as fast as the machine goes, and look
/// at the objects or at a picture of the screen.
/// </summary>
public sealed class HeadlessHost : IDisposable
{
    /// <summary>
    /// Milliseconds to wait at least before giving up: pictures are decoded on other threads, which a busy machine keeps waiting.
    /// </summary>
    const long Patience = 40_000;

    [ThreadStatic]
    static HeadlessHost? _last;

    readonly int _thread = Environment.CurrentManagedThreadId;

    /// <param name="dataFolder">A second host with the same folder is the game's next start.</param>
    public HeadlessHost(int width = 1080, int height = 1920, string? dataFolder = null)
    {
        // A test whose set-up has failed leaves its host behind, and must not hurt the next one.
        _last?.Dispose();
        _last = this;
        // As in the window, or a long run would seem to hold what has long been freed.
        FreedMemory.ReturnLargeBlocks();
        App = new(dataFolder) { Audio = Sounds };
        App.Screen.Resize(width, height);
        Log.Written += Note;
    }

    public App App { get; }

    /// <summary>What the player would hear.</summary>
    public SoundLog Sounds { get; } = new();

    /// <summary>The last error in the log: mostly the reason if something does not happen.</summary>
    public string? LastError { get; private set; }

    /// <summary>Runs this many frames of a sixtieth of a second.</summary>
    public void Run(int frames = 1)
    {
        for (int i = 0; i < frames; i++)
            App.Frame(1.0 / Time.FrameRate);
    }

    /// <summary>Runs frames until the condition holds; too many are an error.</summary>
    public void RunUntil(Func<bool> condition, int mostFrames = 3600)
    {
        // Other threads need real time, however fast the frames go.
        long start = Environment.TickCount64;
        for (int i = 0; i < mostFrames || Environment.TickCount64 - start < Patience; i++)
        {
            if (condition())
                return;
            Run();
            if (i >= mostFrames)
                Thread.Sleep(1);
        }
        throw new TimeoutException($"It did not happen within {mostFrames} frames. The last error: {LastError ?? "none"}");
    }

    /// <summary>Waits for other threads. For the game no time passes meanwhile.</summary>
    public void WaitUntil(Func<bool> condition)
    {
        for (long start = Environment.TickCount64; !condition(); Thread.Sleep(1))
        {
            if (Environment.TickCount64 - start > Patience)
                throw new TimeoutException($"Other threads did not bring it about. The last error: {LastError ?? "none"}");
            App.Frame(0);
        }
    }

    /// <summary>Puts the mouse button down at a point of the canvas, or a finger; fingers count from 1.</summary>
    public void Press(Vector2 point, int finger = 0) =>
        Report(finger == 0 ? RawKind.MousePressed : RawKind.FingerPressed, point, finger);

    public void Move(Vector2 point, int finger = 0) =>
        Report(finger == 0 ? RawKind.MouseMoved : RawKind.FingerMoved, point, finger);

    public void Release(Vector2 point, int finger = 0) =>
        Report(finger == 0 ? RawKind.MouseReleased : RawKind.FingerReleased, point, finger);

    /// <summary>A short tap that the game has worked through when this returns.</summary>
    public void Tap(Vector2 point, int finger = 0)
    {
        Press(point, finger);
        Run(3);
        Release(point, finger);
        Run();
    }

    /// <summary>Presses, moves evenly and lets go at the end without stopping, as a hand does that throws.</summary>
    public void Drag(Vector2 from, Vector2 to, int frames = 10, int finger = 0)
    {
        Press(from, finger);
        for (int i = 1; i <= frames; i++)
        {
            Run();
            Move(Vector2.Lerp(from, to, i / (float)frames), finger);
        }
        Run();
        Release(to, finger);
        Run();
    }

    /// <summary>Two fingers on a level line around a point, from one distance between them to another.</summary>
    public void Pinch(Vector2 centre, float from, float to, int frames = 10)
    {
        Vector2 Side(float distance) => new(distance / 2, 0);
        Press(centre - Side(from), 1);
        Press(centre + Side(from), 2);
        for (int i = 1; i <= frames; i++)
        {
            Run();
            var side = Side(float.Lerp(from, to, i / (float)frames));
            Move(centre - side, 1);
            Move(centre + side, 2);
        }
        Run();
        Release(centre - Side(to), 1);
        Release(centre + Side(to), 2);
        Run();
    }

    /// <summary>Turns the wheel by notches, up being more than 0.</summary>
    public void Scroll(Vector2 point, float notches)
    {
        App.RawInput.Report(new(RawKind.Wheel, point, Steps: new(0, notches)));
        Run();
    }

    /// <summary>
    /// What the window would show now. If sharper prints are on their way, the game runs on until they are there.
    /// </summary>
    public SKBitmap Picture()
    {
        var size = App.Screen.Pixels;
        using var surface = new PictureSurface((int)size.Width, (int)size.Height);
        App.World.Changed();
        App.Frame(0, surface);
        for (; App.Renderer.IsBusy; Thread.Sleep(1))
            App.Frame(1.0 / Time.FrameRate, surface);
        return surface.Bitmap;
    }

    public void Dispose()
    {
        Log.Written -= Note;
        App.Dispose();
    }

    /// <summary>Other tests may run beside this one.</summary>
    void Note(LogLevel level, string line)
    {
        if (level == LogLevel.Error && Environment.CurrentManagedThreadId == _thread)
            LastError = line;
    }

    void Report(RawKind kind, Vector2 point, int number) => App.RawInput.Report(new(kind, point, number));
}
