namespace Roamly.Illustration.Interface;

/// <summary>Who plays on the puppet stage.</summary>
public static partial class Icons
{
    /// <summary>The orange has its lens before one eye, and sees whoever looks at it.</summary>
    public static readonly Icon Finder = new(
        (pen, ink) =>
        {
            Emoji.Smile.Picture(pen, ink);
            pen.Line("M29 6 L44 24", Palette.Ink, 13);
            pen.Line("M31 9 L43 23", Palette.Wood, 7);
            pen.Disc(16, -8, 21, Palette.Gold, ink, 4);
            pen.Disc(16, -8, 15.5f, Palette.Glass, ink - 1, 0);
            pen.Flat(Ellipse(15, -7, 9, 12), Palette.Ink);
            pen.Flat(Ellipse(12, -12, 3.6f, 4.2f), SKColors.White);
            pen.Flat(Ellipse(18, -1, 1.9f, 2.1f), SKColors.White.Fade(.8f));
        }
    );
}
