namespace Roamly.Illustration.Interface;

/// <summary>Clouds from edge to edge, seen from above: the photos hang over them.</summary>
public sealed record CloudBank(DayTime Time, bool Near) : Drawing
{
    const float Puff = 210;

    public override SKSize Size => new(1080, 420);

    public override Reach ReachAt(SKSize size) => default;

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        var light = Daylight.At(Time);
        var lit = Near ? light.Cloud : Mix(light.Cloud, light.Sky[1], .38f);
        pen.Canvas.Save();
        pen.Canvas.ClipRect(box);
        // Counted from the middle of the window, so that the column shows the same ones in every window.
        int half = (int)(box.Width / 2 / Puff) + 2;
        for (int i = half; i >= -half; i--)
            Heap(pen, box, i, lit);
        pen.Canvas.Restore();
    }

    /// <summary>One round cloud, lit from the left, and what lies below it.</summary>
    void Heap(Pen pen, SKRect box, int place, SKColor lit)
    {
        float high = .5f + .5f * Turn.Sin(place * 2.4f + (Near ? 1.1f : 0)),
            radius = Puff * (.6f + .18f * high),
            x = box.MidX + (place + (Near ? .5f : 0)) * Puff,
            y = box.Top + radius + (1 - high) * 64;
        pen.Flat(Ellipse(x, y, radius, radius * .9f), Mix(lit, Hex("#c4b2d6"), .42f));
        pen.Flat(Ellipse(x - 9, y, radius, radius * .9f), lit);
        pen.Area(new(x - Puff, y + radius * .8f, x + Puff, box.Bottom), lit);
    }
}
