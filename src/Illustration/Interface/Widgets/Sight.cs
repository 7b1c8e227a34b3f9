namespace Roamly.Illustration.Interface;

/// <summary>The brass end of a spyglass, to look through. What comes into the dashed ring is found.</summary>
public sealed record Sight : Drawing
{
    /// <summary>The dashed ring, as a share of the glass.</summary>
    public const float Middle = .34f;

    const float Brass = 46;

    public override SKSize Size => new(640, 640);

    public override Reach ReachAt(SKSize size) => Reach.Shadow(16, 10);

    /// <summary>The glass.</summary>
    public override SKRect Inside(SKRect box, State state = State.Normal) => SKRect.Inflate(box, -Brass, -Brass);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        float x = box.MidX,
            y = box.MidY,
            outer = box.Width / 2,
            inner = outer - Brass;
        // The rings lie on each other, and each leaves a rim of the one below: that is faster than drawing lines.
        pen.Cast(Contour.Ring(x, y, outer, outer - 18), 16, .36f);
        pen.Hidden(Contour.Ring(x, y, outer - 2, inner + 2), pen.Darker(Palette.Gold));
        pen.Hidden(Contour.Ring(x - 3, y - 4, outer - 8, inner + 9), Palette.Gold);
        pen.Flat(Contour.Ring(x, y, outer + 3, outer - 4), pen.InkFor(Palette.Gold));
        pen.Flat(Contour.Ring(x, y, inner + 3, inner - 3), pen.InkFor(Palette.Gold));
        pen.Line(Arc(x, y, outer - 15, 200, 245), SKColors.White.Fade(.75f), 8);
        pen.Line(Arc(x, y, inner - 34, 196, 236), SKColors.White.Fade(.55f), 13);
        Marks(pen, x, y, inner * Middle);
    }

    static void Marks(Pen pen, float x, float y, float ring)
    {
        foreach (var (colour, width) in new[] { (Palette.Ink, 11f), (Palette.Cream, 5f) })
        {
            for (int i = 0; i < 8; i++)
                pen.Line(Arc(x, y, ring, i * 45 + 10, i * 45 + 35), colour, width);
            foreach (int side in new[] { -1, 1 })
            {
                pen.Line($"M{x + side * (ring + 36)} {y} h{side * 48}", colour, width);
                pen.Line($"M{x} {y + side * (ring + 36)} v{side * 48}", colour, width);
            }
        }
    }

    /// <summary>Part of a circle, in degrees from the right, clockwise.</summary>
    static string Arc(float x, float y, float radius, float from, float to)
    {
        SKPoint At(float degrees) =>
            new(x + Turn.Cos(degrees * Turn.Full / 360) * radius, y + Turn.Sin(degrees * Turn.Full / 360) * radius);
        SKPoint start = At(from),
            end = At(to);
        return FormattableString.Invariant($"M{start.X} {start.Y} A{radius} {radius} 0 0 1 {end.X} {end.Y}");
    }
}
