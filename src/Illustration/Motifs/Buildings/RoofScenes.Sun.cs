namespace Roamly.Illustration;

/// <summary>Stories of single places where it never snows: the oasis, the fiesta, the city of spices and the beach.</summary>
static partial class RoofScenes
{
    /// <summary>A flying carpet needs its walk twice a day.</summary>
    static void CarpetOnLead(Stage stage, float x, float y, float z, Dice dice)
    {
        var cloth = dice.Pick(Hues("#b8434f #3f6f9a #7a4f9a"));
        OnFloor(stage, x - .25f, y + .1f, z, 1.3f, .9f, pen => pen.Flat(Rounded(0, 0, 78, 54, 8), pen.Theme.ShadowColour.Fade(.3f)));
        Person(stage, x + .95f, y - .75f, z, dice, Act.Pull, true);
        stage.Add(x - 1.05f, y - .4f, z + .75f, x + .25f, y + .5f, z + .85f, margin: 90, pen =>
        {
            SKPoint collar = pen.At(x + .2f, y - .36f, z + .8f),
                hand = pen.At(x + .95f, y - .75f, z + .8f);
            pen.OnFloor(x - 1.05f, y - .4f, z + .8f, () =>
            {
                for (int i = 0; i < 9; i++)
                    pen.Line($"M-7 {3 + i * 6} H0 M78 {3 + i * 6} H85", "#f2c14a", 3);
                pen.Shape("M0 0 Q20 7 39 0 Q58 -7 78 0 V54 Q58 47 39 54 Q20 61 0 54 Z", cloth, 2.3f, 5);
                pen.Shape("M10 9 H68 V45 H10 Z", pen.Lighter(cloth, .5f), 1.6f, 0);
                pen.Shape("M39 12 L60 27 L39 42 L18 27 Z", "#f2c14a", 1.6f, 0);
                pen.Oval(39, 27, 7, 7, cloth, 1.4f, 0);
            });
            pen.Stroke(Trace($"M{collar.X} {collar.Y} Q{(collar.X + hand.X) / 2} {hand.Y + 22} {hand.X - 9} {hand.Y + 6}"), "#5a3a34", 3.4f);
        });
    }

    /// <summary>She only wanted soup. He says that it lacks salt.</summary>
    static void SoupGenie(Stage stage, float x, float y, float z, Dice dice)
    {
        Person(stage, x - .75f, y + .35f, z, dice, Act.Cheer, false);
        stage.Stand(x + .05f, y, z, .3f, 2.6f, halfWidth: 60, shadow: .24f, pen =>
        {
            const string blue = "#5fb0dc";
            pen.Shape("M-2 -34 Q-26 -46 -10 -62 Q-30 -72 -26 -102 Q0 -114 26 -102 Q30 -76 10 -62 Q-4 -50 12 -34 Z", blue, 2.2f, 7);
            pen.Limb(blue, 8, Point(-24, -98), Point(-40, -84), Point(-28, -76));
            pen.Limb(blue, 8, Point(24, -98), Point(42, -104), Point(38, -124));
            pen.Rod("M38 -118 L30 -138", "#c08a52", 3);
            pen.Oval(29, -142, 7, 5, "#c08a52", 1.7f, 2);
            pen.Oval(0, -120, 16, 16, blue, 2.1f, 4);
            pen.Shape("M-19 -126 Q-20 -148 0 -148 Q20 -148 19 -126 Q0 -134 -19 -126 Z", "#fff2dc", 2, 4);
            pen.Oval(0, -138, 5, 5, "#e2574f", 1.5f, 0);
            pen.Line("M-8 -119 q3 -3 6 0 M3 -119 q3 -3 6 0 M-4 -110 q5 -4 9 1", pen.Theme.Ink, 2);
            pen.Shape("M-24 -38 Q-32 -2 0 0 Q32 -2 24 -38 Z", "#4a4658", 2.2f, 7);
            pen.Oval(0, -38, 25, 8, "#f0a84a", 2, 0);
            pen.Shape("M-4 -42 Q-16 -54 0 -60 Q14 -52 8 -40 Z", blue, 0, 0);
            pen.Shape("M-20 6 Q-12 -8 -8 2 Q-2 -12 4 2 Q12 -8 18 6 Z", "#ff8a3a", 1.7f, 0);
        });
        Person(stage, x + .75f, y + .15f, z, dice, Act.LookUp, true, .74f);
    }

    /// <summary>At noon nobody here needs a stove for the eggs.</summary>
    static void HotFloor(Stage stage, float x, float y, float z, Dice dice)
    {
        OnFloor(stage, x, y, z, 1.9f, 1.9f, pen =>
        {
            foreach (var (dx, dy) in new[] { (54f, 16f), (82f, 34f), (30f, 62f), (62f, 58f), (112f, 66f), (52f, 92f), (18f, 96f) })
            {
                pen.Fill(Blob(new Dice((long)dx), dx, dy, 14, 13, 7), "#fffdf4", 1.9f, 2);
                pen.Oval(dx + 1, dy, 5.6f, 5.6f, "#ffb52e", 1.5f, 2);
            }
        });
        var cook = new Role(new Pose(Point(-10, 22), Point(24, 18)) { Lean = 8, Nod = 6 })
        {
            Before = (pen, _) =>
            {
                pen.Rod("M32 -54 L46 -20", "#5f667e", 3.4f);
                pen.Shape("M40 -22 L54 -24 L58 -8 L44 -5 Z", "#8f9ab0", 1.8f, 2);
                pen.OfferAmong(new(-44, -6), .6f);
                // The box of the eggs.
                foreach (float egg in new[] { -56f, -45f, -34f })
                    pen.Oval(egg, -10, 5, 6, "#fff4e0", 1.6f, 1);
                pen.Shape("M-64 -9 H-26 L-30 3 H-60 Z", "#a8b8b0", 1.9f, 3);
                pen.Line("M-51 -8 V2 M-39 -8 V2", "#6f8078", 1.8f);
            },
            Dress = stage.Theme.Wardrobe with { Hats = [Hat.Chef], WomensHats = null },
        };
        Player(stage, x - .55f, y - .3f, z, dice, cook, height: 2.3f);
        Person(stage, x + .7f, y - .55f, z, dice, Act.Tray, true);
        Person(stage, x + .75f, y + .55f, z, dice, Act.Eat, true, .72f);
    }

