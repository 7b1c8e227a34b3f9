using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>Levels in their other forms: pairs, grey, against the clock, in stages, through a spyglass.</summary>
static class FormScreens
{
    const float Middle = 900;

    static float Zoom(Board board) => board.Vista.Wide ? 1.4f : .9f;

    static SKPoint At(Board board, SKPoint corner, HiddenItem item) =>
        new((item.Box.MidX - corner.X) * Zoom(board), (item.Box.MidY - corner.Y) * Zoom(board));

    /// <summary>The corner of the view that has this point of the picture in its middle.</summary>
    static SKPoint Corner(Board board, float x, float y) => new(x - 540 / Zoom(board), y - Middle / Zoom(board));

    static (string Kind, int Found)[] PairCells(string first)
    {
        string[] others = [.. FormViews.Pairs.Items.Select(item => item.Kind.Name).Distinct().Where(name => name != first)];
        return [(others[0], 0), (first, 0), (others[1], 0), (others[2], 0), (others[3], 2), (others[4], 0)];
    }

    static (HiddenItem[] Twins, SKPoint Corner) Pairs(Board board, SKImage picture)
    {
        var twins = FormViews.Twins(FormViews.Pairs.Items);
        var corner = Corner(board, (twins[0].Box.MidX + twins[1].Box.MidX) / 2, (twins[0].Box.MidY + twins[1].Box.MidY) / 2);
        LevelScreens.Part(board, picture, corner, Zoom(board));
        return (twins, corner);
    }

    /// <summary>An ordinary level, in which nothing happens at the moment: it lies behind the windows.</summary>
    public static void Search(Board board)
    {
        LevelScreens.Picture(board);
        LevelScreens.Top(board, "Harbour Market", 23, "10");
        LevelScreens.Bottom(board, Cells, Found);
    }

    /// <summary>One of two is chosen, and waits for its twin.</summary>
    public static void Pair(Board board)
    {
        var (twins, corner) = Pairs(board, FormViews.Pairs.Image);
        var at = At(board, corner, twins[0]);
        board.Put(new PairRing(), at.X, at.Y);
        board.Put(new Thing(twins[0].Kind.Name), at.X, at.Y, 122);
        board.Lives(10);
        board.Head("Harbour Market", 14, 48);
        board.Tray(2, PairCells(twins[0].Kind.Name), chosen: 1, hints: 2);
    }

    /// <summary>Both have glided together, and fly on as one.</summary>
    public static void PairFound(Board board)
    {
        var (twins, corner) = Pairs(board, FormViews.TwinsGone);
        string kind = twins[0].Kind.Name;
        SKPoint left = At(board, corner, twins[0]),
            right = At(board, corner, twins[1]),
            meeting = new((left.X + right.X) / 2, (left.Y + right.Y) / 2),
            now = new(meeting.X - 90, meeting.Y + 400);
        foreach (var from in new[] { left, right })
            board.Wake(from, new((from.X + meeting.X) / 2, (from.Y + meeting.Y) / 2), meeting, 32);
        board.Wake(meeting, new(meeting.X + 90, meeting.Y + 200), now, 56);
        foreach (int side in new[] { -1, 1 })
            board.Turned(meeting.X, meeting.Y, side * 10, () =>
                board.Put(new Thing(kind), meeting.X + side * 46, meeting.Y, 112)
            );
        board.Put(new Puff(), now.X, now.Y);
        board.Put(new Thing(kind), now.X, now.Y - 6, 108);
        var tip = Centred(right.X, right.Y - 128, 210, 116);
        board.Put(new Tooltip(), tip);
        board.Put(new Thing(kind), tip.Left + 66, tip.MidY - 2, 84);
        board.Put(Badge.Done, tip.Right - 62, tip.MidY - 2, 62);
        board.Lives(10);
        board.Head("Harbour Market", 14, 48);
        board.Tray(2, PairCells(kind), target: 1, hints: 2);
    }

    /// <summary>The town is an old engraving; what was found gets its colours back on its way.</summary>
    public static void Grey(Board board)
    {
        var corner = Corner(board, 2040, 1560);
        Engraved(board, corner);
        var item = FormViews
            .Engraving.Items.Where(item => Box(200, 620, 680, 420).Contains(At(board, corner, item)))
            .MaxBy(item => item.Visible)!;
        string kind = item.Kind.Name;
        var at = At(board, corner, item);
        board.Put(new Marker(Mark.Ring), at.X, at.Y);
        SKPoint now = new(430, at.Y + 420);
        board.Wake(at, new(at.X + 60, at.Y + 260), now, 56);
        board.Put(new Puff(), now.X, now.Y);
        board.Put(new Thing(kind), now.X, now.Y - 6, 108);
        board.Lives(10);
        board.Head("Café Square, 1900", 23, 60);
        string[] others = [.. FormViews.Engraving.Items.Select(item => item.Kind.Name).Distinct().Where(name => name != kind)];
        board.Tray(5, [(others[0], 1), (kind, 2), (others[1], 4), (others[2], 0), (others[3], 5), (others[4], 3)], target: 1);
    }

