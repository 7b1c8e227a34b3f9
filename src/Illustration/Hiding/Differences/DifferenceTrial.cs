using System.Collections.Concurrent;

namespace Roamly.Illustration;

/// <summary>
/// Draws an idea with and without its change and weighs what has changed, in the size in which a player first sees it.
/// Good is what changes enough to be fair and not so much that it glares.
/// </summary>
sealed class DifferenceTrial(Picture picture, SKBitmap drawn, SKRect area, Visibility visible)
{
    /// <summary>Weights in pixels that turn from black to white, on a picture so wide.</summary>
    const float Width = 1020,
        Fair = 60,
        Glaring = 7000;

    /// <summary>How much of a change, and of whoever is changed, must be seen.</summary>
    const float Visible = .72f;

    /// <summary>The least change of a pixel that counts, of its three colours together.</summary>
    const int Noticeable = 24;

    /// <summary>How much the changed pixels change on average, from 0 to 1: nobody sees dark grass on dark ground.</summary>
    const float Contrast = .12f;

    /// <summary>
    /// What looks the other way must be elsewhere in so large a share of its shape, and in so many pixels: a small figure in a
    /// crowd would be a trick.
    /// </summary>
    const float LeastLopsided = .3f,
        Elsewhere = 600;

    /// <summary>Parts of the width: the smallest box to tap, and its margin.</summary>
    const float Smallest = .06f,
        Around = .008f;

    readonly float zoom = Width / area.Width;
    readonly Dictionary<Solid, int> numbers = picture.Order.Index().ToDictionary(pair => pair.Item, pair => pair.Index);
    readonly ConcurrentDictionary<Idea, Difference?> known = [];
    readonly ConcurrentDictionary<Solid, SolidMask> masks = [];

    public Difference? Try(Idea idea) => known.GetOrAdd(idea, Weigh);

    Difference? Weigh(Idea idea)
    {
        if (idea.Solid.Foot != null && !IsClear(idea))
            return null;
        var changes = new Changes();
        changes.Add(idea);
        var reach = SKRectI.Ceiling(Reach(idea));
        using var changed = picture.Record(
            pen =>
            {
                pen.StartWith(idea.Solid.Seed);
                changes.Draw(pen, idea.Solid);
            },
            reach
        );
        reach = FromAfar(idea.Solid, changes, changed, reach);
        if (reach.IsEmpty)
            return null;
        // Alone it is drawn in no time: most ideas end here.
        var alone = Alone(idea.Solid, changed, reach);
        if (alone.Weight * zoom * zoom < Fair || IsCut(alone.Box, reach))
            return null;
        SKRect thing = Moved(alone.Box, reach);
        if (idea.Twist >= 0)
            reach = SKRectI.Inflate(Moved(alone.Box, reach), 6, 6);
        reach = SKRectI.Intersect(reach, SKRectI.Create(drawn.Width, drawn.Height));
        if (reach.Width < 8 || reach.Height < 8)
            return null;
        var both = picture.DrawBoth(reach, 1, changes);
        using SKBitmap before = both.Plain,
            after = both.Changed;
        var (weight, pixels, box) = Compare(before, after);
        if (weight < Contrast * pixels || pixels < Visible * alone.Pixels)
            return null;
        weight *= zoom * zoom;
        if (weight is < Fair or > Glaring)
            return null;
        box = SKRectI.Intersect(SKRectI.Inflate(box, 2, 2), SKRectI.Create(reach.Width, reach.Height));
        var patch = new SKBitmap(box.Width, box.Height, after.ColorType, after.AlphaType);
        using var part = new SKBitmap();
        after.ExtractSubset(part, box);
        part.CopyTo(patch);
        box = Moved(box, reach);
        float small = 1 - MathF.Log(weight / Fair) / MathF.Log(Glaring / Fair),
            unrest = Surroundings.Of(drawn, new(box.MidX, box.MidY), picture.Place.EyePath).Unrest;
        thing.Intersect(box);
        var tapped = ToTap(thing);
        if (tapped.Width * tapped.Height > Difference.Largest * area.Width * area.Height)
            return null;
        return new(idea.Kind, tapped, new(box.Left, box.Top), patch)
        {
            Changed = box,
            Difficulty = .78f * small + .22f * unrest,
            What = idea.What,
            IsPerson = idea.Person,
            Idea = idea,
        };
    }

    static SKRectI Moved(SKRectI box, SKRectI by) => SKRectI.Create(box.Left + by.Left, box.Top + by.Top, box.Width, box.Height);

