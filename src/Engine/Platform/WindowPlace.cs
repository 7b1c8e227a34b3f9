using System.Globalization;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Where the window was and how large, from one run to the next.</summary>
public readonly record struct WindowPlace(int X, int Y, int Width, int Height, bool IsMaximized, bool IsFullScreen)
{
    /// <summary>How much of the desktop the first window takes, and a title bar at most.</summary>
    const float FirstShare = .85f,
        TitleShare = .05f;

    /// <summary>In the middle, and as large as the desktop comfortably allows.</summary>
    public static WindowPlace First(SKRectI desktop, float shape)
    {
        float height = MathF.Min(desktop.Height, desktop.Width / shape) * FirstShare;
        int wide = (int)(height * shape),
            high = (int)height;
        return new(
            desktop.Left + (desktop.Width - wide) / 2,
            desktop.Top + (desktop.Height - high) / 2,
            wide,
            high,
            false,
            false
        );
    }

    /// <summary>Null if there is none yet, or none that can be understood.</summary>
    public static WindowPlace? Read(string file)
    {
        try
        {
            string[] parts = File.ReadAllText(file).Split(' ');
            // No desktop is larger.
            int Number(int at) => short.Parse(parts[at], CultureInfo.InvariantCulture);
            return new(Number(0), Number(1), Number(2), Number(3), Number(4) != 0, Number(5) != 0);
        }
        catch (Exception error)
            when (error
                    is IOException
                        or UnauthorizedAccessException
                        or FormatException
                        or OverflowException
                        or IndexOutOfRangeException
            )
        {
            return null;
        }
    }

    /// <summary>
    /// The display on which it was may be gone by now, or smaller. Its title bar, which lies above this place, has to stay in reach.
    /// </summary>
    public WindowPlace Fit(SKRectI desktop)
    {
        if (Y > desktop.Top && desktop.Contains(SKRectI.Create(X, Y, Width, Height)))
            return this;
        int top = desktop.Top + (int)(desktop.Height * TitleShare);
        if (Width > desktop.Width || Height > desktop.Bottom - top)
            return First(desktop, (float)Width / Height) with { IsMaximized = IsMaximized, IsFullScreen = IsFullScreen };
        return this with
        {
            X = Math.Clamp(X, desktop.Left, desktop.Right - Width),
            Y = Math.Clamp(Y, top, desktop.Bottom - Height),
        };
    }

    /// <summary>A window that forgets its place is no reason to trouble anyone.</summary>
    public void Write(string file)
    {
        try
        {
            File.WriteAllText(file, $"{X} {Y} {Width} {Height} {(IsMaximized ? 1 : 0)} {(IsFullScreen ? 1 : 0)}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The place of the window is not remembered: {error.Message}");
        }
    }
}
