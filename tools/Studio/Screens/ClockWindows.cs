using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>Windows over a level against the clock: before it starts, when the time is up, and when there is more.</summary>
static class ClockWindows
{
    static readonly SKColor[] Tints = [Palette.Rose, Palette.Sun, Palette.Sea, Palette.Leaf, Palette.Plum];

    public static void DailyIntro(Board board)
    {
        board.Behind(behind => ClockScreens.DailyAt(behind, 120, 120, 0));
        board.Window(Box(90, 430, 900, 1080), "Daily picture", Palette.Sea, Palette.Coral, close: false);
        board.Put(new Rays { Strength = .9f, Count = 12 }, 540, 874, 540);
        board.Write("Find them all!", 540, 602, 64, room: 780);
        board.Put(new Thing(ClockScreens.DailyThing), 540, 866, 310);
        board.Amount(684, 984, "10", 96);
        Limit(board, 1174, "You have 120 seconds");
        board.Button(Button.Main, Box(190, 1282, 700, 164), "Start", 80);
    }

    /// <summary>The time, on a quiet strip of its own.</summary>
    static void Limit(Board board, float y, string words)
    {
        var strip = Box(190, y - 52, 700, 104);
        board.Put(new Inset(), strip);
        board.Pair(Icons.Timer, 76, words, 44, SKRect.Inflate(strip, -36, 0));
    }

    public static void ChallengeIntro(Board board) => Intro(board, ClockViews.ChallengeKinds, 180);

    public static void ChallengeIntroEasy(Board board) => Intro(board, ClockViews.ChallengeKinds[..3], 120);

    /// <summary>Up to three kinds lie in one row, more in two.</summary>
    static void Intro(Board board, string[] kinds, int limit)
    {
        const float row = 290;
        board.Behind(behind => ClockScreens.ChallengeAt(behind, limit, limit, new int[kinds.Length]));
        int columns = kinds.Length == 4 ? 2 : 3,
            rows = (kinds.Length + columns - 1) / columns;
        float top = 674 - rows * row / 2,
            under = top + 140 + rows * row;
        board.Window(Box(70, top, 940, 528 + rows * row), "Find them all!", Palette.Plum, Palette.Coral);
        for (int i = 0; i < kinds.Length; i++)
        {
            int inRow = Math.Min(columns, kinds.Length - i / columns * columns);
            float x = 540 + (i % columns - (inRow - 1) / 2f) * 276;
            Kind(board, Centred(x, top + 264 + i / columns * row, 248, 240), kinds[i], Tints[i % Tints.Length]);
        }
        Limit(board, under + 76, $"You have {limit} seconds");
        board.Button(Button.Main, Box(190, under + 170, 700, 164), "Start", 80);
    }

    static void Kind(Board board, SKRect box, string kind, SKColor tint)
    {
        board.Put(Panel.Row with { Face = Tint.Mix(tint, Palette.PaperLight, .62f), Corner = 36, Cut = (int)box.Left }, box);
        board.Put(new Thing(kind), box.MidX, box.MidY - 14, 168);
        board.Amount(box.MidX, box.Bottom - 8, "4", 60);
    }

    public static void DailyTimeUp(Board board) => DailyTimeUp(board, timers: 0);

    public static void DailyTimeUpTimer(Board board) => DailyTimeUp(board, timers: 2);

    static void DailyTimeUp(Board board, int timers)
    {
        board.Behind(behind => ClockScreens.DailyAt(behind, 0, 120, 8));
        TimeUp(board, Palette.Sea, "So close!", "Only 2 are left to find", timers);
        for (int i = 0; i < 10; i++)
            board.Put(new Marker(i < 8 ? Mark.Found : Mark.Open), 540 + (i - 4.5f) * 76, 1112, 60);
    }

    /// <summary>"So close!" is only for few missing things; otherwise the window just asks.</summary>
    public static void ChallengeTimeUp(Board board)
    {
        int found = ClockViews.ChallengeFound.Sum();
        board.Behind(behind => ClockScreens.ChallengeAt(behind, 0, 180, ClockViews.ChallengeFound));
        TimeUp(board, Palette.Plum, "A little more time?", $"{20 - found} things are left to find", timers: 0);
        var bar = Box(170, 1112, 740, 56);
        board.Bar(bar, found / 20f, colour: Palette.Sun);
        float x = bar.Left + bar.Width * found / 20;
        board.Put(new Pointer(), x, 1074);
        board.Write($"{found}/20", x, 1063, 36, Role.ExtraBold, Palette.Cream, room: 120);
    }

    /// <summary>More time for a clip or for one of the player's own timers, or home.</summary>
    static void TimeUp(Board board, SKColor stripes, string words, string left, int timers)
    {
        board.Window(Box(80, 520, 920, 960), "Time is up", stripes, Palette.Coral, close: false);
        board.Turned(540, 772, 8, () => board.Put(Icons.Timer, 540, 772, 184));
        board.Write(words, 540, 918, 64);
        board.Write(left, 540, 986, 40, Role.SemiBold, Palette.InkSoft, room: 800);
        MoreTime(board, Box(150, 1216, 780, 146), "60 more seconds", timers);
        board.Write("Leave the level", 540, 1418, 42, Role.Bold, Palette.InkSoft, room: 700);
        board.Put(new Seam(), Box(392, 1446, 296, 5));
    }

    /// <summary>Own timers show how many there are, like the hint in the level.</summary>
    static void MoreTime(Board board, SKRect box, string words, int timers)
    {
        const float letters = 60;
        if (timers == 0)
        {
            board.Button(new Button(), box, words, letters, Icons.Video, 92);
            return;
        }
        var face = board.Put(new Button(), box);
        board.Put(Icons.Timer, box.Left + 104, face.MidY, 92);
        board.Count(Centred(box.Left + 146, face.MidY + 30, 52, 52), $"{timers}");
        board.Write(words, box.Left + 454, face.MidY - 2, letters, Role.OutlineWithShift, Palette.Cream, room: 540);
    }

    public static void TimeAdded(Board board)
    {
        board.Behind(behind => ClockScreens.DailyAt(behind, 60, 60, 8));
        board.Window(Box(110, 540, 860, 880), "More time!", Palette.Sun, Palette.Sea, close: false);
        board.Put(new Rays { Strength = .9f, Count = 12 }, 540, 860, 410);
        board.Put(Icons.Timer, 540, 850, 240);
        board.Write("+60 seconds", 540, 1096, 84, room: 740);
        board.Button(Button.Main, Box(190, 1200, 700, 160), "Keep looking", 70);
    }
}
