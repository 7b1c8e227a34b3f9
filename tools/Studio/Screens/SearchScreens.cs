using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>The moments before a match: the computer gets ready, or a rival has been found.</summary>
static class SearchScreens
{
    public static void Ready(Board board)
    {
        board.Put(new DuelField(), board.Vista.Whole);
        board.Title(Box(210, 110, 660, 124), "Getting ready", Palette.Plum);
        Robot(board, Centred(760, 560, 340, 340));
        RivalScreens.Plate(board, 760, 780, "Computer", Flag.Robot);
        board.Put(Icons.Magnifier, 936, 660, 200);
        board.Put(new Text("Studying your moves", 60, Role.OutlineMedium) { Column = 440 }, Centred(300, 510, 440, 190));
        for (int i = 0; i < 3; i++)
            board.Put(new Badge { Colour = Palette.Cream }, 240 + i * 60, 650, i == 1 ? 38 : 26);
        Player(board);
        DuelScreens.Sign(board, 540, 960, 208);
        Cancel(board);
    }

    public static void Robot(Board board, SKRect box)
    {
        var frame = new ProfileFrame(Rim.Lamps) { Colour = Palette.Steel };
        board.Put(new RobotFace(), frame.Inside(box));
        board.Put(frame, box);
    }

    static void Player(Board board)
    {
        board.Avatar(Centred(320, 1270, 340, 340), 0, Palette.Sun, Rim.Scallops);
        RivalScreens.Plate(board, 320, 1490, "Mira", new("it"));
        board.Stock(Icons.Trophy, Centred(780, 1240, 390, 110), "12 wins", 50);
        board.Stock(Icons.Coin, Centred(780, 1384, 390, 110), "15 to win", 50);
    }

    /// <summary>The column of faces stands still. When loading begins, the button leaves.</summary>
    public static void Found(Board board)
    {
        board.Put(new DuelField(), board.Vista.Whole);
        Light(board);
        board.Put(new ArchedText("Rival found!", 128, 34), Centred(540, 214, 920, 162));
        board.Avatar(Centred(750, 580, 400, 400), 1, Palette.Coral, Rim.Scallops);
        RivalScreens.Plate(board, 750, 832, "Noor", new("ma"), 56);
        foreach (var (x, y, size) in new[] { (500f, 420f, 54f), (986f, 400f, 62f), (1010f, 690f, 42f), (506f, 640f, 36f) })
            board.Turned(x, y, x, () => board.Put(Icons.Star, x, y, size));
        board.Stock(Icons.Trophy, Centred(262, 560, 340, 110), "9 wins", 50);
        Player(board);
        DuelScreens.Sign(board, 540, 960, 208);
        Cancel(board);
    }

    /// <summary>Rays around the rival, who keeps to the upper half.</summary>
    static void Light(Board board)
    {
        using var half = new SKPathBuilder();
        half.AddPoly([new(0, 0), new(1300, 0), new(1300, 696), new(0, 1121)], true);
        board.Canvas.Save();
        board.Canvas.ClipPath(half.Detach(), SKClipOperation.Intersect, true);
        board.Put(new Rays { Count = 16, Strength = .8f }, 750, 580, 860);
        board.Canvas.Restore();
    }

    static void Cancel(Board board) => board.Button(Button.Quiet, Box(290, 1660, 500, 144), "Cancel", 60);
}
