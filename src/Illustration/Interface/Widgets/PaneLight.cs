namespace Roamly.Illustration.Interface;

/// <summary>The quiet ring of <see cref="Spotlight"/>, around something that isn't round.</summary>
public sealed record PaneLight : Drawing
{
    const float Far = 30;

    public float Corner { get; init; } = 52;

    public override SKSize Size => new(600, 176);

    public override Reach ReachAt(SKSize size) => Reach.Even(Far + 4);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        void Ring(float more, SKColor colour, float width)
        {
            var around = SKRect.Inflate(box, more, more);
            pen.Stroke(Rounded(around.Left, around.Top, around.Width, around.Height, Corner + more), colour, width, exact: true);
        }
        Ring(0, Palette.Ink, 20);
        Ring(0, Palette.Cream, 10);
        Ring(Far, Palette.Cream.Fade(.45f), 6);
    }
}
