namespace Roamly.Illustration.Interface;

/// <summary>The lens of the word mark on a coral tile: the sign of the program among others on a desktop.</summary>
public sealed record Emblem : Drawing
{
    public override SKSize Size => new(256, 256);

    public override Reach ReachAt(SKSize size) => default;

    protected override void Paint(Pen pen, SKRect box, State state) =>
        pen.Moved(box.MidX, box.MidY, box.Width / 256, 0, false, () =>
        {
            pen.Sheet(SKRect.Create(-118, -120, 236, 232), 58, Palette.Coral, 10, 12, drop: 0);
            pen.Moved(-14, -16, 2.5f, 0, false, () => Logo.Lens(pen, 0, 0));
        });
}
