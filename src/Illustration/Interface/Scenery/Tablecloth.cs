namespace Roamly.Illustration.Interface;

/// <summary>A checked cloth with a flower in every white square.</summary>
/// <param name="IsNear">Whether it is the part before us, which begins in the middle of a check.</param>
public sealed record Tablecloth(SKColor Colour, bool IsNear) : Drawing
{
    const int Check = 40;

    public override SKSize Size => new(2048, 400);

    public override Reach ReachAt(SKSize size) => default;

    protected override void Paint(Pen pen, SKRect box, State state)
    {
        pen.Area(box, Palette.Cream);
        float first = box.Top - (IsNear ? Check : 0);
        for (float x = box.Left; x < box.Right; x += 2 * Check)
            pen.Area(new(x, box.Top, x + Check, box.Bottom), Mix(Palette.Cream, Colour, .36f));
        for (float y = first; y < box.Bottom; y += 2 * Check)
        for (float x = box.Left; x < box.Right; x += Check)
        {
            bool isCrossed = (int)((x - box.Left) / Check) % 2 == 0;
            pen.Area(new(x, y, x + Check, y + Check), Mix(Palette.Cream, Colour, isCrossed ? .8f : .36f));
            if (!isCrossed)
                pen.Flat(Contour.Star(x + Check / 2, y + 3 * Check / 2, 13, tips: 6), Mix(Palette.Cream, Colour, .6f));
        }
    }
}
