using Roamly.Illustration;
using Roamly.Illustration.Interface;
using SkiaSharp;
using static Roamly.Studio.Board;

namespace Roamly.Studio;

/// <summary>Levels against the clock while they are played.</summary>
static class ClockScreens
{
    public const string DailyThing = "Suitcase";

    const int Things = 10;

    /// <summary>Where the column looks in the part that the level shows.</summary>
    static readonly SKPoint DailyCorner = new(560, 0),
        ChallengeCorner = new(760, 0);

    /// <summary>In a wide window the part just fills the width.</summary>
    static float Zoom(Board board) => Math.Max(1, board.Vista.Whole.Width / ClockViews.Width);

    static SKPoint Corner(Board board, SKPoint upright) => board.Vista.Wide ? new(board.Vista.Side / Zoom(board), 200) : upright;

    /// <summary>Somebody has just found the fourth: its cell turns green, and will slide behind the open ones.</summary>
    public static void Daily(Board board)
    {
        var at = DailyPicture(board, 4)[0];
        board.Put(new Marker(Mark.Ring), at.X, at.Y, 132);
        foreach (var (x, y, size) in new[] { (-92f, -34f, 34f), (90f, -44f, 28f), (-70f, 66f, 26f) })
            board.Put(Icons.Star, at.X + x, at.Y + y, size);
        var tip = Centred(Math.Clamp(at.X, 160, 920), at.Y - 158, 252, 116);
        board.Put(new Tooltip((at.X - tip.Left) / tip.Width), tip);
        board.Put(new Thing(DailyThing), tip.Left + 66, tip.MidY - 2, 84);
        board.Write($"4/{Things}", tip.MidX + 48, tip.MidY - 2, 46, room: 130);
        DailyBars(board, 83, 120, 4, landing: true);
    }

    public static void DailyLast(Board board) => DailyAt(board, 8, 120, 8);

    /// <summary>The same picture in any moment: windows lie over it.</summary>
    public static void DailyAt(Board board, int left, int limit, int found)
    {
        DailyPicture(board, found);
        DailyBars(board, left, limit, found, landing: false);
    }

    /// <summary>Found things stay in the picture, each with a small tick. Gives their places, the found ones first.</summary>
    static SKPoint[] DailyPicture(Board board, int found)
    {
        var corner = Corner(board, DailyCorner);
        float zoom = Zoom(board);
        LevelScreens.Part(board, ClockViews.Daily.Image, corner, zoom);
        SKPoint[] near =
        [
            .. ClockViews
                .Daily.Items.Select(item => new SKPoint((item.Box.MidX - corner.X) * zoom, (item.Box.MidY - corner.Y) * zoom))
                .OrderBy(at => SKPoint.Distance(at, new(540, 860))),
        ];
        // The second is found last, so that one is always left to be seen.
        SKPoint[] places = [near[0], .. near[2..], near[1]];
        foreach (var at in places.Take(found))
            board.Put(Badge.Done, at.X + 30 * zoom, at.Y + 26 * zoom, 44);
        return places;
    }

    static void DailyBars(Board board, int left, int limit, int found, bool landing)
    {
        board.Head("December 22");
        board.Clock(Box(232, 98, 654, 50), Centred(226, 120, 86, 86), left, limit);
        board.Helpers();
        LevelScreens.Tray(board, folded: false, () => Strip(board, found, landing));
    }

    /// <summary>Open cells lie first, found ones behind them; one that has just been found is still in its old place.</summary>
    static void Strip(Board board, int found, bool landing)
    {
        // Five cells and half of the next one fill the width: there is more to come.
        const float pitch = 194.4f;
        for (int i = 0; i < 6; i++)
        {
            bool first = landing && i == 0,
                done = first || i >= Things - found + (landing ? 1 : 0);
            var box = Box(24 + i * pitch, 1686, 168, 184);
            if (first)
                board.Scaled(box.MidX, box.MidY, 0, 1.06f, grown => grown.Single(box, DailyThing, done));
            else
                board.Single(box, DailyThing, done);
        }
    }

    public static void Challenge(Board board) => ChallengeAt(board, 107, 180, ClockViews.ChallengeFound);

    /// <summary>Any moment of the same challenge: how much time is left, and how many of each kind are found.</summary>
    public static void ChallengeAt(Board board, int left, int limit, int[] found)
    {
        const int each = 4;
        string[] kinds = ClockViews.ChallengeKinds[..found.Length];
        int all = kinds.Length * each;
        LevelScreens.Part(board, ClockViews.Challenge.Image, Corner(board, ChallengeCorner), Zoom(board));
        board.Head("Sweets in the Snow");
        board.Bar(Box(194, 98, 692, 50), found.Sum() / (float)all, $"{found.Sum()}/{all}", 36);
        var clock = Box(310, 188, 460, 72);
        board.Put(new Stock(null), clock);
        board.Clock(Box(clock.Left + 68, clock.Top + 14, 374, 42), Stock.IconAt(clock), left, limit);
        board.Helpers();
        LevelScreens.Tray(board, folded: false, () =>
        {
            for (int i = 0; i < kinds.Length; i++)
                board.Kind(Centred(540 + (i - (kinds.Length - 1) / 2f) * 194, 1778, 168, 184), kinds[i], found[i], each);
        });
    }
}
