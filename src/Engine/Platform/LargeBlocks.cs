using System.Runtime.InteropServices;

namespace Roamly.Engine;

/// <summary>
/// Linux keeps freed memory for whoever freed it: after some levels a hundred megabytes that nobody uses. From here on large blocks,
/// such as decoded pictures, go back to the system at once.
/// </summary>
static partial class LargeBlocks
{
    const int MapThreshold = -3,
        Bytes = 1 << 20;

    public static void GiveBack()
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            SetOption(MapThreshold, Bytes);
        }
        catch (EntryPointNotFoundException)
        {
            // Small distributions have another C library, which always does it.
        }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int SetOption(int option, int value);
}
