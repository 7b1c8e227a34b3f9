namespace Roamly.Illustration;

/// <summary>What happens where the feast ends and the fields begin.</summary>
static class FieldTales
{
    /// <summary>The star has burst at last, and the ants were faster than the children.</summary>
    public static void CandyAnts(Stage stage, float across, float down, Dice dice)
    {
        var sand = new Tableau(stage, across, down, dice);
        var sweets = Hues("#f0457f #28a8a0 #ffb52e #7a55c8 #f07a3e #3f84d0");
        sand.Stand(-122, -8, 1.4f, 74, .4f, pen => Star(pen, sweets));
        sand.Ground(pen =>
        {
            if (!pen.Sees(new(across, down), 260))
                return;
            for (int i = 0; i < 7; i++)
            {
                float along = i / 6f;
                var sweet = i == 4 ? (SKColor?)null : sweets[i % sweets.Length];
                pen.Moved(-62 + along * 216, 14 + Turn.Sin(along * 6) * 18 + along * 10, 1.35f, 0, false, () => Ant(pen, sweet));
            }
        });
        sand.Stand(204, 30, .8f, 50, .24f, pen =>
        {
            pen.Shape("M-40 3 Q-26 -10 -14 -30 Q0 -37 14 -30 Q28 -8 40 3 Q0 15 -40 3 Z", "#d99a62", 2.1f, 8);
            pen.Oval(0, -30, 12, 5, "#6a3f3a", 1.8f, 0);
            pen.Line("M-20 -4 l3 -5 M-4 4 l2 -5 M14 -2 l3 -4", "#a8694a", 2);
            Sweet(pen, 2, -36, sweets[0], 1.1f);
        });
        sand.Person(-192, 6, Act.Hammer, left: false, size: .76f);
        sand.Person(52, -26, Act.Bend, left: true, size: .74f);
    }

    static readonly SKColor Blue = Hex("#7fb5ac");

    static Wardrobe Bareheaded(Pen pen) => pen.Theme.Wardrobe with { Hats = [Hat.None], WomensHats = null, BabiesOnBacks = false };

    /// <summary>Nobody has found him yet. His hairdresser is sworn to secrecy.</summary>
    public static void HidingPlace(Tableau field)
    {
        field.Stand(0, 0, 2.4f, 62, .3f, pen =>
        {
            pen.Occupied(() => Cast.Draw(pen, new Dice(308), new(new(new(-17, 22), new(17, 22)) { Turned = Turned.Front, Hip = 16, NearFoot = new(-12, 0), FarFoot = new(12, 0), Mood = Mood.Cheeky })
            {
                Coat = Hex("#f0457f"),
                Woman = true,
                Plain = true,
                Dress = Bareheaded(pen) with { Hair = [Blue] },
            }));
            pen.Moved(0, -70, 1.02f, 0, false, () => Gardens.Rosette(pen, new Dice(7), Blue));
        });
        field.Person(107, 17, Act.LookUp, left: false, size: .86f);
        field.Person(-40, 50, Act.Bend, left: true, size: .8f);
    }

