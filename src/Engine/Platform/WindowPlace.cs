using System.Globalization;

namespace Roamly.Engine;

/// <summary>Where the window was and how large, from one run to the next.</summary>
public readonly record struct WindowPlace(int X, int Y, int Width, int Height, bool IsMaximized, bool IsFullScreen)
{
    /// <summary>Null if there is none yet, or none that can be understood.</summary>
    public static WindowPlace? Read(string file)
    {
        try
        {
            string[] parts = File.ReadAllText(file).Split(' ');
            int Number(int at) => int.Parse(parts[at], CultureInfo.InvariantCulture);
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
