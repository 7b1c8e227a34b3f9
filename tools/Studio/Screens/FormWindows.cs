using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>Windows over a level: out of lives or time, a stage done, a request, a full disk, settings.</summary>
static class FormWindows
{
    /// <summary>So close to the end that it is worth saying.</summary>
    const int Few = 15;

    /// <summary>Over this level, whose lives are gone.</summary>
    public static void NoLives(Board board)
    {
        board.Behind(behind =>
        {
            LevelScreens.Picture(behind);
            LevelScreens.Top(behind, "Harbour Market", 46, "0");
        });
        Ended(board, Icons.HeartBroken, 46, ("Out of lives", "A few more tries?", "5 more lives"));
    }

    public static void NoTime(Board board)
    {
        board.Behind(behind =>
        {
            LevelScreens.Picture(behind);
            behind.Clock(0, 1800);
            LevelScreens.Top(behind, "Harbour Market", 19, "");
        });
        Ended(board, Icons.Timer, 19, ("Time is up", "A little more time?", "120 more seconds"));
    }

    /// <summary>
    /// On with a clip, or home; and what that means for the things already found. Only who was close hears "So close!".
    /// </summary>
    static void Ended(Board board, Icon icon, int found, (string Title, string Question, string Answer) words)
    {
        board.Window(Box(80, 480, 920, 1040), words.Title, Palette.Plum, Palette.Coral, close: false);
        foreach (int side in new[] { -1, 1 })
            board.Turned(540 + side * 190, 750, side * 8, () => board.Put(icon, 540 + side * 190, 750, 120, State.Disabled));
        board.Put(icon, 540, 730, 170, State.Disabled);
        int left = 60 - found;
        board.Write(left <= Few ? "So close!" : words.Question, 540, 878, 64);
        string rest = left <= Few ? $"Only {left} things left to find" : $"{left} things are left to find";
        board.Write(rest, 540, 946, 40, Role.SemiBold, Palette.InkSoft, room: 800);
        var bar = Box(170, 1066, 740, 56);
        board.Bar(bar, found / 60f, colour: Palette.Sun);
        float x = bar.Left + bar.Width * found / 60;
        board.Put(new Pointer(), x, bar.Top - 38);
        board.Write($"{found}/60", x, bar.Top - 49, 36, Role.ExtraBold, Palette.Cream, room: 120);
        board.Put(Icons.Gift, bar.Right - 4, bar.MidY - 6, 104);
        board.Button(new Button(), Box(150, 1170, 780, 146), words.Answer, 60, Icons.Video, 92);
        board.Write("Start over later", 540, 1378, 42, Role.Bold, Palette.InkSoft, room: 700);
        board.Put(new Seam(), Box(392, 1406, 296, 5));
        board.Write("The things go back to their places", 540, 1450, 34, Role.Regular, Palette.InkSoft, room: 800);
    }

    /// <summary>A stage is done: a stamp, its coins, and on.</summary>
    public static void StageDone(Board board)
    {
        board.Behind(FormScreens.StageFull);
        board.Stock(Icons.Coin, Centred(540, 444, 330, 84), "1,240");
        board.Window(Box(150, 630, 780, 780), "Stage 2 done!", Palette.Sun, Palette.Sea, close: false);
        board.Put(new Rays { Strength = .8f }, 540, 890, 400);
        board.Turned(540, 890, -8, () =>
        {
            var count = board.Put(new Stamp(), 540, 890, 268);
            board.Put(new Text("20/20", 38, Role.ExtraBold) { Colour = SKColor.Parse("#3f8f4a") }, count);
        });
        board.Put(Panel.Row with { Corner = 46 }, Box(350, 1062, 380, 124));
        board.Put(Icons.Coin, 452, 1122, 92);
        board.Write("+10", 592, 1122, 72, room: 180);
        board.Button(new Button(), Box(220, 1234, 640, 130), "Search on", 60);
    }

