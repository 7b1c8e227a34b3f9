namespace Roamly.Illustration;

/// <summary>People who have seen what happens beside them, and show it.</summary>
static partial class Characters
{
    /// <summary>Somebody practises right above.</summary>
    public static void CoversEars(Pen pen) =>
        Cast.Draw(pen, new Dice(51), new(new(P(-19, -15), P(19, -15)) { Turned = Turned.Front, NearFoot = P(-6, 0), FarFoot = P(6, 0), Mood = Mood.Cross })
        {
            Coat = Hex("#d8508a"),
            Woman = true,
            Plain = true,
            Before = (_, look) =>
            {
                foreach (int side in new[] { -1, 1 })
                {
                    pen.Oval(side * 18, -88, 6, 7, look.Accent, 1.8f, 2);
                    pen.Line($"M{side * 31} -100 l{side * 8} -5 M{side * 33} -90 h{side * 9} M{side * 31} -80 l{side * 8} 5", "#8fa4d8", 2.4f);
                }
            },
        });

    /// <summary>A good friend is leaving.</summary>
    public static void Farewell(Pen pen) =>
        Cast.Draw(pen, new Dice(52), new(new(P(-6, 24), P(27, -28)) { Arms = 1.2f, NearFoot = P(-5, 0), FarFoot = P(5, -1), Mood = Mood.Wondering })
        {
            Coat = Hex("#7a5ab8"),
            Woman = true,
            Plain = true,
            Before = (_, _) =>
            {
                pen.Shape("M22 -101 L8 -119 L14 -129 L22 -123 L31 -131 L35 -117 L30 -110 Z", "#fffdf6", 1.9f, 2);
                pen.Line("M22 -105 L22 -120 M24 -105 L30 -119", "#b9b4cc", 1.6f);
                foreach (var (x, y) in new[] { (13f, -82f), (18f, -73f) })
                    pen.Shape($"M{x} {y - 6} Q{x + 5} {y + 1} {x} {y + 4} Q{x - 5} {y + 1} {x} {y - 6} Z", "#5fb4ee", 1.2f, 0);
            },
        });

    /// <summary>That one was meant for somebody else.</summary>
    public static void Hit(Pen pen) =>
        Cast.Draw(pen, new Dice(53), new(new(P(-22, 4), P(24, 2)) { NearFoot = P(-9, 0), FarFoot = P(9, -1), Lean = -8, Mood = Mood.Amazed })
        {
            Coat = Hex("#f2b53e"),
            Woman = false,
            Plain = true,
            Before = (_, _) =>
            {
                pen.Shape("M6 -118 L12 -110 L22 -116 L20 -104 L30 -100 L20 -95 L21 -84 L12 -90 L4 -84 L4 -95 L-5 -100 L4 -106 Z", SKColors.White, 1.8f, 3);
                foreach (var (x, y, size) in new[] { (34f, -112f, 4f), (38f, -92f, 3f), (26f, -124f, 3f) })
                    pen.Oval(x, y, size, size, SKColors.White, 1.5f, 0);
            },
        });

    /// <summary>It is too exciting, but not to know would be worse.</summary>
    public static void Peeks(Pen pen) =>
        Cast.Draw(pen, new Dice(54), new(new(P(-9, -14), P(9, -14)) { Turned = Turned.Front, NearFoot = P(-4, 0), FarFoot = P(4, 0), Mood = Mood.Amazed })
        {
            Coat = Hex("#d8434a"),
            Plain = true,
            Before = (_, look) =>
            {
                pen.Oval(-7, -89, 6.5f, 7, look.Accent, 1.8f, 2);
                pen.Oval(9, -81, 6.5f, 7, look.Accent, 1.8f, 2);
            },
        });

    /// <summary>Not the sausages!</summary>
    public static void HoldsHead(Pen pen) =>
        Cast.Draw(pen, new Dice(55), new(new(P(-16, -10), P(16, -10)) { Turned = Turned.Front, NearFoot = P(-6, 0), FarFoot = P(6, 0), Mood = Mood.Shouting, IsMoved = true })
        {
            Size = .78f,
            Coat = Hex("#e8743f"),
            Plain = true,
            Before = (_, look) =>
            {
                foreach (int side in new[] { -1, 1 })
                    pen.Oval(side * 15, -82, 5.6f, 6.4f, look.Accent, 1.8f, 2);
            },
        });

    /// <summary>If it falls, it falls here.</summary>
    public static void Catches(Pen pen) =>
        Cast.Draw(pen, new Dice(56), new(new(P(-30, -24), P(30, -24)) { Arms = 1.2f, Turned = Turned.Back, Hip = 38, NearFoot = P(-12, 0), FarFoot = P(12, 0) })
        {
            Coat = Hex("#2f9a5a"),
            Woman = false,
            Plain = true,
        });
}
