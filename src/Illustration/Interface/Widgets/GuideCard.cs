namespace Roamly.Illustration.Interface;

/// <summary>
/// The card on which the guide speaks: a face, a few words, and the thing that is meant. Its tip points at what lies in the
/// light.
/// </summary>
public sealed record GuideCard : Drawing
{
    const float Tip = 46,
        Root = 40;

    /// <summary>Where the tip points, as a share of its width; without one it has no tip.</summary>
    public float? Arrow { get; init; }

    /// <summary>Puts the tip on top.</summary>
    public bool Up { get; init; }

    public override SKSize Size => new(940, 250);

    public override Reach ReachAt(SKSize size) =>
        new(5, Arrow != null && Up ? Tip + 8 : 5, 5, Arrow != null && !Up ? Tip + 24 : 21);

    public static SKRect FaceAt(SKRect box) => Craft.Centred(box.Left + 128, box.MidY, 184, 184);

    /// <summary>The thing that is meant lies in a cell, as it does in the tray.</summary>
    public static SKRect ThingAt(SKRect box) => Craft.Centred(box.Right - 116, box.MidY - 3, 160, 176);

    /// <summary>The words, between the face and the thing if there is one.</summary>
    public static SKRect WordsAt(SKRect box, bool thing) =>
        new(box.Left + 246, box.Top + 30, box.Right - (thing ? 218 : 40), box.Bottom - 34);

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        if (Arrow is not { } share)
        {
            pen.Sheet(box, 46, Palette.PaperLight, drop: 16);
            return;
        }
        float x = Math.Clamp(box.Left + box.Width * share, box.Left + 90, box.Right - 90),
            way = Up ? -1 : 1,
            edge = Up ? box.Top : box.Bottom;
        pen.Cast(Trace($"M{x - Root} {edge} L{x} {edge + way * Tip} L{x + Root} {edge} Z"), 16);
        pen.Sheet(box, 46, Palette.PaperLight, drop: 16);
        // The tip opens the lower line of the sheet, so that both are one piece of paper.
        float inside = edge - way * (Up ? 6 : 13);
        pen.Flat(
            Trace($"M{x - Root} {inside} V{edge} L{x} {edge + way * Tip} L{x + Root} {edge} V{inside} Z"),
            Palette.PaperLight
        );
        pen.Line($"M{x - Root} {edge} L{x} {edge + way * Tip} L{x + Root} {edge}", pen.InkFor(Palette.PaperLight), 6);
    }
}
