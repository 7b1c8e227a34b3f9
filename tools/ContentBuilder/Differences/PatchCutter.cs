using System.Runtime.InteropServices;
using Roamly.Game.Content.Files;
using SkiaSharp;

namespace Roamly.ContentBuilder;

/// <summary>
/// Cuts out where a picture has changed, so that the patch fits to the pixel when both have been stored. A stored picture
/// consists of blocks, so whole blocks are cut; its colours run a little into the blocks beside, so each patch is stored with
/// those around it.
/// </summary>
public sealed class PatchCutter(SKBitmap plain, SKBitmap changed)
{
    /// <summary>Colours are stored at half the size: two blocks of eight pixels belong together.</summary>
    const int Block = 16;

    /// <summary>How far a block changes the pixels beside it, and one more that proves that the rest is the same.</summary>
    const int Edge = 2;

    readonly List<SKRectI> _parts = [];

    /// <summary>Finds what has changed in a box, and gives the place of the patch in the picture; none if all is the same.</summary>
    public PixelRect? Cut(PixelRect box)
    {
        var found = ChangedIn(SKRectI.Create(box.X, box.Y, box.Width, box.Height));
        if (found.IsEmpty)
            return null;
        found = Whole(found);
        SKRectI blocks = new(Down(found.Left), Down(found.Top), Down(found.Right + Block - 1), Down(found.Bottom + Block - 1));
        _parts.Add(blocks);
        return new PixelRect(blocks.Left - Edge, blocks.Top - Edge, blocks.Width + 2 * Edge, blocks.Height + 2 * Edge);
    }

    /// <summary>All patches below each other in one picture, and where they are there.</summary>
    public (byte[] File, PixelRect[] Places) Make()
    {
        int width = _parts.Max(part => part.Width) + 2 * Block,
            height = _parts.Sum(part => part.Height + 2 * Block),
            y = 0;
        using var atlas = new SKBitmap(new SKImageInfo(width, height, changed.ColorType, SKAlphaType.Opaque));
        using var canvas = new SKCanvas(atlas);
        var places = new PixelRect[_parts.Count];
        for (int i = 0; i < places.Length; i++)
        {
            var part = _parts[i];
            var stored = SKRectI.Inflate(part, Block, Block);
            canvas.DrawBitmap(changed, stored, SKRect.Create(0, y, stored.Width, stored.Height), default(SKSamplingOptions));
            places[i] = new(Block - Edge, y + Block - Edge, part.Width + 2 * Edge, part.Height + 2 * Edge);
            y += stored.Height;
        }
        canvas.Flush();
        return (PairImages.Store(atlas), places);
    }

    static int Down(int pixel) => pixel / Block * Block;

    /// <summary>What has changed may go on outside of the box, such as a long shadow in the evening.</summary>
    SKRectI Whole(SKRectI part)
    {
        while (true)
        {
            var around = SKRectI.Intersect(SKRectI.Inflate(part, 1, 1), SKRectI.Create(plain.Width, plain.Height));
            var found = ChangedIn(around);
            if (found == part)
                return part;
            part = found;
        }
    }

    SKRectI ChangedIn(SKRectI box)
    {
        var found = SKRectI.Empty;
        for (int y = box.Top; y < box.Bottom; y++)
        {
            ReadOnlySpan<uint> before = Row(plain, y),
                after = Row(changed, y);
            for (int x = box.Left; x < box.Right; x++)
                if (before[x] != after[x])
                    found = found.IsEmpty ? SKRectI.Create(x, y, 1, 1) : SKRectI.Union(found, SKRectI.Create(x, y, 1, 1));
        }
        return found;
    }

    static ReadOnlySpan<uint> Row(SKBitmap picture, int y) =>
        MemoryMarshal.Cast<byte, uint>(picture.GetPixelSpan().Slice(y * picture.RowBytes, picture.RowBytes));
}
