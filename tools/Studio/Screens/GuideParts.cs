using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>What the guide's screens have in common: her card, the light, the signs, and the bars of her levels.</summary>
static class GuideParts
{
    /// <summary>As near as the camera comes.</summary>
    public const float Near = 1.95f;

    /// <summary>
    /// Her card. Tip is the point of the column to which it points; beside the words lies the thing that is meant, or what the
    /// hand does.
    /// </summary>
    public static void Guide(
        this Board board,
        float top,
        string title,
        string line = "",
        string thing = "",
        Icon? sign = null,
        float? tip = null,
        bool up = false
    )
    {
        var box = board.Card(top, tip, up);
        board.Avatar(GuideCard.FaceAt(box), 6, Palette.Sun);
        var cell = GuideCard.ThingAt(box);
        if (thing.Length > 0)
        {
            board.Put(new Cell(), cell);
            board.Put(new Thing(thing), cell.MidX, cell.MidY, 122);
        }
        else if (sign != null)
            board.Put(sign, cell.MidX, cell.MidY, 150);
        board.Say(GuideCard.WordsAt(box, thing.Length > 0 || sign != null), title, line);
    }

    /// <summary>A thing speaks for itself: it has the place of the guide's face.</summary>
    public static void Speak(this Board board, Icon icon, float top, string title, float tip)
    {
        var box = board.Card(top, tip, up: false);
        var face = GuideCard.FaceAt(box);
        board.Put(icon, face.MidX, face.MidY, 176);
        board.Say(GuideCard.WordsAt(box, thing: false), title, line: "");
    }

    /// <summary>It moves to the left for a tip that would miss a corner of the screen.</summary>
    static SKRect Card(this Board board, float top, float? tip, bool up)
    {
        var box = Box(tip < 160 ? 24 : 70, top, 940, 250);
        board.Put(new GuideCard { Arrow = (tip - box.Left) / box.Width, Up = up }, box);
        return box;
    }

    static void Say(this Board board, SKRect words, string title, string line)
    {
        if (line.Length == 0)
        {
            board.Put(new Text(title, 54, Role.ExtraBold) { Column = words.Width }, words);
            return;
        }
        float middle = words.Top + words.Height * .46f;
        board.Put(new Text(title, 54, Role.ExtraBold), new(words.Left, words.Top, words.Right, middle));
        board.Put(
            new Text(line, 42, Role.SemiBold) { Column = words.Width, Colour = Palette.InkSoft },
            new(words.Left, middle, words.Right, words.Bottom)
        );
    }

    /// <summary>All lies in the dusk but what is meant. A small light has a slimmer ring.</summary>
    public static void Light(this Board board, SKPoint at, float radius)
    {
        board.Put(new Dusk(.74f) { Hole = at, Radius = radius }, board.Vista.Whole);
        float scale = Math.Min(1, radius / 100);
        board.Scaled(at.X, at.Y, 0, scale, small => small.Put(new Spotlight { Quiet = true }, at.X, at.Y, 2 * radius / scale));
    }

    public static void Light(this Board board, SKRect pane, float corner)
    {
        new PaneDusk(pane) { Corner = corner }.Draw(board.Canvas, board.Vista.Whole);
        board.Put(new PaneLight { Corner = corner }, pane);
    }

    /// <summary>What the hand does here: a finger on the spot, or the mouse below it, or beside it near an edge.</summary>
    public static void Press(this Board board, SKPoint at, float radius, bool fingers = false, bool beside = false)
    {
        if (fingers)
            board.Put(Gestures.Hand, at.X + 78, at.Y + radius, 236);
        else if (beside)
            board.Put(Gestures.Click, at.X + radius + 108, at.Y + 8, 170);
        else
            board.Put(Gestures.Click, at.X + 10, at.Y + radius + 158, 220);
    }

