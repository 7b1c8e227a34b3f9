using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>What the bars of a level show in its other forms.</summary>
static class FormParts
{
    static readonly Icon[] Hints = [Icons.Magnifier, Icons.Magnet, Icons.Compass];

    /// <summary>The upper bar, with any number of things to find.</summary>
    public static void Head(this Board board, string name, int found, int all)
    {
        board.Put(RoundButton.Close, 82, 100, 108);
        board.Put(RoundButton.Settings, 998, 100, 108);
        board.Put(Panel.Row with { Face = Palette.Paper }, Box(158, 34, 764, 134));
        board.Write(name, 540, 69, 42, room: 700);
        board.Bar(Box(194, 98, 692, 50), found / (float)all, $"{found}/{all}", 36);
    }

    public static void Lives(this Board board, int lives, float x = 540) =>
        board.Stock(lives > 0 ? Icons.Heart : Icons.HeartBroken, Centred(x, 206, 178, 72), $"{lives}", 44);

    /// <summary>
    /// The time that is left, in the place of the lives. In its last ten seconds it is coral and beats; after a wrong tap it
    /// blushes for a moment.
    /// </summary>
    public static void Clock(this Board board, int left, int limit, bool blush = false)
    {
        var box = Box(310, 188, 460, 72);
        var bar = Box(box.Left + 68, box.Top + 14, 374, 42);
        var icon = Stock.IconAt(box);
        bool last = left <= 10;
        float beat = last ? 1.16f : 1;
        Tinted(board, blush ? Palette.Rose : SKColors.White, () => board.Put(new Stock(null), box));
        var track = new ProgressTrack();
        board.Put(last ? track with { Colour = Tint.Mix(Palette.Coral, Palette.PaperLight, .32f) } : track, bar);
        if (left > 0)
            board.Put(
                new ProgressFill { Colour = last ? Palette.Coral : Palette.Sea },
                ProgressBar.FillAt(bar, left / (float)limit)
            );
        board.Put(Icons.Timer, icon.MidX, icon.MidY, icon.Width * beat);
        board.Write($"{left / 60}:{left % 60:D2}", bar.MidX, bar.MidY - 1, bar.Height * .76f * beat, Role.OutlineMedium);
    }

    static void Tinted(Board board, SKColor colour, Action draw)
    {
        using var tint = SKColorFilter.CreateBlendMode(colour, SKBlendMode.Modulate);
        using var paint = new SKPaint { ColorFilter = tint };
        board.Canvas.SaveLayer(paint);
        draw();
        board.Canvas.Restore();
    }

    /// <summary>
    /// The tray with its tab, and the hints of this form above it. Few cells stand in its middle. One may be the target of a
    /// flight, or answer a thing that was chosen.
    /// </summary>
    public static void Tray(
        this Board board,
        int all,
        (string Kind, int Found)[] cells,
        int target = -1,
        int chosen = -1,
        int hints = 3
    )
    {
        for (int i = 0; i < hints; i++)
            board.Hint(Hints[i], Centred(990 - (hints - 1 - i) * 154, 1548, 126, 126), hints - i);
        board.Put(new FoldTab(), Box(34, 1574, 132, 84));
        float left = Math.Max(24, (Width + 16 - cells.Length * 184) / 2);
        LevelScreens.Tray(board, folded: false, () =>
        {
            for (int i = 0; i < cells.Length; i++)
            {
                var box = Box(left + i * 184, 1686, 168, 184);
                if (i == target)
                    board.Put(new Halo(), box);
                if (i == chosen)
                    Answer(board, box, cells[i].Kind, cells[i].Found, all);
                else
                    Cell(board, box, cells[i].Kind, cells[i].Found, all);
            }
        });
    }

    static void Cell(Board board, SKRect box, string kind, int found, int all)
    {
        var cell = new Cell { Complete = found == all };
        var inside = board.Put(cell, box);
        board.Put(new Thing(kind), inside, cell.Complete ? State.Disabled : State.Normal);
        var count = cell.CountAt(box);
        if (cell.Complete)
            board.Put(Badge.Done, count);
        else
            board.Amount(count.MidX, count.MidY, $"{found}/{all}");
    }

    /// <summary>The cell of the chosen thing bounces with it, and wears the same blue.</summary>
    static void Answer(Board board, SKRect box, string kind, int found, int all) =>
        board.Scaled(box.MidX, box.MidY, 0, 1.03f, large =>
        {
            large.Put(new Inset { Face = Palette.Sky, Corner = 35 }, SKRect.Inflate(box, 8, 8));
            Cell(large, box, kind, found, all);
        });

    /// <summary>What glides in a line, or flies in a curve, leaves a pale trail that widens towards it.</summary>
    public static void Wake(this Board board, SKPoint from, SKPoint by, SKPoint to, float width)
    {
        const int steps = 40;
        SKPoint On(float t) =>
            new(
                (1 - t) * (1 - t) * from.X + 2 * t * (1 - t) * by.X + t * t * to.X,
                (1 - t) * (1 - t) * from.Y + 2 * t * (1 - t) * by.Y + t * t * to.Y
            );
        using var trail = new SKPaint { IsAntialias = true, StrokeCap = SKStrokeCap.Round };
        for (int i = 1; i <= steps; i++)
        {
            trail.StrokeWidth = 3 + width * i / steps;
            trail.Color = Palette.PaperLight.WithAlpha((byte)(i * 5));
            board.Canvas.DrawLine(On((i - 1f) / steps), On((float)i / steps), trail);
        }
        for (int i = 1; i < 5; i++)
        {
            var star = On(i * .19f);
            board.Put(Icons.Star, star.X + (i % 2 == 0 ? -26 : 26), star.Y, 20 + i * 5);
        }
    }
}
