using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>The end of a match: whoever was faster wears the crown.</summary>
static class ResultScreens
{
    public static void Won(Board board)
    {
        Celebration.Sky(board, MatchScreens.Picture, .4f, fireworks: true);
        board.Put(new ArchedText("You won!", 156, 40), Centred(540, 300, 900, 190));
        Winner(board, 0, "Mira", new("it"), Palette.Sun);
        Scores(board, 1112, "20", "18", won: true);
        board.Put(Panel.Row with { Face = Palette.Paper, Corner = 50, Drop = 14, Tone = 9 }, Box(300, 1256, 480, 150));
        board.Put(Icons.Coin, 446, 1328, 112);
        board.Write("+15", 600, 1328, 92, room: 230);
        board.Button(Button.Main, Box(240, 1530, 600, 168), "Collect", 78);
        board.Stock(Icons.Coin, Centred(540, 72, 330, 84), "1,240");
        foreach (var (x, y, size) in new[] { (246f, 1290f, 50f), (838f, 1272f, 56f), (800f, 1424f, 44f), (284f, 1432f, 46f) })
            board.Turned(x, y, x, () => board.Put(Icons.Coin, x, y, size));
    }

    public static void Lost(Board board)
    {
        Celebration.Sky(board, MatchScreens.Picture, .2f, fireworks: false);
        board.Put(new ArchedText("Good race!", 148, 40), Centred(540, 300, 900, 180));
        Winner(board, 1, "Noor", new("ma"), Palette.Sky);
        Scores(board, 1112, "18", "20", won: false);
        board.Put(new Text("Noor was faster this time", 50, Role.OutlineMedium) { Column = 860 }, Centred(540, 1300, 860, 140));
        board.Button(Button.Main, Box(240, 1530, 600, 168), "Go home", 78, Icons.Home, 92);
    }

    static void Winner(Board board, int face, string name, Flag flag, SKColor colour)
    {
        board.Avatar(Centred(540, 720, 400, 400), face, colour, Rim.Laurel);
        board.Turned(540, 506, -6, () => board.Put(Icons.Crown, 540, 500, 210));
        RivalScreens.Plate(board, 540, 950, name, flag, 56);
    }

    /// <summary>Both sides and what they have found; the player is always on the left.</summary>
    static void Scores(Board board, float y, string own, string other, bool won)
    {
        board.Put(Panel.Row with { Face = Palette.Paper, Corner = 50, Drop = 14, Tone = 9 }, Centred(540, y, 700, 170));
        board.Avatar(Centred(278, y, 124, 124), 0, Palette.Coral);
        board.Avatar(Centred(802, y, 124, 124), 1, Palette.Sky);
        board.Write(own, 420, y - 2, 88, Role.ExtraBold, won ? Palette.Coral : Palette.InkSoft, room: 130);
        board.Write(other, 660, y - 2, 88, Role.ExtraBold, won ? Palette.InkSoft : Palette.Sky, room: 130);
        DuelScreens.Sign(board, 540, y - 4, 92);
    }
}
