namespace Roamly.Illustration.Interface;

/// <summary>A page of a photo album: four paper corners hold the picture, which the engine draws between page and corners.</summary>
public sealed record AlbumPage : Drawing
{
    const float Spine = 74;

    public SKColor Colour { get; init; } = Palette.Rose;

    public override SKSize Size => new(800, 720);

    public override Reach ReachAt(SKSize size) => Reach.Shadow(24, 24);

    public override SKRect Inside(SKRect box, State state = State.Normal) =>
        new(box.Left + Spine + 22, box.Top + 40, box.Right - 40, box.Bottom - 40);

    /// <summary>The rings keep their distance; only the page between spine and edge is stretched.</summary>
    protected override Reach? Rigid(SKSize size) => new(Spine + 60, size.Height, 80, 0);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        // The pages below look out a little.
        foreach (float down in new[] { 20f, 10f })
            pen.Sheet(
                new(box.Left + 20, box.Top + 40, box.Right + down, box.Bottom + down),
                30,
                Palette.Cream,
                4,
                0,
                down > 10 ? 14 : 0
            );
        pen.Sheet(box, 30, Mix(Colour, Palette.PaperLight, .55f), 6, 9, 0);
        var spine = Rounded(box.Left, box.Top, Spine, box.Height, 26);
        pen.Flat(spine, Palette.Coral);
        pen.Area(new(box.Left + Spine - 12, box.Top + 6, box.Left + Spine, box.Bottom - 6), pen.Darker(Palette.Coral));
        pen.Edge(spine, Palette.Coral, 6);
        for (int i = 0; i < 5; i++)
        {
            float y = box.Top + box.Height * (i + .5f) / 5;
            pen.Flat(Ellipse(box.Left + Spine * .5f, y, 11, 11), Palette.Ink);
            pen.Tube($"M{box.Left + Spine * .5f} {y} H{box.Left - 2}", Palette.Steel, 9, 4.5f);
        }
    }
}
