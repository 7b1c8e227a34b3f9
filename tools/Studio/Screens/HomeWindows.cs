using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>Windows over the home screen with everything that they can hold.</summary>
static class HomeWindows
{
    public static void Settings(Board board)
    {
        board.Behind(HomeScreens.Home);
        board.Window(Box(90, 330, 900, 1302), "Settings", Palette.Coral, Palette.Sea);
        (Icon Icon, string Name, bool? On)[] rows =
        [
            (Icons.Sound, "Sounds", true),
            (Icons.Music, "Music", true),
            (Icons.Vibration, "Vibration", false),
            (Icons.Bigger, "Bigger things", true),
            (Icons.Language, "Language", null),
        ];
        for (int i = 0; i < rows.Length; i++)
        {
            float middle = 536 + i * 146;
            board.Put(new Inset(), Box(140, middle - 62, 800, 124));
            board.Put(rows[i].Icon, 212, middle, 82);
            board.Write(rows[i].Name, 290, middle - 2, 50, Role.Bold, align: Align.Left, room: rows[i].On == null ? 300 : 420);
            if (rows[i].On is { } on)
                board.Put(new Toggle(on), 824, middle);
            else
                Language(board, middle);
        }
        board.Put(new Seam(), 540, 1228);
        board.Button(Button.Quiet, Box(140, 1260, 388, 130), "Support", 44, Icons.Support, 68);
        board.Button(Button.Quiet, Box(552, 1260, 388, 130), "Consent", 44, Icons.Paper, 68);
        board.Button(Button.Quiet, Box(140, 1414, 800, 130), "Privacy policy", 44, Icons.Shield, 68);
        board.Write("Version 1.0", 540, 1588, 30, Role.Regular, Palette.InkSoft);
    }

    /// <summary>One flag between two arrows.</summary>
    static void Language(Board board, float middle)
    {
        board.Put(new RoundButton { Colour = Palette.Sun, Sign = Signs.Left }, 650, middle - 2, 96);
        board.Put(new Flag("gb"), 763, middle, 92);
        board.Put(new RoundButton { Colour = Palette.Sun, Sign = Signs.Right }, 876, middle - 2, 96);
    }

    public static void Frames(Board board)
    {
        board.Behind(HomeScreens.Home);
        board.Window(Box(50, 360, 980, 1290), "My passport", Palette.Sea, Palette.Plum);
        board.Avatar(Box(100, 486, 250, 250), 0, Palette.Sea, Rim.Laurel);
        var field = Box(390, 492, 590, 100);
        board.Put(
            new Inset
            {
                Face = Palette.PaperLight,
                Line = 4,
                Corner = 30,
            },
            field
        );
        board.Write("Mira", field.Left + 34, field.MidY, 52, align: Align.Left, room: 440);
        board.Put(Icons.Pencil, field.Right - 58, field.MidY, 62);
        board.Write("24 places visited", 394, 640, 40, Role.SemiBold, Palette.InkSoft, Align.Left, 580);
        board.Write("On the road since May 2026", 394, 700, 36, Role.Regular, Palette.InkSoft, Align.Left, 580);
        board.Put(new Inset { Face = Tint.Mix(Palette.Sand, Palette.Kraft, .35f), Corner = 39 }, Box(90, 776, 900, 108));
        board.Put(Panel.Tile(Palette.Plum) with { Corner = 30, Drop = 6, Shine = false }, Box(548, 784, 434, 90));
        board.Write("Pictures", 315, 828, 45, Role.Bold, Palette.InkSoft, room: 400);
        board.Write("Frames", 765, 828, 45, Role.OutlineMedium, room: 400);
        SKColor[] colours =
        [
            Palette.Sun,
            Palette.Apricot,
            Palette.Sea,
            Palette.Plum,
            Palette.Sea,
            Palette.Coral,
            Palette.Apricot,
            Palette.Sky,
        ];
        foreach (var rim in Enum.GetValues<Rim>())
            Frame(board, rim, colours[(int)rim], chosen: rim == Rim.Laurel);
        board.Button(new Button(), Box(280, 1484, 520, 130), "Done", 60);
    }

    /// <summary>Five in a row, like the faces; the last row stands in the middle.</summary>
    static void Frame(Board board, Rim rim, SKColor colour, bool chosen)
    {
        int place = (int)rim;
        float x = place < 5 ? 540 + (place - 2) * 178 : 540 + (place - 6) * 178,
            y = place < 5 ? 1072 : 1292;
        board.Put(
            new Inset { Face = chosen ? Tint.Mix(Palette.Leaf, Palette.Paper, .5f) : Palette.Sand, Corner = 60 },
            Centred(x, y, 122, 122)
        );
        board.Put(new ProfileFrame(rim) { Colour = colour }, x, y, 146);
        if (chosen)
            board.Put(Badge.Done, x + 62, y + 62, 58);
    }

    public static void Modes(Board board)
    {
        board.Behind(HomeLayouts.Finished);
        board.Window(Box(70, 470, 940, 1060), "1. Harbour Market", Palette.Coral, Palette.Sea);
        board.Write("Choose how to look", 540, 618, 42, Role.SemiBold, Palette.InkSoft, room: 800);
        foreach (var mode in Enum.GetValues<Mode>())
            Way(board, Box(116, 668 + (int)mode * 272, 848, 246), mode);
    }

    static void Way(Board board, SKRect box, Mode mode)
    {
        bool done = mode == Mode.Classic,
            locked = mode == Mode.BlackAndWhite;
        string name = mode == Mode.BlackAndWhite ? "Black & white" : $"{mode}";
        board.Put(Panel.Row with { Cut = (int)mode }, box, locked ? State.Disabled : State.Normal);
        var photo = Box(box.Left + 22, box.Top + 22, 250, 202);
        var frame = new PhotoFrame { Mat = Medal.ColourOf(mode), Width = 11 };
        board.Photo(frame, photo, Views.Harbour.Image, .6f, .35f, 2.6f, locked);
        if (done)
            board.Put(new Medal(mode), photo.Right - 18, photo.Bottom - 44, 104);
        else
            board.Put(Medal.IconOf(mode), photo.Right - 14, photo.Bottom - 18, 88);
        float left = box.Left + 316;
        board.Write(name, left, box.Top + 72, 52, Role.ExtraBold, locked ? Palette.InkSoft : null, Align.Left, 360);
        if (locked)
            board.Write("Finish Double first", left, box.Top + 142, 36, Role.SemiBold, Palette.InkSoft, Align.Left, 350);
        else
            board.Bar(
                Box(left, box.Top + 138, 330, 52),
                done ? 1 : .2f,
                done ? "60/60" : "12/60",
                36,
                done ? Palette.Leaf : Palette.Sky
            );
        Go(board, box.Right - 88, box.MidY - 4, done, locked);
    }

    static void Go(Board board, float x, float y, bool done, bool locked)
    {
        if (locked)
            board.Put(Icons.Lock, x, y, 96);
        else if (done)
            board.Put(
                new RoundButton { Sign = Signs.Again with { Bare = true, Colour = Palette.InkSoft }, Share = .56f },
                x,
                y,
                112
            );
        else
            board.Put(
                new RoundButton
                {
                    Icon = Icons.Play,
                    Colour = Palette.Leaf,
                    Share = .5f,
                },
                x,
                y,
                128
            );
    }

    public static void Rate(Board board)
    {
        board.Behind(HomeLayouts.Finished);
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
}
