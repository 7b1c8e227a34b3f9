namespace Roamly.Illustration;

/// <summary>What is rowed, pulled and carried through the garden. There is always room for one thing more.</summary>
static class GardenLoads
{
    static readonly SKColor Planks = Hex("#c08a52");

    /// <summary>
    /// The steepest railway of the valley has no seats: only tea may ride. It comes down between two hedges, its engine behind.
    /// </summary>
    public static void TeaTrain(Tableau field)
    {
        const float apart = 1.18f,
            right = apart * View.Across,
            down = apart * View.Down;
        int driver = field.Dice.Seed();
        for (int i = -2; i < 4; i++)
        {
            int number = i;
            field.Stand(i * right, i * down, 1.9f, 52, i > 0 ? .2f : 0, pen =>
            {
                pen.Line("M-14 -34 V-6 M15 -14 V8", "#7a6a72", 4);
                // The last piece bends down to the ground.
                string end = number == 3 ? "q9 6 9 26" : "";
                pen.Rod($"M{-right / 2 - 1} {-down / 2 - 24} L{right / 2 + 1} {down / 2 - 24} {end}", "#9aa0b4", 5);
                if (number < 0)
                    return;
                pen.Shape("M-34 -40 L-12 -54 L34 -24 L12 -10 Z", Planks, 2, 3);
                if (number > 0)
                    pen.Moved(0, -31, 1.12f, 0, false, () => TeaHarvest.Basket(pen, full: true, isSpare: true));
                else
                    Engine(pen, driver);
            });
        }
    }

    static void Engine(Pen pen, int driver)
    {
        var steam = SKColors.White.Fade(.85f);
        Tone red = Hex("#d8434a");
        pen.Shape("M-34 -39 V-53 L-18 -62 L-2 -52 V-30 L-12 -24 Z", "#a8734a", 2, 0);
        pen.Occupied(() => pen.Moved(-15, -36, () => People.Draw(pen, new Dice(driver), Act.Sit, .8f)));
        pen.Fill(Polygon(Point(-6, -57), Point(15, -44), Point(15, -20), Point(-6, -33)), red, 2, 0);
        pen.Fill(Polygon(Point(15, -44), Point(30, -53), Point(30, -29), Point(15, -20)), pen.Darker(red), 2, 0);
        pen.Fill(Polygon(Point(-6, -57), Point(9, -66), Point(30, -53), Point(15, -44)), pen.Lighter(red, .3f), 2, 0);
        pen.Rod("M14 -55 V-74", "#4a4a5a", 5);
        pen.Oval(20, -86, 7, 6, steam, 0, 0);
        pen.Oval(31, -98, 10, 8, steam, 0, 0);
    }

    /// <summary>A tub is the safest boat there is. It only goes round and round.</summary>
    public static void TubBoat(Tableau pond, bool toLeft)
    {
        int rower = pond.Dice.Seed();
        var rowing = new Pose(Point(20, 16), Point(25, 2))
        {
            Turned = Turned.Side,
            Hip = 20,
            Lean = 6,
            NearFoot = Point(16, 0),
            FarFoot = Point(20, 0),
            Mood = toLeft ? Mood.Amazed : Mood.Laughing,
            Holds = (pen, grip) => pen.Rod($"M{grip.Far.X - 3} {grip.Far.Y - 22} L{grip.Near.X + 13} {grip.Near.Y + 46}", "#c9935a", 4),
        };
        var role = new Role(rowing) { Dress = new([Garment.Robe], [Garment.Tunic], [Hat.Straw]) };
        pond.Stand(0, 0, 2, 96, 0, pen => pen.Moved(0, 0, 1, 0, toLeft, () =>
            {
                pen.Line("M-66 -14 Q-86 8 -44 22 Q6 36 56 20 M-84 -4 Q-92 24 -40 34 M66 -18 Q90 2 74 16", SKColors.White.Fade(.85f), 2.8f);
                pen.Oval(0, -20, 50, 20, "#7a5038", 2.2f, 0);
                pen.Offer(Holder.Basket, -24, -13, .62f, isSpare: true);
                pen.Occupied(() => pen.Moved(8, -6, () => Cast.Draw(pen, new Dice(rower), role)));
                pen.Shape("M-50 -20 Q-48 4 -38 11 Q0 26 38 11 Q48 4 50 -20 Q44 1 0 1 Q-44 1 -50 -20 Z", "#c08a52", 2.3f, 6);
                pen.Line("M-47 -8 Q0 22 47 -8 M-42 4 Q0 28 42 4", "#7fa04a", 3.2f);
            }));
    }

