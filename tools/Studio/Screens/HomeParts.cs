using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>What all layouts of the home screen have in common.</summary>
static class HomeParts
{
    static readonly (Icon Icon, string Name, string Badge)[] Tabs =
    [
        (Icons.Home, "Home", ""),
        (Icons.Shop, "Shop", "1"),
        (Icons.Daily, "Daily", "!"),
        (Icons.Challenges, "Challenges", ""),
        (Icons.Lock, "Versus", ""),
    ];

    /// <summary>Awning, face, coins and settings.</summary>
    public static void Top(Board board)
    {
        board.Put(new Awning { Slant = 0 }, Awning.Over(board.Vista));
        board.Avatar(Centred(98, 196, 124, 124), 0, Palette.Sun);
        board.Stock(Icons.Coin, Centred(540, 196, 330, 84), "1,240", plus: true);
        board.Put(RoundButton.Settings, 988, 196);
    }

    /// <summary>The tab bar with home chosen: risen like a bubble, or level on a coloured strip.</summary>
    public static void Bar(Board board, bool flat = false)
    {
        board.Put(new Counter(), board.Vista.Band(1712, Height));
        if (board.Vista.Wide)
            board.Put(CounterGoods.At(1712));
        if (flat)
            board.Put(new FlatTab(Palette.Coral), new SKRect(-21, 1732, 216, Height));
        else
            board.Put(Panel.Tile(Palette.Coral), Centred(108, 1778, 194, 200));
        board.Put(Icons.Home, 108, flat ? 1790 : 1754, flat ? 100 : 124);
        board.Write("Home", 108, flat ? 1866 : 1846, flat ? 34 : 36, Role.OutlineMedium, room: 160);
        for (int i = 1; i < Tabs.Length; i++)
            Tab(board, i);
    }

    static void Tab(Board board, int place)
    {
        var (icon, name, badge) = Tabs[place];
        bool locked = icon == Icons.Lock;
        float x = 216 * (place + .5f);
        board.Put(icon, x, 1789, locked ? 74 : 92);
        var soft = locked ? Tint.Mix(Palette.InkSoft, Palette.Paper, .25f) : Palette.InkSoft;
        board.Write(name, x, 1864, 31, Role.Bold, soft, room: 194);
        if (badge.Length > 0)
            board.Count(Centred(x + 58, 1752, 50, 50), badge);
    }

    /// <summary>The button of an event, in the place of the right-hand boat, with the time that is left.</summary>
    public static void Event(Board board, Icon icon, float done, string left, float y = 1472)
    {
        var box = Centred(954, y, 164, 164);
        var inside = board.Put(new SeasonButton(done), box);
        board.Put(icon, inside);
        var time = SeasonButton.TimeAt(box);
        board.Put(new AmountPill(), time);
        board.Write(left, time.MidX, time.MidY - 1, 34, Role.ExtraBold, Palette.Cream, room: time.Width - 24);
    }

    /// <summary>The three medals of a place on a paper tab; those still to be won are empty places.</summary>
    public static void Medals(Board board, float left, float bottom, int won, float size = 84)
    {
        var tab = Box(left, bottom - size * 1.42f, size * 3.62f, size * 1.42f);
        board.Put(Panel.Row with { Corner = 30, Drop = 8, Line = 5.5f }, tab);
        foreach (var mode in Enum.GetValues<Mode>())
            board.Put(
                new Medal(mode),
                tab.Left + size * (.74f + (int)mode * 1.07f),
                tab.MidY - 2,
                size,
                (int)mode < won ? State.Normal : State.Disabled
            );
    }

    public static void Stamp(Board board, float x, float y, float size, string count = "60/60") => board.Turned(x, y, 12, () =>
        {
            var words = board.Put(new Stamp(), x, y, size);
            board.Put(new Text(count, size * .14f, Role.ExtraBold) { Colour = SKColor.Parse("#3f8f4a") }, words);
        });

    /// <summary>Name, flag and country around a point.</summary>
    public static void Place(Board board, float x, float y, string name, string country, string flag, float letters = 62)
    {
        board.Write(name, x, y, letters, room: 670);
        var picture = new Flag(flag);
        float width = picture.Size.Width * .72f,
            words = new Text(country, 38, Role.SemiBold).Size.Width,
            left = x - (width + 20 + words) / 2;
        board.Put(picture, left + width / 2, y + 66, width);
        board.Write(country, left + width + 20, y + 66, 38, Role.SemiBold, Palette.InkSoft, Align.Left, 500);
    }
}
