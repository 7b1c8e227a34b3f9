namespace Roamly.Illustration.Interface;

/// <summary>How the game fills the screen.</summary>
public static partial class Icons
{
    public static readonly Icon FullScreen = new(
        (pen, ink) =>
        {
            pen.Line("M0 22 V38 M-18 41 H18", Palette.Ink, 12);
            pen.Rect(-44, -38, 88, 64, Palette.Sky, 12, ink + 1, 6);
            pen.Line("M-27 -8 V-22 H-12 M12 -22 H27 V-8 M27 -3 V11 H12 M-12 11 H-27 V-3", Palette.Cream, 7);
        }
    );
}
