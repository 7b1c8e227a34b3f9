namespace Roamly.Illustration.Interface;

/// <summary>Somebody who is not known yet: a shadow with room for a question mark, which languages write differently.</summary>
public sealed record UnknownFace : Drawing
{
    public SKColor Colour { get; init; } = Palette.Plum;

    public override SKSize Size => new(100, 100);

    public override Reach ReachAt(SKSize size) => default;

    protected override void Paint(Pen pen, SKRect box, State state) =>
        pen.Inside(Ellipse(box.MidX, box.MidY, box.Width / 2, box.Height / 2), () =>
        {
            pen.Area(box, Colour);
            var shadow = Mix(Colour, Palette.Dim, .5f);
            pen.Moved(box.MidX, box.MidY, scale: box.Width / 100, turn: 0, mirrored: false, () =>
            {
                pen.Flat(Ellipse(24, -34, 44, 40), SKColors.White.Fade(.16f));
                pen.Flat(Ellipse(0, -7, 27, 29), shadow);
                pen.Flat(Trace("M-46 60 Q-44 22 -16 17 H16 Q44 22 46 60 Z"), shadow);
            });
        });
}