    static void Engraved(Board board, SKPoint corner)
    {
        using var grey = new SKPaint { ColorFilter = FormViews.Grey };
        board.Canvas.SaveLayer(grey);
        LevelScreens.Part(board, FormViews.Engraving.Image, corner, Zoom(board));
        board.Canvas.Restore();
    }

    /// <summary>The clock hangs where the hearts would be.</summary>
    public static void Clock(Board board)
    {
        LevelScreens.Picture(board);
        board.Clock(725, 1800);
        LevelScreens.Top(board, "Harbour Market", 23, "");
        LevelScreens.Bottom(board, Cells, Found);
    }

    /// <summary>A wrong tap costs seconds: the clock blushes. It is Coral and beats, for the end is near.</summary>
    public static void ClockMiss(Board board)
    {
        LevelScreens.Picture(board);
        board.Put(new Marker(Mark.Missed), 520, 980, 104);
        board.Clock(9, 1800, blush: true);
        LevelScreens.Top(board, "Harbour Market", 52, "");
        LevelScreens.Bottom(board, Cells, Found);
    }

    static readonly string[] Cells = ["Magnet", "Mitten", "CandyCane", "Dinosaur", "Pumpkin", "Elephant"];
    static readonly int[] Found = [1, 2, 4, 0, 5, 3];

    /// <summary>A level in three stages, in the second of them.</summary>
    public static void Stages(Board board) => Stages(board, [1, 2, 4, 0]);

    /// <summary>The moment in which the second stage is done.</summary>
    public static void StageFull(Board board) => Stages(board, [5, 5, 5, 5]);

    static void Stages(Board board, int[] found)
    {
        LevelScreens.Picture(board);
        Row(board, stages: 3, current: 1);
        board.Lives(10, 838);
        board.Head("Harbour Market", found.Sum(), 20);
        board.Tray(5, [.. Cells.Zip(found)]);
    }

    /// <summary>The stages on their line, the number of the present one, and the coins at the end.</summary>
    static void Row(Board board, int stages, int current)
    {
        var way = Line(board, current / (float)stages);
        for (int i = 0; i < stages; i++)
            board.Put(new Marker(i < current ? Mark.Found : Mark.Open), way.Left + way.Width * i / stages, way.MidY, 58);
        board.Put(Icons.Coin, way.Right, way.MidY, 84);
        var here = Centred(way.Left + way.Width * current / stages, way.MidY, 78, 78);
        board.Put(new Badge { Colour = Palette.Sun }, here);
        board.Write($"{current + 1}", here.MidX, here.MidY - 2, 48, room: 70);
    }

    /// <summary>A strip of paper that hangs below the upper bar, with the way through the level on it.</summary>
    static SKRect Line(Board board, float walked)
    {
        board.Put(Panel.Row with { Face = Palette.Paper, Corner = 40 }, Box(158, 120, 536, 150));
        var way = Box(214, 210, 420, 20);
        board.Put(new StageLine(walked), way);
        return way;
    }

    /// <summary>All things are there from the start, and only breaks divide the way: a cup for each still to come.</summary>
    public static void Breaks(Board board)
    {
        LevelScreens.Picture(board);
        var way = Line(board, 23 / 60f);
        for (int i = 2; i < 4; i++)
        {
            float x = way.Left + way.Width * i / 4;
            board.Put(new Marker(Mark.Open), x, way.MidY, 66);
            board.Put(new Thing("Cup"), x, way.MidY - 4, 62);
        }
        board.Avatar(Centred(way.Left, way.MidY, 84, 84), 0, Palette.Sun);
        board.Put(Icons.Gift, way.Right, way.MidY - 2, 80);
        board.Lives(10, 838);
        LevelScreens.Top(board, "Harbour Market", 23, "");
        LevelScreens.Bottom(board, Cells, Found);
    }

    /// <summary>Looking through a spyglass that a stick steers.</summary>
    public static void Spyglass(Board board)
    {
        const float zoom = 1.4f;
        SKPoint eye = new(540, 800);
        var item = Views.Harbour.Items.MinBy(item => SKPoint.Distance(item.Spot.Foot, new(2100, 1600)))!;
        LevelScreens.Part(board, Views.Harbour.Image, new(item.Box.MidX - eye.X / zoom, item.Box.MidY - eye.Y / zoom), zoom);
        board.Put(new Dusk(.5f) { Hole = eye, Radius = 278 }, board.Vista.Whole);
        board.Put(new Sight(), eye.X, eye.Y);
        board.Put(new StickBase(), 216, 1376);
        board.Put(new StickKnob(), 254, 1350);
        board.Lives(10);
        LevelScreens.Top(board, "Harbour Market", 23, "");
        LevelScreens.Bottom(board, Cells, Found);
    }
}