    /// <summary>The picture around a point, which comes to the middle of the window.</summary>
    public static void See(this Board board, SKImage image, SKPoint middle, float zoom) =>
        LevelScreens.Part(board, image, new(middle.X - 540 / zoom, middle.Y - 960 / zoom), zoom, fine: zoom > 1);

    /// <summary>As far as the camera can step back.</summary>
    public static float Far(this Board board, SKImage image) =>
        Math.Max(board.Vista.Width / image.Width, Vista.Height / image.Height);

    /// <summary>While the buttons don't answer they are not there.</summary>
    public static void Top(this Board board, string name, int found, int all)
    {
        board.Put(Panel.Row with { Face = Palette.Paper }, Box(158, 34, 764, 134));
        board.Write(name, 540, 69, 42, room: 700);
        board.Bar(Box(194, 98, 692, 50), found / (float)all, $"{found}/{all}", 36);
    }

    /// <summary>All buttons of a level: they come in when they work.</summary>
    public static void Buttons(this Board board)
    {
        board.Put(RoundButton.Close, 82, 100, 108);
        board.Put(RoundButton.Settings, 998, 100, 108);
        board.Stock(Icons.Heart, Centred(540, 206, 178, 72), "10", 44);
        board.Hint(Icons.Magnifier, Centred(682, 1548, 126, 126), 3);
        board.Hint(Icons.Magnet, Centred(836, 1548, 126, 126), 1);
        board.Hint(Icons.Compass, Centred(990, 1548, 126, 126), 0);
        board.Put(new FoldTab { Sign = Signs.Down }, Box(34, 1574, 132, 84));
    }

    /// <summary>A few cells lie in the middle of the tray, many begin at its left.</summary>
    public static void Packing(this Board board, string[] kinds, int[] found, int all) =>
        LevelScreens.Tray(board, folded: false, () =>
        {
            bool few = kinds.Length < 5;
            float pitch = few ? 222 : 184,
                left = few ? 540 - pitch * kinds.Length / 2 + 27 : 24;
            for (int i = 0; i < Math.Min(kinds.Length, 6); i++)
                Cell(board, Box(left + i * pitch, 1686, 168, 184), kinds[i], found[i], all);
        });

    static void Cell(Board board, SKRect box, string kind, int found, int all)
    {
        var cell = new Cell { Complete = found == all };
        var inside = board.Put(cell, box);
        if (all == 1)
        {
            board.Put(new Thing(kind), box.MidX, box.MidY, 128);
            return;
        }
        board.Put(new Thing(kind), inside, cell.Complete ? State.Disabled : State.Normal);
        var count = cell.CountAt(box);
        if (cell.Complete)
            board.Put(Badge.Done, count);
        else
            board.Amount(count.MidX, count.MidY, $"{found}/{all}");
    }

    /// <summary>A small photo of one spot, with what happens there.</summary>
    public static void Snap(this Board board, SKImage image, SKPoint at, float x, float y, float turn, Drawing? mark = null) =>
        board.Turned(x, y, turn, () =>
        {
            var card = Centred(x, y, 300, 320);
            board.Put(Panel.Card with { Corner = 22, Line = 6, Tone = 7, Drop = 12, Cut = (int)x }, card);
            var photo = Box(card.Left + 18, card.Top + 18, 264, 264);
            float zoom = Math.Min(image.Width, image.Height) / 190f;
            board.Photo(PhotoFrame.Plain with { Corner = 10 }, photo, image, at.X / image.Width, at.Y / image.Height, zoom);
            if (mark != null)
                board.Put(mark, photo.MidX, photo.MidY, 150);
        });

    /// <summary>What a window ends with: a line or two, and one button.</summary>
    public static void Ending(this Board board, SKRect window, string words, string button)
    {
        var text = Box(window.Left + 65, window.Bottom - 372, window.Width - 130, 150);
        board.Put(new Text(words, 45, Role.SemiBold) { Column = text.Width }, text);
        board.Button(new Button(), Centred(window.MidX, window.Bottom - 114, 560, 140), button, 60);
    }
}