    /// <summary>He practises with the laundry first.</summary>
    static void DancingLaundry(Stage stage, float x, float y, float z, Dice dice)
    {
        SKColor shirt = dice.Pick(stage.Theme.Cloth),
            trousers = Hex("#4f7fb0");
        var piper = new Role(new Pose(Point(14, 2), Point(18, -2)) { Nod = 2 })
        {
            Before = (pen, _) =>
            {
                pen.Rod("M12 -80 L42 -66", "#c08a52", 4);
                pen.Oval(43, -65, 6, 5, "#e0b070", 1.7f, 2);
            },
        };
        Player(stage, x - .7f, y + .4f, z, dice, piper);
        stage.Stand(x + .2f, y - .2f, z, .28f, 2.7f, halfWidth: 62, shadow: .24f, pen =>
        {
            // The clothesline rises like a snake, with all that is pegged to it.
            const string line = "M2 -18 Q-14 -40 0 -62 Q12 -88 -2 -112 Q-14 -136 4 -150 Q20 -164 24 -148";
            pen.Line(line, pen.Theme.Ink, 6.4f);
            pen.Line(line, "#fff3d6", 3.4f);
            pen.Shape("M-16 -60 Q-22 -38 -12 -22 L-2 -24 Q-6 -42 0 -50 Q8 -38 2 -20 L13 -20 Q22 -40 14 -62 Z", trousers, 2, 5);
            pen.Shape("M-17 -112 L-42 -128 L-48 -114 L-22 -96 L-20 -66 Q0 -60 18 -66 L18 -96 L42 -104 L38 -119 L14 -112 Q0 -104 -17 -112 Z", shirt, 2.1f, 6);
            pen.Line("M-1 -106 V-68", pen.Darker(shirt), 2);
            pen.Shape("M-10 -138 Q-2 -152 10 -144 L16 -126 L28 -122 Q26 -112 10 -116 Z", "#fffaf0", 1.9f, 3);
            pen.Line("M-7 -138 L10 -141", "#e2574f", 3.4f);
            pen.Line("M-12 -66 V-55 M12 -66 V-55 M-12 -117 V-105 M10 -117 V-105 M2 -151 V-139", pen.Theme.Ink, 5.4f);
            pen.Line("M-12 -66 V-55 M12 -66 V-55 M-12 -117 V-105 M10 -117 V-105 M2 -151 V-139", "#f2b53e", 2.6f);
            pen.Shape("M-31 -28 Q0 -16 31 -28 L24 3 Q0 9 -24 3 Z", "#d9a860", 2.2f, 6);
            pen.Line("M-29 -17 Q0 -6 29 -17 M-26 -6 Q0 4 26 -6", "#a87a3a", 2);
        });
        Person(stage, x + .95f, y - .5f, z, dice, Act.Dance, true, .74f);
        // Beside his head, where no window and no stall is behind them.
        Notes(stage, x - 1, y + .85f, z);
    }

    /// <summary>The moon is full, but only of sweets.</summary>
    static void PaperMoon(Stage stage, float x, float y, float z, Dice dice)
    {
        stage.Stand(x + .35f, y - .45f, z, .1f, 3.2f, halfWidth: 74, shadow: 0, pen =>
        {
            pen.Rod("M40 2 V-168 H-6", "#a8734a", 5);
            pen.Line("M-6 -168 V-146", pen.Theme.Ink, 2.2f);
            const string moon = "M8 -148 Q-46 -142 -44 -104 Q-40 -66 10 -68 Q-16 -82 -14 -108 Q-12 -134 8 -148 Z";
            // Tassels hang from both tips.
            pen.Line("M-5 -143 L15 -132 M-8 -74 L0 -52", "#28a8a0", 3.4f);
            pen.Line("M-5 -143 L9 -127 M-8 -74 L8 -53", "#f2b53a", 3.4f);
            pen.Line("M-5 -143 L18 -140 M-8 -74 L15 -58", "#f26a8a", 3.4f);
            pen.Shape(moon, "#b4d4f4", 2.3f, 7);
            pen.Inside(Trace(moon), () =>
                pen.Line("M-30 -132 L-14 -124 M-40 -112 L-16 -110 M-38 -92 L-14 -96 M-22 -76 L-10 -82", "#f26a8a", 5)
            );
            pen.Flat(Ellipse(-24, -114, 2.4f, 3), pen.Theme.Ink);
            pen.Line("M-18 -98 q-5 5 -10 0", pen.Theme.Ink, 2.2f);
        });
        var blindfolded = new Role(new Pose(Point(14, -18), Point(20, -22)) { Turned = Turned.Side, Lean = 5 })
        {
            Size = .8f,
            Before = (pen, _) =>
            {
                pen.Rod("M26 -94 L54 -124", "#c08a52", 5);
                pen.Shape("M-12 -94 L18 -96 V-86 L-12 -84 Z M-12 -90 L-25 -96 L-22 -82 Z", "#e2574f", 1.7f, 0);
            },
        };
        Player(stage, x - .1f, y + .1f, z, dice, blindfolded, height: 2.4f);
        Person(stage, x - .85f, y + .25f, z, dice, Act.LookUp, false);
        Person(stage, x + .85f, y + .1f, z, dice, Act.LookUp, true, .72f);
    }

