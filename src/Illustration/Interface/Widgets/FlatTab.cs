namespace Roamly.Illustration.Interface;

/// <summary>The chosen tab of a flat tab bar: a coloured strip of the counter, level with the others.</summary>
public sealed record FlatTab(SKColor Colour) : Drawing
{
    public override SKSize Size => new(216, 188);

    public override Reach ReachAt(SKSize size) => new(4, 0, 4, 0);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        pen.Area(box, Colour);
        pen.Area(new(box.Left, box.Top, box.Right, box.Top + 9), pen.Darker(Colour));
        foreach (float x in new[] { box.Left, box.Right })
            pen.Area(new(x - 2.7f, box.Top, x + 2.7f, box.Bottom), pen.InkFor(Colour));
    }
}
