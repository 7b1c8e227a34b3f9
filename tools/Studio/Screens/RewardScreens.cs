using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>What the wheel gives, what a level's shop grows into, and what has just been bought.</summary>
static class RewardScreens
{
    public static void Prize(Board board)
    {
        HomeScreens.Scenery(board, DayTime.Noon, boats: false);
        board.Put(new Dusk(.78f), board.Vista.Whole);
        board.Put(new Rays { Count = 16, Colour = Rays.Night }, 540, 810, board.Vista.Wide ? 3500 : 2200);
        foreach (var (x, y, size, colour) in Fireworks)
            board.Put(new Firework(colour, (int)x), x, y, size);
        board.Put(new ArchedText("Lucky you!", 148, 40), Centred(540, 350, 900, 180));
        board.Put(new Badge { Colour = Palette.PaperLight }, 540, 800, 470);
        board.Put(new Spotlight(), 540, 800, 470);
        board.Put(new Glimmer(), 540, 800, 470);
        board.Put(Icons.Coin, 540, 790, 300);
        board.Put(Panel.Row with { Face = Palette.Paper, Corner = 50, Drop = 14, Tone = 9 }, Box(390, 1000, 300, 136));
        board.Write("50", 540, 1065, 96, room: 250);
        board.Button(Button.Main, Box(220, 1290, 640, 168), "Double it", 74, Icons.Video, 100);
        board.Button(Button.Quiet, Box(300, 1506, 480, 130), "Take it", 54);
    }

    static readonly (float X, float Y, float Size, SKColor Colour)[] Fireworks =
    [
        (140, 200, 250, Palette.Sun),
        (940, 210, 280, Palette.Coral),
        (70, 1180, 160, Palette.Leaf),
        (1010, 1200, 170, Palette.Sky),
    ];

    /// <summary>A level's small shop, grown: everything that can be had for a clip.</summary>
    public static void FreeOffers(Board board)
    {
        board.Behind(Level, .5f);
        board.Window(Box(60, 810, 960, 990), "Free offers", Palette.Apricot, Palette.Sea);
        board.Write("One short clip each", 540, 956, 40, Role.SemiBold, Palette.InkSoft, room: 860);
        (Icon Icon, string Name)[] hints = [(Icons.Magnifier, "Magnifier"), (Icons.Magnet, "Magnet"), (Icons.Compass, "Compass")];
        for (int i = 0; i < hints.Length; i++)
            TabScreens.Offer(
                board,
                Box(100 + i * 300, 1010, 280, 400),
                new Supply(hints[i].Icon, Amount.One),
                "×1",
                "",
                hints[i].Name
            );
        Coins(board, Box(100, 1440, 880, 296));
    }

    static void Level(Board board)
    {
        LevelScreens.Picture(board);
        LevelScreens.Top(board, "Harbour Market", 23, "3");
        string[] kinds = [.. Views.Harbour.Items.Select(item => item.Kind.Name).Distinct().Take(6)];
        LevelScreens.Bottom(board, kinds, [1, 2, 4, 0, 5, 3]);
    }

    static void Coins(Board board, SKRect box)
    {
        board.Put(Panel.Row with { Head = 78, HeadColour = Palette.Sea }, box);
        board.Write("Pocket money", box.Left + 40, box.Top + 40, 46, Role.OutlineMedium, align: Align.Left, room: 620);
        board.Put(new Supply(Icons.Coin, Amount.Some), box.Left + 230, box.Top + 180, 200);
        board.Amount(box.Left + 306, box.Top + 244, "20", 50);
        var free = Button.Price with { Colour = Palette.Leaf };
        board.Button(free, Box(box.Right - 404, box.Top + 120, 360, 120), "Free", 54, Icons.Video, 76);
    }

    /// <summary>It closes by itself: nothing to press, only things that drop into the suitcase.</summary>
    public static void Bought(Board board)
    {
        board.Behind(TabScreens.Shop, .82f);
        board.Put(new Rays { Strength = .6f, Count = 16 }, 540, 1030, 1500);
        board.Title(Box(190, 560, 700, 130), "Added to your bag", Palette.Sea, 62);
        var bag = Centred(540, 1130, 720, 472);
        board.Put(new TravelBag(Front: false), bag);
        (Icon Icon, float Turn)[] things = [(Icons.Magnifier, -6), (Icons.Magnet, 4), (Icons.Compass, 6)];
        for (int i = 0; i < things.Length; i++)
        {
            float x = 540 + (i - 1) * 200,
                y = i == 1 ? 1000 : 1030;
            board.Turned(x, y, things[i].Turn, () => board.Put(things[i].Icon, x, y, 214));
        }
        board.Put(new TravelBag(Front: true), bag);
        for (int i = 0; i < things.Length; i++)
            board.Amount(540 + (i - 1) * 200, 1140, "×3", 64);
    }
}