    /// <summary>He wears his whole garden, and the bees have noticed.</summary>
    static void FlowerHat(Stage stage, float x, float y, float z, Dice dice)
    {
        int seed = dice.Seed();
        var proud = new Role(new Pose(Point(-16, 12), Point(17, 12)) { Turned = Turned.Front })
        {
            Woman = false,
            Before = (pen, _) =>
            {
                var grain = new Dice(seed);
                pen.Shape("M-52 -106 Q0 -84 52 -106 Q40 -90 0 -89 Q-40 -90 -52 -106 Z", "#e8b85a", 2.1f, 3);
                for (int i = 0; i < 12; i++)
                    pen.Oval(i * 7.6f - 42, -106 - i * 5 % 9, 8, 8, "#58a050", 1.6f, 2);
                for (int i = 0; i < 15; i++)
                {
                    float at = i * 6 - 42,
                        high = -112 - i * 11 % 19;
                    pen.Oval(at, high, 6.4f, 6.2f, grain.Pick(Hues("#f26a8a #ffcf3a #ffffff #b07ae0 #ff8a4a")), 1.5f, 1);
                    pen.Flat(Ellipse(at, high, 2, 2), "#c8692a");
                }
            },
        };
        Player(stage, x - .1f, y + .1f, z, dice, proud, height: 2.4f);
        stage.Stand(x - .1f, y + .12f, z, .05f, 2.9f, halfWidth: 78, shadow: 0, pen =>
        {
            var grain = new Dice(seed + 1);
            for (int i = 0; i < 12; i++)
            {
                float at = (i % 2 == 0 ? -1 : 1) * grain.Between(34, 70),
                    high = grain.Between(-164, -74);
                Bee(pen, at, high);
            }
        });
        Person(stage, x + .85f, y - .35f, z, dice, Act.Cheer, true);
        Shrubs.Pot(stage, x + .6f, y + .7f, z, dice, 1.1f);
    }

    /// <summary>The terror of the ring sings his son to sleep. It runs in the family.</summary>
    static void GentleWrestler(Stage stage, float x, float y, float z, Dice dice)
    {
        var (mask, trim) = dice.Pick(("#d9434a", "#ffd23a"), ("#3f6fc8", "#ffffff"), ("#7a4fb0", "#7ee0c0"));
        static void Mask(Pen pen, float x, float y, float size, string colour, string trim) => pen.Moved(x, y, size, 0, false, () =>
            {
                pen.Oval(0, 0, 17, 17, colour, 2.1f, 4);
                pen.Shape("M-13 -4 Q-6 -10 -2 0 Q-8 5 -13 -4 Z M13 -4 Q6 -10 2 0 Q8 5 13 -4 Z", trim, 1.4f, 0);
                pen.Flat(Ellipse(-7, -2, 2, 2.4f), pen.Theme.Ink);
                pen.Flat(Ellipse(7, -2, 2, 2.4f), pen.Theme.Ink);
                pen.Oval(0, 9, 5, 2.8f, trim, 1.4f, 0);
                pen.Line("M0 -16 V-5", trim, 3);
            });
        var father = new Role(new Pose(Point(-16, 20), Point(20, 18)) { Turned = Turned.Front })
        {
            Woman = false,
            Bathing = true,
            Size = 1.1f,
            Behind = (pen, _) => pen.Shape("M-15 -70 Q-34 -36 -30 -10 Q0 -2 30 -10 Q34 -36 15 -70 Z", trim, 2, 5),
            Before = (pen, _) => Mask(pen, 0, -88, 1, mask, trim),
        };
        Player(stage, x - .45f, y + .1f, z, dice, father, height: 2.3f);
        stage.Stand(x + .4f, y - .05f, z, .3f, 1, halfWidth: 48, shadow: .24f, pen =>
        {
            pen.Line("M-34 -2 Q0 12 34 -2", "#8a5a34", 5);
            Mask(pen, -16, -37, .72f, mask, trim);
            pen.Shape("M-6 -34 Q10 -46 30 -32 L28 -20 H-8 Z", "#fff6e0", 1.9f, 3);
            pen.Shape("M-37 -32 Q0 -22 37 -32 Q34 -2 22 0 H-22 Q-34 -2 -37 -32 Z", "#c08a52", 2.2f, 6);
            pen.Shape("M0 -8 Q-9 -15 -4 -19 Q0 -20 0 -16 Q0 -20 4 -19 Q9 -15 0 -8 Z", trim, 1.4f, 0);
        });
        Notes(stage, x - .2f, y, z);
    }

