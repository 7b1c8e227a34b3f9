namespace Roamly.Illustration;

/// <summary>
/// What an item at its spot looks like, measured to the pixel: how much of it is visible, and of its upper half, where it may be
/// tapped, and how much it changes the picture, in pixels that turn from black to white.
/// </summary>
readonly record struct Sight(float Visible, float Head, SKRect Box, float Change)
{
    /// <summary>Fingers need so much room.</summary>
    const float Tap = 60;

    /// <summary>Weaker differences, from 0 to 765, are not seen.</summary>
    const int Faint = 24;

    /// <summary>Where an item touches the ground, as a part of its height.</summary>
    const float Feet = .8f;

    /// <summary>So far beyond its sides must reach what hides its feet.</summary>
    const int Beside = 5;

    /// <summary>How far it stands out from what is behind it, from 0 to 1.</summary>
    public float Contrast { get; private init; }

    /// <summary>
    /// Are only its feet hidden, or are they hidden by something narrower than itself? Then it seems to be balanced on that, or
    /// to float above it.
    /// </summary>
    public bool IsPerched { get; private init; }

    public static Sight Of(ItemSprite sprite, HidingSpot spot, SKBitmap drawn, bool isGrey = false)
    {
        int left = (int)MathF.Round(spot.Foot.X - sprite.Pivot.X),
            top = (int)MathF.Round(spot.Foot.Y - sprite.Pivot.Y);
        long change = 0;
        Pixels item = new(sprite.Image),
            below = new(drawn),
            cover = spot.Cover == null ? default : new(spot.Cover.Shape);
        var corner = spot.Cover == null ? default : new SKPointI(spot.Cover.Left, spot.Cover.Top);
        var rows = new Rows(item.Height);
        var box = SKRectI.Empty;
        for (int y = 0; y < item.Height; y++)
        for (int x = 0; x < item.Width; x++)
        {
            var pixel = item.Row(y).Slice(x * 4, 4);
            if (pixel[3] < 160)
                continue;
            rows.All[y]++;
            int across = left + x - corner.X,
                down = top + y - corner.Y;
            if (IsSolid(cover, across, down))
                continue;
            rows.Seen[y]++;
            box = box.IsEmpty
                ? SKRectI.Create(x, y, 1, 1)
                : new(Math.Min(box.Left, x), Math.Min(box.Top, y), Math.Max(box.Right, x + 1), Math.Max(box.Bottom, y + 1));
            if (below.Has(left + x, top + y))
                change += Difference(
                    new(pixel[2], pixel[1], pixel[0]),
                    below.Row(top + y).Slice((left + x) * 4, 4),
                    spot.Light,
                    isGrey
                );
        }
        if (box.IsEmpty)
            return default;
        box.Offset(left, top);
        float wider = Math.Max(4, (Tap - box.Width) / 2),
            higher = Math.Max(4, (Tap - box.Height) / 2);
        return new(rows.Share(0, 1), rows.Share(0, .5f), SKRect.Inflate(box, wider, higher), change / 765f)
        {
            Contrast = change / 765f / rows.Seen.Sum(),
            IsPerched =
                rows.Share(0, .62f) > .97f && rows.Share(.62f, 1) < .9f
                || rows.Share(Feet, 1) < .5f && !IsWide(cover, left - corner.X, item.Width, rows.From(Feet) + top - corner.Y),
        };
    }

    /// <summary>Does the cover reach beyond both sides of the item, like a wall or a hedge, from this row on?</summary>
    static bool IsWide(Pixels cover, int left, int width, int row) =>
        IsSolid(cover, left - Beside, row) && IsSolid(cover, left + width + Beside, row);

    static bool IsSolid(Pixels cover, int x, int y) => cover.Has(x, y) && cover.Row(y)[x] > 128;

    /// <summary>From 0 to 765: how far a colour in the light of a spot differs from a pixel of the picture.</summary>
    public static int Difference(SKColor item, ReadOnlySpan<byte> below, SKColor light, bool isGrey)
    {
        int blue = item.Blue * light.Blue / 255 - below[0],
            green = item.Green * light.Green / 255 - below[1],
            red = item.Red * light.Red / 255 - below[2],
            change = isGrey
                ? Math.Abs(299 * red + 587 * green + 114 * blue) * 3 / 1000
                : Math.Abs(blue) + Math.Abs(green) + Math.Abs(red);
        return change < Faint ? 0 : change;
    }

    /// <summary>How many pixels each row of an item has, and how many of them are seen.</summary>
    readonly struct Rows(int height)
    {
        public int[] All { get; } = new int[height];
        public int[] Seen { get; } = new int[height];

        /// <summary>The share that is seen between two heights, from 0, its top, to 1, its feet.</summary>
        public float Share(float from, float to)
        {
            var part = From(from)..From(to);
            return (float)Seen[part].Sum() / Math.Max(1, All[part].Sum());
        }

        /// <summary>The row at a height.</summary>
        public int From(float height)
        {
            int top = Array.FindIndex(All, count => count > 0),
                tall = Array.FindLastIndex(All, count => count > 0) + 1 - top;
            return top + (int)MathF.Round(height * tall);
        }
    }
}
