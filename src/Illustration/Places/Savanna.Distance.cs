namespace Roamly.Illustration;

/// <summary>The far plains below the horizon: whatever is there looks small and pale.</summary>
public sealed partial class Savanna
{
    const float Skyline = 400,
        Nearby = 740,
        Smallest = .62f;

    /// <summary>Herds and scenes that get smaller as a whole: where their feet are, the point to which they draw together, and their size.</summary>
    static readonly (SKRect Feet, SKPoint Towards, float Size)[] Far =
    [
        (new(40, 440, 720, 512), new(520, 420), .68f),
        (new(1060, 520, 1620, 550), new(1000, 500), .66f),
        (new(1980, 460, 2650, 615), new(2260, 450), .66f),
        (new(3130, 400, 3500, 440), new(3250, 400), .62f),
        (new(2560, 560, 3150, 802), new(2860, 720), .8f),
    ];

    /// <summary>How far something is, from 1 at the horizon to 0 where everything has its full size.</summary>
    static float Distance(float down) => Math.Clamp((Nearby - down) / (Nearby - Skyline), 0, 1);

    static float SizeAt(float down) => 1 - (1 - Smallest) * Distance(down);

    static SKColor Air(Stage stage) => Hex(stage.Theme.Time == DayTime.Evening ? "#f0b088" : "#d3e0da");

    /// <summary>What lives and grows just below the horizon: where, and how small it looks there.</summary>
    static void FarPlains(Stage stage)
    {
        var dice = new Dice(47);
        foreach (
            var (px, py, size) in new[]
            {
                (70f, 408f, .4f),
                (790f, 392f, .34f),
                (1560f, 432f, .46f),
                (1776f, 402f, .34f),
                (2716f, 400f, .34f),
                (2920f, 440f, .48f),
                (3120f, 396f, .32f),
                (3990f, 420f, .42f),
            }
        )
            Small(px, py, size, (x, y) => Bush.Acacia(stage, x, y, dice));
        foreach (var (px, py, size, drinks) in new[] { (1650f, 462f, .4f, false), (1712f, 474f, .42f, true), (1604f, 468f, .27f, false) })
            Small(px, py, size, (x, y) => BigGame.Giraffe(stage, x, y, dice, drinks, toLeft: px > 1700));
        // The end of the great migration is still beyond the horizon.
        for (int i = 0; i < 22; i++)
            Small(2520 + i * 27 + i % 3 * 9, 446 - i * 2.6f + i % 2 * 11 + i % 3 * 4, .5f - i * .011f, (x, y) =>
                Herds.Gnu(stage, x, y, dice, toLeft: true, which: i)
            );
        for (int i = 0; i < 7; i++)
            Small(712 + i * 34 + i % 2 * 10, 416 + i % 3 * 12, .36f, (x, y) => Herds.Zebra(stage, x, y, dice, toLeft: i % 3 != 1));

        void Small(float px, float py, float size, Action<float, float> put)
        {
            int solids = stage.Solids.Count,
                shadows = stage.Shadows.Count,
                offers = stage.Offers.Count;
            SKPoint foot = new(px, py);
            var at = Seen(px, py);
            stage.Dice.Aside(() => put(at.X, at.Y));
            // Nobody would find anything so small.
            var markers = stage.Offers.Skip(offers).Select(offer => offer.Marker).ToHashSet();
            stage.Offers.RemoveRange(offers, stage.Offers.Count - offers);
            stage.Solids.RemoveAll(markers.Contains);
            foreach (var solid in stage.Solids.Skip(solids))
            {
                var draw = solid.Draw;
                solid.Draw = pen => pen.Occupied(() => draw(pen));
                solid.Recede(foot, size, Air(stage).Fade(.46f));
            }
            for (int i = shadows; i < stage.Shadows.Count; i++)
                Recede(stage, i, foot, size);
        }
    }

    static void Recede(Stage stage, int number, SKPoint towards, float size)
    {
        var shadow = stage.Shadows[number];
        stage.Shadows[number] = pen => pen.Moved(towards.X * (1 - size), towards.Y * (1 - size), size, 0, false, () => shadow(pen));
    }

    /// <summary>Air lies over the ground there, and over the foot of the mountain.</summary>
    static void Haze(Stage stage) =>
        stage.Ground(pen =>
        {
            const float top = 270,
                thickest = 350,
                end = 640;
            SKColor air = Air(stage).Fade(.42f),
                none = air.WithAlpha(0);
            pen.Wash(Band(top, thickest), new(0, top), none, new(0, thickest), air);
            pen.Wash(Band(thickest, end), new(0, thickest), air, new(0, end), none);

            static SKPath Band(float from, float to) => Rounded(-20, from, Stage.Width + 40, to - from, 0);
        });

    static void Recede(Stage stage)
    {
        var air = Air(stage);
        string[] alone = ["Zebra", "Gazelle", "Acacia", "Grass", "Reeds", "Bush", "Rock"];
        var markers = stage.Offers.Select(offer => offer.Marker).ToHashSet();
        foreach (var solid in stage.Solids.Where(solid => !markers.Contains(solid)))
        {
            var foot = solid.Foot ?? stage.At(solid.X, solid.Y, solid.Z0);
            var haze = air.Fade(.38f * Distance(foot.Y));
            int herd = Array.FindIndex(Far, far => far.Feet.Contains(foot) && !(far.Size < .7f && alone[2..].Contains(solid.Motif)));
            if (herd >= 0)
                solid.Recede(Far[herd].Towards, Far[herd].Size, haze);
            else if (foot.Y < Nearby && alone.Contains(solid.Motif))
                solid.Recede(foot, SizeAt(foot.Y), haze);
        }
        for (int i = 0; i < stage.Shadows.Count; i++)
        {
            var (x, y) = stage.ShadowFeet[i];
            var foot = stage.At(x, y);
            int herd = Array.FindIndex(Far, far => far.Feet.Contains(foot) && far.Size > .7f);
            var (towards, size) = herd >= 0 ? (Far[herd].Towards, Far[herd].Size) : (foot, SizeAt(foot.Y));
            if (herd >= 0 || foot.Y is > Skyline and < Nearby && IsTree(foot))
                Recede(stage, i, towards, size);
        }
        // Between such small animals, things would seem to hover: they may only ride.
        foreach (var herd in new SKRect[] { new(170, 380, 700, 500), new(1000, 380, 1520, 545), new(2040, 390, 2530, 570) })
            Remnants.Refuse(stage, herd);
        FarPlains(stage);
        Haze(stage);

        bool IsTree(SKPoint foot) =>
            stage.Solids.Exists(solid => solid is { Motif: "Acacia", Foot: { } at } && SKPoint.Distance(at, foot) < 60);
    }
}