    /// <summary>It was a long way. For the donkey, too.</summary>
    static void DonkeyHammock(Stage stage, float x, float y, float z, Dice dice)
    {
        var stripe = dice.Pick(Hues("#e8604a #28a8a0 #7a5fc0"));
        stage.Stand(x - .05f, y, z, .4f, 1.7f, halfWidth: 94, shadow: .3f, pen =>
        {
            const string coat = "#a8988f";
            pen.Rod("M-78 4 V-86 M78 4 V-86", "#8a5f42", 6);
            pen.Line("M-78 -78 L-56 -56 M78 -78 L56 -56", "#f2e2b8", 3);
            pen.Rod("M26 -44 L48 -74 M34 -42 L62 -66", coat, 8);
            pen.Oval(49, -76, 6, 5, "#4f4450", 1.6f, 0);
            pen.Oval(63, -68, 6, 5, "#4f4450", 1.6f, 0);
            pen.Oval(6, -36, 36, 15, coat, 2.2f, 6);
            pen.Shape("M-46 -90 Q-56 -114 -47 -118 Q-37 -112 -35 -92 Z M-28 -92 Q-32 -116 -23 -119 Q-14 -112 -17 -90 Z", coat, 2, 3);
            pen.Shape("M-66 -66 Q-68 -82 -50 -87 Q-34 -98 -20 -86 Q-12 -66 -4 -42 Q-26 -34 -38 -56 Q-50 -58 -62 -58 Z", coat, 2.1f, 4);
            pen.Oval(-59, -71, 11, 9.5f, "#f2e8dc", 1.9f, 2);
            pen.Flat(Ellipse(-64, -75, 1.6f, 2), pen.Theme.Ink);
            pen.Line("M-66 -67 q5 4 11 -1 M-45 -79 q4 4 8 0", pen.Theme.Ink, 2);
            pen.Shape("M-54 -88 Q-34 -82 -10 -91 Q-15 -97 -21 -97 Q-24 -108 -35 -106 Q-42 -104 -41 -95 Q-50 -95 -54 -88 Z", "#e8b85a", 2, 3);
            var cloth = Trace("M-72 -66 Q-24 -30 0 -30 Q30 -30 72 -66 Q48 2 0 4 Q-48 2 -72 -66 Z");
            pen.Fill(cloth, "#fff2dc", 0, 6);
            pen.Inside(cloth, () => pen.Line("M-70 -44 Q0 4 70 -44 M-70 -26 Q0 20 70 -26", stripe, 7));
            pen.Stroke(cloth, pen.InkFor(Hex("#fff2dc")), 2.2f);
        });
        var fan = new Role(new Pose(Point(-10, 20), Point(23, -8)) { Nod = 4 })
        {
            Before = (pen, _) =>
            {
                pen.Shape("M30 -78 Q24 -108 46 -112 Q66 -106 58 -84 Q46 -74 30 -78 Z", "#58a050", 2, 5);
                // The veins of a leaf: it looked like a balloon.
                pen.Line("M33 -80 L48 -108 M38 -88 L32 -96 M38 -88 L53 -85 M43 -98 L37 -106 M43 -98 L56 -96", "#3a7438", 2);
            },
        };
        Player(stage, x - .5f, y - .45f, z, dice, fan, toLeft: true);
    }

    static readonly Pose Pedalling = new(Point(26, 14), Point(29, 11))
    {
        Hip = 23,
        Lean = 5,
        NearFoot = new(27, 10),
        FarFoot = new(22, -9),
        Act = Act.Sit,
    };

    /// <summary>He pedals, and she has the wind.</summary>
    static void PedalFan(Stage stage, float x, float y, float z, Dice dice)
    {
        int rider = dice.Seed();
        stage
            .Stand(x - .45f, y + .25f, z, .3f, 2, halfWidth: 60, shadow: .26f, pen =>
            {
                // A belt runs from the wheel to the fan, and the feet are on the pedals.
                pen.Line("M24 -34 L54 -58 M47 -7 L61 -33", "#4a3a48", 2.8f);
                pen.Rod("M-26 3 H50 M-14 3 L-10 -36 M-10 -30 L12 -16 L34 -19 M34 -19 L26 -58", "#e2574f", 4.4f);
                pen.Oval(34, -19, 18, 18, "#4a3a48", 2, 0);
                pen.Oval(34, -19, 13, 13, "#dfe4ee", 1.6f, 0);
                pen.Line("M34 -32 V-6 M21 -19 H47 M25 -28 L43 -10 M43 -28 L25 -10", "#8f96b0", 1.8f);
                pen.Rect(-22, -42, 22, 8, "#4a3a48", 3, 1.8f, 0);
                pen.Moved(-11, -20, () => Cast.Draw(pen, new Dice(rider), new Role(Pedalling)));
                pen.Rod("M16 -60 L30 -57", "#4a3a48", 4);
            })
            .IsPerson = true;
        stage.Stand(x + .22f, y - .3f, z, .12f, 1.7f, halfWidth: 52, shadow: .16f, pen =>
        {
            pen.Rod("M0 2 V-44 M-16 4 H16", Iron, 5);
            pen.Oval(0, -66, 27, 29, "#eaf4f6", 2.2f, 0);
            for (int i = 0; i < 3; i++)
                pen.Moved(0, -66, 1, i * 120 + 15, false, () => pen.Shape("M0 0 Q-13 -12 -5 -23 Q10 -24 0 0 Z", "#4fa0c8", 1.7f, 2));
            pen.Oval(0, -66, 5, 5, "#f2c14a", 1.6f, 0);
            pen.Line("M36 -84 q12 -5 24 0 M38 -66 q12 -5 26 0 M36 -48 q12 -5 24 0", SKColors.White.Fade(.9f), 2.8f);
        });
        People.OnStool(stage, x + .85f, y - .7f, z, dice, Act.Sit, toLeft: true);
    }

