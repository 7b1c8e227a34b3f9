namespace Roamly.Illustration.Interface;

/// <summary>
/// The traveller's open suitcase. What goes into it is drawn between its two halves: first the lid, then the things, then the
/// front.
/// </summary>
public sealed record TravelBag(bool Front) : Drawing
{
    public override SKSize Size => new(640, 420);

    public override Reach ReachAt(SKSize size) => Front ? Reach.Shadow(size.Width * .04f, 12) : Reach.Even(12);

    protected override void Paint(Pen pen, SKRect box, State state) =>
        pen.Moved(box.MidX, box.Bottom, scale: box.Width / 640, turn: 0, mirrored: false, () =>
        {
            if (Front)
                Case(pen);
            else
                Lid(pen);
        });

    static void Lid(Pen pen)
    {
        pen.Sheet(new(-300, -414, 300, -160), 46, Palette.Apricot, 7, 9, 0, 4);
        pen.Sheet(new(-268, -384, 268, -150), 30, Mix(Palette.Sun, Palette.Cream, .45f), 5, 0, 0, 4);
        foreach (float x in new[] { -180f, 180f })
            pen.Tube($"M{x} -384 V-150", Palette.Coral, 22, 4.5f);
        pen.Area(new(-268, -214, 268, -150), Palette.Cast.Fade(.3f));
    }

    static void Case(Pen pen)
    {
        pen.Sheet(new(-318, -208, 318, 0), 44, Palette.Apricot, 7, 12, 18, 2);
        pen.Area(new(-312, -176, 312, -164), pen.Darker(Palette.Apricot));
        foreach (float x in new[] { -200f, 200f })
        {
            pen.Rect(x - 25, -206, 50, 202, Palette.Wood, 4, 5, 6);
            pen.Rect(x - 33, -128, 66, 50, Palette.Gold, 10, 5, 5);
            pen.Rect(x - 13, -114, 26, 22, Palette.Wood, 4, 4, 0);
        }
        pen.Tube("M-74 -104 Q-74 -64 0 -64 Q74 -64 74 -104", Palette.Wood, 18, 5);
        foreach (float x in new[] { -74f, 74f })
            pen.Disc(x, -108, 15, Palette.Gold, 5, 3);
        pen.Line("M-284 -150 Q-284 -184 -256 -188", SKColors.White.Fade(.7f), 9);
    }
}
