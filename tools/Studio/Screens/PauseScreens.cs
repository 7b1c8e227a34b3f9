using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>Breaks between finds: how long the puppets wait, what comes before they play, and their stage.</summary>
static class PauseScreens
{
    static readonly int[] Steps = [60, 90, 120, 150, 180, 240, 300];

    /// <summary>The way to quiet time, below the settings.</summary>
    public static void Hud(Board board)
    {
        FormScreens.Search(board);
        board.Put(new RoundButton { Icon = Icons.Shield }, 998, 232, 108);
    }

    public static void Quiet(Board board)
    {
        board.Behind(Hud);
        Quiet(board, clips: 5);
    }

    /// <summary>All clips are used up; new ones come after a while.</summary>
    public static void QuietLater(Board board)
    {
        board.Behind(Hud);
        Quiet(board, clips: 0);
    }

    static void Quiet(Board board, int clips)
    {
        Sheet(board);
        board.Put(Icons.Shield, 540, 656, 180);
        board.Bar(Box(160, 808, 650, 76), 48 / 90f, "48/90 s", 46, Palette.Sea);
        board.Put(Icons.Finder, 180, 836, 136);
        Ask(board, 892, 846);
        board.Put(new Seam(), 540, 944);
        board.Write("More quiet time", 130, 1022, 50, align: Align.Left, room: 660);
        Ask(board, 892, 1020);
        for (int i = 0; i < Steps.Length; i++)
            Step(board, i, chosen: i == 2);
        var button = Box(150, 1376, 780, 146);
        if (clips == 0)
        {
            board.Button(new Button(), button, "11:42:10", 60, Icons.Timer, 84, State.Disabled);
            return;
        }
        board.Button(new Button(), button, "Free", 64, Icons.Video, 92);
        board.Count(Centred(button.Right - 14, button.Top + 8, 72, 72), $"{clips}");
    }

    /// <summary>The help lies on exactly the same sheet, as if that were turned over.</summary>
    static void Sheet(Board board) => board.Window(Box(70, 430, 940, 1140), "Quiet time", Palette.Sea, Palette.Plum);

    static void Ask(Board board, float x, float y)
    {
        board.Put(new RoundButton(), x, y, 104);
        board.Write("?", x, y - 4, 60, colour: Palette.InkSoft, room: 80);
    }

    /// <summary>Each clip gives more than the last one: the steps rise. A marker lies on the one that comes next.</summary>
    static void Step(Board board, int number, bool chosen)
    {
        const float bottom = 1324;
        float x = 540 + (number - 3) * 118,
            height = 92 + number * 18;
        string words = $"+{Steps[number]}";
        board.Put(new Inset { Corner = 24 }, Box(x - 54, bottom - height, 108, height));
        if (chosen)
            board.Put(Panel.Tile(Palette.Sea) with { Corner = 24, Drop = 8 }, Centred(x, bottom - 44, 122, 96));
        board.Write(words, x, bottom - 46, 36, chosen ? Role.OutlineMedium : Role.ExtraBold, room: 104);
    }

    public static void AboutBreaks(Board board)
    {
        Help(board, "Between finds the puppets play; here you see when they come next.");
        var frame = PhotoFrame.Plain with { Corner = 24 };
        var box = Box(190, 590, 700, 470);
        board.Canvas.Save();
        board.Canvas.ClipRect(box);
        board.Put(Backdrop.At(DayTime.Noon, Vista.Upright));
        board.Put(new Rays { Strength = .7f }, box.MidX, 840, 1000);
        board.Put(Icons.Finder, box.MidX, 862, 320);
        board.Put(new Counter { Bare = true }, Box(box.Left, 984, box.Width, 208));
        board.Put(new Awning { Slant = 0 }, Box(box.Left - 10, 560, box.Width + 20, 110));
        board.Canvas.Restore();
        board.Put(frame, box);
    }