    /// <summary>The cat has walked through all the colours, and then through the house.</summary>
    static void ColourfulPaws(Stage stage, float x, float y, float z, Dice dice)
    {
        var colours = Hues("#f04a8a #ffc42e #3fb0a0 #7a5fd0");
        OnFloor(stage, x, y + .2f, z, 1.9f, 1.4f, pen =>
        {
            for (int i = 0; i < 22; i++)
            {
                float at = 6 + i * 4.8f,
                    side = 44 + Turn.Sin(i * .42f) * 26 + i % 2 * 9;
                pen.Flat(Ellipse(at, side, 3.6f, 3.4f), colours[i / 2 % 4]);
                for (int toe = -1; toe < 2; toe++)
                    pen.Flat(Ellipse(at + 5, side + toe * 3.4f, 1.6f, 1.6f), colours[i / 2 % 4]);
            }
        });
        for (int i = 0; i < 4; i++)
        {
            var powder = colours[i];
            stage.Stand(x - .7f + i * .42f, y - .6f, z, .16f, .6f, halfWidth: 28, shadow: .16f, pen =>
            {
                pen.Shape("M-17 -14 Q-6 -36 0 -38 Q6 -36 17 -14 Z", powder, 1.9f, 5);
                pen.Shape("M-21 -16 Q0 -9 21 -16 Q16 3 0 3 Q-16 3 -21 -16 Z", "#c8854a", 2, 4);
            });
        }
        Animals.Cat(stage, x + .75f, y + .5f, z, dice);
        Person(stage, x - .7f, y + .55f, z, dice, Act.Cheer, false);
    }

    /// <summary>Who touches the bar has to wash up.</summary>
    static void Limbo(Stage stage, float x, float y, float z, Dice dice)
    {
        stage.Add(x - .05f, y - .6f, z, x + .05f, y + .8f, z + 1.5f, margin: 12, pen =>
        {
            foreach (float side in new[] { -.6f, .8f })
                pen.Limb("#e8604a", 5, pen.At(x, y + side, z), pen.At(x, y + side, z + 1.55f));
            pen.Limb("#ffd23a", 5, pen.At(x, y - .7f, z + 1.28f), pen.At(x, y + .9f, z + 1.28f));
        });
        var dancer = new Role(
            new Pose(Point(-24, -2), Point(18, -10))
            {
                Turned = Turned.Side,
                NearFoot = Point(12, 0),
                FarFoot = Point(24, 0),
                Lean = -32,
            }
        );
        Player(stage, x - .3f, y + .1f, z, dice, dancer);
        Person(stage, x + .75f, y + .6f, z, dice, Act.Cheer, true, .74f);
        Person(stage, x - .85f, y - .5f, z, dice, Act.Music, false);
    }

    /// <summary>Until he dares to go into the water, the ironing board will do.</summary>
    static void DrySurfer(Stage stage, float x, float y, float z, Dice dice)
    {
        OnFloor(stage, x, y + .1f, z, 1.9f, 1.3f, pen =>
        {
            pen.Fill(Rounded(0, 0, 114, 78, 8), "#5fc0d8", 2, 0);
            for (int i = 0; i < 4; i++)
                pen.Line($"M6 {14 + i * 17} q8 -8 17 0 t17 0 t17 0 t17 0 t17 0 t17 0", "#eafcff", 3);
        });
        stage.Stand(x - .1f, y + .1f, z, .35f, .7f, halfWidth: 76, shadow: 0, pen =>
        {
            pen.Rod("M-28 6 L22 -30 M26 6 L-24 -30", Iron, 4);
            pen.Shape("M-62 -36 Q-40 -46 0 -46 Q46 -46 70 -36 Q46 -27 0 -27 Q-44 -27 -62 -36 Z", "#f2866a", 2.2f, 4);
            pen.Line("M-40 -36 H48", "#fff2dc", 4);
        });
        var surfer = new Role(
            new Pose(Point(-27, -4), Point(25, -8))
            {
                Turned = Turned.Side,
                NearFoot = Point(-19, 0),
                FarFoot = Point(19, 0),
                Lean = 9,
                Feet = Feet.Bare,
            }
        );
        Player(stage, x - .08f, y + .12f, z + .62f, dice, surfer);
        var splash = new Role(new Pose(Point(14, 4), Point(23, 0)) { Lean = 6 })
        {
            Size = .8f,
            Before = (pen, _) =>
            {
                pen.Shape("M36 -78 Q58 -96 82 -88 Q70 -80 84 -72 Q60 -66 38 -66 Z", "#8fdcec", 1.7f, 0);
                pen.Moved(32, -68, 1, 62, false, () => pen.Shape("M-12 -14 H12 L9 10 H-9 Z", "#f2c14a", 2, 4));
            },
        };
        Player(stage, x + .9f, y - .55f, z, dice, splash, toLeft: true);
    }