    /// <summary>Tomorrow is the harvest. They have packed.</summary>
    public static void Runaways(Tableau field)
    {
        // Three holes are left in the row.
        field.Ground(pen =>
        {
            foreach (var (x, y) in new[] { (-165f, -20f), (-98f, 24f), (-31f, 68f) })
            {
                pen.Oval(x, y, 27, 12, "#b06a44", 2, 0);
                pen.Oval(x + 2, y + 2, 19, 7, "#7a4434", 0, 0);
            }
        });
        foreach (var (x, y, size, luggage) in new[] { (-95f, -64f, .84f, false), (0f, 0f, .98f, true), (95f, 63f, .76f, false) })
            field.Stand(x, y, 1.5f, 74, .26f, pen => pen.Moved(0, 0, size, -7, false, () =>
                {
                    // On tiptoe.
                    pen.Limb("#c9a878", 6, new(-9, -24), new(-22, -14), new(-25, 0));
                    pen.Limb("#c9a878", 6, new(8, -24), new(13, -12), new(6, -1));
                    pen.Shape("M-34 3 Q-34 -6 -24 -5 L-20 3 Z M-4 2 Q-4 -7 6 -6 L11 2 Z", "#a8683c", 1.8f, 1);
                    if (luggage)
                    {
                        pen.Rod("M-10 -38 L62 -96", "#a8734a", 4);
                        pen.OfferAmong(new(60, -87), .6f);
                        pen.Shape("M58 -88 L46 -98 L54 -102 L60 -94 L68 -104 L76 -98 L64 -88 Z", "#3f74c8", 1.9f, 0);
                        pen.Shape("M58 -89 Q38 -78 42 -62 Q60 -50 80 -62 Q84 -78 64 -89 Z", "#3f74c8", 2.2f, 5);
                        pen.Line("M46 -72 Q62 -64 79 -72 M54 -84 Q50 -68 56 -58 M68 -84 Q74 -70 68 -58", "#fff6e4", 2.4f);
                    }
                    pen.Moved(0, -26, () => pen.Occupied(() => Gardens.Rosette(pen, new Dice((int)x + 90), Blue)));
                    pen.Oval(0, -34, 15, 13, pen.Lighter(Blue, .35f), 2, 3);
                    foreach (float eye in new[] { -9f, 2f })
                    {
                        pen.Oval(eye, -37, 4.6f, 5.4f, SKColors.White, 1.5f, 0);
                        pen.Flat(Ellipse(eye - 2, -36, 2, 2.6f), pen.Theme.Ink);
                    }
                    pen.Line("M-7 -27 q4 2 8 0", pen.Theme.Ink, 2);
                }));
    }

    /// <summary>It blooms once in its life. He has waited thirty years for it, and sat down for a moment.</summary>
    public static void LateBloom(Tableau field)
    {
        field.Stand(0, 0, 6.2f, 110, .4f, pen => pen.Moved(0, 0, .93f, 0, false, () =>
        {
            pen.Limb("#a9b86a", 15, new(0, -20), new(6, -170), new(0, -318));
            for (int i = 0; i < 9; i++)
                pen.Shape($"M{-6 + i * .3f} {-70 - i * 18} l14 -12 l-3 14 Z", "#7f9a52", 1.7f, 0);
            for (int i = 0; i < 7; i++)
            {
                float side = i % 2 == 0 ? -1 : 1,
                    y = -216 - i * 18,
                    reach = 62 - i * 6.5f;
                pen.Limb("#a9b86a", 6, new(0, y), new(side * reach * .7f, y + 2), new(side * reach, y - 14));
                foreach (var (dx, dy, size) in new[] { (-13f, -3f, 11f), (12f, -5f, 11f), (0f, -13f, 12f), (0f, 0f, 11f) })
                    pen.Oval(side * reach + dx, y - 18 + dy, size, size * .8f, i % 3 == 0 ? "#ffd23a" : "#ffbf2e", 2, 3);
            }
            foreach (var (dx, dy) in new[] { (-12f, -4f), (12f, -4f), (0f, -14f), (0f, 2f) })
                pen.Oval(dx, -334 + dy, 13, 11, "#ffd23a", 2, 3);
            pen.Moved(0, 0, 1.5f, 0, false, () => pen.Occupied(() => Gardens.Rosette(pen, new Dice(12), Blue)));
        }));
        field.Stand(-100, 50, 1.6f, 60, .3f, pen =>
        {
            pen.Line("M-12 -26 L-13 -3 M17 -26 L18 -2", "#6f4634", 5);
            pen.Line("M-21 -26 L-25 6 M8 -26 L8 7 M-20 -26 L-30 -84", "#8a5a3c", 5);
            pen.Shape("M-24 -30 H22 V-22 H-22 Z", "#e5483a", 2, 2);
            pen.Shape("M-32 -84 L-22 -84 L-16 -30 L-24 -30 Z", "#e5483a", 2, 2);
            pen.Occupied(() => Cast.Draw(pen, new Dice(317), new(new(new(11, 22), new(14, 22)) { Hip = 29, Lean = -9, Nod = 24, NearFoot = new(22, 7), FarFoot = new(29, 4), Mood = Mood.Sleepy })
            {
                Coat = Hex("#7a55c8"),
                Woman = false,
                Plain = true,
                Dress = pen.Theme.Wardrobe with { Hats = [Hat.Straw], Hair = Hues("#f0ece8 #dcd8d8") },
            }));
            pen.Line("M16 -116 h9 l-9 11 h9 M32 -134 h12 l-12 14 h12", pen.Theme.Ink, 2.6f);
        }).IsPerson = true;
        // He pulls at the sleeve, and points up with the other hand.
        field.Stand(-44, 62, 1.5f, 50, .17f, pen =>
            pen.Occupied(() => Cast.Draw(pen, new Dice(322), new(new(new(-20, -32), new(26, 6)) { Arms = 1.3f, Turned = Turned.Side, Lean = -8, NearFoot = new(-9, 0), FarFoot = new(8, 0), Mood = Mood.Shouting })
            {
                Size = .72f,
                Coat = Hex("#f07a3e"),
                Woman = false,
                Plain = true,
                Dress = Bareheaded(pen) with { Hair = [Hex("#4a3030")] },
            }, toLeft: true))
        ).IsPerson = true;
    }

