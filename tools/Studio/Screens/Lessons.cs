using Roamly.Illustration;
using SkiaSharp;

namespace Roamly.Studio;

/// <summary>The levels of the guide's screens. Each is drawn once, when it is first needed.</summary>
static class Lessons
{
    static readonly SKRectI Departure = SKRectI.Create(1100, 800, 2560, 1920);
    static readonly SKPoint Bench = new(2282, 1858);

    static readonly Lazy<Lesson> PlatformLesson = new(MakePlatform),
        DailyLesson = new(() => Deal("December 22", "canals", new(5), ["Teddy"], each: 10)),
        PairsLesson =
            new(() => Deal("Summer Fiesta", "fiesta", new(), Collections.Toys.Kinds.Select(kind => kind.Name), each: 2)),
        GreyLesson =
            new(() =>
                Engraved(
                    Deal("Café Square", "cafes", new(), ["Cactus", "Crown", "Kite", "Dinosaur", "Globe", "Penguin"], each: 5)
                )
            );

    public static Lesson Platform => PlatformLesson.Value;
    public static Lesson Daily => DailyLesson.Value;
    public static Lesson Pairs => PairsLesson.Value;
    public static Lesson Grey => GreyLesson.Value;

    /// <summary>The first picture of all: nine things in the open, one on the bench in the middle of the platform.</summary>
    static Lesson MakePlatform()
    {
        var picture = Atlas.Named("station").Picture(new(17, Season.Summer, DayTime.Morning));
        using var whole = picture.Draw();
        var spots = Open(HidingPlan.For(picture, whole), Departure);
        spots.Insert(0, new(0, Bench, HidingSpot.Standard, Surface.Table, SKColors.White, 1, null));
        string[] kinds = ["Camera", "Passport", "Umbrella"];
        var items = spots.Take(9).Select((spot, i) => Lay(ItemKind.Named(kinds[i % 3]), spot));
        return Finish("All aboard!", picture, whole, [.. items], Departure);
    }

    /// <summary>Spots where nothing lies before a thing, spread over a part of the picture and away from its edges.</summary>
    static List<HidingSpot> Open(HidingPlan plan, SKRectI part)
    {
        const int edge = 400,
            apart = 330;
        var inner = SKRect.Inflate(part, -edge, -edge);
        var chosen = new List<HidingSpot>();
        foreach (var spot in plan.FreeSpots.Concat(plan.Items.Select(item => item.Spot)).OrderByDescending(spot => spot.Visible))
            if (
                spot.Surface != Surface.Water
                && inner.Contains(spot.Foot)
                && SKPoint.Distance(spot.Foot, Bench) > apart
                && chosen.All(other => SKPoint.Distance(other.Foot, spot.Foot) > apart)
            )
                chosen.Add(spot);
        return chosen;
    }

    static HiddenItem Lay(ItemKind kind, HidingSpot spot) =>
        new(kind, spot, HidingSpot.Standard, 0, false, spot.Visible, HidingSpot.Frame(spot.Foot, HidingSpot.Standard));

    /// <summary>
    /// First comes a kind that the guide can show: all or most of it lies where the camera can bring it to the middle.
    /// </summary>
    static Lesson Deal(string name, string place, Variant variant, IEnumerable<string> kinds, int each)
    {
        var picture = Atlas.Named(place).Picture(variant);
        using var whole = picture.Draw();
        var all = SKRectI.Create(whole.Width, whole.Height);
        var middle = SKRect.Inflate(all, -900, -620);
        bool Aside(HiddenItem item) => !middle.Contains(item.Spot.Foot);
        var items = HidingPlan
            .For(picture, whole)
            .Deal(new([.. kinds.Select(ItemKind.Named)], each, Difficulty: .2f))
            .GroupBy(item => item.Kind)
            .OrderBy(kind => kind.Count(Aside))
            .ThenByDescending(kind => kind.Min(item => item.Visible))
            .SelectMany(kind => kind.OrderBy(Aside).ThenByDescending(item => item.Visible));
        return Finish(name, picture, whole, [.. items], all, packed: each == 2 ? 2 : 1);
    }

    static Lesson Finish(string name, Picture picture, SKBitmap whole, HiddenItem[] items, SKRectI part, int packed = 1)
    {
        SKImage With(IEnumerable<HiddenItem> things)
        {
            using var filled = whole.Copy();
            using var canvas = new SKCanvas(filled);
            foreach (var item in things)
                HidingProof.Draw(canvas, picture.Theme, item.Kind, item.Spot, item.Size, item.Tilt, item.Mirrored);
            canvas.Flush();
            using var piece = Files.Piece(filled, part);
            return SKImage.FromBitmap(piece);
        }
        return new(name, With(items), With(items.Skip(packed)), [.. items.Select(item => Moved(item, part))]);
    }

    static HiddenItem Moved(HiddenItem item, SKRectI part)
    {
        var box = item.Box;
        box.Offset(-part.Left, -part.Top);
        return item with { Box = box };
    }

    static Lesson Engraved(Lesson lesson) => lesson with { Image = Engraved(lesson.Image), Later = Engraved(lesson.Later) };

    /// <summary>Grey as the game lays it on: dark tones stay dark, and what is nearly white becomes white.</summary>
    static SKImage Engraved(SKImage image)
    {
        const float white = .85f;
        byte[] same = [.. Enumerable.Range(0, 256).Select(i => (byte)i)],
            tones = [.. Enumerable.Range(0, 256).Select(i => (byte)Math.Min(255, 255 * Math.Pow(i / 255f / white, 1.6)))];
        float[] light = [.25f, .6f, .15f, 0, 0];
        using var grey = SKColorFilter.CreateColorMatrix([.. light, .. light, .. light, 0, 0, 0, 1, 0]);
        using var bleach = SKColorFilter.CreateTable(same, tones, tones, tones);
        using var both = SKColorFilter.CreateCompose(bleach, grey);
        using var paint = new SKPaint { ColorFilter = both };
        using var surface = SKSurface.Create(new SKImageInfo(image.Width, image.Height));
        surface.Canvas.DrawImage(image, 0, 0, default(SKSamplingOptions), paint);
        return surface.Snapshot();
    }
}
