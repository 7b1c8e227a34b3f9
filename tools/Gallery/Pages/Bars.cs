/*
 * Fills a page with stocks, three progress bars, amounts, badges, markers and a clock that runs
 * down. All of it is laid out once in Build at fixed coordinates. What changes later lives in
 * locals that the click handlers capture: the coin total, and the bars with their looks, which
 * Grow reads.
 */
namespace Roamly.Gallery.Showing;

/// <summary>Numbers that the player watches.</summary>
static class Bars
{
    public static void Build(SceneObject page)
    {
        int coins = 1240;
        var (amount, shop) = page.Stock(Art.Icons.Coin, (80, 300, 330, 84), Words.Plain("1,240"), plus: true);
        // The sum is raised before it is written, so the first press shows 1,300. The starting
        // text is typed separately and must agree with coins.
        shop!.Clicked += () => amount.Text = $"{coins += 60:N0}";
        page.Stock(Art.Icons.Heart, (460, 306, 178, 72), Words.Plain("3"), 44);
        page.Stock(Art.Icons.Trophy, (690, 290, 330, 104), Words.Plain("12 wins"), 46);

        var card = page.Image(Art.Panel.Card, (60, 430, 960, 620)).Object;
        (SkiaSharp.SKColor Colour, float Height, int Whole, string Unit)[] looks =
        [
            (Art.Palette.Leaf, 56, 60, "/60"),
            (Art.Palette.Sun, 70, 12, " steps"),
            (Art.Palette.Sky, 46, 100, " %"),
        ];
        // Bar i belongs to looks[i], and Grow relies on that shared order. The tops lie at 500,
        // 620 and 740.
        BarLook[] bars =
        [
            .. looks.Select((look, i) => card.Bar((120, 500 + i * 120, 840, look.Height), 0, Words.Plain("0"), 38, look.Colour)),
        ];
        void Grow()
        {
            for (int i = 0; i < bars.Length; i++)
            {
                float value = Chance.Range(.05f, 1);
                bars[i].GrowTo(value);
                // The cast cuts off the fraction: a share of .99 of 12 gives 11 steps, and .05
                // gives 0 although the bar is slightly filled.
                bars[i].Label!.Text = $"{(int)(value * looks[i].Whole)}{looks[i].Unit}";
            }
        }
        // The bars are made empty with "0", so this first run gives them their values.
        Grow();
        page.Button(new Art.Button(), (340, 880, 400, 130), "Grow", 56).Clicked += Grow;

        page.Image(new Art.Pointer(), 200, 1130);
        page.Label(Words.Plain("46/60"), 200, 1119, 36, colour: Art.Palette.Cream, room: 120);
        string[] amounts = ["×1", "×10", "1,450"];
        for (int i = 0; i < amounts.Length; i++)
            page.Amount(380 + i * 140, 1130, Words.Plain(amounts[i]), 54);
        page.Badge(Place.Around(800, 1130, 60, 60), "!");
        page.Badge(Place.Around(880, 1130, 60, 60), Words.Plain("3"));
        page.Image(Art.Badge.Done, 960, 1130, 60);

        var trail = page.Image(new Art.Trail(.6f), (1000, 1220, 26, 420));
        trail.TakesHits = false;
        Art.Mark[] marks = Enum.GetValues<Art.Mark>();
        for (int i = 0; i < marks.Length; i++)
            page.Image(new Art.Marker(marks[i]), 160 + i * 180, 1270);

        // A clock that runs down around its middle.
        var clock = page.Image(new Art.Badge { Colour = Art.Palette.Sun }, 540, 1490, 260);
        clock.FillWay = FillWay.Clock;
        // Falls evenly from full to empty, then jumps back to full, as Restart doesn't run
        // backwards.
        Tween.Value(1, 0, 5, share => clock.FillAmount = share).With(Ease.Linear).Repeat(Loop.Restart).Of(clock);
        page.Image(Art.Icons.Timer, 540, 1490, 150);
    }
}
