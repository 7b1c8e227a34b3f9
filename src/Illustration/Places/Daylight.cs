namespace Roamly.Illustration;

/// <summary>Where it is warm, where it is cool, and how pale what is far away gets. The night has lights of its own.</summary>
static class Daylight
{
    /// <summary>The ground glows at these points of the picture, below all that is painted and strewn on it later.</summary>
    public static void Glow(Stage stage, SKColor sun, params (float X, float Y, float Wide)[] pools)
    {
        if (stage.Theme.Night)
            return;
        stage.Ground(pen =>
        {
            foreach (var (x, y, wide) in pools)
                pen.Mist(x, y, wide, wide * .56f, sun);
        });
    }

    /// <summary>It is cool along the lanes and below trees of these motifs.</summary>
    public static void Cool(Stage stage, SKColor cool, Area[] lanes, params string[] motifs) =>
        Cool(stage, cool, lanes, null, motifs);

    /// <summary>The same with a lawn: the shade of its trees ends where it ends.</summary>
    public static void Cool(Stage stage, SKColor cool, Area[] lanes, Area? lawn, params string[] motifs)
    {
        if (stage.Theme.Night)
            return;
        var trees = stage
            .Solids.Where(solid => solid.Z0 < .1f && motifs.Contains(solid.Motif))
            .Select(solid => solid.Foot)
            .OfType<SKPoint>()
            .ToArray();
        stage.Ground(pen =>
        {
            foreach (var lane in lanes)
                Shade(pen, lane, cool);
            using var grass = lawn is { } area ? NaturalGround.Edge(pen, area) : new SKPath();
            foreach (var foot in trees)
            {
                void Mist() => pen.Mist(foot.X + 18, foot.Y + 2, 140, 54, cool);
                if (grass.Contains(foot.X, foot.Y))
                    pen.Inside(grass, Mist);
                else
                    Mist();
            }
        });
    }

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

    /// <summary>The farther above this height of the picture something stands, the more air lies before it.</summary>
    public static void Recede(Stage stage, SKColor air, float near, float most)
    {
        if (stage.Theme.Night)
            return;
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
}
