using SkiaSharp;

namespace Code.Logic;

/// <summary>What a picture looks like from far: the mean colour of each of its squares.</summary>
sealed class Gist
{
    /// <summary>A side of a square, in pixels of the picture.</summary>
    const int Square = 32;

    /// <summary>By how much of 255 colours may differ. Storing the picture makes up for 9.</summary>
    const int Tolerance = 16;

    /// <summary>An eighth of a picture is decoded in a quarter of the time.</summary>
    const int Shrunk = 8;

    readonly SKBitmap _means;

    public Gist(byte[] file)
    {
        using var stream = new System.IO.MemoryStream(file);
        using var codec = SKCodec.Create(stream);
        var size = codec.GetScaledDimensions(1f / Shrunk);
        using var small = SKBitmap.Decode(codec, new(size.Width, size.Height, SKColorType.Bgra8888, SKAlphaType.Opaque));
        _means = Average(small, default, Square / Shrunk, codec.Info.Width / Square, codec.Info.Height / Square);
    }

    /// <summary>What was drawn, if it is this part of the picture.</summary>
    public SKImage? Accept(SKBitmap drawn, SKRectI part)
    {
        if (!IsIn(drawn, part))
            return null;
        drawn.SetImmutable();
        return SKImage.FromBitmap(drawn);
    }

    /// <summary>Whether somebody has drawn this part of the picture.</summary>
    public bool IsIn(SKBitmap drawn, SKRectI part)
    {
        const int zoom = PictureTexture.Zoom;
        int left = (part.Left + Square - 1) / Square,
            top = (part.Top + Square - 1) / Square;
        var from = new SKPointI(left * Square - part.Left, top * Square - part.Top);
        using var means = Average(
            drawn,
            new(from.X * zoom, from.Y * zoom),
            Square * zoom,
            Math.Max(0, part.Right / Square - left),
            Math.Max(0, part.Bottom / Square - top)
        );
        for (int y = 0; y < means.Height; y++)
        for (int x = 0; x < means.Width; x++)
            if (!IsAlike(means.GetPixel(x, y), _means.GetPixel(left + x, top + y)))
                return false;
        return true;
    }

    static bool IsAlike(SKColor one, SKColor other) =>
        Math.Abs(one.Red - other.Red) <= Tolerance
        && Math.Abs(one.Green - other.Green) <= Tolerance
        && Math.Abs(one.Blue - other.Blue) <= Tolerance;

    static SKBitmap Average(SKBitmap picture, SKPointI from, int square, int columns, int rows)
    {
        var means = new SKBitmap(columns, rows);
        var pixels = picture.GetPixelSpan();
        for (int row = 0; row < rows; row++)
        for (int column = 0; column < columns; column++)
        {
            int blue = 0,
                green = 0,
                red = 0;
            for (int y = 0; y < square; y++)
            for (int x = 0; x < square; x++)
            {
                int at = (from.Y + row * square + y) * picture.RowBytes + (from.X + column * square + x) * 4;
                (blue, green, red) = (blue + pixels[at], green + pixels[at + 1], red + pixels[at + 2]);
            }
            int all = square * square;
            means.SetPixel(column, row, new((byte)(red / all), (byte)(green / all), (byte)(blue / all)));
        }
        return means;
    }
}
