using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>A match, and the windows that may open over it.</summary>
static class MatchScreens
{
    static float Zoom(Board board) => board.Vista.Wide ? 1.4f : 1;

    static SKPoint Corner(Board board) => board.Vista.Wide ? new(1150, 330) : new(620, 60);

    public static void Picture(Board board) => LevelScreens.Part(board, Halves.Image, Corner(board), Zoom(board));

    static void Race(Board board)
    {
        Picture(board);
        var (kind, at) = Seen(board);
        board.Put(new Marker(Mark.Ring), at.X, at.Y);
        DuelScreens.Score(board);
        board.Put(RoundButton.Close, 82, 392, 108);
        board.Hint(Icons.Magnifier, Centred(682, 1548, 126, 126), 3);
        board.Hint(Icons.Magnet, Centred(836, 1548, 126, 126), 1);
        board.Hint(Icons.Compass, Centred(990, 1548, 126, 126), 0);
        string[] kinds = [kind, .. Halves.Things.Select(thing => thing.Kind).Distinct().Where(name => name != kind).Take(3)];
        int[] counts = [3, 1, 5, 0];
        LevelScreens.Tray(board, folded: false, () =>
        {
            for (int i = 0; i < kinds.Length; i++)
                board.Cell(Box(114 + i * 222, 1686, 186, 186), kinds[i], counts[i], target: i == 0);
        });
    }

    /// <summary>Something that lies free in the middle of the screen.</summary>
    static (string Kind, SKPoint At) Seen(Board board)
    {
        var (corner, zoom) = (Corner(board), Zoom(board));
        return Halves
            .Things.Select(thing => (thing.Kind, At: new SKPoint((thing.At.X - corner.X) * zoom, (thing.At.Y - corner.Y) * zoom)))
            .Where(thing => thing.At.Y > 720)
            .MinBy(thing => SKPoint.Distance(thing.At, new(400, 800)));
    }

    public static void Match(Board board)
    {
        Race(board);
        board.Put(new RoundButton { Icon = Emoji.Smile, Share = .7f }, 998, 392, 108, State.Pressed);
        Bubble(board, 830, Emoji.Wow);
        Choice(board, Box(24, 506, 1032, 150));
    }

    /// <summary>It rises below the badge of whoever sent it, and goes by itself.</summary>
    static void Bubble(Board board, float x, Icon mood)
    {
        var box = Centred(x, 420, 140, 132);
        board.Put(new Tooltip { Up = true }, box);
        board.Put(mood, box.MidX, box.MidY - 2, 104);
    }

    static void Choice(Board board, SKRect box)
    {
        board.Put(new Tooltip((998 - box.Left) / box.Width) { Up = true }, box);
        Icon[] moods =
        [
            Emoji.Smile,
            Emoji.Laughing,
            Emoji.Wink,
            Emoji.Wow,
            Emoji.InLove,
            Emoji.Thinking,
            Emoji.Sorry,
            Emoji.Cool,
        ];
        float pitch = (box.Width - 24) / moods.Length;
        for (int i = 0; i < moods.Length; i++)
            board.Put(moods[i], box.Left + 12 + pitch * (i + .5f), box.MidY - 2, 104);
    }

    public static void Leave(Board board)
    {
        board.Behind(Race);
        board.Window(Box(100, 600, 880, 760), "Leave now?", Palette.Sky, Palette.Coral, close: false);
        board.Avatar(Centred(350, 826, 180, 180), 0, Palette.Coral);
        board.Avatar(Centred(730, 826, 180, 180), 1, Palette.Sky);
        DuelScreens.Sign(board, 540, 826, 112);
        board.Put(
            new Text("Noor is still looking. If you go now, nobody wins this race.", 45, Role.SemiBold) { Column = 770 },
            Centred(540, 1030, 770, 200)
        );
        board.Button(Button.Quiet, Box(150, 1174, 372, 134), "Leave", 50);
        board.Button(new Button(), Box(558, 1174, 372, 134), "Play on", 50);
    }

    public static void NoInternet(Board board)
    {
        board.Behind(Race);
        board.Window(Box(100, 560, 880, 860), "No internet", Palette.Sky, Palette.Coral, close: false);
        board.Put(Icons.NoWifi, 540, 770, 170);
        board.Put(
            new Text("The postman cannot reach your rival. Check your connection and try again.", 45, Role.SemiBold)
            {
                Column = 770,
            },
            Centred(540, 960, 770, 200)
        );
        var row = Box(150, 1070, 780, 124);
        board.Put(new Inset(), row);
        SearchScreens.Robot(board, Centred(row.Left + 74, row.MidY, 96, 96));
        board.Write("The computer always plays", row.Left + 146, row.MidY - 2, 40, Role.Bold, align: Align.Left, room: 600);
        board.Button(Button.Quiet, Box(150, 1236, 372, 134), "Go home", 50);
        board.Button(new Button(), Box(558, 1236, 372, 134), "Try again", 50);
    }
}