    /// <summary>Comes once in a lifetime, after the second kind is complete.</summary>
    public static void Rate(Board board)
    {
        board.Behind(FormScreens.Search);
        board.Window(Box(100, 520, 880, 930), "Having fun?", Palette.Sun, Palette.Coral, close: false);
        for (int i = 0; i < 5; i++)
        {
            float away = i - 2,
                x = 540 + away * 132,
                y = 742 + away * away * 22;
            board.Turned(x, y, away * 9, () => board.Put(Icons.Star, x, y, 128 - Math.Abs(away) * 12));
        }
        board.Put(new Thing("Cat"), 540, 940, 240);
        const string words = "A few kind words help other travellers to find us.";
        board.Put(new Text(words, 45, Role.SemiBold) { Column = 770 }, Centred(540, 1140, 770, 200));
        board.Button(Button.Quiet, Box(150, 1264, 372, 134), "Later", 50);
        board.Button(new Button(), Box(558, 1264, 372, 134), "Rate", 50);
    }

    /// <summary>The disk is full. The game tries again by itself; the player only needs to know, once.</summary>
    public static void FullDisk(Board board)
    {
        board.Behind(FormScreens.Search);
        board.Window(Box(80, 560, 920, 850), "The disk is full", Palette.Sky, Palette.Coral, close: false);
        board.Put(new Thing("Suitcase"), 540, 806, 220);
        board.Count(Centred(632, 880, 76, 76), "!");
        const string words = "Your disk is full. Make some room on it, or the things you find now will hide again.";
        board.Put(new Text(words, 45, Role.SemiBold) { Column = 780 }, Centred(540, 1050, 780, 230));
        board.Button(Button.Quiet, Box(130, 1222, 392, 134), "Search on", 50);
        board.Button(new Button(), Box(558, 1222, 392, 134), "Try again", 50);
    }

    /// <summary>All rows that there can be. The last is the way out of full screen, with the key that does the same.</summary>
    public static void Settings(Board board)
    {
        board.Behind(FormScreens.Search);
        board.Window(Box(90, 256, 900, 1440), "Settings", Palette.Coral, Palette.Sea);
        (Icon Icon, string Name, Action<float> Choice)[] rows =
        [
            (Icons.Sound, "Sounds", y => board.Put(new Toggle(true), 824, y)),
            (Icons.Music, "Music", y => board.Put(new Toggle(true), 824, y)),
            (Gestures.Click, "Touch sounds", y => board.Put(new Toggle(false), 824, y)),
            (Icons.Star, "Bigger things", y => board.Put(new Toggle(false), 824, y)),
            (Icons.Language, "Language", y => Language(board, y)),
            (Icons.FullScreen, "Full screen", y => FullScreen(board, y)),
        ];
        for (int i = 0; i < rows.Length; i++)
        {
            float middle = 462 + i * 142;
            board.Put(new Inset(), Box(140, middle - 62, 800, 124));
            board.Put(rows[i].Icon, 212, middle, 82);
            board.Write(rows[i].Name, 290, middle - 2, 50, Role.Bold, align: Align.Left, room: i < 4 ? 420 : 300);
            rows[i].Choice(middle);
        }
        board.Put(new Seam(), 540, 1272);
        board.Button(Button.Quiet, Box(140, 1304, 800, 130), "Help", 44, Icons.Support, 68);
        board.Button(Button.Quiet, Box(140, 1458, 800, 130), "Privacy policy", 44, Icons.Shield, 68);
        board.Write("Version 1.0", 540, 1642, 30, Role.Regular, Palette.InkSoft);
    }

    static void Language(Board board, float middle)
    {
        board.Put(new RoundButton { Colour = Palette.Sun, Sign = Signs.Left }, 650, middle - 2, 96);
        board.Put(new Flag("gb"), 763, middle, 92);
        board.Put(new RoundButton { Colour = Palette.Sun, Sign = Signs.Right }, 876, middle - 2, 96);
    }

    static void FullScreen(Board board, float middle)
    {
        board.Put(Panel.Row with { Corner = 14, Line = 4, Tone = 4, Drop = 4 }, Centred(670, middle - 2, 84, 58));
        board.Write("F11", 669, middle - 4, 30, Role.ExtraBold, Palette.InkSoft, room: 74);
        board.Put(new Toggle(true), 824, middle);
    }
}
