namespace Roamly.Illustration.Interface;

/// <summary>
/// One numbered door of a calendar with pictures. The chosen one stands open: the engine draws its picture into
/// <see cref="Inside"/> first, and the door leaves a hole for it. The number is written at <see cref="NumberAt"/>.
/// </summary>
public sealed record Door(DayKind Kind) : Drawing
{
    const float Margin = 22,
        Leaf = 46,
        Line = 5.5f;

    public SKColor Colour { get; init; } = Palette.Coral;

    /// <summary>Snow lies on its lintel.</summary>
    public bool Snowy { get; init; }

    public override SKSize Size => new(288, 400);

    public override Reach ReachAt(SKSize size) => Kind == DayKind.Chosen ? new(17, 17, 17, 17) : Reach.Shadow(9);

    public override SKRect Inside(SKRect box, State state = State.Normal)
    {
        var way = WayOf(box);
        return new(way.Left + Leaf - 6, way.Top, way.Right, way.Bottom);
    }

    /// <summary>The plate with the number; the open door carries it on its lintel.</summary>
    public SKRect NumberAt(SKRect box) =>
        Kind == DayKind.Chosen
            ? Craft.Centred(box.MidX, box.Top + 30, 84, 60)
            : Craft.Centred(box.MidX, box.Top + box.Height * .36f, 116, 116);

    static SKRect WayOf(SKRect box) => new(box.Left + Margin, box.Top + 40, box.Right - Margin, box.Bottom - 30);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        var way = WayOf(box);
        var arch = Arch(way);
        if (Kind == DayKind.Chosen)
            Open(pen, box, way, arch);
        else
            Closed(pen, box, way, arch);
        Step(pen, way);
        if (Snowy)
            Snow(pen, way);
        Plate(pen, box);
    }

    Panel Wall =>
        Panel.Row with
        {
            Face = Kind switch
            {
                DayKind.Chosen => Mix(Palette.Sun, Palette.PaperLight, .25f),
                DayKind.Done => Mix(Palette.Leaf, Palette.PaperLight, .68f),
                _ => Palette.PaperLight,
            },
            Corner = 34,
            Drop = 9,
            Line = Kind == DayKind.Chosen ? 7 : 5,
        };

    SKColor Paintwork =>
        Kind switch
        {
            DayKind.Done => Palette.Leaf,
            DayKind.Plain => Palette.Mist,
            _ => Colour,
        };

    static SKPath Arch(SKRect way) =>
        Trace(
            $"M{way.Left} {way.Bottom} V{way.Top + 76} Q{way.Left} {way.Top} {way.MidX} {way.Top}"
                + $" Q{way.Right} {way.Top} {way.Right} {way.Top + 76} V{way.Bottom} Z"
        );

    void Closed(Pen pen, SKRect box, SKRect way, SKPath arch)
    {
        Wall.Draw(pen, box);
        var colour = Paintwork;
        pen.Flat(arch, colour);
        pen.Inside(arch, () =>
        {
            pen.Area(new(way.Right - 12, way.Top, way.Right, way.Bottom), pen.Darker(colour));
            for (int i = 1; i < 4; i++)
                pen.Line($"M{way.Left + way.Width * i / 4} {way.Top} V{way.Bottom}", pen.Darker(colour), 5);
            pen.Line($"M{way.Left + 16} {way.Top + 92} Q{way.Left + 18} {way.Top + 50} {way.Left + 44} {way.Top + 32}", Shine, 7);
        });
        pen.Edge(arch, colour, Line);
        foreach (float y in new[] { .42f, .84f })
            pen.Tube($"M{way.Left + 4} {way.Top + way.Height * y} h42", Palette.Steel, 8, 3.5f);
        pen.Disc(way.Right - 34, way.Top + way.Height * .66f, 12, Palette.Gold, 4.5f, 4);
    }

    static SKColor Shine => SKColors.White.Fade(.5f);

    /// <summary>The leaf has swung aside, and the wall leaves out the doorway.</summary>
    void Open(Pen pen, SKRect box, SKRect way, SKPath arch)
    {
        pen.Canvas.Save();
        pen.Canvas.ClipPath(arch, SKClipOperation.Difference, antialias: true);
        pen.Stroke(Rounded(box.Left, box.Top, box.Width, box.Height, 34), Palette.Sun.Fade(.55f), 30, exact: true);
        Wall.Draw(pen, box);
        pen.Canvas.Restore();
        pen.Inside(arch, () =>
        {
            float edge = way.Left + Leaf;
            pen.Area(new(way.Left, way.Top, edge, way.Bottom), pen.Darker(Colour, .5f));
            pen.Area(new(way.Left, way.Top, way.Left + Leaf * .45f, way.Bottom), Colour);
            pen.Area(new(edge, way.Top, edge + 14, way.Bottom), Palette.Cast.Fade(.35f));
            pen.Line($"M{edge} {way.Top} V{way.Bottom}", Palette.Ink, Line);
            pen.Disc(edge - 14, way.Top + way.Height * .66f, 8, Palette.Gold, 4, 0);
        });
        pen.Edge(arch, Colour, Line + 1);
    }

    static void Step(Pen pen, SKRect way) =>
        pen.Rect(way.Left - 10, way.Bottom - 6, way.Width + 20, 17, Palette.Kraft, 6, 4.5f, 4);

    /// <summary>It lies on top only, thick in the middle, with three drops that are about to fall.</summary>
    static void Snow(Pen pen, SKRect way)
    {
        float x = way.MidX,
            y = way.Top;
        pen.Shape(
            $"M{x - 112} {y + 44} Q{x - 108} {y + 6} {x - 64} {y - 12} Q{x} {y - 30} {x + 64} {y - 12} Q{x + 108} {y + 6} {x + 112} {y + 44}"
                + $" Q{x + 104} {y + 62} {x + 92} {y + 42} Q{x + 80} {y + 22} {x + 62} {y + 18} Q{x + 52} {y + 46} {x + 38} {y + 14}"
                + $" Q{x} {y + 4} {x - 34} {y + 14} Q{x - 46} {y + 38} {x - 58} {y + 18} Q{x - 82} {y + 24} {x - 92} {y + 44}"
                + $" Q{x - 106} {y + 62} {x - 112} {y + 44} Z",
            Palette.PaperLight,
            4.5f,
            5
        );
    }

    void Plate(Pen pen, SKRect box)
    {
        var plate = NumberAt(box);
        if (Kind == DayKind.Chosen)
            pen.Pill(plate, 24, Palette.Coral, 5.5f, 5);
        else
            pen.Disc(plate.MidX, plate.MidY, plate.Width / 2, Palette.PaperLight, 5, 6);
    }
}
