using System.Runtime.InteropServices;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>
/// Finds where an image changes when it moves by a pixel: along its lines, not in the air between them nor inside an even colour.
/// Of drifting waves and clouds that is little.
/// </summary>
static class Outlines
{
    /// <summary>Pixels of a side of the squares in which it is counted.</summary>
    const int Grain = 16;

    /// <returns>All pixels that differ from one beside, above or below them, also those next to the image.</returns>
    public static SKRegion Of(SKImage image)
    {
        // A row of squares at a time, with one more of pixels above: a copy of a curtain would take fifteen megabytes.
        using var strip = new SKBitmap(image.Width + 2, Grain + 1);
        using var canvas = new SKCanvas(strip);
        var squares = new bool[(strip.Width + Grain - 1) / Grain];
        List<SKRectI> found = [];
        for (int top = 1; top < image.Height + 2; top += Grain)
        {
            canvas.Clear();
            canvas.DrawImage(image, 1, 2 - top, SKSamplingOptions.Default);
            squares.AsSpan().Clear();
            for (int y = 1; y < strip.Height; y++)
            {
                var row = Row(strip, y);
                MarkDifferences(row, Row(strip, y - 1), squares);
                MarkDifferences(row[..^1], row[1..], squares);
            }
            for (int from = 0, to; (from = Next(squares, from, true)) < squares.Length; from = to)
            {
                to = Next(squares, from, false);
                // One pixel more above and on the right, where the other one of a pair may be; one less for the frame.
                found.Add(new(from * Grain - 1, top - 2, to * Grain, top + Grain - 1));
            }
        }
        var outlines = new SKRegion();
        outlines.SetRects(CollectionsMarshal.AsSpan(found));
        return outlines;
    }

    static void MarkDifferences(ReadOnlySpan<uint> one, ReadOnlySpan<uint> other, Span<bool> squares)
    {
        for (int x = 0; (x += one[x..].CommonPrefixLength(other[x..])) < one.Length; )
        {
            squares[x / Grain] = true;
            x = Math.Min((x / Grain + 1) * Grain, one.Length);
        }
    }

    /// <summary>The next square that is marked or not, or the end.</summary>
    static int Next(ReadOnlySpan<bool> squares, int from, bool marked) =>
        squares[from..].IndexOf(marked) is >= 0 and var more ? from + more : squares.Length;

    static ReadOnlySpan<uint> Row(SKBitmap pixels, int y) =>
        MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan().Slice(y * pixels.RowBytes, pixels.Width * 4));
}
