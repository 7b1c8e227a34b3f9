namespace Roamly.Illustration;

/// <summary>
/// Between the peaks, which are seen from the side, and the valley, which is seen from above: hill before hill, each a little nearer and
/// with higher firs.
/// </summary>
public sealed partial class MountainStation
{
    /// <summary>One row of hills: how much air lies before it, how high its firs are, its skyline, and where along it the woods are.</summary>
    readonly record struct Hills(float Haze, float Firs, Trail Skyline, params (float Middle, float Reach)[] Woods);

    static readonly Hills[] HillRows =
    [
        new(
            .62f,
            26,
            new(
                (-120, 420), (90, 452), (300, 420), (560, 470), (820, 400), (1010, 452), (1230, 424), (1480, 436), (1660, 478), (1860, 420),
                (2080, 452), (2330, 402), (2560, 452), (2790, 418), (3010, 470), (3230, 440), (3480, 462), (3650, 408), (3880, 446), (4220, 396)
            ),
            (240, 130),
            (880, 150),
            (1560, 100),
            (2330, 150),
            (2860, 130),
            (3640, 150),
            (4010, 110)
        ),
        new(
            .34f,
            40,
            new(
                (-120, 500), (60, 484), (210, 410), (360, 290), (520, 206), (690, 196), (790, 290), (900, 430), (1040, 488), (1150, 440),
                (1250, 346), (1340, 312), (1440, 344), (1540, 446), (1700, 520), (1900, 506), (2160, 462), (2440, 500), (2700, 520),
                (2900, 470), (3080, 500), (3300, 540), (3560, 520), (3760, 470), (3960, 500), (4220, 452)
            ),
            (120, 100),
            (515, 75),
            (960, 110),
            (1160, 50),
            (1465, 60),
            (2080, 90),
            (2840, 150),
            (3750, 60),
            (4050, 80)
        ),
        new(
            .1f,
            58,
            new(
                (-120, 566), (120, 548), (420, 590), (760, 560), (960, 520), (1120, 560), (1600, 600), (1800, 560), (2040, 546), (2300, 580),
                (2620, 590), (2860, 540), (3060, 552), (3300, 620), (3520, 572), (3720, 536), (3930, 566), (4220, 516)
            ),
            (30, 110),
            (950, 80),
            (1190, 50),
            (1990, 70),
            (2840, 140),
            (3590, 40),
            (4090, 60)
        ),
    ];

    static void Foothills(Stage stage) =>
        stage.Ground(pen =>
        {
            if (!Peaks.Visible(pen, 760))
                return;
            bool snow = pen.Theme.Snow;
            SKColor lit = snow ? pen.Theme.SnowColour : Hex("#a6c671"),
                shady = Hex(snow ? "#b4c5ec" : "#7fa468"),
                air = Hex(pen.Theme.Time == DayTime.Evening ? "#e8d3dc" : "#d3e0f5");
            foreach (var row in HillRows)
            {
                var skyline = Enumerable.Range(0, 241).Select(i => row.Skyline.At(i / 240f)).ToArray();
                SKPath Below(float aside, float down) =>
                    Polygon([.. skyline.Select(at => new SKPoint(at.X + aside, at.Y + down)), new(4300, 700), new(-200, 700)]);
                // Downwards they go over into the ground of the valley.
                void Paint(SKPath hills, SKColor colour) => pen.Wash(hills, new(0, 610), colour, new(0, 698), colour.WithAlpha(0));
                var area = Below(0, 0);
                Paint(area, Mix(shady, air, row.Haze));
                // Whatever falls to the right lies in the shade.
                pen.Inside(area, () => Paint(Below(-34, 5), Mix(lit, air, row.Haze * .5f)));
                pen.Stroke(OpenLine(skyline), Mix(Hex(snow ? "#7f8abc" : "#5f8a58"), air, row.Haze), 2.4f, exact: true);
                Wood(pen, row, skyline);
            }
        });

    static void Wood(Pen pen, Hills row, SKPoint[] skyline)
    {
        var dice = new Dice((int)row.Firs);
        var feet = new List<SKPoint>();
        foreach (var (middle, reach) in row.Woods)
            for (int i = 0; i < reach * 40 / row.Firs; i++)
            {
                float aside = dice.Between(-1, 1);
                // A wood is deepest in its middle.
                var top = skyline.MinBy(at => MathF.Abs(at.X - middle - aside * reach));
                SKPoint foot = new(middle + aside * reach, top.Y + dice.Between(4, 10 + 62 * (1 - aside * aside)));
                bool IsTaken(SKPoint other) =>
                    MathF.Abs(other.X - foot.X) < row.Firs * .34f && MathF.Abs(other.Y - foot.Y) < row.Firs * .3f;
                if (!feet.Exists(IsTaken))
                    feet.Add(foot);
            }
        var green = Mix(Hex("#3f7a66"), Hex("#b4c4ea"), row.Haze * .8f);
        foreach (var foot in feet.OrderBy(foot => foot.Y))
                Peaks.FarFir(pen, foot, row.Firs * dice.Between(.8f, 1.25f), pen.Darker(green, dice.Between(0, .5f)));
    }
}