    /// <summary>He gathers the petals before they sink. The trees are faster.</summary>
    public static void PetalRaft(Tableau pond)
    {
        int ferryman = pond.Dice.Seed();
        var poling = new Role(
            new Pose(Point(20, 10), Point(24, -6))
            {
                Turned = Turned.Side,
                Lean = 8,
                NearFoot = Point(-12, 0),
                FarFoot = Point(9, 0),
                Holds = (pen, grip) => pen.Rod($"M{grip.Far.X - 5} {grip.Far.Y - 40} L{grip.Near.X + 12} 84", "#a9b45a", 4),
            }
        )
        {
            Dress = new([Garment.Tunic], [Garment.Tunic], [Hat.Straw]),
        };
        pond.Stand(0, 0, 2.1f, 108, 0, pen =>
        {
            pen.Line("M-100 -4 Q-116 4 -104 14 M-92 16 Q0 38 92 14", SKColors.White.Fade(.85f), 2.8f);
            for (int i = 0; i < 5; i++)
                pen.Rod($"M{-80 - i * 3} {-18 + i * 7} H{84 - i * 3}", i % 2 == 0 ? "#b9c46a" : "#a3b056", 7);
            pen.Line("M-58 -20 L-68 14 M62 -20 L52 14", "#7a5a3a", 3.4f);
            pen.Occupied(() => pen.Moved(-4, -8, () => Cast.Draw(pen, new Dice(ferryman), poling)));
            foreach (float aside in new[] { -54f, 56f })
                pen.Moved(aside, 5, () => Petals(pen));
        });
    }

    static void Petals(Pen pen)
    {
        for (int i = 0; i < 7; i++)
            pen.Oval(-15 + i * 5, -21 - i % 3 * 4, 6, 4.6f, i % 3 == 1 ? "#fff2f6" : "#fbb4ca", 1.4f, 0);
        Basket(pen);
    }

    /// <summary>What is in it already is drawn before.</summary>
    static void Basket(Pen pen)
    {
        pen.Offer(Holder.Basket, 0, -15, .62f, isSpare: true);
        pen.Shape("M-23 -22 Q0 -13 23 -22 L18 0 Q0 7 -18 0 Z", "#d9a860", 2.1f, 5);
        pen.Line("M-21 -12 Q0 -4 21 -12", "#a8743e", 1.8f);
    }

    /// <summary>A cart full of spring. It is sold by the bunch.</summary>
    public static void FlowerCart(Tableau lawn)
    {
        lawn.Person(-96, -6, Act.Flowers);
        lawn.Stand(0, 0, 1.4f, 92, .5f, pen =>
        {
            pen.Rod("M50 -28 L88 -36", "#a8734a", 5);
            pen.Shape("M-60 -38 L-48 -50 H56 L62 -38 Z", "#7a5038", 2, 0);
            for (int i = 0; i < 3; i++)
            {
                float x = -14 + i * 14;
                pen.Line($"M{x} -36 L{x - 2} -{60 + i % 2 * 8}", "#5f9f4a", 3);
                pen.Oval(x - 2, -64 - i % 2 * 8, 8, 7.4f, i switch { 0 => "#f9cc42", 1 => "#f0707a", _ => "#bd8fe0" }, 1.8f, 2);
                pen.Oval(x - 2, -64 - i % 2 * 8, 2.6f, 2.4f, "#fff6e6", 0, 0);
            }
            pen.Offer(Holder.Basket, -39, -33, .62f, isSpare: true);
            pen.Offer(Holder.Basket, 41, -33, .62f, isSpare: true);
            pen.Shape("M-62 -40 h4 H58 h4 v4 V-16 v4 h-4 H-58 h-4 v-4 V-36 Z", "#4fa088", 2.2f, 5);
            pen.Line("M-56 -26 H56", "#fff0d0", 2.6f);
            pen.Oval(-20, -4, 17, 17, "#8a5a3c", 2.4f, 0);
            pen.Oval(-20, -4, 11, 11, "#e8c98a", 1.6f, 0);
            pen.Line("M-31 -4 H-9 M-20 -15 V7", "#8a5a3c", 3);
        });
    }

