using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>The first picture of a new player, step by step.</summary>
static class FirstSteps
{
    static readonly string[] Kinds = ["Camera", "Passport", "Umbrella"];
    static readonly SKPoint Middle = new(540, 960),
        Magnifier = new(682, 1548),
        Dog = new(140, 1190);

    static SKPoint Bench => Lesson.MiddleOf(Lessons.Platform.First);

    public static void Find(Board board, bool fingers)
    {
        board.See(Lessons.Platform.Image, Bench, GuideParts.Near);
        Bars(board, 0);
        board.Light(Middle, 150);
        board.Press(Middle, 150, fingers);
        board.Guide(440, "There it is!", "Into the bag with it!", Kinds[0], tip: 540);
    }

    static void Bars(Board board, params int[] found)
    {
        board.Top(Lessons.Platform.Name, found.Sum(), 9);
        board.Packing(Kinds, [.. found, .. new int[3 - found.Length]], 3);
    }

    /// <summary>The picture stays free: the signs lie below it, and take no clicks.</summary>
    public static void StepBack(Board board, bool fingers)
    {
        board.See(Lessons.Platform.Later, Bench, GuideParts.Near);
        Bars(board, 1);
        SKRect next = Box(36, 1348, 654, 226),
            also = Box(712, 1348, 332, 226);
        board.Put(Panel.Row with { Drop = 14, Cut = 2 }, next);
        board.Put(fingers ? Gestures.PinchBack : Gestures.WheelBack, next.Left + 128, next.MidY - 4, fingers ? 166 : 186);
        board.Write("Step back", next.Left + 436, next.MidY - (fingers ? 4 : 34), 62, room: 380);
        if (!fingers)
            board.Write("Wheel or two fingers", next.Left + 436, next.MidY + 38, 38, Role.SemiBold, Palette.InkSoft, room: 380);
        board.Put(Panel.Row with { Drop = 14, Cut = 3 }, also);
        board.Put(fingers ? Gestures.Swipe : Gestures.Drag, also.MidX, also.Top + 88, 136);
        board.Write("Look around", also.MidX, also.Bottom - 48, 38, Role.Bold, Palette.InkSoft, room: 280);
    }

    static void Stand(Board board, params int[] found)
    {
        var image = Lessons.Platform.Later;
        board.See(image, new(Bench.X, image.Height / 2f), board.Far(image));
        Bars(board, found);
    }

    public static void Tray(Board board)
    {
        Stand(board, 1);
        var tray = board.Vista.Wide ? ItemBox.At(folded: false) : Box(-60, 1640, 1200, 400);
        board.Light(new SKRect(tray.Left, tray.Top - 6, tray.Right, 2000), 44);
        board.Guide(1270, "Your packing list", "All of this is hiding here.", tip: 540, sign: Gestures.Click);
    }

    public static void Hearts(Board board)
    {
        board.Behind(behind => Stand(behind, 1));
        var window = Box(120, 450, 840, 1040);
        board.Window(window, "Hearts", Palette.Coral, Palette.Sea, close: false);
        board.Stock(Icons.Heart, Centred(540, 654, 300, 116), "10", 72);
        board.Snap(Lessons.Platform.Image, Dog, 350, 912, -4);
        board.Put(new Marker(Mark.Missed), 468, 1010, 132);
        board.Put(Signs.Right with { Bare = true, Colour = Palette.InkSoft }, 580, 912, 100);
        board.Put(Icons.HeartBroken, 736, 912, 190);
        board.Ending(window, "From the next place on, a wrong guess costs one.", "On we go!");
    }

    public static void Time(Board board)
    {
        board.Behind(behind => Stand(behind, 1));
        var window = Box(120, 500, 840, 940);
        board.Window(window, "Time", Palette.Sun, Palette.Sea, close: false);
        board.Put(Icons.Timer, 540, 760, 240);
        board.Write("5:00", 540, 950, 104, room: 500);
        board.Ending(window, "From the next place on, find everything in this time.", "On we go!");
    }

    public static void Hint(Board board)
    {
        Stand(board, 1);
        board.Hint(Icons.Magnifier, Centred(Magnifier.X, Magnifier.Y, 126, 126), 1);
        board.Light(Magnifier, 104);
        board.Press(Magnifier, 104, beside: true);
        board.Speak(Icons.Magnifier, 1096, "Can't find one? I can.", Magnifier.X);
    }

    public static void Ready(Board board)
    {
        board.Behind(behind => Stand(behind, 1, 1));
        var window = Box(120, 590, 840, 720);
        board.Window(window, "Bravo!", Palette.Sun, Palette.Coral, close: false);
        Drawing[] learned = [Icons.Eye, Icons.Paper, Icons.Heart, Icons.Magnifier];
        for (int i = 0; i < learned.Length; i++)
        {
            float x = 540 + (i - 1.5f) * 180;
            board.Put(new Cell { Complete = true }, x, 822, 156);
            board.Put(learned[i], x, 812, 104);
            board.Put(Badge.Done, x, 896, 58);
        }
        board.Write("Now you can do it all", 540, 1018, 56, room: 720);
        board.Button(new Button(), Centred(540, window.Bottom - 114, 560, 140), "Find the rest", 60);
    }

    public static void Play(Board board)
    {
        HomeScreens.Home(board);
        var button = Box(240, 1410, 600, 176);
        board.Light(SKRect.Inflate(button, 26, 26), 70);
        board.Put(Gestures.Hand, 700, 1640, 236);
    }
}
