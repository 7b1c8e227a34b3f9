using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>The sky over a finished game: the dimmed picture, rays, and fireworks for whoever has won.</summary>
static class Celebration
{
    static readonly (float X, float Y, float Size, SKColor Colour)[] Near =

        [
            (150, 236, 290, Palette.Coral),
            (920, 240, 330, Palette.Sun),
            (66, 700, 170, Palette.Sky),
            (1014, 730, 170, Palette.Leaf),
            (70, 1220, 150, Palette.Sun),
            (1010, 1250, 150, Palette.Coral),
        ],
        Far =

        [
            (-270, 560, 330, Palette.Apricot),
            (-700, 290, 270, Palette.Sky),
            (-800, 960, 460, Palette.Sun),
            (-400, 1440, 220, Palette.Rose),
            (1420, 1010, 360, Palette.Rose),
            (1700, 400, 420, Palette.Coral),
            (2020, 880, 250, Palette.Leaf),
            (1830, 1470, 260, Palette.Apricot),
        ];

    public static void Sky(Board board, Action<Board> behind, float rays, bool fireworks)
    {
        board.Behind(behind, .8f);
        float width = board.Vista.Wide ? 3500 : 2100;
        board.Put(
            new Rays
            {
                Count = 16,
                Colour = Rays.Night,
                Strength = rays,
            },
            540,
            800,
            width
        );
        if (!fireworks)
            return;
        Fire(board, Near);
        if (!board.Vista.Wide)
            return;
        using var paler = new SKPaint { Color = SKColors.White.WithAlpha(204) };
        board.Canvas.SaveLayer(paler);
        Fire(board, Far);
        board.Canvas.Restore();
    }

    static void Fire(Board board, (float X, float Y, float Size, SKColor Colour)[] places)
    {
        foreach (var (x, y, size, colour) in places)
            board.Put(new Firework(colour, (int)(x + y)), x, y, size);
    }
}
