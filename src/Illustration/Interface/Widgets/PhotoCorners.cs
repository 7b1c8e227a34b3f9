namespace Roamly.Illustration.Interface;

/// <summary>The four paper corners that hold a photo in an album.</summary>
public sealed record PhotoCorners : Drawing
{
    const float Side = 92;

    public SKColor Colour { get; init; } = Palette.Coral;

    public override SKSize Size => new(660, 620);

    public override Reach ReachAt(SKSize size) => Reach.Shadow(6, 14);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        (float X, float Y, float Turn)[] corners =
        [
            (box.Left, box.Top, 0),
            (box.Right, box.Top, 90),
            (box.Right, box.Bottom, 180),
            (box.Left, box.Bottom, 270),
        ];
        foreach (var (x, y, turn) in corners)
            pen.Moved(x, y, scale: 1, turn, mirrored: false, () =>
            {
                pen.Shape($"M-9 -9 H{Side} L-9 {Side} Z", Colour, 5, 0);
                pen.Line($"M4 {Side - 42} L{Side - 42} 4", SKColors.White.Fade(.5f), 5);
            });
    }
}