    public static void AboutSteps(Board board)
    {
        Help(board, "Each clip gives more quiet time than the last one.");
        for (int i = 0; i < 3; i++)
        {
            float x = 300 + i * 240,
                height = 130 + i * 90;
            board.Put(new Inset { Corner = 34 }, Box(x - 110, 1050 - height, 220, height));
            board.Put(Icons.Video, x, 1050 - height - 62, 150);
            board.Write($"+{Steps[i]}", x, 988, 60, room: 190);
        }
    }

    static void Help(Board board, string words)
    {
        board.Behind(Hud);
        Sheet(board);
        board.Put(new Text(words, 48, Role.SemiBold) { Column = 780 }, Centred(540, 1204, 780, 220));
        board.Button(new Button(), Box(290, 1376, 500, 146), "OK", 60);
    }

    /// <summary>A glimpse of the next place, and how little is missing for it.</summary>
    public static void Collect(Board board)
    {
        board.Behind(FormScreens.Search);
        board.Window(Box(100, 530, 880, 900), "On the way", Palette.Sun, Palette.Sea, close: false);
        board.Turned(540, 830, 3, () =>
        {
            board.Put(Panel.Card with { Corner = 24, Line = 6, Tone = 8, Drop = 12 }, Box(300, 666, 480, 340));
            var frame = PhotoFrame.Plain with { Corner = 10 };
            board.Photo(frame, Box(320, 686, 440, 300), Views.Winter.Image, .45f, .35f, 1.7f, locked: true);
        });
        board.Put(Icons.Lock, 540, 832, 150);
        const string words = "Only 14 items left to unlock next level!";
        board.Put(new Text(words, 50, Role.ExtraBold) { Column = 720 }, Centred(540, 1110, 720, 160));
        board.Button(new Button(), Box(230, 1244, 620, 138), "Search on", 60);
    }

    public static void Break(Board board)
    {
        board.Behind(FormScreens.Search);
        board.Window(Box(150, 610, 780, 700), "Take a breath", Palette.Sea, Palette.Plum, close: false);
        board.Put(Emoji.Cool, 462, 896, 280);
        board.Put(new Thing("Cup"), 692, 952, 164);
        board.Button(new Button(), Box(220, 1118, 640, 138), "Search on", 60);
    }

    /// <summary>The puppet stage without a gift: the orange looks for something, and finds the player.</summary>
    public static void Intermission(Board board)
    {
        const float counter = 1290;
        HomeScreens.Scenery(board, DayTime.Noon, boats: false, town: false);
        board.Put(new Rays { Strength = .7f }, 540, 900, board.Vista.Wide ? 3000 : 1900);
        board.Put(Icons.Finder, 540, 960, 800);
        board.Put(new Counter { Bare = true }, board.Vista.Band(counter, Height));
        if (board.Vista.Wide)
            board.Put(CounterGoods.At(counter));
        board.Put(new Awning { Slant = 0 }, Awning.Over(board.Vista, 230));
        board.Title(Box(170, 250, 740, 122), "Intermission", Palette.Plum, 68);
        board.Write("Take a breath", 540, 1530, 60, Role.OutlineMedium, room: 900);
        board.Bar(Box(160, 1616, 760, 70), .7f, colour: Palette.Sun);
    }

    /// <summary>Where a banner would be hangs a strip of bunting; the tray and all above it make room.</summary>
    public static void Strip(Board board)
    {
        LevelScreens.Picture(board);
        LevelScreens.Top(board, "Harbour Market", 23, "10");
        board.Canvas.Save();
        board.Canvas.Translate(0, -FlagStrip.Tall);
        LevelScreens.Bottom(board, ["Magnet", "Mitten", "CandyCane", "Dinosaur", "Pumpkin", "Elephant"], [1, 2, 4, 0, 5, 3]);
        board.Canvas.Restore();
        board.Put(new FlagStrip(), FlagStrip.At(board.Vista));
    }
}
