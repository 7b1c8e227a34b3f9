namespace Roamly.Illustration;

/// <summary>The colours of the open sand, and who has crossed it.</summary>
public sealed partial class DesertBazaar
{
    const string Rose = "#e8a98c",
        Ochre = "#dda656",
        Cream = "#fff1d2",
        Violet = "#c9a0b2";

    /// <summary>Red sand from the hills, ochre, bleached salt, and cool hollows. They fade into each other.</summary>
    static readonly (int Seed, float Across, float Down, float Wide, float High, string Tint)[] Sweeps =
    [
        (71, 180, 120, 420, 110, Rose),
        (72, 240, 860, 380, 120, Ochre),
        (73, 420, 1090, 330, 90, Cream),
        (74, 60, 1420, 260, 130, Rose),
        (75, 900, 1330, 300, 120, Ochre),
        (76, 1000, 1730, 360, 110, Rose),
        (77, 160, 1870, 330, 90, Violet),
        (78, 780, 2030, 330, 90, Cream),
        (79, 760, 2340, 300, 130, Ochre),
        (80, 140, 2330, 260, 120, Rose),
        (81, 480, 2920, 420, 120, Ochre),
        (82, 1240, 2880, 380, 130, Rose),
        (83, 2060, 2040, 420, 90, Ochre),
        (84, 2560, 2140, 330, 90, Cream),
        (85, 2420, 2560, 330, 130, Rose),
        (86, 2960, 2620, 420, 110, Ochre),
        (87, 3420, 2700, 380, 120, Cream),
        (88, 3820, 2480, 330, 120, Rose),
        (89, 3300, 2960, 460, 100, Ochre),
        (90, 3980, 2860, 300, 130, Ochre),
        (91, 2140, 2980, 330, 110, Violet),
        (92, 2860, 1980, 300, 90, Rose),
    ];

    /// <summary>Low crests: the wind comes from the upper left, and behind them it is cool.</summary>
    static readonly Trail[] Crests =
    [
        new((-80, 760), (120, 790), (300, 880), (420, 1000), (620, 1060)),
        new((-80, 1730), (90, 1760), (300, 1850), (520, 1870), (760, 1960)),
        new((560, 1180), (760, 1230), (900, 1330), (1080, 1370)),
        new((-80, 2190), (80, 2200), (230, 2290), (330, 2400)),
        new((1040, 2700), (1230, 2740), (1370, 2850), (1560, 2890)),
        new((2280, 2330), (2440, 2350), (2600, 2440), (2840, 2450), (3020, 2540)),
        new((2960, 2700), (3200, 2690), (3420, 2770), (3640, 2780), (3860, 2860), (4160, 2870)),
        new((3560, 2420), (3760, 2440), (3900, 2520), (4160, 2540)),
    ];

    /// <summary>All caravans go to the water, and then to the market.</summary>
    static readonly Trail[] CamelTracks =
    [
        new((-60, 1130), (180, 1170), (420, 1250), (660, 1440), (900, 1580), (1180, 1660), (1480, 1720)),
        new((-60, 2060), (260, 2040), (560, 2110), (860, 2090), (1040, 2130)),
        new((4160, 2700), (3800, 2720), (3420, 2640), (3060, 2520), (2700, 2400), (2440, 2220), (2240, 2080), (2060, 1900)),
        new((1180, 3120), (1240, 2960), (1400, 2820), (1480, 2730)),
        new((2240, 3120), (2130, 2960), (2140, 2820), (2080, 2700)),
    ];

    static void Sands(Stage stage) =>
        stage.Ground(pen =>
        {
            foreach (var (seed, across, down, wide, high, tint) in Sweeps)
                for (int rim = 5; rim >= 0; rim--)
                    pen.Flat(
                        Smooth(new Dice(seed), across, down, wide * .7f + rim * 26, high * .7f + rim * 13, 16, .13f),
                        Hex(tint).Fade(.12f)
                    );
            foreach (var crest in Crests)
                for (float wide = .5f; wide < 2.6f; wide += .5f)
                {
                    pen.Flat(crest.Rut(-wide / 2, wide), Hex(Cream).Fade(.15f));
                    pen.Flat(crest.Rut(wide / 2, wide), Hex(Violet).Fade(.15f));
                }
            foreach (var track in CamelTracks)
            {
                pen.Flat(track.Band(share => 1.3f * track.Fading(share), .1f), Hex(Cream).Fade(.3f));
                pen.Flat(track.Band(share => .8f * track.Fading(share), .1f), Hex(Rose).Fade(.22f));
                for (int step = 0; step < track.Length * 3.4f; step++)
                {
                    var grain = Dice.ForCell(73, step, (int)track.Length);
                    var at = track.At(step / track.Length / 3.4f, (step % 2 - .5f) * .42f + grain.Between(-.12f, .12f));
                    if (!pen.Sees(at, 20))
                        continue;
                    pen.Flat(Ellipse(at.X + 1.5f, at.Y + 2, 6.4f, 4), Hex(Cream).Fade(.7f));
                    pen.Flat(Ellipse(at.X, at.Y, 5.6f, 3.4f), Hex("#a8705a").Fade(.6f));
                }
            }
            Paving.Scatter(pen, -30, -30, 62, 62, 9000, 74, 50, (dice, at) =>
            {
                float wind = Wind(at);
                if (wind > dice.Between(.35f, .8f))
                {
                    float half = dice.Between(16, 34);
                    pen.Line($"M{at.X - half} {at.Y} q{half * .5f} -6 {half} 0 t{half} 0", Hex("#b9805e").Fade(.4f), 2.2f);
                    pen.Line($"M{at.X - half + 3} {at.Y + 4} q{half * .5f} -6 {half} 0 t{half} 0", Hex(Cream).Fade(.6f), 2.2f);
                }
                else if (wind < -.62f && dice.Chance(.3f))
                {
                    float wide = dice.Between(2.4f, 6);
                    pen.Flat(Ellipse(at.X + 1.6f, at.Y + 1.6f, wide + 1, wide * .6f), Hex("#9a6a5c").Fade(.7f));
                    pen.Flat(Ellipse(at.X, at.Y, wide, wide * .6f), dice.Chance(.5f) ? "#f3dcc0" : "#cfa894");
                }
                else if (wind < -.5f && dice.Chance(.16f))
                    pen.Line(
                        $"M{at.X - 10} {at.Y - 8} l6 8 l2 -14 l3 14 l5 -17 l-2 17 l8 -10",
                        (dice.Chance(.6f) ? Hex("#9a8a48") : Hex("#c2a452")).Fade(.85f),
                        2
                    );
            });
        });

    /// <summary>From -1 in the lee, where stones and grass stay, to 1 where the sand is drawn into waves.</summary>
    static float Wind(SKPoint at) =>
        Turn.Sin(at.X * .0071f + 1.5f * Turn.Sin(at.Y * .0089f)) * Turn.Cos(at.Y * .0137f + 1.4f * Turn.Sin(at.X * .0053f));
}
