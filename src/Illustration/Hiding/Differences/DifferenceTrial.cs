using System.Collections.Concurrent;
using System.Runtime.InteropServices;

namespace Roamly.Illustration;

/// <summary>
/// Draws an idea with and without its change and weighs what has changed, in the size in which a player first sees it.
/// Good is what changes enough to be fair and not so much that it glares.
/// </summary>
sealed class DifferenceTrial(Picture picture, SKBitmap drawn, SKRect area)
{
    /// <summary>Weights in pixels that turn from black to white, on a picture so wide.</summary>
    const float Width = 1020,
        Fair = 34,
        Glaring = 7000;

    /// <summary>How much of a change, and of whoever is changed, must be seen.</summary>
    const float Visible = .62f;

    /// <summary>Parts of the width: the smallest box to tap, and its margin.</summary>
    const float Smallest = .06f,
        Around = .008f;
    const int Cell = 4;

    readonly float zoom = Width / area.Width;
    readonly Dictionary<Solid, int> seen = picture.Front.Seen();

    readonly ConcurrentDictionary<Idea, Difference?> known = [];

    public Difference? Try(Idea idea) => known.GetOrAdd(idea, Weigh);

    Difference? Weigh(Idea idea)
    {
        var changes = new Changes();
        changes.Add(idea.Solid, idea.Kind, idea.Twist);
        var reach = SKRectI.Ceiling(Reach(idea));
        // Alone it is drawn in no time: most ideas end here.
        var alone = Alone(idea.Solid, changes, reach);
        if (alone.Weight * zoom * zoom < Fair || IsCut(alone.Box, reach) || idea.Solid.Foot != null && !IsClear(idea))
            return null;
        if (idea.Twist >= 0)
            reach = SKRectI.Inflate(Moved(alone.Box, reach), 6, 6);
        reach = SKRectI.Intersect(reach, SKRectI.Create(drawn.Width, drawn.Height));
        if (reach.Width < 8 || reach.Height < 8)
            return null;
        using SKBitmap before = picture.Draw(reach, 1),
            after = picture.Draw(reach, 1, changes);
        var (weight, pixels, box) = Compare(before, after);
        weight *= zoom * zoom;
        if (weight < Fair || weight > Glaring || pixels < Visible * alone.Pixels)
            return null;
        box = SKRectI.Intersect(SKRectI.Inflate(box, 2, 2), SKRectI.Create(reach.Width, reach.Height));
        var patch = new SKBitmap(box.Width, box.Height, after.ColorType, after.AlphaType);
        using var part = new SKBitmap();
        after.ExtractSubset(part, box);
        part.CopyTo(patch);
        box = Moved(box, reach);
        float small = 1 - MathF.Log(weight / Fair) / MathF.Log(Glaring / Fair),
            unrest = Surroundings.Of(drawn, new(box.MidX, box.MidY), picture.Place.EyePath).Unrest;
        return new(idea.Kind, ToTap(box), new(box.Left, box.Top), patch)
        {
            Difficulty = .78f * small + .22f * unrest,
            What = idea.What,
            IsPerson = idea.Person,
            Idea = idea,
        };
    }

    static SKRectI Moved(SKRectI box, SKRectI by) => SKRectI.Create(box.Left + by.Left, box.Top + by.Top, box.Width, box.Height);

    /// <summary>What a change can touch. Houses are large, but what differs there is not.</summary>
    static SKRect Reach(Idea idea) =>
        idea.Twist < 0
            ? SKRect.Inflate(idea.Solid.Bounds, idea.Solid.Bounds.Width * .4f + 60, idea.Solid.Bounds.Height * .45f)
            : SKRect.Create(idea.At.X - 320, idea.At.Y - 320, 640, 640);

    /// <summary>Does the change go on where nobody has looked?</summary>
    static bool IsCut(SKRectI box, SKRectI reach) =>
        box.Left == 0 || box.Top == 0 || box.Right == reach.Width || box.Bottom == reach.Height;

    SKRect ToTap(SKRect box)
    {
        float more = Around * area.Width,
            least = Smallest * area.Width;
        return SKRect.Inflate(box, MathF.Max(more, (least - box.Width) / 2), MathF.Max(more, (least - box.Height) / 2));
    }

    /// <summary>What would change if nothing stood before it.</summary>
    (float Weight, int Pixels, SKRectI Box) Alone(Solid solid, Changes changes, SKRectI reach)
    {
        using SKBitmap before = Paint(solid, reach, 1, Hex("#9a9a90"), solid.Draw),
            after = Paint(solid, reach, 1, Hex("#9a9a90"), pen => changes.Draw(pen, solid));
        return Compare(before, after);
    }

    SKBitmap Paint(Solid solid, SKRectI part, float scale, SKColor paper, Action<Pen> draw)
    {
        var bitmap = new SKBitmap((int)MathF.Ceiling(part.Width * scale), (int)MathF.Ceiling(part.Height * scale));
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(paper);
        canvas.Scale(scale);
        canvas.Translate(-part.Left, -part.Top);
        var pen = new Pen(canvas, picture.Theme, Stage.Origin, part);
        pen.StartWith(solid.Seed);
        draw(pen);
        return bitmap;
    }

    /// <summary>
    /// A hat needs somebody below it, so most of what is changed must be seen itself. And nobody notices that a tree or a
    /// lamp was turned: it looks the same from both sides.
    /// </summary>
    bool IsClear(Idea idea)
    {
        var solid = idea.Solid;
        float half = MathF.Max(solid.Foot!.Value.X - solid.Bounds.Left, solid.Bounds.Right - solid.Foot.Value.X);
        var middle = SKRectI.Ceiling(
            new SKRect(solid.Foot.Value.X - half, solid.Bounds.Top, solid.Foot.Value.X + half, solid.Bounds.Bottom)
        );
        using var mask = Paint(solid, middle, 1f / Cell, SKColors.Transparent, solid.Draw);
        var pixels = MemoryMarshal.Cast<byte, uint>(mask.GetPixelSpan());
        int all = 0,
            lopsided = 0;
        for (int i = 0; i < pixels.Length; i++)
        {
            int column = i % mask.Width;
            bool here = pixels[i] >> 24 > 127,
                there = pixels[i - column + mask.Width - 1 - column] >> 24 > 127;
            all += here ? 1 : 0;
            lopsided += here && !there ? 1 : 0;
        }
        return seen[solid] > Visible * all * Cell * Cell && (idea.Kind != ChangeKind.Turned || lopsided > .22f * all);
    }

    /// <summary>How much changes, and where.</summary>
    static unsafe (float Weight, int Pixels, SKRectI Box) Compare(SKBitmap before, SKBitmap after)
    {
        var box = SKRectI.Empty;
        long sum = 0;
        int pixels = 0;
        for (int y = 0; y < before.Height; y++)
        {
            byte* a = (byte*)before.GetAddress(0, y),
                b = (byte*)after.GetAddress(0, y);
            for (int x = 0; x < before.Width; x++, a += 4, b += 4)
            {
                int change = Math.Abs(a[0] - b[0]) + Math.Abs(a[1] - b[1]) + Math.Abs(a[2] - b[2]);
                if (change < 24)
                    continue;
                sum += change;
                pixels++;
                box = box.IsEmpty
                    ? SKRectI.Create(x, y, 1, 1)
                    : new(Math.Min(box.Left, x), box.Top, Math.Max(box.Right, x + 1), y + 1);
            }
        }
        return (sum / 765f, pixels, box);
    }
}