    /// <summary>It was an ordinary radish in March.</summary>
    public static void GreatRadish(Tableau bed)
    {
        bed.Person(-42, 2, Act.Pull, size: .7f);
        bed.Stand(-62, 46, 1.1f, 34, .24f, Vegetables);
        bed.Stand(12, 0, 1.3f, 50, .2f, pen =>
        {
            pen.Limb("#6fae4c", 7, Point(-2, -56), Point(-26, -68), Point(-42, -41));
            pen.Limb("#7fb45a", 7, Point(2, -56), Point(4, -74), Point(16, -80));
            pen.Limb("#6fae4c", 7, Point(4, -56), Point(18, -66), Point(30, -62));
            // One leaf more would not be noticed.
            pen.OfferAmong(new(4, -50), .66f);
            pen.Shape("M-21 0 Q-27 -44 -13 -56 Q2 -64 17 -56 Q30 -44 23 0 Z", "#fffaf0", 2.2f, 7);
            pen.Line("M-17 -32 h9 M9 -22 h9 M-15 -14 h7", "#d8cfc4", 2);
            pen.Shape("M-34 4 Q-30 -10 -14 -7 Q0 -13 16 -7 Q32 -10 36 4 Q0 13 -34 4 Z", "#a8764e", 2, 3);
        });
    }

    /// <summary>The softest bed of the garden is swept up every evening.</summary>
    public static void PetalBarrow(Tableau lawn) =>
        lawn.Stand(0, 0, 1.4f, 76, .4f, pen =>
        {
            pen.Rod("M30 -26 L70 -34", "#a8734a", 5);
            pen.Line("M34 -20 L40 4", "#7a5038", 5);
            pen.Shape("M-46 -34 Q-34 -46 -2 -51 Q30 -46 42 -34 Q0 -18 -46 -34 Z", "#f7a6c0", 1.6f, 0);
            for (int i = 0; i < 15; i++)
                pen.Oval(-36 + i * 5, -36 - Turn.Sin(i * .224f) * 12 - i % 3 * 3, 7, 5, i % 4 == 1 ? "#fff2f6" : "#fbb4ca", 1.4f, 0);
            pen.Offer(Holder.Basket, -4, -29, .64f, isSpare: true);
            pen.Shape("M-48 -36 Q0 -26 46 -36 L32 -8 Q0 0 -30 -8 Z", "#4f8fc0", 2.2f, 6);
            pen.Oval(-30, -2, 13, 13, "#5a5064", 2.2f, 0);
            pen.Oval(-30, -2, 5, 5, "#d9dde6", 1.4f, 0);
        });

    /// <summary>Both have come to help, each of them from his own side.</summary>
    public static void RiceBoat(Tableau field)
    {
        foreach (int side in new[] { -1, 1 })
        {
            var puller = field.Person(side * 112, 4, Act.Pull, left: side > 0);
            Fields.Wade(puller);
        }
        Fields.Wade(field.Person(-525, -85, Act.Basket));
        field.Stand(0, 0, 1.6f, 100, 0, pen =>
        {
            pen.Line("M-92 -46 L-70 -21 M92 -46 L70 -21", "#f2e0b4", 2.8f);
            pen.Shape("M-78 -22 L-58 -32 H58 L78 -22 L58 -10 H-58 Z", "#8a5a3c", 2.1f, 0);
            pen.Offer(Holder.Basket, -41, -14, .62f, isSpare: true);
            pen.Offer(Holder.Basket, 41, -14, .62f, isSpare: true);
            for (int i = -2; i <= 2; i++)
                pen.Line($"M{i * 4} -14 q{i * 3 - 2} -14 {i * 4} -26 M{i * 4 + 2} -14 q{i * 2} -10 {i * 5 + 1} -19", "#6fae4c", 2.8f);
            pen.Shape("M-78 -22 L-58 -12 H58 L78 -22 L66 4 H-66 Z", Planks, 2.3f, 5);
            pen.Line("M-67 -7 H67", "#8a5a34", 1.8f);
            pen.Line("M-74 8 Q0 22 74 8", SKColors.White, 2.6f);
        });
    }

    /// <summary>Two baskets, one pole, and a customer who has not paid yet.</summary>
    public static void PoleSeller(Tableau lawn)
    {
        var pose = new Pose(Point(-14, 20), Point(27, 3))
        {
            NearFoot = Point(-10, -2),
            FarFoot = Point(9, 0),
            Mood = Mood.Happy,
        };
        var seller = new Role(pose)
        {
            Dress = new([Garment.Tunic], [Garment.Tunic], [Hat.Straw]),
            Behind = (pen, _) =>
            {
                pen.Line("M-60 -60 L-74 -22 M-60 -60 L-46 -22 M60 -60 L46 -22 M60 -60 L74 -22", pen.Theme.Ink, 1.8f);
                pen.Rod("M-66 -58 Q0 -76 66 -58", "#d9b060", 5);
                foreach (int side in new[] { -1, 1 })
                    pen.Moved(side * 60, -2, () => Vegetables(pen));
            },
        };
        var at = lawn.At(0, 0);
        Cast.Add(lawn.Stage, at.X, at.Y, 0, lawn.Dice, seller, halfWidth: 96);
    }

