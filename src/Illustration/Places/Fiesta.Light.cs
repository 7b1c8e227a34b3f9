namespace Roamly.Illustration;

/// <summary>Cool lanes, a warm square, and pale roofs far away; and what only the day has room for.</summary>
public sealed partial class Fiesta
{
    /// <summary>The square and the open ground glow, below all that is painted and strewn on them.</summary>
    static void Glow(Stage stage)
    {
        if (stage.Theme.Night)
            return;
        var sun = Hex("#fff6c8").Fade(.7f);
        stage.Ground(pen =>
        {
            foreach (var (x, y, wide) in new[] { (1990f, 1290f, 800f), (1500f, 2780f, 520f), (2330f, 2640f, 430f), (420f, 2560f, 420f) })
                pen.Mist(x, y, wide, wide * .56f, sun);
        });
    }

    /// <summary>In the lanes, below the trees and behind the stalls it is cool.</summary>
    static void LightAndShade(Stage stage)
    {
        if (stage.Theme.Night)
            return;
        var cool = Hex("#6a3a78").Fade(.66f);
        var trees = stage
            .Solids.Where(solid => solid is { Motif: nameof(Blossoms.Jacaranda) or nameof(Trees.Tree), Z0: < .1f })
            .Select(solid => solid.Foot)
            .OfType<SKPoint>()
            .ToArray();
        stage.Ground(pen =>
        {
            foreach (var lane in Lanes)
                Shade(pen, lane, cool);
            foreach (var foot in trees)
                pen.Mist(foot.X + 18, foot.Y + 2, 140, 54, cool);
        });
        Recede(stage);
    }

    /// <summary>Between two rows of houses, and where the awnings of the market hang.</summary>
    static readonly Area[] Lanes =
    [
        new(-12, 7.6f, 6, 11.6f),
        new(39, 8, 58, 13.2f),
        new(-2, 11, 2, 25),
        new(-2, 25, 0, 46),
        new(4.6f, 25, 8.2f, 48),
        new(-4, -1.4f, 12, 2.8f),
        new(24, -1.4f, 46, 2.8f),
        new(2, -10, 12, -6.2f),
        new(21.6f, 24.2f, 34, 27),
        new(28, 11.6f, 30.6f, 22),
    ];

    static void Shade(Pen pen, Area lane, SKColor colour)
    {
        const float unit = 69,
            slope = 33.2f;
        float along = lane.X1 - lane.X0,
            across = lane.Y1 - lane.Y0;
        var middle = pen.At((lane.X0 + lane.X1) / 2, (lane.Y0 + lane.Y1) / 2);
        bool alongX = along > across;
        pen.Moved(middle.X, middle.Y, 1, alongX ? slope : -slope, false, () =>
            pen.Mist(0, 0, MathF.Max(along, across) * unit * .6f, MathF.Min(along, across) * unit * .62f, colour)
        );
    }

    /// <summary>The farther away a house or a field is, the more warm air lies before it.</summary>
    static void Recede(Stage stage)
    {
        const float near = 760,
            most = .34f;
        var air = Hex("#f6e2dc");
        var markers = stage.Offers.Select(offer => offer.Marker).ToHashSet();
        foreach (var solid in stage.Solids.Where(solid => !markers.Contains(solid)))
        {
            float far = (near - stage.At(solid.X, solid.Y).Y) / near;
            if (far > 0)
                solid.Recede(default, 1, air.Fade(most * MathF.Min(far, 1)));
        }
        stage.Ground(pen =>
            pen.Wash(Rounded(-20, -20, Stage.Width + 40, near + 20, 0), new(0, 0), air.Fade(most), new(0, near), air.WithAlpha(0))
        );
    }

    /// <summary>Room for one thing more, each in a scene that is there already.</summary>
    static void MoreRoom(Stage stage)
    {
        // On the post of a hammock.
        Chart.Amid(stage, 3803, 378, size: .545f, lean: 0, z: 16);
        // Among the flowers in the hair of a dancer, and as deep among the cactuses as if it grew there.
        Chart.Amid(stage, 2124, 1302, size: .58f, lean: 42, z: 16);
        Chart.Amid(stage, 1046, 2774, size: .66f);
    }
}
