using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>Where levels against the clock are chosen: a long month, and all challenges at once.</summary>
static class ClockTabs
{
    const string Letters = "SMTWTFS";

    /// <summary>A month of six weeks: the sheet keeps its size, and its rows move together.</summary>
    public static void SixWeeks(Board board)
    {
        HomeScreens.Quay(board, 2);
        var box = Box(50, 352, 980, 1010);
        board.Put(new CalendarSheet(), box);
        board.Put(new Text("January 2027", 64, Role.OutlineWithShift), CalendarSheet.TitleAt(box));
        board.Put(new RoundButton { Colour = Palette.Sun, Sign = Signs.Left }, box.Left + 86, box.Top + 100, 92);
        const float pitch = 130,
            row = 120;
        for (int i = 0; i < 7; i++)
            board.Write(
                Letters[i..(i + 1)],
                box.Left + 35 + pitch * (i + .5f),
                box.Top + 212,
                40,
                Role.ExtraBold,
                i is 0 or 6 ? Palette.Coral : Palette.InkSoft
            );
        const int before = 5;
        for (int day = 1; day <= 31; day++)
        {
            int place = day - 1 + before;
            float x = box.Left + 35 + pitch * (place % 7 + .5f),
                y = box.Top + 300 + place / 7 * row;
            Day(board, Centred(x, y, 104, 104), day);
        }
        board.Button(Button.Main, Box(240, 1446, 600, 176), "Play", 88, Icons.Play, 92);
    }

    static void Day(Board board, SKRect box, int day)
    {
        var kind = day switch
        {
            31 => DayKind.Chosen,
            6 or 14 or 15 or 23 or 30 => DayKind.Open,
            _ => DayKind.Done,
        };
        var number = board.Put(new DayTile(kind), box);
        var (role, letters, colour) = kind switch
        {
            DayKind.Chosen => (Role.OutlineMedium, 54f, Palette.Cream),
            DayKind.Done => (Role.Bold, 30f, Tint.Mix(Palette.Leaf, Palette.Ink, .45f)),
            _ => (Role.ExtraBold, 44f, Palette.Ink),
        };
        board.Put(new Text($"{day}", letters, role) { Colour = colour }, number);
    }

    static readonly ChallengeSample[] Challenges =
    [
        new("Pets on the Loose", 3, 2, "station", new(17, Time: DayTime.Morning)),
        new("Pets on the Loose", 4, 3, "savanna", new(20, Season.Autumn, DayTime.Evening)),
        new("Lost Luggage", 1, 1, "harbour", new()),
        new("Lost Luggage", 2, 2, "island", new()),
        new("Lost Luggage", 3, 2, "canals", new()),
        new("Lost Luggage", 4, 3, "desert", new()),
        new("Sweets in the Snow", 1, 1, "harbour", new(11, Season.Winter)),
        new("Sweets in the Snow", 2, 2, "blossom", new(14, Season.Winter)),
    ];

    /// <summary>All challenges, two in a row. The list goes on behind the tab bar.</summary>
    public static void Grid(Board board)
    {
        const int open = 3;
        HomeScreens.Quay(board, 3);
        board.Title(Box(230, 292, 620, 110), "Challenges", Palette.Plum, 58);
        board.Canvas.Save();
        board.Canvas.ClipRect(board.Vista.Band(0, 1708));
        for (int i = 0; i < Challenges.Length; i++)
            Challenge(board, Box(36 + i % 2 * 516, 446 + i / 2 * 390, 492, 366), Challenges[i], i < open, i > open);
        board.Canvas.Restore();
        board.Put(Panel.Tile(Palette.Plum), Centred(756, 1778, 194, 200));
        board.Put(Icons.Challenges, 756, 1754, 124);
        board.Write("Challenges", 756, 1846, 36, Role.OutlineMedium, room: 160);
    }

    static void Challenge(Board board, SKRect box, ChallengeSample level, bool done, bool locked)
    {
        var face = done ? Palette.Paper : Palette.PaperLight;
        board.Put(Panel.Row with { Face = face, Cut = (int)box.Top }, box, locked ? State.Disabled : State.Normal);
        if (!done && !locked)
            board.Put(new Halo { Width = 5, Corner = 30 }, SKRect.Inflate(box, -9, -9));
        var photo = Box(box.Left + 24, box.Top + 24, 444, 196);
        using var picture = ClockViews.Preview(level.Place, level.Moment);
        var frame = PhotoFrame.Plain with { Corner = 18, Mat = locked ? Tint.Mix(Palette.Mist, Palette.Paper, .42f) : face };
        board.Photo(frame, photo, picture, .5f, .5f, 1.2f, locked);
        var ink = locked ? Palette.InkSoft : Palette.Ink;
        board.Write(level.Group, photo.Left + 4, box.Top + 262, 40, Role.ExtraBold, ink, Align.Left, 436);
        board.Write(
            $"Level {level.Number:D2}",
            photo.Left + 4,
            box.Top + 318,
            36,
            Role.SemiBold,
            Palette.InkSoft,
            Align.Left,
            210
        );
        Grade(board, Box(photo.Left + 12, photo.Bottom - 62, 180, 50), level, locked);
        if (done)
            board.Put(Badge.Done, photo.Right - 34, box.Top + 316, 60);
        else
            Limit(board, photo.Right - 4, box.Top + 318, level, locked);
        if (locked)
            board.Put(Icons.Lock, photo.MidX, photo.MidY, 96);
        else if (!done)
            board.Put(
                new RoundButton
                {
                    Icon = Icons.Play,
                    Colour = Palette.Leaf,
                    Share = .5f,
                },
                photo.Right - 70,
                photo.Bottom - 66,
                112
            );
    }

    static void Limit(Board board, float right, float y, ChallengeSample level, bool locked)
    {
        var words = new Text($"{90 + level.Grade * 30} s", 38, Role.ExtraBold);
        float width = words.Size.Width;
        board.Put(Icons.Timer, right - width - 38, y - 4, 52, locked ? State.Disabled : State.Normal);
        board.Write(words.Words, right, y, 38, Role.ExtraBold, locked ? Palette.InkSoft : Palette.Ink, Align.Right, width + 2);
    }

    static void Grade(Board board, SKRect pill, ChallengeSample level, bool locked)
    {
        var (name, colour) = level.Grade switch
        {
            1 => ("Easy", Palette.Leaf),
            2 => ("Medium", Palette.Apricot),
            _ => ("Hard", Palette.Coral),
        };
        board.Put(new Badge { Colour = locked ? Tint.Mix(colour, Palette.Mist, .55f) : colour }, pill);
        board.Write(name, pill.MidX, pill.MidY - 1, 32, Role.ExtraBold, locked ? Palette.InkSoft : Palette.Cream, room: 156);
    }
}
