namespace Roamly.Illustration.Interface;

/// <summary>
/// What lies above and below a picture: the rim of its paper, and the boards of the home screen's counter, on which nothing looks as
/// if it had been put there. Several can be laid side by side.
/// </summary>
/// <param name="Light">That of the picture: at night it is dark here as well.</param>
public sealed record Tabletop(SKColor Light) : Drawing
{
    const float Rim = 40,
        Line = 6.5f,
        Tone = 10,
        Shade = 110,
        Board = 168;

    const int Boards = 6;

    public override SKSize Size => new(Boards * Board, 1260);

    public override Reach ReachAt(SKSize size) => default;

    /// <summary>The part that goes on below a picture.</summary>
    public SKRect Below => new(0, 0, Size.Width, Size.Height - Rim - Line);

    /// <summary>The part that ends where a picture begins. The shadow of paper falls downwards.</summary>
    public SKRect Above => new(0, Rim + Shade, Size.Width, Size.Height);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        SKColor wood = Multiply(Mix(Hex("#d9ae78"), Palette.Wood, .35f), Light),
            paper = Multiply(Palette.PaperLight, Mix(SKColors.White, Light, .5f)),
            shadow = Multiply(Palette.Dim, Light);
        Wood(pen, box, wood);
        float upper = box.Top + Rim,
            lower = box.Bottom - Rim;
        pen.Bands(new(box.Left, upper, box.Right, upper + Shade), 2, shadow.Fade(.6f), shadow.Fade(0));
        pen.Area(new(box.Left, box.Top, box.Right, upper), paper);
        pen.Area(new(box.Left, upper - Tone, box.Right, upper), pen.Darker(paper));
        pen.Area(new(box.Left, lower, box.Right, box.Bottom), paper);
        foreach (float edge in new[] { upper, lower })
            pen.Area(new(box.Left, edge - Line / 2, box.Right, edge + Line / 2), pen.InkFor(paper));
    }

    static void Wood(Pen pen, SKRect box, SKColor wood)
    {
        SKColor joint = Mix(wood, Palette.Ink, .45f),
            grain = Mix(wood, joint, .3f);
        pen.Area(box, wood);
        // Half a board on either side: so no joint lies where the next one is laid.
        for (int i = 0; i <= Boards; i++)
        {
            float x = box.Left + (i - .5f) * Board;
            pen.Area(new(x + Board - 14, box.Top, x + Board, box.Bottom), pen.Darker(wood, .5f));
            pen.Area(new(x + Board - 4, box.Top, x + Board, box.Bottom), joint);
            for (float y = box.Top + i * 5 % Boards * 60; y < box.Bottom; y += 340)
                pen.Line($"M{x + 52} {y} q12 46 0 96 M{x + 92} {y + 150} v64", grain, 4);
        }
    }
}
