using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>The windows of events: a calendar of doors, and an album of feasts.</summary>
static class EventScreens
{
    public static void Calendar(Board board)
    {
        board.Behind(HomeLayouts.Finished);
        board.Window(Box(50, 320, 980, 1290), "Advent calendar", Palette.Sea, Palette.Coral);
        TimeLeft(board, 478, "40 days 5 hours");
        DayKind[] days = [DayKind.Done, DayKind.Done, DayKind.Open, DayKind.Chosen, DayKind.Plain, DayKind.Plain];
        for (int i = 0; i < days.Length; i++)
            Door(board, Box(92 + i % 3 * 304, 530 + i / 3 * 424, 288, 400), i + 1, days[i]);
        board.Button(Button.Main, Box(250, 1410, 580, 146), "Play", 74, Icons.Play, 78);
    }

    static void Door(Board board, SKRect box, int day, DayKind kind)
    {
        var door = new Door(kind) { Snowy = true };
        if (kind == DayKind.Chosen)
            board.Picture(EventViews.Of("blossom", 14, Season.Winter, DayTime.Noon), door.Inside(box), .5f, .48f, 1.6f);
        board.Put(door, box);
        var number = door.NumberAt(box);
        bool open = kind == DayKind.Chosen;
        board.Write($"{day}", number.MidX, number.MidY - 2, open ? 46 : 68, Role.ExtraBold, open ? Palette.Cream : null);
        if (kind == DayKind.Done)
            board.Put(Badge.Done, box.Right - 34, box.Bottom - 34, 64);
        if (kind == DayKind.Plain)
            board.Put(Icons.Lock, box.Right - 40, box.Bottom - 42, 66);
    }

    static void TimeLeft(Board board, float y, string time) => board.Stock(Icons.Timer, Centred(540, y, 430, 66), time, 36);

    public static void Album(Board board)
    {
        board.Behind(HomeLayouts.Finished);
        board.Window(Box(50, 340, 980, 1260), "Album of feasts", Palette.Rose, Palette.Coral);
        TimeLeft(board, 498, "61 days 2 hours");
        var box = Box(174, 556, 736, 694);
        board.Turned(540, 900, -1.2f, () =>
        {
            var photo = board.Put(new AlbumPage(), box);
            board.Picture(EventViews.Of("fiesta", 16, Season.Summer, DayTime.Night), photo, .5f, .45f, 1.35f);
            board.Put(PhotoFrame.Plain with { Corner = 4 }, photo);
            board.Put(new PhotoCorners(), photo);
        });
        board.Put(new RoundButton { Colour = Palette.Sun, Sign = Signs.Left }, 74, 900);
        board.Put(new RoundButton { Colour = Palette.Sun, Sign = Signs.Right }, 1006, 900);
        board.Write("Fiesta by Night", 540, 1326, 62, room: 820);
        board.Button(Button.Main, Box(250, 1396, 580, 146), "Play", 74, Icons.Play, 78);
    }
}
