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
        using var framed = new SKBitmap(image.Width + 2, image.Height + 2);
        using (var canvas = new SKCanvas(framed))
            canvas.DrawImage(image, 1, 1, SKSamplingOptions.Default);
        var squares = new bool[(framed.Width + Grain - 1) / Grain];
        List<SKRectI> found = [];
        for (int top = 1; top < framed.Height; top += Grain)
        {
            squares.AsSpan().Clear();
            for (int y = top; y < Math.Min(top + Grain, framed.Height); y++)
            {
                var row = Row(framed, y);
                MarkDifferences(row, Row(framed, y - 1), squares);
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
