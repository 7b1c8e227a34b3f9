namespace Roamly.Illustration;

/// <summary>What people of the camp and the village do together when there is time.</summary>
static class VillageTales
{
    /// <summary>Baskets are woven here that are larger than a child, and a goat is the first customer.</summary>
    public static void Weavers(Tableau square)
    {
        square.Ground(pen =>
        {
            pen.Fill(Smooth(new Dice(7), 0, 8, 150, 52, 12, .08f), "#d98a6c", 0, 0);
            pen.Fill(Smooth(new Dice(8), 0, 6, 138, 45, 12, .08f), "#c9b06a", 2, 0);
            pen.Line("M-118 2 Q0 -34 116 4 M-112 20 Q0 -12 110 22 M-84 34 Q0 10 84 36", "#a88a4a", 2.4f);
        });
        Basket(square, -92, 0, 1, "#d98f4a", "#7a4a8a", null);
        Basket(square, 6, -22, 1.25f, "#e0b868", "#d8574a", pen =>
            pen.Moved(2, 4, () => People.Draw(pen, new Dice(12), Act.Wave, .74f, coat: Hex("#3f9ab8")))
        );
        Basket(square, 92, 6, 1.05f, "#c98a5c", "#2f8f9a", null);
        Basket(square, -150, 26, .84f, "#e0c07a", "#3f9a62", null);
        foreach (var (aside, below, left) in new[] { (-44f, 22f, true), (50f, 26f, false) })
        {
            var at = square.At(aside, below);
            var weaver = People.OnStool(square.Stage, at.X, at.Y, 0, square.Dice, Act.SitWork, toLeft: left);
            var foot = weaver.Foot!.Value;
            weaver.Follow(pen => pen.Moved(foot.X, foot.Y, 1, 0, left, () => Begun(pen)));
        }
        var goat = square.At(140, 20);
        Animals.Goat(square.Stage, goat.X, goat.Y, 0, new Dice(4));
    }

    /// <summary>Where it is green, herbs for the kitchen of the lodge grow: one gathers, and one talks about it.</summary>
    public static void Gatherers(Tableau meadow)
    {
        meadow.Person(-62, -6, Act.Bend);
        Basket(meadow, -22, 8, .78f, "#e0b868", "#d8574a", null);
        meadow.Person(24, -14, Act.Talk, left: true);
        Basket(meadow, 66, 6, .84f, "#c98a5c", "#f6c63e", null);
    }

    /// <summary>What a weaver holds: a bottom, and straws that wait for their turn.</summary>
    static void Begun(Pen pen)
    {
        pen.Line("M19 -42 L12 -62 M24 -42 L21 -66 M30 -42 L31 -67 M36 -42 L41 -64 M41 -42 L50 -59", "#a8733a", 4);
        pen.Line("M19 -42 L12 -62 M24 -42 L21 -66 M30 -42 L31 -67 M36 -42 L41 -64 M41 -42 L50 -59", "#f0cf84", 2);
        pen.Shape("M14 -46 H46 Q46 -28 38 -25 H22 Q14 -28 14 -46 Z", "#e0b868", 2, 3);
        pen.Line("M16 -39 H44 M18 -32 H42", "#a8733a", 1.8f);
    }

    /// <summary>A basket as high as a child, with room for one, or for anything else.</summary>
    static void Basket(Tableau square, float aside, float below, float size, string straw, string pattern, Action<Pen>? inside) =>
        square.Stand(aside, below, 1.2f * size, 50 * size, .34f * size, pen => pen.Moved(0, 0, size, 0, false, () =>
            {
                pen.Oval(0, -47, 34, 11, pen.Darker(straw, 2), 2.2f, 0);
                if (inside == null)
                    pen.Offer(Holder.Basket, 0, -33, .64f);
                else
                    pen.Occupied(() => inside(pen));
                var wall = Trace("M-34 -47 Q0 -30 34 -47 Q44 -16 24 1 Q0 10 -24 1 Q-44 -16 -34 -47 Z");
                pen.Fill(wall, straw, 0, 7);
                pen.Inside(wall, () =>
                {
                    for (int row = 0; row < 6; row++)
                    for (int i = 0; i < 9; i++)
                        pen.Line($"M{-42 + i * 10 + row % 2 * 5} {-38 + row * 8} h5", pen.Darker(straw), 1.8f);
                    pen.Line("M-44 -33 Q0 -16 44 -33 M-44 -8 Q0 9 44 -8", pen.Darker(straw, 1.2f), 2.4f);
                    pen.Line("M-40 -14 l8 -12 l8 17 l8 -14 l8 16 l8 -15 l8 15 l8 -16 l8 14 l8 -17 l8 12", pattern, 5);
                });
                pen.Outline(wall, straw, 2.2f);
                pen.Line("M-33 -46 Q0 -29 33 -46", pen.Lighter(straw, .4f), 4);
            }));

    /// <summary>Who could teach standing on one leg better than a flamingo?</summary>
    public static void Yoga(Tableau sand)
    {
        (float Aside, float Below, string Mat, bool Left)[] pupils =
        [
            (-64, -26, "#7a4fb0", true),
            (26, -48, "#2f8f9a", true),
            (-16, 26, "#e2553f", true),
            (72, 24, "#f2a53e", true),
        ];
        sand.Ground(pen =>
        {
            foreach (var (aside, below, mat, _) in pupils.Append((-140, 8, "#f58ca0", false)).Append((38, -4, "#5fb0a4", false)))
                pen.Fill(Polygon(new(aside - 40, below + 5), new(aside + 10, below - 17), new(aside + 40, below - 4), new(aside - 10, below + 18)), mat, 2, 0);
        });
        // One mat is for whoever comes late.
        sand.Offer(38, -4);
        var teacher = sand.At(-140, 6);
        Herds.Flamingo(sand.Stage, teacher.X, teacher.Y, new Dice(2), onLand: true);
        for (int i = 0; i < pupils.Length; i++)
        {
            var (aside, below, _, left) = pupils[i];
            var at = sand.At(aside, below);
            bool falls = i == 3;
            var pupil = new Role(
                new Pose(falls ? Point(-24, -8) : Point(-5, -52), falls ? Point(26, -14) : Point(5, -52))
                {
                    Turned = Turned.Front,
                    Arms = falls ? 1 : 1.7f,
                    Lean = falls ? 14 : 0,
                    NearFoot = Point(0, 0),
                    FarFoot = Point(15, -25),
                    Mood = falls ? Mood.Amazed : null,
                }
            )
            {
                // The hands meet above the head, where a hat would be in their way.
                Dress = sand.Stage.Theme.Wardrobe with { Hats = [Hat.None] },
                Coat = Hues("#f6ead2 #f2b04a #5fb0a4 #f0a0b4")[i],
            };
            Cast.Add(sand.Stage, at.X, at.Y, 0, sand.Dice, pupil, toLeft: left);
        }
    }
}
