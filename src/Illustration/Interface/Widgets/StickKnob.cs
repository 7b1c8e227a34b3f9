namespace Roamly.Illustration.Interface;

/// <summary>The knob of a stick. It follows the finger, and goes back to the middle of its dish.</summary>
public sealed record StickKnob : Drawing
{
    public override SKSize Size => new(136, 136);

    public override Reach ReachAt(SKSize size) => Reach.Shadow(14, 5);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        float radius = box.Width / 2,
            x = box.MidX,
            y = box.MidY;
        pen.Cast(Ellipse(x, y, radius, radius), state == State.Pressed ? 7 : 14, .4f);
        pen.Disc(x, y, radius, Palette.Sun, 6, 11);
        pen.Stroke(Ellipse(x - 3, y - 4, radius * .62f, radius * .62f), pen.Darker(Palette.Sun), 6, exact: true);
        SvgText shine =
            $"M{x - radius * .62f} {y - radius * .3f} q{radius * .12f} {-radius * .3f} {radius * .42f} {-radius * .4f}";
        pen.Line(shine, SKColors.White.Fade(.85f), 8);
    }
}
