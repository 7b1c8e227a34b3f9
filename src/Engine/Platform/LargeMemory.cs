using System.Runtime.InteropServices;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Memory for large pictures. Linux hands it out in twelve thousand small pieces, one after the other while the picture is
/// decoded, unless it is asked for large ones.
/// </summary>
static unsafe partial class LargeMemory
{
    /// <summary>The size of a large piece.</summary>
    const int Piece = 2 << 20;

    /// <summary>Advice that Linux takes or not: to use large pieces, and to bring all of them at once.</summary>
    const int HugePages = 14,
        BringAll = 23;

    static readonly SKBitmapReleaseDelegate Free = static (memory, _) => NativeMemory.AlignedFree((void*)memory);

    /// <summary>An empty bitmap of this kind. Its memory goes with the last image that shows it.</summary>
    public static SKBitmap Bitmap(SKImageInfo info)
    {
        if (info.BytesSize < 2 * Piece)
            return new(info);
        void* memory = NativeMemory.AlignedAlloc((nuint)info.BytesSize, Piece);
        if (OperatingSystem.IsLinux())
            _ = Advise(memory, (nuint)info.BytesSize, HugePages) + Advise(memory, (nuint)info.BytesSize, BringAll);
        var bitmap = new SKBitmap();
        bitmap.InstallPixels(info, (nint)memory, info.RowBytes, Free);
        return bitmap;
    }

    [LibraryImport("libc", EntryPoint = "madvise")]
    private static partial int Advise(void* memory, nuint size, int advice);
}
