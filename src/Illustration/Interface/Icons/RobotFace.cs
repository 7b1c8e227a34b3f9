namespace Roamly.Illustration.Interface;

/// <summary>The computer's own face. It is no traveller that a player can be, so it is not one of the numbered faces.</summary>
public sealed record RobotFace : Drawing
{
    const float Line = 3.2f;
    static readonly SKColor Tin = Hex("#a9bccb");

    public override SKSize Size => new(100, 100);

    public override Reach ReachAt(SKSize size) => default;

    protected override void Paint(Pen pen, SKRect box, State state) =>
        pen.Inside(Ellipse(box.MidX, box.MidY, box.Width / 2, box.Height / 2), () =>
        {
            pen.Area(box, Palette.Plum);
            pen.Moved(box.MidX, box.MidY, scale: box.Width / 100, turn: 0, mirrored: false, () =>
            {
                pen.Flat(Ellipse(24, -34, 44, 40), SKColors.White.Fade(.16f));
                pen.Moved(0, 4, scale: .9f, turn: 0, mirrored: false, () =>
                {
                    Body(pen);
                    Head(pen);
                });
            });
        });

    static void Body(Pen pen)
    {
        pen.Rect(-9, 18, 18, 22, Palette.Steel, 3, Line, 3);
        pen.Shape("M-38 70 V44 Q-38 33 -26 33 H26 Q38 33 38 44 V70 Z", Palette.Coral, Line, 5);
        pen.Disc(0, 43, 5, Palette.Sun, 2.4f, 0);
    }

    static void Head(Pen pen)
    {
        pen.Tube("M0 -26 V-38", Palette.Steel, 3.4f, 2.4f);
        pen.Disc(0, -40, 5.6f, Palette.Sun, 2.8f, 2);
        foreach (int side in new[] { -1, 1 })
            pen.Disc(side * 33, -1, 7, Palette.Sun, Line, 2);
        pen.Rect(-32, -27, 64, 50, Tin, 14, Line, 6);
        pen.Rect(-24, -18, 48, 30, "#34406a", 10, 2.6f, 0);
        foreach (float x in new[] { -10.5f, 10.5f })
        {
            pen.Flat(Ellipse(x, -5, 5, 6), Palette.Glass);
            pen.Flat(Ellipse(x - 1.4f, -7.4f, 1.7f, 1.7f), SKColors.White);
        }
        pen.Line("M-6 5 Q0 9 6 5", Palette.Glass, 2.8f);
        pen.Line("M-8 17.5 H8", pen.InkFor(Tin).Fade(.6f), 2.6f);
    }
}