    static void Vegetables(Pen pen)
    {
        for (int i = 0; i < 4; i++)
            pen.Shape($"M{-15 + i * 8} -18 l4 -13 l5 13 Z", i % 2 == 0 ? "#f0803c" : "#fffaf0", 1.6f, 1);
        Basket(pen);
    }

    /// <summary>Three boxes for the stalls. One of them has eaten what was in it, and has ears.</summary>
    public static void Supplies(Tableau lawn)
    {
        Crate(lawn, -52, -16, "#4f8fc0", null);
        Crate(lawn, 46, -30, "#e0903a", null);
        Crate(lawn, 2, 22, "#4fa088", RaccoonDog);
    }

    static void Crate(Tableau lawn, float aside, float below, string label, Action<Pen>? guest) =>
        lawn.Stand(aside, below, 1.4f, 52, .34f, pen =>
        {
            pen.Shape("M-38 -34 L0 -58 L38 -34 L0 -10 Z", "#6a4638", 2, 0);
            if (guest == null)
                pen.Offer(Holder.Basket, 0, -22, .68f, isSpare: true);
            else
                guest(pen);
            pen.Shape("M-38 -34 L0 -10 V18 L-38 -6 Z", "#e0b070", 2.1f, 0);
            pen.Shape("M38 -34 L0 -10 V18 L38 -6 Z", "#b98450", 2.1f, 0);
            pen.Line("M-36 -20 L-2 2 M36 -20 L2 2", "#8a5a3c", 1.8f);
            pen.Shape("M-28 -23 L-12 -13 V-1 L-28 -11 Z", label, 1.5f, 0);
        });

    static void RaccoonDog(Pen pen)
    {
        Tone fur = Hex("#a88a6c"),
            mask = Hex("#54424a");
        pen.Shape("M-20 -18 Q-24 -46 0 -48 Q24 -46 20 -18 Q0 -4 -20 -18 Z", fur, 2.1f, 4);
        pen.Shape("M-22 -54 Q-26 -74 -12 -68 Q0 -72 12 -68 Q26 -74 22 -54 Q18 -34 0 -33 Q-18 -34 -22 -54 Z", fur, 2.1f, 4);
        pen.Shape("M-20 -54 Q-12 -62 -3 -54 Q-6 -42 -15 -44 Z", mask, 0, 0);
        pen.Shape("M20 -54 Q12 -62 3 -54 Q6 -42 15 -44 Z", mask, 0, 0);
        foreach (float eye in new[] { -9f, 9f })
        {
            pen.Oval(eye, -52, 3.4f, 3.6f, SKColors.White, 0, 0);
            pen.Flat(Ellipse(eye + .8f, -52, 1.8f, 2.2f), pen.Theme.Ink);
        }
        pen.Oval(0, -44, 3.4f, 2.6f, "#3a3038", 0, 0);
        pen.Line("M-5 -39 Q0 -36 5 -39", pen.Theme.Ink, 1.7f);
        // The leaf on its head helps when it wants to look like something else.
        pen.Shape("M-13 -70 Q-2 -84 14 -74 Q4 -64 -13 -70 Z", "#7fb45a", 1.8f, 2);
    }

    /// <summary>Lunch for the whole class. Whoever cannot lift the chopsticks must wait for the second sitting.</summary>
    public static void LunchBox(Tableau lawn)
    {
        const float wide = 1.5f,
            deep = 1,
            high = .4f,
            cell = .5f;
        var middle = lawn.At(0, 0);
        float x0 = middle.X - wide / 2,
            y0 = middle.Y - deep / 2;
        lawn.Stage.CastBox(x0, y0, x0 + wide, y0 + deep, high);
        lawn.Stage.Add(x0, y0, 0, x0 + wide, y0 + deep, 1.6f, margin: 20, pen =>
        {
            pen.Box(x0, y0, 0, x0 + wide, y0 + deep, high, "#3f3446", 2.3f, Hex("#c8434a"));
            for (int i = 0; i < 6; i++)
            {
                float x = x0 + i % 3 * cell,
                    y = y0 + i / 3 * cell;
                pen.OnFloor(x, y, high, () => pen.Rect(3, 3, 24, 24, "#8f2f3c", 1, 1.6f, 0));
                var at = pen.At(x + cell / 2, y + cell / 2, high);
                pen.Moved(at.X, at.Y, () => Course(pen, i));
            }
        });
        lawn.Person(-84, 8, Act.Crouch, size: .78f);
        lawn.Person(70, -36, Act.Point, left: true, size: .72f);
    }

