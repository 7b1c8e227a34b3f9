namespace Roamly.Illustration.Interface;

/// <summary>The line that joins the stages of a level, green as far as they are done.</summary>
public sealed record StageLine(float Value) : Drawing
{
    public override SKSize Size => new(520, 20);

    public override Reach ReachAt(SKSize size) => Reach.Even(size.Height / 2);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        pen.Tube($"M{box.Left} {box.MidY} H{box.Right}", Palette.Kraft, box.Height * .5f, box.Height * .22f);
        if (Value > 0)
            pen.Line($"M{box.Left} {box.MidY} H{box.Left + box.Width * Value}", Palette.Leaf, box.Height * .5f);
    }
}
