using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>The quay with six tabs, once both modes for two are open.</summary>
static class SixTabs
{
    public const int Difference = 4,
        Versus = 5;

    const float Pitch = Width / 6;

    static readonly (Icon Icon, string Name, string Badge)[] Tabs =
    [
        (Icons.Home, "Home", ""),
        (Icons.Shop, "Shop", "1"),
        (Icons.Daily, "Daily", "!"),
        (Icons.Challenges, "Challenges", ""),
        (Icons.Difference, "Differences", ""),
        (Icons.Versus, "Versus", ""),
    ];

    static SKColor ColourOf(int tab) => Palette.Tabs[Math.Min(tab, Palette.Tabs.Length - 1)];

    public static void Quay(Board board, int tab)
    {
        HomeScreens.Scenery(board, DayTime.Noon, boats: tab == 0);
        board.Put(new Awning { Colour = ColourOf(tab), Slant = 0 }, Awning.Over(board.Vista));
        board.Avatar(Centred(98, 196, 124, 124), 0, Palette.Sun);
        board.Stock(Icons.Coin, Centred(540, 196, 330, 84), "1,240", plus: true);
        board.Put(RoundButton.Settings, 988, 196);
        Bar(board, tab);
    }

    /// <summary>Home as it lies behind its windows.</summary>
    public static void Home(Board board)
    {
        HomeScreens.Home(board);
        board.Canvas.Save();
        // The tile of the chosen tab rises above the bar.
        board.Canvas.ClipRect(board.Vista.Band(1660, Height));
        Quay(board, 0);
        board.Canvas.Restore();
    }

    public static void Bar(Board board, int chosen)
    {
        board.Put(new Counter(), board.Vista.Band(1712, Height));
        if (board.Vista.Wide)
            board.Put(CounterGoods.At(1712));
        for (int i = 0; i < Tabs.Length; i++)
            if (i == chosen)
                Tile(board, i, Pitch * (i + .5f), 1778);
            else
                Tab(board, i);
    }

    /// <summary>A chosen tab; also to show somebody what to look for.</summary>
    public static void Tile(Board board, int tab, float x, float y)
    {
        board.Put(Panel.Tile(ColourOf(tab)), Centred(x, y, 172, 200));
        board.Put(Tabs[tab].Icon, x, y - 24, 124);
        board.Write(Tabs[tab].Name, x, y + 68, 36, Role.OutlineMedium, room: 150);
    }

    static void Tab(Board board, int tab)
    {
        var (icon, name, badge) = Tabs[tab];
        float x = Pitch * (tab + .5f);
        board.Put(icon, x, 1788, 92);
        board.Write(name, x, 1864, 31, Role.Bold, Palette.InkSoft, room: 166);
        if (badge.Length > 0)
            board.Count(Centred(x + 54, 1752, 50, 50), badge);
    }
}
