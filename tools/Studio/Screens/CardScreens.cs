using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>The home screen as a list of large cards. Each is its own button.</summary>
static class CardScreens
{
    const float Top = 428,
        High = 600,
        Gap = 28;

    /// <summary>A place on a card, and how much of it is found: all, some, or none because it is locked.</summary>
    sealed record Place(string Name, string Country, string Flag, SKImage Image, int Found);

    static Place[] Places =>
        [
            new("Harbour Market", "Italy", "it", Views.Harbour.Image, 60),
            new("Desert Bazaar", "Morocco", "ma", Views.Desert.Image, 12),
            new("Winter Fair", "Austria", "at", Views.Winter.Image, -1),
        ];

    /// <summary>As it opens after a win: the finished card first, the new one below.</summary>
    public static void Start(Board board) => Draw(board, 0);

    /// <summary>Drawn on: cards go softly under the event, and a locked one comes up.</summary>
    public static void Scrolled(Board board) => Draw(board, 668);

    static void Draw(Board board, float scrolled)
    {
        HomeScreens.Scenery(board, DayTime.Noon, boats: false);
        List(board, () =>
        {
            for (int i = 0; i < Places.Length; i++)
                Card(board, Box(36, Top + i * (High + Gap) - scrolled, 1008, High), Places[i]);
        });
        HomeParts.Top(board);
        Event(board, Box(36, 286, 1008, 118));
        HomeParts.Bar(board);
    }

    /// <summary>What is drawn fades out below the header, over the last 40 units.</summary>
    static void List(Board board, Action draw)
    {
        const float edge = 396;
        var canvas = board.Canvas;
        canvas.SaveLayer(new SKRect(-20, edge, Width + 20, Height), null);
        draw();
        using var soft = SKShader.CreateLinearGradient(
            new(0, edge),
            new(0, edge + 40),
            [SKColors.Transparent, SKColors.White],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = soft, BlendMode = SKBlendMode.DstIn };
        canvas.DrawRect(new SKRect(-20, edge, Width + 20, Height), paint);
        canvas.Restore();
    }

    static void Card(Board board, SKRect box, Place place)
    {
        bool locked = place.Found < 0,
            done = place.Found == 60;
        board.Put(Panel.Card with { Cut = place.Found + 3, Drop = 13 }, box);
        var photo = Box(box.Left + 24, box.Top + 24, box.Width - 48, 402);
        var mat = locked ? Palette.InkSoft : Palette.Coral;
        board.Photo(new PhotoFrame { Mat = mat, Width = 13 }, photo, place.Image, .5f, .42f, 1.02f, locked);
        Caption(board, box, photo.Bottom + 82, place, locked);
        if (done)
        {
            HomeParts.Medals(board, photo.Left - 10, photo.Bottom + 14, won: 1);
            HomeParts.Stamp(board, photo.Right - 96, photo.Bottom - 4, 210);
        }
        else if (locked)
            board.Put(Icons.Lock, photo.MidX, photo.MidY, 190);
        else
            Open(board, box, photo.Bottom + 86, place);
    }

    static void Caption(Board board, SKRect box, float y, Place place, bool locked)
    {
        var flag = new Flag(place.Flag);
        float width = flag.Size.Width * .72f,
            left = box.Left + 44;
        board.Write(place.Name, left, y - 14, 58, Role.ExtraBold, locked ? Palette.InkSoft : null, Align.Left, 560);
        board.Put(flag, left + width / 2, y + 48, width);
        board.Write(place.Country, left + width + 20, y + 48, 38, Role.SemiBold, Palette.InkSoft, Align.Left, 300);
        if (locked)
            board.Write("Find 48 more to open", box.Right - 44, y + 48, 36, Role.Bold, Palette.InkSoft, Align.Right, 480);
    }

    static void Open(Board board, SKRect box, float y, Place place)
    {
        board.Write($"{place.Found}/60", box.Right - 196, y, 50, Role.ExtraBold, Palette.InkSoft, Align.Right, 200);
        var play = new RoundButton
        {
            Icon = Icons.Play,
            Colour = Palette.Leaf,
            Share = .5f,
        };
        board.Put(play, box.Right - 106, y - 4, 136);
    }

    /// <summary>In this layout an event is a row above the list.</summary>
    static void Event(Board board, SKRect box)
    {
        board.Put(Panel.Row with { Face = Tint.Mix(Palette.Sun, Palette.PaperLight, .55f) }, box);
        board.Put(Icons.FirTree, box.Left + 76, box.MidY - 2, 96);
        board.Write("Advent calendar", box.Left + 148, box.Top + 40, 44, align: Align.Left, room: 500);
        board.Bar(Box(box.Left + 148, box.Top + 70, 400, 28), 2 / 6f);
        board.Put(new AmountPill(), Centred(box.Right - 190, box.MidY - 2, 190, 56));
        board.Write("40d 5h", box.Right - 190, box.MidY - 3, 40, Role.ExtraBold, Palette.Cream, room: 160);
        board.Put(Signs.Right with { Bare = true, Colour = Palette.InkSoft }, box.Right - 54, box.MidY - 2, 76);
    }
}
