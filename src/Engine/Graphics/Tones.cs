using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SkiaSharp;

namespace Roamly.Engine;

/// <summary>Pictures without any colour: each brightness gets its own tone of grey.</summary>
readonly record struct Tones(float Power, float Factor)
{
    /// <summary>How bright the colours are, in shares of <see cref="One"/>.</summary>
    const uint Red = 19595,
        Green = 38470,
        Blue = 7471,
        One = 1 << 16;

    /// <summary>Those that take the place of all colours, if these effects leave none.</summary>
    public static Tones? Of(in EffectValues values) =>
        values[Effect.Grayscale] <= 0 && values[Effect.SwapBlend] >= 1
            ? new(values[Effect.SwapPower], values[Effect.SwapFactor])
            : null;

    /// <summary>For a graphics card, and for what is drawn seldom.</summary>
    public SKColorFilter ToFilter()
    {
        const float red = Red / (float)One,
            green = Green / (float)One,
            blue = Blue / (float)One;
        float[] light = [red, green, blue, 0, 0];
        using var lights = SKColorFilter.CreateColorMatrix([.. light, .. light, .. light, 0, 0, 0, 1, 0]);
        byte[] same = [.. Enumerable.Range(0, 256).Select(value => (byte)value)],
            print = Table();
        using var tones = SKColorFilter.CreateTable(same, print, print, print);
        return SKColorFilter.CreateCompose(tones, lights);
    }

    /// <summary>
    /// Does the same to all pixels at once. A processor that looks through the filter in each frame takes ten times as long as for
    /// the picture itself.
    /// </summary>
    public void Print(SKPixmap from, SKPixmap to, SKPointI place)
    {
        byte[] tones = Table();
        var (low, high) = from.ColorType == SKColorType.Bgra8888 ? (Blue, Red) : (Red, Blue);
        Parallel.For(0, from.Height, y => Print(Row(from, y), Row(to, place.Y + y)[place.X..], tones, low, high));
    }

    /// <summary>A small image in these tones, in place of the coloured one.</summary>
    public SKImage? Print(SKImage? image)
    {
        if (image == null)
            return null;
        using (image)
        {
            using var print = new SKBitmap(image.Info);
            using SKPixmap from = image.PeekPixels(),
                to = print.PeekPixels();
            Print(from, to, default);
            print.SetImmutable();
            return SKImage.FromBitmap(print);
        }
    }

    /// <summary>It runs once for a picture, and so must be fast at once.</summary>
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Print(Span<uint> from, Span<uint> to, byte[] tones, uint low, uint high)
    {
        for (int x = 0; x < from.Length; x++)
        {
            uint pixel = from[x],
                alpha = pixel >> 24,
                light = ((pixel & 255) * low + (pixel >> 8 & 255) * Green + (pixel >> 16 & 255) * high + One / 2) / One;
            uint tone = alpha switch
            {
                255 => tones[light],
                0 => 0,
                _ => tones[Math.Min(255, light * 255 / alpha)] * alpha / 255,
            };
            to[x] = alpha << 24 | tone * 0x010101;
        }
    }

    static Span<uint> Row(SKPixmap pixels, int y) =>
        MemoryMarshal.Cast<byte, uint>(pixels.GetPixelSpan().Slice(y * pixels.RowBytes, pixels.Width * 4));

    byte[] Table()
    {
        var (power, factor) = this;
        return
        [
            .. Enumerable
                .Range(0, 256)
                .Select(light => (byte)MathF.Round(255 * Math.Clamp(MathF.Pow(light / 255f, power) * factor, 0, 1))),
        ];
    }
}
