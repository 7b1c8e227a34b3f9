namespace Roamly.Illustration.Interface;

static partial class Flags
{
    /// <summary>The computer's flag. It stands apart from the countries, for levels are named by those.</summary>
    public static readonly FlagDesign Robot = new(1.5f, Tin);

    static void Tin(Pen pen, float width)
    {
        Fill(pen, 0, 0, width, 1, "#7f55a8");
        pen.Moved(width / 2, .54f, scale: .01f, turn: 0, mirrored: false, () =>
        {
            pen.Line("M0 -26 V-38", Palette.Cream, 6);
            Disc(pen, 0, -38, 6, "#f5b93f");
            pen.Flat(Rounded(-34, -26, 68, 54, 15), Palette.Cream);
            foreach (int side in new[] { -1, 1 })
                pen.Flat(Ellipse(side * 14, -3, 6.5f, 8), Palette.Ink);
            pen.Line("M-10 14 Q0 20 10 14", Palette.Ink, 5);
        });
    }
}
