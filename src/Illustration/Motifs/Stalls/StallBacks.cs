namespace Roamly.Illustration;

/// <summary>
/// What is seen of a stall from behind: a drawing on its boards; or, if these are only so many pixels high, who is there in place of the
/// seller.
/// </summary>
public sealed record StallBack(float Boards, Action<Pen> Draw)
{
    public const float Closed = 86;

    public bool IsOpen => Boards < Closed;

    public static implicit operator StallBack(Action<Pen> onBoards) => new(Closed, onBoards);
}

/// <summary>What is on the boards behind a stall. The origin is the middle of their lower edge, and they are 80 pixels high.</summary>
static class StallBacks
{
    /// <summary>He was last seen on a baking tray.</summary>
    public static void Wanted(Pen pen)
    {
        pen.Shape("M-30 -76 H30 L31 -8 L10 -6 L-30 -8 Z", "#f6e6c2", 2, 4);
        pen.Line("M-20 -68 H20", "#a83a3a", 4);
        foreach (float side in new[] { -25f, 25f })
            pen.Oval(side, -71, 2.4f, 2.4f, "#d9434a", 1.2f, 0);
        pen.OfferHanging(new(0, -12), .6f);
        pen.Line("M-21 -17 H21", "#a83a3a", 6);
    }

    /// <summary>A hatch for whoever is too small for the counter.</summary>
    public static void Peephole(Pen pen)
    {
        using var hatch = Rounded(-24, -72, 48, 42, 3);
        pen.Fill(hatch, "#5a3a34", 2.2f, 0);
        pen.Flat(Rounded(-21, -69, 42, 36, 2), pen.Theme.Night ? "#ffb45c" : "#7a5a4c");
        pen.Inside(hatch, () => pen.Moved(0, 24, () => People.Draw(pen, new Dice(12), Act.Watch, .78f)));
        pen.Rect(-30, -31, 60, 7, "#c08a52", 2, 2, 1);
        pen.Shape("M-26 -74 L-40 -70 L-40 -30 L-26 -32 Z", "#a8703f", 2, 2);
    }

    /// <summary>Coats, a ladle and a broom: all that is not for sale.</summary>
    public static void Hooks(Pen pen)
    {
        pen.Rect(-46, -76, 92, 7, "#a8703f", 2, 2, 1);
        pen.Shape("M-38 -70 Q-28 -76 -19 -70 L-14 -26 H-43 Z", "#3f8f87", 2.1f, 5);
        pen.Line("M-28 -70 V-28 M-24 -58 h.1 M-24 -46 h.1", "#2a5f66", 2.2f);
        pen.Shape("M-6 -70 H8 L12 -22 Q2 -14 -9 -22 Z", "#e8a83a", 2.1f, 4);
        pen.Line("M-8 -36 H11", "#fff2d8", 4);
        pen.Rod("M31 -72 L35 -24", "#c08a52", 4);
        pen.Shape("M27 -28 L44 -30 L50 -4 L24 -2 Z", "#e8c06a", 2, 3);
    }

    /// <summary>Tomorrow's baubles: in each crate another colour.</summary>
    public static void Crates(Pen pen)
    {
        var baubles = Hues("#e2424a #f2b53e #4f8fd0 #4fa86a");
        for (int i = 0; i < 3; i++)
        {
            float x = i == 2 ? -21 : -44 + i * 46,
                y = i == 2 ? -38 : 0;
            for (int ball = 0; ball < 4; ball++)
                pen.Oval(x + 7 + ball * 9.4f, y - 29, 6, 6, baubles[(i + ball) % 2 + i], 1.6f, 2);
            pen.Rect(x, y - 27, 42, 27, "#c08a52", 1, 2, 4);
            pen.Line($"M{x + 2} {y - 18} h38 M{x + 2} {y - 9} h38", "#8a5a3c", 1.8f);
        }
    }
}
