using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>A place that the player wants to see is still on its way: one window with four faces.</summary>
static class DownloadScreens
{
    public static void Waiting(Board board)
    {
        Window(board, new() { Colour = Palette.Sun }, Icons.Timer);
        board.Bar(Bar, 0);
        Words(board, "Waiting");
        board.Button(Button.Quiet, One, "Cancel", 50);
    }

    public static void Loading(Board board)
    {
        Window(board, new() { Colour = Palette.Sky, Sign = Signs.Fetch });
        board.Bar(Bar, .5f, "1.50/3.00 MB", 40, Palette.Sky);
        Words(board, "Loading");
        board.Button(Button.Quiet, One, "Cancel", 50);
    }

    public static void Ready(Board board)
    {
        Window(board, Badge.Done);
        board.Bar(Bar, 1);
        Words(board, "Ready");
        board.Button(new Button(), One, "Play", 60, Icons.Play, 64);
    }

    /// <summary>Says why, and tries again.</summary>
    public static void Failed(Board board)
    {
        Window(board, new() { Colour = Palette.PaperLight }, Icons.NoWifi);
        Words(board, "Loading failed. No connection", Bar.MidY + 26, Palette.Ink);
        board.Button(Button.Quiet, Box(150, 1258, 372, 124), "Cancel", 50);
        board.Button(new Button(), Box(558, 1258, 372, 124), "Try again", 50);
    }

    static readonly SKRect Bar = Box(160, 1092, 760, 70),
        One = Box(300, 1258, 480, 124);

    static void Window(Board board, Badge badge, Icon? icon = null)
    {
        board.Behind(HomeScreens.Home);
        board.Window(Box(90, 490, 900, 940), "On the way", Palette.Sky, Palette.Coral);
        board.Turned(540, 800, -3, () =>
        {
            board.Put(Panel.Card with { Corner = 24, Line = 6, Tone = 8, Drop = 12 }, Box(300, 632, 480, 340));
            board.Photo(PhotoFrame.Plain with { Corner = 10 }, Box(320, 652, 440, 300), Views.Winter.Image, .45f, .35f, 1.7f);
        });
        board.Put(badge, 766, 940, 100);
        if (icon != null)
            board.Put(icon, 766, 938, 74);
        board.Write("Night Market", 540, 1040, 58, room: 800);
    }

    static void Words(Board board, string words, float y = 1204, SKColor? colour = null) =>
        board.Write(words, 540, y, 40, Role.SemiBold, colour ?? Palette.InkSoft, room: 760);
}
