namespace Roamly.Illustration.Interface;

/// <summary>
/// The cream rim of a strip of scenery that stands like a paper stage in front of the sea. The picture is cut out along
/// <see cref="Cut"/> first.
/// </summary>
public sealed record StageRim : Drawing
{
    const float Wave = 640,
        Height = 26,
        Rim = 17;

    public override SKSize Size => new(1080, 400);

    public override Reach ReachAt(SKSize size) => new(0, Rim + 12, 0, 0);

    /// <summary>What of the picture is to be seen.</summary>
    public static SKPath Cut(SKRect box) =>
        Polygon([.. Line(box, 0), new(box.Right + 60, box.Bottom), new(box.Left - 20, box.Bottom)]);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        var edge = Edge(box, 0);
        pen.Stroke(edge, Palette.Ink, Rim + 11, exact: true);
        pen.Stroke(edge, Palette.Cream, Rim, exact: true);
        pen.Stroke(Edge(box, Rim * .34f), pen.Darker(Palette.Cream), 4, exact: true);
    }

    static SKPath Edge(SKRect box, float lower)
    {
        using var path = new SKPathBuilder();
        path.AddPoly(Line(box, lower), false);
        return path.Detach();
    }

    /// <summary>Long waves around the middle of the window, so that the column shows the same ones in every window.</summary>
    static SKPoint[] Line(SKRect box, float lower)
    {
        const float step = 20;
        var points = new SKPoint[(int)(box.Width / step) + 4];
        for (int i = 0; i < points.Length; i++)
        {
            float x = box.Left + (i - 1) * step,
                away = x - box.MidX,
                wave = .75f * Turn.Sin(away / Wave * Turn.Full) + .25f * Turn.Sin(away / 170);
            points[i] = new(x, box.Top + lower + Height * (1 + wave));
        }
        return points;
    }
}
