using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>Around the levels with differences: their tab, the list of all, and how a level ends.</summary>
static class PairScreens
{
    const int Now = 2;

    public static void Tab(Board board)
    {
        SixTabs.Quay(board, SixTabs.Difference);
        board.Put(new WashingLine(), WashingLine.Across(board.Vista));
        board.Turned(540, 960, 4, () =>
        {
            board.Put(Panel.Card with { Cut = 4 }, Centred(540, 960, 860, 540));
            board.Photo(PhotoFrame.Plain, Centred(540, 960, 804, 484), PairViews.Of(Now), .5f, .5f, 1);
        });
        var card = Box(60, 352, 960, 716);
        board.Put(Panel.Card, card);
        board.Photo(new PhotoFrame { Mat = Palette.Sky }, Box(90, 382, 900, 520), PairViews.Of(Now), .5f, .5f, 1);
        board.Write("Level 3", 540, 988, 76, room: 800);
        foreach (int end in new[] { -1, 1 })
            board.Put(new Peg(), 540 + end * 340, 358);
        board.Put(Icons.Magnifier, 900, 1096, 250);
        board.Button(Button.Main, Box(240, 1410, 600, 176), "Play", 88, Icons.Play, 92);
    }

    public static void Grid(Board board)
    {
        SixTabs.Quay(board, SixTabs.Difference);
        board.Title(Box(230, 292, 620, 110), "Differences", Palette.Sky, 58);
        for (int i = 0; i < 8; i++)
            Level(board, Box(36 + i % 2 * 516, 462 + i / 2 * 406, 492, 384), i);
        // The list goes on below the bar.
        SixTabs.Bar(board, SixTabs.Difference);
    }

    static void Level(Board board, SKRect card, int level)
    {
        bool done = level < Now,
            locked = level > Now;
        board.Put(Panel.Row with { Cut = level, Drop = 14 }, card, locked ? State.Disabled : State.Normal);
        if (level == Now)
            board.Put(new Halo { Width = 5, Corner = 30 }, SKRect.Inflate(card, -9, -9));
        var photo = Box(card.Left + 22, card.Top + 22, card.Width - 44, 252);
        board.Photo(PhotoFrame.Plain with { Corner = 18 }, photo, PairViews.Of(level), .5f, .5f, 1, locked);
        var colour = locked ? Palette.InkSoft : Palette.Ink;
        board.Write(PairViews.Names[level], card.Left + 30, card.Bottom - 54, 40, Role.ExtraBold, colour, Align.Left, 330);
        board.Write(done ? "9/9" : "0/9", card.Right - 30, card.Bottom - 54, 38, Role.Bold, Palette.InkSoft, Align.Right, 90);
        if (done)
            board.Put(new Marker(Mark.Found), photo.Right - 40, photo.Bottom - 34, 84);
        else if (locked)
            board.Put(Icons.Lock, photo.MidX, photo.MidY, 100);
        else
            board.Put(
                new RoundButton
                {
                    Icon = Icons.Play,
                    Colour = Palette.Leaf,
                    Share = .5f,
                },
                photo.MidX,
                photo.MidY,
                124
            );
    }

    public static void NoLives(Board board)
    {
        board.Behind(behind => DifferenceScreen.Draw(behind, FullPair.Views, found: 6, lives: 0));
        board.Window(Box(80, 560, 920, 830), "Out of lives", Palette.Plum, Palette.Coral, close: false);
        board.Turned(350, 830, -8, () => board.Put(Icons.HeartBroken, 350, 830, 120));
        board.Put(Icons.HeartBroken, 540, 810, 170);
        board.Turned(730, 830, 8, () => board.Put(Icons.HeartBroken, 730, 830, 120));
        board.Write("So close!", 540, 964, 64);
        board.Write("Only 3 differences are left", 540, 1034, 40, Role.SemiBold, Palette.InkSoft, room: 800);
        board.Button(new Button(), Box(150, 1112, 780, 146), "One more life", 60, Icons.Video, 92);
        board.Write("Leave the level", 540, 1324, 42, Role.Bold, Palette.InkSoft, room: 700);
        board.Put(new Seam(), Box(392, 1352, 296, 5));
    }

    /// <summary>The last ring pops in both pictures, and the row is full.</summary>
    public static void Last(Board board)
    {
        DifferenceScreen.Draw(board, FullPair.Views, found: 9, lives: 2);
        const float x = 980,
            y = 1626;
        board.Put(new Marker(Mark.Found), x, y, 108);
        foreach (var (aside, up, size) in new[] { (-62f, -66f, 38f), (2f, -92f, 52f), (62f, -64f, 34f) })
            board.Turned(x + aside, y + up, aside, () => board.Put(Icons.Star, x + aside, y + up, size));
    }

    public static void Won(Board board)
    {
        Celebration.Sky(board, behind => DifferenceScreen.Draw(behind, FullPair.Views, found: 9, lives: 2), .4f, fireworks: true);
        board.Put(new ArchedText("Well done!", 148, 40), Centred(540, 396, 900, 180));
        board.Turned(540, 930, -2.5f, () =>
        {
            board.Put(Panel.Card, Box(160, 620, 760, 600));
            board.Photo(PhotoFrame.Plain, Box(190, 650, 700, 394), FullPair.Views.First, .5f, .5f, 1);
            board.Write("Harbour Market", 540, 1140, 62, room: 640);
            board.Turned(866, 946, 14, () =>
            {
                var count = board.Put(new Stamp(), 866, 946);
                board.Put(new Text("9/9", 38, Role.ExtraBold) { Colour = SKColor.Parse("#3f8f4a") }, count);
            });
        });
        board.Button(Button.Main, Box(240, 1500, 600, 168), "Continue", 78);
    }
}
