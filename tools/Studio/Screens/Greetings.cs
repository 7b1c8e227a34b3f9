using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>Each new way to play says hello once: in its first level, and at home.</summary>
static class Greetings
{
    static readonly SKPoint Middle = new(540, 960);

    static HiddenItem Twin => Lessons.Pairs.Items[1];

    public static void Daily(Board board)
    {
        var lesson = Lessons.Daily;
        string kind = lesson.First.Kind.Name;
        board.See(lesson.Image, Lesson.MiddleOf(lesson.First), GuideParts.Near);
        board.Put(Panel.Row with { Face = Palette.Paper }, Box(158, 34, 764, 134));
        board.Write(lesson.Name, 540, 69, 42, room: 640);
        board.Bar(Box(232, 98, 654, 50), 1, "2:00", 38, Palette.Sea);
        board.Put(Icons.Timer, 226, 120, 86);
        board.Packing([.. Enumerable.Repeat(kind, 10)], new int[10], 1);
        Pick(board, "Here is the first!", "The clock waits for you.", kind);
    }

    static void Pick(Board board, string title, string line, string kind)
    {
        board.Light(Middle, 150);
        board.Press(Middle, 150);
        board.Guide(440, title, line, kind, tip: 540);
    }

    /// <summary>All is one kind's number. Once the guide has shown everything, the buttons are there.</summary>
    static void Level(Board board, Lesson lesson, SKImage image, HiddenItem at, int all, int found = 0, bool buttons = false)
    {
        string first = lesson.First.Kind.Name;
        string[] kinds = [first, .. lesson.Items.Select(item => item.Kind.Name).Distinct().Where(kind => kind != first).Take(5)];
        board.See(image, Lesson.MiddleOf(at), GuideParts.Near);
        if (buttons)
            board.Buttons();
        bool pairs = all == 2;
        board.Top(lesson.Name, pairs ? found / 2 : found, pairs ? lesson.Items.Count / 2 : lesson.Items.Count);
        board.Packing(kinds, [found, .. new int[5]], all);
    }

    static void Pairs(Board board, HiddenItem at, int found) =>
        Level(
            board,
            Lessons.Pairs,
            found == 2 ? Lessons.Pairs.Later : Lessons.Pairs.Image,
            at,
            all: 2,
            found,
            buttons: found == 2
        );

    public static void PairsHello(Board board)
    {
        board.Behind(behind => Pairs(behind, Lessons.Pairs.First, 0));
        var window = Box(120, 520, 840, 900);
        board.Window(window, "Two of each", Palette.Sky, Palette.Coral, close: false);
        var ring = new Marker(Mark.Ring);
        board.Snap(Lessons.Pairs.Image, Lesson.MiddleOf(Lessons.Pairs.First), 366, 830, -5, ring);
        board.Snap(Lessons.Pairs.Image, Lesson.MiddleOf(Twin), 714, 830, 4, ring);
        board.Put(Icons.Twins, 540, 960, 130);
        board.Ending(window, "Find one, then its twin.", "Show me");
    }

    public static void PairsFirst(Board board)
    {
        Pairs(board, Lessons.Pairs.First, 0);
        Pick(board, "Pick this one", "", Lessons.Pairs.First.Kind.Name);
    }

    public static void PairsSecond(Board board)
    {
        Pairs(board, Twin, 1);
        Pick(board, "And its twin", "", Lessons.Pairs.First.Kind.Name);
    }

    public static void PairsPraise(Board board)
    {
        Pairs(board, Twin, 2);
        string kind = Lessons.Pairs.First.Kind.Name;
        Praise(board, "A perfect pair!", kind, kind);
    }

    /// <summary>It goes by itself, and stops nothing.</summary>
    static void Praise(Board board, string words, params string[] things)
    {
        for (int i = things.Length - 1; i >= 0; i--)
        {
            float side = 2 * i - things.Length + 1,
                x = 540 + side * 128;
            board.Put(new Puff(), x, 580, 300);
            board.Turned(x, 570, side * 6, () => board.Put(new Thing(things[i]), x, 572, 140));
        }
        board.Put(new ArchedText(words, 112, 36), Centred(540, 380, 900, 150));
    }

    public static void GreyHello(Board board)
    {
        var lesson = Lessons.Grey;
        board.Behind(behind => Level(behind, lesson, lesson.Image, lesson.First, all: 5));
        var window = Box(120, 520, 840, 900);
        board.Window(window, "An old photo", Palette.InkSoft, Palette.Coral, close: false);
        board.Put(new Cell(), 340, 830, 230);
        board.Put(new Thing(lesson.First.Kind.Name), 340, 830, 180);
        board.Put(Signs.Right with { Bare = true, Colour = Palette.InkSoft }, 520, 830, 100);
        board.Snap(lesson.Image, Lesson.MiddleOf(lesson.First), 724, 830, 4, new Marker(Mark.Ring));
        board.Ending(window, "The colours are gone. Look for the shape.", "Show me");
    }

    public static void GreyFirst(Board board)
    {
        Level(board, Lessons.Grey, Lessons.Grey.Image, Lessons.Grey.First, all: 5);
        Pick(board, "No colours: look for the shape", "", Lessons.Grey.First.Kind.Name);
    }

    /// <summary>What is found has its colours again.</summary>
    public static void GreyPraise(Board board)
    {
        var lesson = Lessons.Grey;
        Level(board, lesson, lesson.Later, lesson.First, all: 5, found: 1, buttons: true);
        Praise(board, "Sharp eyes!", lesson.First.Kind.Name);
    }

    public static void PairsAtHome(Board board) =>
        AtHome(board, Mode.Double, "Find the pairs", "Places you know, and everything in them twice.", grey: false);

    public static void GreyAtHome(Board board) =>
        AtHome(board, Mode.BlackAndWhite, "Black & white", "Places you know, as old photos. Find their pairs first.", grey: true);

    static void AtHome(Board board, Mode mode, string title, string words, bool grey)
    {
        board.Behind(HomeScreens.Home);
        var window = Box(100, 430, 880, 1080);
        board.Window(window, title, Medal.ColourOf(mode), Palette.Coral);
        board.Turned(540, 810, -2.5f, () =>
        {
            board.Put(Panel.Card with { Corner = 26 }, Centred(540, 826, 600, 500));
            var photo = Centred(540, 806, 548, 408);
            var frame = new PhotoFrame { Mat = Medal.ColourOf(mode), Width = 12 };
            board.Picture(Views.Harbour.Image, frame.Inside(photo), .5f, .45f, 1.7f, grey);
            board.Put(frame, photo);
        });
        board.Put(new Medal(mode), 812, 1010, 170);
        board.Ending(window, words, "Show me");
    }

    public static void Passport(Board board)
    {
        HomeScreens.Home(board);
        SKPoint face = new(98, 196);
        board.Light(face, 70);
        board.Press(face, 70, beside: true);
        board.Guide(360, "Your passport", "Choose a face and a name.", tip: face.X, up: true);
    }
}