    /// <summary>There will be no lunch before the carnival is over.</summary>
    static void KitchenSamba(Stage stage, float x, float y, float z, Dice dice)
    {
        var lids = new Role(new Pose(Point(-20, -8), Point(20, -8)) { Turned = Turned.Front })
        {
            Before = (pen, _) =>
            {
                foreach (int side in new[] { -1, 1 })
                {
                    pen.Oval(side * 30, -80, 9, 19, "#b8c4d4", 2, 4);
                    pen.Oval(side * 23, -80, 4, 4, "#4a3a48", 1.4f, 0);
                }
            },
        };
        Player(stage, x - .55f, y - .4f, z, dice, lids);
        var drummer = new Role(new Pose(Point(15, 12), Point(22, -14)) { Nod = 6, Lean = 4 })
        {
            Size = .76f,
            Before = (pen, _) =>
            {
                pen.Rod("M22 -60 L40 -42", "#c08a52", 3);
                pen.Rod("M30 -86 L46 -100", "#c08a52", 3);
            },
        };
        Player(stage, x - .5f, y + .6f, z, dice, drummer);
        string[] pots = ["#e2574f", "#4f9fc8", "#f2b53e"];
        for (int i = 0; i < 3; i++)
        {
            string pot = pots[i];
            float size = 1.1f - i * .16f;
            stage.Stand(x + .02f + i * .34f, y + .4f - i * .24f, z, .18f, .6f, halfWidth: 34, shadow: .18f, pen =>
                pen.Moved(0, 0, size, 0, false, () =>
                {
                    pen.Line("M-26 -8 H26", Iron, 5);
                    pen.Shape("M-19 -30 L-20 0 Q0 9 20 0 L19 -30 Z", pot, 2, 5);
                    pen.Oval(0, -30, 19, 7.4f, pen.Lighter(Hex(pot), .4f), 2, 0);
                })
            );
        }
        Person(stage, x + .85f, y - .6f, z, dice, Act.Dance, true);
        Notes(stage, x, y, z);
    }

    /// <summary>Nobody has ever scored against this dog.</summary>
    static void GoalDog(Stage stage, float x, float y, float z, Dice dice)
    {
        stage.Add(x - .85f, y - .8f, z, x + .85f, y - .7f, z + 1.3f, margin: 12, pen =>
        {
            pen.OnLeftWall(x - .8f, y - .75f, z + 1.2f, () =>
            {
                for (int i = 1; i < 11; i++)
                    pen.Line($"M{i * 9} 0 V72 {(i < 8 ? $"M0 {i * 9} H96" : "")}", SKColors.White.Fade(.75f), 1.7f);
                pen.Rod("M0 74 V0 H96 V74", "#fffaf0", 5);
            });
        });
        stage.Stand(x - .1f, y - .35f, z + .45f, .2f, 1, halfWidth: 62, shadow: 0, pen => pen.Moved(0, 0, 1.15f, -16, false, () =>
            {
                const string coat = "#d99a54";
                pen.Rod("M-20 -18 L-36 -6 M-14 -14 L-28 2 M14 -20 L34 -14 M12 -16 L30 -4", coat, 5);
                pen.Rod("M-22 -24 Q-34 -32 -34 -40", coat, 4);
                pen.Oval(-2, -22, 23, 11, coat, 2.1f, 4);
                pen.Shape("M12 -28 Q12 -46 25 -44 Q32 -42 33 -35 L42 -32 Q42 -24 30 -24 Q20 -22 12 -28 Z", coat, 2, 3);
                pen.Shape("M18 -42 Q7 -46 4 -36 Q10 -30 20 -36 Z", "#a86a34", 1.7f, 0);
                pen.Flat(Ellipse(27, -37, 1.7f, 2), pen.Theme.Ink);
                pen.Oval(50, -32, 10, 10, "#fffdf6", 2, 3);
                pen.Shape("M50 -37 l5 4 l-2 6 h-6 l-2 -6 Z", "#4a4658", 0, 0);
            }));
        var kicker = new Role(
            new Pose(Point(-20, -4), Point(18, -2))
            {
                Turned = Turned.Side,
                NearFoot = Point(-8, 0),
                FarFoot = Point(22, -14),
                Lean = -8,
            }
        )
        {
            Size = .78f,
        };
        Player(stage, x - .45f, y + .65f, z, dice, kicker);
        Person(stage, x + .7f, y + .45f, z, dice, Act.Cheer, true, .74f);
    }

    /// <summary>They have heard of snowmen, and built one of what there is.</summary>
    static void SandSnowman(Stage stage, float x, float y, float z, Dice dice)
    {
        stage.Stand(x, y, z, .35f, 2.1f, halfWidth: 56, shadow: .32f, pen =>
        {
            const string sand = "#edc27e";
            pen.Shape("M-46 4 Q-30 -10 0 -10 Q32 -10 46 4 Q0 14 -46 4 Z", sand, 1.9f, 2);
            pen.Oval(0, -24, 30, 27, sand, 2.2f, 8);
            pen.Oval(0, -64, 22, 20, sand, 2.2f, 6);
            pen.Rod("M-20 -66 L-42 -82 M20 -66 L42 -78", "#8a5f42", 3.4f);
            pen.Oval(0, -96, 17, 16, sand, 2.2f, 5);
            pen.Shape("M-12 -107 L-9 -128 H9 L12 -107 Q0 -102 -12 -107 Z", "#d0444c", 2, 4);
            pen.Line("M0 -128 q14 0 15 13", "#4a3a48", 2.4f);
            pen.Flat(Ellipse(-6, -98, 2.2f, 2.6f), pen.Theme.Ink);
            pen.Flat(Ellipse(7, -98, 2.2f, 2.6f), pen.Theme.Ink);
            pen.Shape("M0 -95 L20 -91 L1 -88 Z", "#8a4a2a", 1.5f, 0);
            foreach (float button in new[] { -72f, -60f, -34f, -20f })
                pen.Flat(Ellipse(0, button, 2.6f, 2.6f), "#8a4a2a");
            pen.OfferAmong(new(45, -62), .5f);
        });
        Person(stage, x - .8f, y + .4f, z, dice, Act.Point, false, .74f);
        Person(stage, x + .75f, y - .5f, z, dice, Act.Cheer, true, .74f);
    }