    /// <summary>What a change can touch. Houses are large, but what differs there is not, and it seldom sticks out.</summary>
    static SKRect Reach(Idea idea)
    {
        const float around = 320,
            beside = 60;
        var bounds = idea.Solid.Bounds;
        if (idea.Twist >= 0)
            return SKRect.Intersect(
                SKRect.Create(idea.At.X - around, idea.At.Y - around, 2 * around, 2 * around),
                SKRect.Inflate(bounds, beside, beside)
            );
        float more = idea.Kind == ChangeKind.Bigger ? Changes.Growth - 1 : .1f;
        return SKRect.Inflate(bounds, bounds.Width * more / 2 + beside + MathF.Abs(idea.Step), bounds.Height * more + 20);
    }

    /// <summary>Does the change go on where nobody has looked?</summary>
    static bool IsCut(SKRectI box, SKRectI reach) =>
        box.Left == 0 || box.Top == 0 || box.Right == reach.Width || box.Bottom == reach.Height;

    SKRect ToTap(SKRect box)
    {
        float more = Around * area.Width,
            least = Smallest * area.Width;
        return SKRect.Inflate(box, MathF.Max(more, (least - box.Width) / 2), MathF.Max(more, (least - box.Height) / 2));
    }

    /// <summary>Finds where a solid or its shadow changes in a small drawing: a whole house takes far longer than one of its windows.</summary>
    SKRectI FromAfar(Solid solid, Changes changes, SKPicture changed, SKRectI reach)
    {
        const int cell = 4,
            around = 2 * cell;
        var shadow = solid.Shadow ?? (_ => { });
        using SKBitmap before = Paint(solid, reach, shadow + DrawPlain, cell),
            after = Paint(solid, reach, DrawChanged, cell);
        var box = Compare(before, after, least: 1).Box;
        if (box.IsEmpty)
            return box;
        box = SKRectI.Inflate(new(box.Left * cell, box.Top * cell, box.Right * cell, box.Bottom * cell), around, around);
        return SKRectI.Intersect(Moved(box, reach), reach);

        void DrawPlain(Pen pen) => picture.Draw(pen.Canvas, numbers[solid]);
        void DrawChanged(Pen pen)
        {
            changes.Shade(pen, solid, shadow);
            pen.Canvas.DrawPicture(changed);
        }
    }

    /// <summary>What would change if nothing stood before it.</summary>
    (float Weight, int Pixels, SKRectI Box) Alone(Solid solid, SKPicture changed, SKRectI reach)
    {
        using SKBitmap before = Paint(solid, reach, pen => picture.Draw(pen.Canvas, numbers[solid])),
            after = Paint(solid, reach, pen => pen.Canvas.DrawPicture(changed));
        return Compare(before, after);
    }

    SKBitmap Paint(Solid solid, SKRectI part, Action<Pen> draw, int cell = 1)
    {
        var bitmap = new SKBitmap(part.Width / cell, part.Height / cell);
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(Hex("#9a9a90"));
        canvas.Scale(1f / cell);
        canvas.Translate(-part.Left, -part.Top);
        var pen = new Pen(canvas, picture.Theme, Stage.Origin, part);
        pen.StartWith(solid.Seed);
        draw(pen);
        return bitmap;
    }

    /// <summary>
    /// A hat needs somebody below it, so most of what is changed must be seen itself. And nobody notices that something
    /// small was turned, or a tree that looks the same from both sides.
    /// </summary>
    bool IsClear(Idea idea)
    {
        var mask = masks.GetOrAdd(idea.Solid, solid => SolidMask.Of(solid, picture.Theme));
        return visible.Of(idea.Solid) > Visible * mask.Pixels && (idea.Kind != ChangeKind.Turned || IsLopsided(mask));
    }

    bool IsLopsided(SolidMask mask) =>
        mask.Lopsided > LeastLopsided && mask.Lopsided * mask.Pixels * zoom * zoom > Elsewhere;

    /// <summary>How much changes, and where; pixels that change less do not count.</summary>
    static unsafe (float Weight, int Pixels, SKRectI Box) Compare(SKBitmap before, SKBitmap after, int least = Noticeable)
    {
        var box = SKRectI.Empty;
        long sum = 0;
        int pixels = 0,
            width = before.Width,
            height = before.Height;
        for (int y = 0; y < height; y++)
        {
            byte* a = (byte*)before.GetAddress(0, y),
                b = (byte*)after.GetAddress(0, y);
            for (int x = 0; x < width; x++, a += 4, b += 4)
            {
                int change = Math.Abs(a[0] - b[0]) + Math.Abs(a[1] - b[1]) + Math.Abs(a[2] - b[2]);
                if (change < least)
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
