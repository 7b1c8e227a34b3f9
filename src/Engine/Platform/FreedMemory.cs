using System.Runtime.InteropServices;

namespace Roamly.Engine;

/// <summary>
/// Linux keeps freed memory for whoever freed it: after some levels a hundred megabytes that nobody uses. Here it goes back to
/// the system.
/// </summary>
static partial class FreedMemory
{
    const int MapThreshold = -3,
        Bytes = 1 << 20;

    /// <summary>From here on large blocks, such as decoded pictures, go back at once.</summary>
    public static void ReturnLargeBlocks() => Try(static () => SetOption(MapThreshold, Bytes));

    /// <summary>Everything that is free now. Takes some milliseconds.</summary>
    public static void Return() => Try(static () => Trim(0));

    static void Try(Action call)
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            call();
        }
        catch (EntryPointNotFoundException)
        {
            // Small distributions have another C library, which keeps less.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint left);
}
