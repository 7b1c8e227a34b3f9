using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>The ways into a match: tab, introduction, invitation.</summary>
static class RivalScreens
{
    public static readonly (string Name, Action<Board> Draw)[] All =
    [
        ("versus-1-tab", Tab),
        ("versus-2-introduction", Introduction),
        ("versus-3-invitation", Invitation),
        ("versus-4-getting-ready", SearchScreens.Ready),
        ("versus-5-rival-found", SearchScreens.Found),
        ("versus-6-match", MatchScreens.Match),
        ("versus-7-leave", MatchScreens.Leave),
        ("versus-8-no-internet", MatchScreens.NoInternet),
        ("versus-9-won", ResultScreens.Won),
        ("versus-9-lost", ResultScreens.Lost),
        ("difference-1-tab", PairScreens.Tab),
        ("difference-2-grid", PairScreens.Grid),
        ("difference-3-out-of-lives", PairScreens.NoLives),
        ("difference-4-last-found", PairScreens.Last),
        ("difference-5-won", PairScreens.Won),
    ];

    /// <summary>A name with its flag, on a plate below a face.</summary>
    public static void Plate(Board board, float x, float y, string name, Flag? flag, float letters = 50)
    {
        var words = new Text(name, letters, Role.ExtraBold);
        float cloth = flag == null ? 0 : flag.Size.Width * letters / 66,
            taken = flag == null ? 0 : cloth + letters * .34f,
            room = Math.Min(words.Size.Width, 330),
            width = Math.Max(letters * 4.4f, room + taken + letters * 1.6f),
            left = x - (room + taken) / 2;
        board.Put(Panel.Row with { Corner = 34, Line = 5.5f, Drop = 9 }, Centred(x, y, width, letters * 1.68f));
        if (flag != null)
            board.Put(flag, left + cloth / 2, y - 2, cloth);
        board.Write(name, left + taken + room / 2, y - 2, letters, room: room + 2);
    }

    public static void Tab(Board board)
    {
        SixTabs.Quay(board, SixTabs.Versus);
        board.Put(new WashingLine(), WashingLine.Across(board.Vista));
        var card = Box(60, 352, 960, 864);
        board.Put(Panel.Card, card);
        var frame = new PhotoFrame { Mat = Palette.Sun };
        var photo = SKRect.Inflate(card, -26, -26);
        Field(board, frame.Inside(photo));
        board.Put(frame, photo);
        foreach (int end in new[] { -1, 1 })
            board.Put(new Peg(), 540 + end * 340, 358);
        board.Button(Button.Main, Box(220, 1268, 640, 176), "Find a rival", 78);
        Computer(board, Box(270, 1490, 540, 136));
    }

    /// <summary>Who is there already, and who is still missing.</summary>
    static void Field(Board board, SKRect field)
    {
        board.Put(new DuelField(), field);
        board.Put(new Text("Who is faster?", 60, Role.OutlineMedium) { Column = 330 }, Centred(304, 560, 330, 180));
        Stranger(board, Centred(756, 560, 252, 252));
        Plate(board, 756, 722, "? ? ?", null, 44);
        board.Avatar(Centred(304, 944, 252, 252), 0, Palette.Sun, Rim.Scallops);
        Plate(board, 304, 1106, "Mira", new("it"), 44);
        DuelScreens.Sign(board, 540, 780, 164);
        Record(board, Centred(744, 1020, 380, 176));
    }

    public static void Stranger(Board board, SKRect box)
    {
        var frame = new ProfileFrame(Rim.Scallops) { Colour = Palette.Coral };
        var face = frame.Inside(box);
        board.Put(new UnknownFace(), face);
        board.Write("?", box.MidX, box.MidY - box.Height * .03f, box.Height * .42f, Role.OutlineBig);
        board.Put(frame, box);
    }

    static void Record(Board board, SKRect box)
    {
        board.Put(Panel.Row with { Face = Palette.Paper }, box);
        foreach (var (side, count, word, colour) in new[] { (-1, "12", "won", Palette.Coral), (1, "5", "lost", Palette.InkSoft) })
        {
            float x = box.MidX + side * box.Width * .24f;
            board.Write(count, x, box.Top + 68, 76, Role.ExtraBold, colour, room: 160);
            board.Write(word, x, box.Top + 130, 36, Role.SemiBold, Palette.InkSoft, room: 164);
        }
    }

    /// <summary>The quiet way in, with the robot that waits there.</summary>
    static void Computer(Board board, SKRect box)
    {
        var face = board.Put(Button.Quiet, box);
        board.Put(new RobotFace(), Centred(box.Left + 78, face.MidY, 92, 92));
        board.Write("Play the computer", box.MidX + 56, face.MidY, 42, Role.ExtraBold, room: box.Width - 176);
    }

    public static void Introduction(Board board)
    {
        board.Behind(SixTabs.Home);
        board.Window(Box(70, 400, 940, 1200), "Versus", Palette.Sky, Palette.Coral);
        var photo = Box(120, 546, 840, 390);
        var frame = new PhotoFrame { Mat = Palette.Sun };
        board.Put(new DuelField(), frame.Inside(photo));
        board.Put(frame, photo);
        board.Avatar(Centred(300, 762, 226, 226), 0, Palette.Sun, Rim.Scallops);
        board.Avatar(Centred(780, 720, 226, 226), 1, Palette.Coral, Rim.Scallops);
        DuelScreens.Sign(board, 540, 741, 150);
        board.Write("Race a rival!", 540, 1006, 66, room: 780);
        board.Put(
            new Text("One picture, twenty things: who finds them all first?", 42, Role.SemiBold)
            {
                Column = 780,
                Colour = Palette.InkSoft,
            },
            Centred(540, 1106, 780, 120)
        );
        var row = Box(120, 1194, 840, 164);
        board.Put(new Inset(), row);
        board.Scaled(row.Left + 100, row.MidY, -5, .8f, small => SixTabs.Tile(small, SixTabs.Versus, row.Left + 100, row.MidY));
        board.Put(
            new Text("Look for this tab whenever you want to play", 38, Role.Bold) { Column = 600, Align = Align.Left },
            Box(row.Left + 206, row.Top + 12, 600, 140)
        );
        board.Button(new Button(), Box(240, 1400, 600, 144), "Find a rival", 60);
    }

    public static void Invitation(Board board)
    {
        board.Behind(SixTabs.Home);
        board.Window(Box(90, 440, 900, 1040), "A duel!", Palette.Coral, Palette.Sky);
        board.Put(new Rays { Strength = .9f, Count = 16 }, 540, 800, 500);
        board.Avatar(Centred(540, 790, 300, 300), 1, Palette.Sky, Rim.Scallops);
        board.Put(new Flag("ma"), 654, 910, 104);
        board.Put(
            new Text("<color=#F92357>Noor</color> challenges you to a duel!", 54, Role.ExtraBold) { Column = 760 },
            Centred(540, 1034, 760, 150)
        );
        board.Stock(Icons.Trophy, Centred(540, 1172, 330, 90), "9 wins", 44);
        board.Button(new Button(), Box(220, 1280, 640, 144), "Accept", 64);
    }
}
