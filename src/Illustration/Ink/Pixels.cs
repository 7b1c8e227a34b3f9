namespace Roamly.Illustration;

/// <summary>The pixels of a bitmap, row by row. A loop that asked the bitmap itself for its size would spend its time with that.</summary>
readonly ref struct Pixels(SKBitmap bitmap)
{
    readonly Span<byte> all = bitmap.GetPixelSpan();
    readonly int rowBytes = bitmap.RowBytes;

    public int Width { get; } = bitmap.Width;
    public int Height { get; } = bitmap.Height;

    public Span<byte> Row(int y) => all.Slice(y * rowBytes, rowBytes);

    public bool Has(int x, int y) => x >= 0 && y >= 0 && x < Width && y < Height;
}