    /// <summary>The cow has the sofa. The family has the floor.</summary>
    static void SofaCow(Stage stage, float x, float y, float z, Dice dice)
    {
        var cover = dice.Pick(Hues("#d0508a #3f8fa8 #8a5fc0"));
        stage.Stand(x, y - .25f, z, .45f, 1.7f, halfWidth: 92, shadow: .4f, pen =>
        {
            pen.Rect(-66, -78, 132, 66, cover, 14, 2.3f, 6);
            pen.Line("M-22 -72 V-36 M22 -72 V-36", pen.Darker(cover), 2.4f);
            pen.Moved(0, -18, 1, 0, false, () => Cattle.Resting(pen, Hex("#f4ece0")));
            pen.Rect(-72, -24, 144, 24, cover, 7, 2.3f, 5);
            pen.Rect(-82, -46, 22, 48, cover, 9, 2.3f, 4);
            pen.Rect(60, -46, 22, 48, cover, 9, 2.3f, 4);
        });
        Person(stage, x - .4f, y + .75f, z, dice, Act.Lounge, false);
        Person(stage, x + .55f, y + .6f, z, dice, Act.Lounge, true, .74f);
    }

    /// <summary>The toucan explains the world, and they write it down.</summary>
    static void ToucanSchool(Stage stage, float x, float y, float z, Dice dice)
    {
        stage.Stand(x - .3f, y - .75f, z, .1f, 1.9f, halfWidth: 54, shadow: 0, pen =>
        {
            pen.Rod("M-30 4 L-22 -40 M30 4 L22 -40", "#a8734a", 4.4f);
            pen.Rect(-44, -104, 88, 66, "#3f6f62", 3, 2.3f, 4);
            pen.Line("M-32 -66 Q-26 -86 -8 -84 L16 -74 L-8 -66 Z M-18 -78 v1 M22 -90 h12 M22 -80 h12 M-30 -52 h54", "#f4f6ea", 2.6f);
        });
        Goods.Crate(stage, x + .45f, y - .6f, z, dice, .5f);
        Wildlife.Toucan(stage, x + .45f, y - .58f, z + .5f, dice);
        for (int i = 0; i < 3; i++)
            People.OnStool(stage, x - .6f + i * .6f, y + .55f - i * .12f, z, dice, Act.SitRead, .74f, away: true, toLeft: false);
    }

    /// <summary>They ordered him by telephone. He barked very deep.</summary>
    static void Watchdog(Stage stage, float x, float y, float z, Dice dice)
    {
        var wood = dice.Pick(Hues("#c9584a #3f9a94 #e0a03e"));
        stage.Stand(x - .25f, y - .35f, z, .5f, 2, halfWidth: 84, shadow: .45f, pen =>
        {
            pen.Rect(-58, -76, 116, 80, wood, 2, 2.4f, 8);
            pen.Line("M-56 -56 H56 M-56 -36 H56 M-56 -16 H56", pen.Darker(wood), 2);
            pen.Shape("M-74 -70 L0 -122 L74 -70 L66 -60 L0 -106 L-66 -60 Z", "#8a5f42", 2.3f, 5);
            pen.Shape("M-62 -72 L0 -112 L62 -72 Z", wood, 2, 0);
            pen.Shape("M-12 -88 Q-16 -96 -6 -96 H6 Q16 -96 12 -88 Q16 -80 6 -80 H-6 Q-16 -80 -12 -88 Z", "#fff6e0", 1.8f, 0);
            pen.Shape("M-32 4 V-34 Q-32 -64 0 -64 Q32 -64 32 -34 V4 Z", "#4a3a48", 2.1f, 0);
        });
        stage.Stand(x + .35f, y + .3f, z, .2f, .8f, halfWidth: 70, shadow: .14f, pen =>
        {
            const string coat = "#e0b07a";
            // From a ring on the hut over the floor to the collar.
            pen.Oval(-45, -72, 6, 6, "#4f566c", 1.8f, 0);
            foreach (var (px, py) in new[] { (-47f, -62f), (-49f, -52f), (-50f, -42f), (-49f, -32f), (-46f, -22f), (-39f, -14f), (-30f, -9f), (-20f, -8f), (-11f, -11f), (-3f, -15f) })
                pen.Stroke(Ellipse(px, py, 5.4f, 4.6f), "#5f667e", 3.6f, exact: true);
            pen.Rod("M-7 -8 V0 M7 -8 V0 M-10 -14 L-16 -20", coat, 3);
            pen.Shape("M-13 -12 Q-12 -21 -1 -20 Q7 -21 8 -28 H20 Q22 -14 13 -8 Q-2 -2 -10 -6 Q-14 -8 -13 -12 Z", coat, 1.9f, 2);
            pen.Shape("M2 -27 L-4 -42 L9 -34 L17 -34 L27 -42 L23 -25 Q12 -12 2 -27 Z", coat, 1.9f, 2);
            pen.Line("M3 -17 Q9 -12 17 -15", "#d9434a", 4.6f);
            pen.Flat(Ellipse(8, -27, 2.4f, 2.8f), pen.Theme.Ink);
            pen.Flat(Ellipse(18, -27, 2.4f, 2.8f), pen.Theme.Ink);
            pen.Flat(Ellipse(14, -21, 2, 1.6f), pen.Theme.Ink);
        });
        Person(stage, x + .95f, y - .6f, z, dice, Act.Watch, true);
    }