    /// <summary>Five of its seven points are left, and a hole.</summary>
    static void Star(Pen pen, SKColor[] colours)
    {
        foreach (var (turn, colour) in new[] { (-118f, 1), (-64f, 2), (-10f, 3), (46f, 4), (112f, 5) })
            pen.Moved(0, -32, 1, turn, false, () =>
            {
                pen.Shape("M-12 -22 L0 -58 L12 -22 Z", colours[colour], 2, 4);
                pen.Line("M-9 -33 H9 M-6 -43 H6", SKColors.White.Fade(.8f), 3);
                pen.Line("M0 -58 l-5 -9 M0 -58 v-11 M0 -58 l5 -9", colours[colour], 2.2f);
            });
        pen.Oval(0, -32, 29, 28, colours[0], 2.2f, 7);
        pen.Line("M-26 -42 Q0 -34 26 -42 M-20 -52 Q0 -46 20 -52", SKColors.White.Fade(.8f), 3.6f);
        pen.Shape("M-12 -30 L-3 -36 L4 -29 L13 -35 L25 -24 L20 -10 L6 -5 L-8 -12 Z", "#6a2f4c", 1.9f, 0);
        Sweet(pen, 10, -14, colours[2], 1);
        Sweet(pen, 28, -1, colours[1], 1);
        Sweet(pen, 2, 2, colours[4], 1);
    }

    static void Sweet(Pen pen, float x, float y, SKColor colour, float size) => pen.Moved(x, y, size, -12, false, () =>
        {
            pen.Shape("M-6 0 L-13 -5 V5 Z M6 0 L13 -5 V5 Z", colour, 1.4f, 0);
            pen.Oval(0, 0, 7, 5.4f, colour, 1.6f, 1);
        });

    static void Ant(Pen pen, SKColor? load)
    {
        pen.Line("M-6 0 l-3 5 M-1 0 l-1 5 M4 0 l3 5 M8 -4 l4 -4", "#4a2a30", 1.4f);
        pen.Flat(Ellipse(-6, -2, 4.4f, 3.2f), "#5a2f34");
        pen.Flat(Ellipse(0, -2, 2.8f, 2.4f), "#5a2f34");
        pen.Flat(Ellipse(6, -3, 3.3f, 2.9f), "#5a2f34");
        if (load is { } colour)
            Sweet(pen, -1, -10, colour, .8f);
    }
}
