namespace Roamly.Illustration.Interface;

/// <summary>
/// The round button of an event that is on for a while. A ring around it fills as its pictures are finished; the time that is
/// left hangs below, see <see cref="TimeAt"/>.
/// </summary>
public sealed record SeasonButton(float Value) : Drawing
{
    const float Ring = .085f;

    public override SKSize Size => new(172, 172);

    public override Reach ReachAt(SKSize size) => Reach.Shadow(size.Width * .07f, 6);

    public static SKRect TimeAt(SKRect box) => Craft.Centred(box.MidX, box.Bottom + 6, box.Width * .98f, 50);

    public override SKRect Inside(SKRect box, State state = State.Normal) =>
        Craft.Centred(box.MidX, box.MidY - box.Width * .04f + (state == State.Pressed ? 5 : 0), box.Width * .6f, box.Width * .6f);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        float radius = box.Width / 2,
            track = box.Width * Ring;
        var body = Ellipse(box.MidX, box.MidY, radius, radius);
        pen.Cast(body, state == State.Pressed ? 5 : box.Width * .07f, .34f);
        pen.Flat(body, Mix(Palette.Kraft, Palette.InkSoft, .25f));
        if (Value > 0)
            Fill(pen, box, track);
        pen.Edge(body, Palette.Kraft, 5.5f);
        var face = Craft.Centred(box.MidX, box.MidY, box.Width - 2 * track - 5, box.Width - 2 * track - 5);
        new RoundButton { Colour = Palette.PaperLight }.Draw(pen, face, state);
    }

    void Fill(Pen pen, SKRect box, float track)
    {
        using var way = new SKPathBuilder();
        float inset = track / 2 + 1;
        way.AddArc(SKRect.Inflate(box, -inset, -inset), -90, Math.Min(359.9f, 360 * Value));
        pen.Stroke(way.Detach(), Palette.Leaf, track + 4, exact: true);
    }
}