    /// <summary>The cock has found a megaphone. Nobody sleeps late any more.</summary>
    static void LoudCock(Stage stage, float x, float y, float z, Dice dice)
    {
        var pillow = dice.Pick(Hues("#f6c0d0 #c4e0f2 #fff2c4"));
        var awake = new Role(new Pose(Point(-17, -18), Point(18, -18)) { Turned = Turned.Front, Nod = 4 })
        {
            Before = (pen, _) =>
            {
                pen.Shape("M-32 -112 Q0 -122 33 -112 Q30 -100 34 -78 Q24 -74 17 -80 Q18 -98 0 -98 Q-18 -98 -17 -80 Q-26 -74 -34 -78 Q-29 -100 -32 -112 Z", pillow, 2.1f, 5);
                pen.Line("M-22 -108 q5 4 10 0 M12 -108 q5 4 10 0", pen.Darker(pillow), 2);
            },
        };
        Goods.Crate(stage, x - .65f, y + .25f, z, dice, .55f);
        stage.Stand(x - .62f, y + .28f, z + .55f, .16f, 1.3f, halfWidth: 70, shadow: 0, pen =>
        {
            pen.Line("M-4 -8 V1 M5 -8 V1", "#e0973a", 3);
            pen.Shape("M-14 -22 Q-36 -26 -32 -48 Q-22 -50 -10 -34 Z", "#2f7f86", 2, 4);
            pen.Shape("M-18 -26 Q-8 -24 0 -32 Q2 -54 12 -54 Q22 -52 19 -34 Q17 -6 -2 -6 Q-16 -8 -18 -26 Z", "#d9693a", 2.1f, 5);
            pen.Shape("M4 -52 Q2 -66 9 -61 Q14 -69 17 -60 Q25 -62 20 -50 Z", "#e0343f", 1.8f, 0);
            pen.Flat(Ellipse(13, -46, 1.8f, 2.2f), pen.Theme.Ink);
            pen.OfferHanging(new(11, -32), .56f);
            pen.Shape("M20 -48 L50 -64 Q57 -46 50 -28 L20 -40 Z", "#fff6e6", 2.1f, 5);
            pen.Oval(51, -46, 6, 18, "#e2574f", 2, 0);
            pen.Line("M64 -60 l10 -6 M66 -46 h12 M64 -32 l10 6", pen.Theme.Ink, 2.8f);
        });
        Player(stage, x + .45f, y - .55f, z, dice, awake);
        Player(stage, x + .8f, y + .2f, z, dice, awake with { Size = .76f });
    }

    /// <summary>A moustache like this needs two assistants.</summary>
    static void Moustache(Stage stage, float x, float y, float z, Dice dice)
    {
        // Farther back, where the wall of a roof nearby does not hide the second one.
        x -= .5f;
        var proud = new Role(new Pose(Point(-13, 22), Point(14, 22)) { Turned = Turned.Front })
        {
            Woman = false,
            Before = (pen, _) =>
            {
                foreach (int side in new[] { -1, 1 })
                    pen.Moved(0, 0, 1, 0, side < 0, () =>
                        pen.Shape(
                            "M0 -83 Q16 -88 30 -76 Q50 -64 74 -74 Q84 -80 80 -88 Q74 -92 72 -86 Q66 -94 78 -97 Q92 -94 88 -78 Q78 -58 50 -60 "
                                + "Q24 -62 14 -74 Q6 -78 0 -77 Z",
                            "#3a2f38",
                            1.9f,
                            2
                        )
                    );
            },
        };
        Cast.Add(stage, x, y, z, dice, proud, halfWidth: 110);
        Person(stage, x - .72f, y + .72f, z, dice, Act.Cheer, false, .7f);
        Person(stage, x + .72f, y - .72f, z, dice, Act.Cheer, true, .7f);
    }

    /// <summary>They have lost the pieces, so they play themselves.</summary>
    static void LivingPieces(Stage stage, float x, float y, float z, Dice dice)
    {
        void Board(Pen pen) => pen.Moved(0, 0, .82f, 0, false, () =>
        {
            var colours = Hues("#f7d0d8 #fff2c4 #c8e8dc #d4d0f2");
            for (int i = 0; i < 25; i++)
                pen.Flat(Rounded(i % 5 * 23.4f, i / 5 * 23.4f, 23.4f, 23.4f, 0), colours[(i % 5 + i / 5 * 3) % 4]);
            for (int i = 0; i < 6; i++)
                pen.Line($"M{i * 23.4f} 0 V117 M0 {i * 23.4f} H117", pen.InkFor(colours[0]), i % 5 == 0 ? 2.6f : 1.6f);
            pen.Line("M20 98 L62 34 M32 105 L74 41 M27 88 l12 8 M37 73 l12 8 M47 58 l12 8 M56 44 l12 8", "#a8693a", 4);
            pen.Rod("M100 12 Q72 18 84 36 T92 62 T82 88 T98 106", "#58a050", 7);
            pen.Oval(100, 11, 7, 6, "#58a050", 1.8f, 2);
        });
        const float half = .8f;
        stage.Add(x - half, y - half, z, x + half, y + half, z + .02f, margin: 8, pen =>
        {
            pen.OnFloor(x - half, y - half, z, () => Board(pen));
            pen.OfferAmong(pen.At(x + .45f, y + .05f, z), .56f);
        });
        Person(stage, x - .6f, y + .62f, z, dice, Act.Stand, false, .74f);
        Person(stage, x + .2f, y - .55f, z, dice, Act.Cheer, true, .74f);
        Person(stage, x + .75f, y + .7f, z, dice, Act.Watch, true, .74f);
    }
}
