namespace Roamly.Illustration.Interface;

/// <summary>A strip of bunting along the lower edge of a screen. What is read or pressed lies above it.</summary>
public sealed record FlagStrip : Drawing
{
    /// <summary>Its place, from edge to edge.</summary>
    public static SKRect At(Vista vista) => vista.Band(Vista.Height - Tall, Vista.Height);

    public const float Tall = 120;

    const float Garland = 1160;

    static readonly SKColor Evening = Mix(Palette.Sky, Palette.Dusk, .5f);

    public override SKSize Size => new(1080, Tall);

    public override Reach ReachAt(SKSize size) => new(0, 3, 0, 0);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        pen.Canvas.Save();
        pen.Canvas.ClipRect(new(box.Left, box.Top - 3, box.Right, box.Bottom));
        pen.Area(box, Evening);
        pen.Area(new(box.Left, box.Top, box.Right, box.Top + 11), pen.Darker(Evening));
        int beside = (int)MathF.Ceiling((box.Width - Garland) / 2 / Garland);
        for (int i = -beside; i <= beside; i++)
            new Bunting().Draw(pen, Craft.Box(box.MidX - Garland / 2 + i * Garland, box.Top + 12, Garland, 14));
        pen.Area(new(box.Left, box.Top - 2.7f, box.Right, box.Top + 2.7f), Palette.Ink);
        pen.Canvas.Restore();
    }
}
