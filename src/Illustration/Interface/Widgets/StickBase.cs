namespace Roamly.Illustration.Interface;

/// <summary>The dish in which a <see cref="StickKnob"/> is pushed about, to steer the view.</summary>
public sealed record StickBase : Drawing
{
    public override SKSize Size => new(320, 320);

    public override Reach ReachAt(SKSize size) => Reach.Shadow(12, 6);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        float radius = box.Width / 2,
            x = box.MidX,
            y = box.MidY;
        pen.Cast(Ellipse(x, y, radius, radius), 12);
        pen.Disc(x, y, radius, Palette.Paper, 6, 9);
        pen.Flat(Ellipse(x, y, radius * .8f, radius * .8f), pen.Darker(Palette.Sand, .7f));
        pen.Flat(Ellipse(x, y + 4, radius * .8f, radius * .8f - 4), Palette.Sand);
        foreach (var (sign, away) in Arrows)
        {
            float size = box.Width * .15f;
            var arrow = sign with { Bare = true, Colour = Palette.InkSoft };
            arrow.Draw(pen, Craft.Centred(x + away.X * radius * .62f, y + away.Y * radius * .62f, size, size));
        }
    }

    static readonly (Sign Sign, SKPoint Away)[] Arrows =
    [
        (Signs.Left, new(-1, 0)),
        (Signs.Right, new(1, 0)),
        (Signs.Up, new(0, -1)),
        (Signs.Down, new(0, 1)),
    ];
}