    static void Course(Pen pen, int number)
    {
        switch (number)
        {
            case 0:
                pen.Oval(0, -2, 20, 12, "#fffaf0", 1.8f, 3);
                pen.Oval(0, -7, 5, 4, "#d8434a", 1.5f, 1);
                break;
            case 1:
                foreach (float aside in new[] { -10f, 2f })
                    pen.Rect(aside, -10, 12, 12, "#f6cf52", 3, 1.7f, 3);
                break;
            case 5:
                foreach (float aside in new[] { -10f, 0, 10f })
                    pen.Oval(aside, -5, 7, 7, "#6fae4c", 1.6f, 2);
                break;
            case 4:
                foreach (float aside in new[] { -8f, 8f })
                {
                    pen.Oval(aside, -6, 7.5f, 7, "#f2895a", 1.7f, 2);
                    pen.Line($"M{aside - 3} -8 v1 M{aside + 3} -8 v1", pen.Theme.Ink, 2);
                }
                break;
            default:
                pen.Offer(Holder.Basket, 0, 4, .66f, isSpare: true);
                break;
        }
    }

    /// <summary>The gardener has dug for an hour. His guest has only been here for ten minutes.</summary>
    public static void BambooShoots(Tableau grove)
    {
        grove.Stand(0, 0, 1.4f, 46, .34f, Panda);
        foreach (var (aside, below) in new[] { (56f, 14f), (122f, 54f) })
            grove.Stand(aside, below, 1.2f, 34, .24f, pen =>
            {
                // Two of one height would be the ears of a cat.
                foreach (var (shoot, tip) in new[] { (-1f, -55f), (11f, -44f), (-12f, -38f), (3f, -33f) })
                {
                    pen.Shape($"M{shoot - 8} -14 Q{shoot - 8} {tip + 14} {shoot} {tip} Q{shoot + 8} {tip + 14} {shoot + 8} -14 Z", "#a8794c", 1.8f, 3);
                    pen.Line($"M{shoot - 6} {tip + 17} L{shoot + 1} {tip + 9} L{shoot + 6} {tip + 18}", "#6f4a30", 1.6f);
                    pen.Line($"M{shoot} {tip + 1} l-2 -5 M{shoot} {tip + 1} l3 -4", "#7fa04a", 2.4f);
                }
                Basket(pen);
            });
    }

    static void Panda(Pen pen)
    {
        Tone white = Hex("#fdf8f0"),
            black = Hex("#4a4450");
        pen.Shape("M-27 0 Q-34 -44 0 -48 Q34 -44 27 0 Q0 12 -27 0 Z", white, 2.2f, 6);
        pen.Oval(-20, 2, 12, 9, black, 2, 2);
        pen.Oval(20, 2, 12, 9, black, 2, 2);
        foreach (int side in new[] { -1, 1 })
            pen.Oval(side * 20, -80, 8, 8, black, 1.9f, 2);
        pen.Oval(0, -62, 27, 23, white, 2.2f, 5);
        pen.Oval(-10, -62, 7, 8, black, 0, 0);
        pen.Oval(10, -62, 7, 8, black, 0, 0);
        foreach (float eye in new[] { -9f, 9f })
            pen.Flat(Ellipse(eye, -63, 2.2f, 2.6f), SKColors.White);
        pen.Oval(0, -53, 4, 3, black, 0, 0);
        // A shoot in both paws, and sometimes what can be cooked of it.
        pen.Shape("M-6 -22 Q-5 -44 2 -49 Q9 -40 9 -22 Z", "#c99a62", 1.8f, 3);
        pen.Limb(black, 11, Point(-25, -36), Point(-24, -20), Point(-4, -24));
        pen.Limb(black, 11, Point(25, -36), Point(25, -18), Point(6, -18));
        pen.OfferAmong(new(1, -7), .62f);
        pen.Oval(-22, -20, 7, 6.5f, black, 2, 2);
        pen.Oval(23, -18, 7, 6.5f, black, 2, 2);
    }

    /// <summary>The stone fox has never said no to anything.</summary>
    public static void Offerings(Tableau lawn)
    {
        lawn.Person(0, 0, Act.Box);
        lawn.Person(106, -12, Act.Basket, left: true);
    }
}
