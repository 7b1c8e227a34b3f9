using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>The home screen in its other states and layouts: a finished place, other skies, a flat bar, a paper stage.</summary>
static class HomeLayouts
{
    public static void Finished(Board board)
    {
        Harbour(board);
        HomeParts.Top(board);
        Photos(board);
        Play(board);
        HomeParts.Event(board, Icons.FirTree, 2 / 6f, "40d 5h");
        HomeParts.Bar(board);
    }

    public static void FlatBar(Board board)
    {
        Harbour(board);
        HomeParts.Top(board);
        Photos(board);
        Play(board);
        HomeParts.Event(board, Icons.Football, 0, "23d 8h");
        HomeParts.Bar(board, flat: true);
    }

    /// <summary>Only the colours of the sky, or with clouds.</summary>
    public static void Sky(Board board, bool clouds)
    {
        var time = clouds ? DayTime.Noon : DayTime.Morning;
        foreach (var (drawing, box, drift) in OpenSky.At(time, board.Vista, clouds))
            board.Put(drawing, drift == 0 ? box : Box(board.Vista.Left - 60 - box.Top / 4, box.Top, box.Width, box.Height));
        HomeParts.Top(board);
        Photos(board);
        Play(board);
        HomeParts.Event(board, clouds ? Icons.Album : Icons.Pumpkin, clouds ? .25f : .5f, clouds ? "61d 2h" : "05:07:09");
        HomeParts.Bar(board);
    }

    static void Harbour(Board board)
    {
        HomeScreens.Scenery(board, DayTime.Noon, boats: false);
        board.Put(new Boat(Palette.Coral), 116, 1482, 195);
    }

    static void Play(Board board) => board.Button(Button.Main, Box(240, 1410, 600, 176), "Play", 88, Icons.Play, 92);

    /// <summary>The line with a finished place in its middle, between two that are finished and begun.</summary>
    static void Photos(Board board)
    {
        board.Put(new WashingLine(), WashingLine.Across(board.Vista));
        Neighbour(board, -1, Views.Desert.Image, Palette.Coral);
        Neighbour(board, 1, Views.Winter.Image, Palette.Sky);
        var box = Box(160, 352, 760, 970);
        board.Put(Panel.Card, box);
        var photo = Box(box.Left + 30, box.Top + 30, 700, 680);
        board.Photo(new PhotoFrame(), photo, Views.Harbour.Image, .5f, .45f, 1.35f);
        foreach (int end in new[] { -1, 1 })
            board.Put(new Peg(), 540 + end * 250, box.Top + 6);
        HomeParts.Medals(board, photo.Left - 12, photo.Bottom + 14, won: 2);
        HomeParts.Stamp(board, photo.Right - 96, photo.Bottom - 76, 200);
        HomeParts.Place(board, 540, box.Top + 782, "Harbour Market", "Italy", "it");
        board.Bar(Box(box.Left + 70, box.Top + 886, 620, 52), 1, "60/60", 36);
        board.Put(new RoundButton { Colour = Palette.Sun, Sign = Signs.Left }, 74, 800);
        board.Put(new RoundButton { Colour = Palette.Sun, Sign = Signs.Right }, 1006, 800);
    }

    static void Neighbour(Board board, int side, SKImage image, SKColor mat)
    {
        bool wide = board.Vista.Wide;
        float x = 540 + side * (wide ? 766 : 800),
            top = wide ? WashingLine.HeightAt(x) : 330;
        board.Scaled(x, top, side * (wide ? -2.6f : 1.6f), wide ? .84f : 1, small =>
        {
            small.Put(Panel.Card with { Cut = side + 5 }, Box(x - 380, top, 760, wide ? 814 : 970));
            small.Photo(new PhotoFrame { Mat = mat }, Box(x - 350, top + 30, 700, 680), image, .5f, .45f, 1.35f);
            foreach (int end in new[] { -1, 1 })
                small.Put(new Peg(), x + end * 250, top + 6);
        });
    }

    /// <summary>Photos stand on a paper stage that is cut out of the place itself.</summary>
    public static void Classic(Board board)
    {
        HomeScreens.Scenery(board, DayTime.Noon, boats: false);
        HomeParts.Top(board);
        Standing(board, -1, Views.Desert.Image);
        Standing(board, 1, Views.Winter.Image);
        Standing(board, 0, Views.Harbour.Image);
        Stage(board, Views.Harbour.Image);
        board.Put(new RoundButton { Colour = Palette.Sun, Sign = Signs.Left }, 74, 760);
        board.Put(new RoundButton { Colour = Palette.Sun, Sign = Signs.Right }, 1006, 760);
        board.Button(Button.Main, Box(240, 1430, 600, 176), "Play", 88, Icons.Play, 92);
        board.Amount(540, 1608, "3 / 12", 62);
        HomeParts.Event(board, Icons.FirTree, 2 / 6f, "40d 5h", 1490);
        HomeParts.Bar(board);
    }

    static void Standing(Board board, int side, SKImage image)
    {
        float x = 540 + side * (board.Vista.Wide ? 730 : 752),
            scale = side == 0 ? 1 : .84f;
        const float foot = 1396;
        board.Scaled(x, foot, 0, scale, card =>
        {
            card.Put(Panel.Card with { Cut = side + 5 }, Box(x - 380, foot - 1066, 760, 1066));
            var photo = Box(x - 346, foot - 1032, 692, 740);
            card.Photo(PhotoFrame.Plain, photo, image, .5f, .45f, 1.3f);
            if (side == 0)
                HomeParts.Place(card, x, photo.Bottom + 66, "Harbour Market", "Italy", "it");
        });
    }

    /// <summary>The strip is as long as the picture is wide, and the column sees its middle.</summary>
    static void Stage(Board board, SKImage image)
    {
        const float top = 1318;
        var box = Box(540 - Vista.Widest / 2, top, Vista.Widest, 1730 - top);
        board.Canvas.Save();
        board.Canvas.ClipPath(StageRim.Cut(box), antialias: true);
        float high = box.Height * image.Width / box.Width;
        board.Canvas.DrawImage(image, Box(0, 1330, image.Width, high), box, BoardPictures.Smooth, null);
        // A little haze keeps the crowd behind the button.
        using var haze = new SKPaint { Color = Palette.Cream.WithAlpha(76) };
        board.Canvas.DrawRect(box, haze);
        board.Canvas.Restore();
        board.Put(new StageRim(), box);
    }
}
