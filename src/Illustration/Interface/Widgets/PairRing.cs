namespace Roamly.Illustration.Interface;

/// <summary>Lies behind a thing that was chosen, while its twin is looked for. The thing stands on it and may bounce.</summary>
public sealed record PairRing : Drawing
{
    public override SKSize Size => new(168, 168);

    public override Reach ReachAt(SKSize size) => Reach.Even(12);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        float radius = box.Width / 2;
        var circle = Ellipse(box.MidX, box.MidY, radius, radius);
        pen.Flat(circle, Palette.PaperLight.Fade(.82f));
        pen.Stroke(circle, Palette.Ink, 22, exact: true);
        pen.Stroke(circle, Palette.Cream, 13, exact: true);
        pen.Stroke(circle, Palette.Sky, 8, exact: true);
    }
}
