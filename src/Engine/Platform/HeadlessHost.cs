using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Runs the game without a window and without a real clock: tests step it frame by frame, as fast as the machine goes, and look at
/// the objects or at a picture of the screen.
/// </summary>
public sealed class HeadlessHost : IDisposable
{
    /// <summary>Milliseconds that <see cref="RunUntil"/> waits at least before it gives up.</summary>
    const long Patience = 5000;

    public HeadlessHost(int width = 1080, int height = 1920)
    {
        App = new();
        App.Screen.Resize(width, height);
    }

    public App App { get; }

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
        throw new TimeoutException($"It did not happen within {mostFrames} frames.");
    }

    /// <summary>What the window would show now.</summary>
    public SKBitmap Picture()
    {
        var size = App.Screen.Pixels;
        using var surface = new PictureSurface((int)size.Width, (int)size.Height);
        App.World.Changed();
        App.Frame(0, surface);
        return surface.Bitmap;
    }

    public void Dispose() => App.Dispose();
}
