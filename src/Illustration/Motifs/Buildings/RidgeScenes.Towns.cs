namespace Roamly.Illustration;

/// <summary>What belongs on the roofs of one town alone.</summary>
static partial class RidgeScenes
{
    /// <summary>Drawn to the lower right along the ridge, on both kinds of roofs.</summary>
    static void AlongRidge(Pen pen, RoofSlope roof, Action draw) =>
        pen.Moved(0, 0, 1, 0, mirrored: !roof.AlongX, () =>
        {
            pen.Canvas.RotateDegrees(33);
            draw();
        });

    /// <summary>The boat is being painted, so they practise where nobody needs it.</summary>
    static void DrySailors(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        int rower = dice.Seed(),
            captain = dice.Seed();
        var paint = dice.Pick(Hues("#3f84b8 #d9534a #3f8f7a"));
        Thing(stage, roof, middle, .08f, 2.4f, 90, pen => pen.Moved(0, 0, 1, 0, mirrored: !roof.AlongX, () =>
            {
                pen.Canvas.RotateDegrees(8);
                pen.Moved(-26, -14, () => People.Draw(pen, new Dice(rower), Act.Row, .8f, toLeft: false));
                pen.Moved(32, -12, () => People.Draw(pen, new Dice(captain), Act.LookUp, .74f, toLeft: false));
                pen.Shape("M-66 -34 Q-60 0 -34 8 H34 Q62 0 74 -38 Q40 -24 0 -24 Q-36 -24 -66 -34 Z", paint, 2.3f, 7);
                pen.Line("M-64 -31 Q-36 -20 0 -20 Q40 -20 71 -34", pen.Theme.Cream, 4);
                pen.Rod("M-20 -42 L14 18", "#c08a52", 4);
                pen.Shape("M8 14 L18 10 L28 32 L16 36 Z", "#e0b070", 1.9f, 2);
            })).IsPerson = true;
        Lights(stage, roof);
    }

    /// <summary>The neighbours pay for the fire. They only wonder who is always frying eggs.</summary>
    static void FreeHeat(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        OnStack(stage, roof, middle + .35f, 1.1f, pen =>
        {
            pen.Rod("M-20 -6 L-54 -16", "#5a4a48", 5);
            pen.Shape("M-26 -10 H26 L20 2 Q0 8 -20 2 Z", "#4a4a5e", 2, 3);
            pen.Oval(0, -10, 26, 8, "#6a6a80", 1.9f, 0);
            pen.Oval(0, -12, 17, 5.4f, "#fffdf6", 1.5f, 0);
            pen.Oval(2, -14, 6, 3.6f, "#ffb52e", 1.4f, 1);
            pen.Line("M-10 -24 q-6 -8 0 -16 M4 -26 q-6 -9 0 -18 M17 -23 q-6 -8 0 -15", SKColors.White.Fade(.85f), 2.6f);
        });
        var cook = new Role(new Pose(Point(10, 18), Point(25, -16)) { Turned = Turned.Side, Lean = 4 })
        {
            Dress = new([Garment.Apron], [Garment.Apron], [Hat.Chef]),
        };
        Player(stage, roof, middle - .45f, .04f, dice, cook, toLeft: !roof.AlongX, height: 2.3f);
        Lights(stage, roof);
    }

    /// <summary>The whole valley sets its clocks by this house.</summary>
    static void Cuckoo(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        const float half = .27f,
            head = .62f,
            lid = .12f;
        var (x, y, z) = roof.At(middle + .25f, .42f);
        var cuckoo = Thing(stage, roof, middle + .25f, .42f, 2.2f, 110, pen => pen.Moved(0, 0, 1, 0, mirrored: !roof.AlongX, () =>
            {
                pen.Oval(0, -47, 16, 5, "#4a3038", 1.8f, 0);
                pen.Line("M0 -46 l-9 -7 l18 -3 l-14 -8 l19 -2 l-10 -9 l18 1 l-4 -9", "#7f88a4", 3.8f);
                pen.Moved(-26, -44, () =>
                {
                pen.Shape("M44 -20 Q30 -30 38 -46 Q46 -60 62 -54 L64 -66 L72 -56 Q84 -50 80 -36 Q76 -14 56 -14 Q48 -14 44 -20 Z", "#4f9ac0", 2.3f, 5);
                pen.Shape("M42 -34 Q54 -42 62 -30 Q56 -18 42 -22 Z", "#2f6f9a", 1.8f, 0);
                pen.Shape("M80 -46 L100 -52 L82 -38 L98 -32 L79 -32 Z", "#f2b13a", 1.9f, 0);
                pen.Oval(71, -45, 4, 4.4f, SKColors.White, 1.5f, 0);
                pen.Flat(Ellipse(72, -45, 1.9f, 2.2f), pen.Theme.Ink);
                });
            }));
        // Out of the chimney, of all places.
        cuckoo.Follow(pen =>
        {
            Masonry(pen, roof, x - half, y - half, x + half, y + half, z + head, "#a85a48");
            const float wide = half + .07f;
            pen.Box(x - wide, y - wide, z + head, x + wide, y + wide, z + head + lid, pen.Theme.Snow ? pen.Theme.SnowColour : Hex("#d9b49a"));
        });
        cuckoo.Widen(0, 10, 0, 30);
        Person(stage, roof, middle - .85f, .2f, dice, Act.LookUp, !roof.AlongX, .76f);
        Lights(stage, roof);
    }

    /// <summary>There was no other free place in the whole town, and it is locked, too.</summary>
    static void LockedBicycle(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        // The gable would hide the wheels.
        middle -= .5f;
        Stack(stage, roof, middle - .75f);
        var chimney = stage.Solids[^1];
        var (bareChimney, stackX, stackY, round) = (chimney.Draw, chimney.X, chimney.Y, roof.Top + roof.Rise + .38f);
        chimney.Draw = pen =>
        {
            bareChimney(pen);
            SKPoint left = pen.At(stackX - .25f, stackY + .25f, round),
                near = pen.At(stackX + .25f, stackY + .25f, round),
                right = pen.At(stackX + .25f, stackY - .25f, round);
            Chain(pen, OpenLine(left, near, right));
            pen.Moved(near.X, near.Y + 4, () =>
            {
                pen.Line("M-5 3 V-3 Q0 -10 5 -3 V3", "#8f97ad", 3);
                pen.Rect(-9, 1, 18, 15, "#f2c14a", 3, 2, 3);
                pen.Line("M0 7 V11", pen.Theme.Ink, 2.4f);
            });
        };
        var paint = dice.Pick(Hues("#d9434a #3f84b8 #3f8f6a"));
        Thing(stage, roof, middle - .1f, .12f, 1.3f, 90, pen => AlongRidge(pen, roof, () =>
            {
                foreach (float wheel in new[] { -32f, 32f })
                {
                    pen.Stroke(Ellipse(wheel, -20, 19, 19), pen.Theme.Ink, 4.4f, exact: true);
                    pen.Line($"M{wheel - 17} -20 h34 M{wheel} -37 v34", pen.Theme.Cream, 1.4f);
                }
                pen.Rod("M-32 -20 L-14 -50 H20 L0 -20 Z M0 -20 L-17 -58 M32 -20 L17 -62", paint, 3.6f);
                pen.Line("M-26 -59 H-9", pen.Theme.Ink, 6);
                pen.Line("M17 -62 Q10 -68 4 -62", pen.Theme.Ink, 3.4f);
                pen.Rect(24, -58, 24, 16, "#c9985a", 3, 1.9f, 3);
                Chain(pen, Trace("M-32 -20 Q-50 -4 -60 -20"));
            }));
        Person(stage, roof, middle + .3f, .55f, dice, Act.LookUp, roof.AlongX);
        Lights(stage, roof);
    }

    static void Chain(Pen pen, SKPath way)
    {
        pen.Stroke(way, pen.Theme.Ink, 6.4f);
        using var measure = new SKPathMeasure(way);
        for (float at = 3; at < measure.Length; at += 6)
            if (measure.GetPosition(at, out var link))
                pen.Flat(Ellipse(link.X, link.Y, 2.2f, 2.2f), Hex("#c9d0e0"));
    }

    /// <summary>Two ships have already asked it for the way.</summary>
    static void LittleLighthouse(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Thing(stage, roof, middle + .95f, .02f, 2.6f, 50, pen =>
        {
            var tower = Trace("M-22 8 L-16 -92 H16 L22 8 Q0 18 -22 8 Z");
            pen.Fill(tower, "#fff6e6", 2.2f, 6);
            pen.Inside(tower, () =>
            {
                pen.Line("M-26 -46 H26 M-26 -84 H26", "#d9434a", 18);
                // What he has not painted yet is still a chimney.
                pen.Flat(Trace("M-30 -18 Q-14 -25 0 -19 Q14 -13 30 -21 V20 H-30 Z"), "#b8654f");
                pen.Line("M-26 -6 H26 M-26 5 H26 M-9 -18 V-6 M11 -16 V-6 M1 -6 V5 M-9 5 V16 M11 5 V16", "#8f4a40", 2);
            });
            pen.Stroke(tower, pen.Theme.Ink, 2.2f);
            pen.Rect(-11, -116, 22, 24, "#ffe27a", 2, 2, 0);
            pen.Line("M-4 -115 V-93 M4 -115 V-93", "#4a4a5e", 2.2f);
            pen.Shape("M-16 -115 Q0 -140 16 -115 Z", "#d9434a", 2, 3);
            pen.OfferHanging(new(0, -90), .74f);
            pen.Line("M-21 -93 V-102 H-12 M21 -93 V-102 H12", "#4a4a5e", 2.2f);
            pen.Line("M-20 -92 H20", "#4a4a5e", 5);
        });
        var (x, y, z) = roof.At(middle + .95f, .02f);
        stage.Lamp(x, y, z + 1.7f, 260, "#ffd27a", .6f);
        var painter = new Role(new Pose(Point(8, 18), Point(27, -8)) { Turned = Turned.Side })
        {
            Dress = new([Garment.Apron], [Garment.Apron], [Hat.Paper]),
            Before = (pen, _) =>
            {
                pen.Rod("M25 -78 L38 -86", "#a8734a", 3);
                pen.Shape("M36 -91 L47 -94 L49 -86 L39 -81 Z", "#d9434a", 1.7f, 0);
                pen.Rect(-4, -56, 15, 14, "#9aa2b8", 2, 1.8f, 2);
            },
        };
        Player(stage, roof, middle + .25f, .06f, dice, painter, toLeft: !roof.AlongX);
    }

    /// <summary>It took the wrong pipe, and came out as a sweep.</summary>
    static void Crab(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Stack(stage, roof, middle + .3f, free: false);
        var (x, y, ridge) = roof.At(middle + .3f, 0);
        stage.Stand(x, y, ridge + .8f, .2f, 1.4f, halfWidth: 74, shadow: 0, pen =>
        {
            var shell = Hex("#e8603f");
            pen.Limb(shell, 7, Point(-20, -14), Point(-44, -20), Point(-48, -42));
            pen.Limb(shell, 7, Point(20, -14), Point(44, -18), Point(50, -38));
            pen.Moved(-50, -62, 1, -16, false, () =>
            {
                pen.Shape("M-11 0 L-12 -25 H13 L11 0 Z", "#3a3646", 2, 3);
                pen.Line("M-11 -5 H11", "#d9434a", 3.4f);
                pen.Line("M-19 1 H19", "#3a3646", 5);
            });
            pen.Rod("M48 -30 L60 -84", "#c98f4e", 3.4f);
            for (int i = 0; i < 12; i++)
                pen.Line($"M61 -90 l{Turn.Cos(i * .5236f) * 18} {Turn.Sin(i * .5236f) * 18}", "#3a3646", 2.6f);
            pen.Oval(61, -90, 5, 5, "#6a6478", 1.5f, 0);
            foreach (int side in new[] { -1, 1 })
            {
                pen.Shape($"M{side * 42} -42 Q{side * 34} -62 {side * 46} -66 L{side * 49} -52 L{side * 58} -64 Q{side * 66} -48 {side * 54} -40 Z", shell, 2, 3);
                pen.Line($"M{side * 8} -26 V-42", shell, 4);
                pen.Oval(side * 8, -45, 5.4f, 6, SKColors.White, 1.6f, 0);
                pen.Flat(Ellipse(side * 8 - 1, -44, 2.4f, 3), pen.Theme.Ink);
            }
            pen.Shape("M-34 -8 Q-30 -34 0 -34 Q30 -34 34 -8 Q20 10 0 10 Q-20 10 -34 -8 Z", shell, 2.3f, 7);
            pen.Line("M-8 -11 Q0 -4 8 -11", pen.Theme.Ink, 2);
            pen.Flat(Blob(new Dice(3), -20, -20, 7, 5, 7), Hex("#4a3a48").Fade(.55f));
            pen.Flat(Blob(new Dice(4), 19, -8, 6, 4, 7), Hex("#4a3a48").Fade(.55f));
        });
        Ladder(stage, roof, middle - .55f, .7f);
        Person(stage, roof, middle - .55f, .22f, dice, Act.LookUp, !roof.AlongX, .76f);
        Lights(stage, roof);
    }

    /// <summary>Thirty notes went up the stairs. The piano took the crane, and the crane took the wrong house.</summary>
    static void RoofPiano(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Thing(stage, roof, middle + .3f, .04f, 1.6f, 60, pen => pen.Moved(0, 0, 1, 0, mirrored: !roof.AlongX, () =>
            {
                // Seen from its side: the keys are where the pianist is.
                pen.Rod("M-27 -24 V4", "#7a4436", 5);
                pen.Shape("M-2 6 V-66 H42 V6 Z", "#7a4436", 2.3f, 7);
                pen.Rect(-6, -72, 52, 9, "#8f5340", 3, 2, 2);
                pen.Shape("M-34 -30 H-1 V-20 H-34 Z", "#8f5340", 2, 2);
                pen.Shape("M-34 -30 L-28 -40 H-1 V-30 Z", "#fffaf0", 1.9f, 0);
                pen.Line("M-26 -39 L-28 -34 M-20 -39 L-21 -34 M-14 -39 V-34 M-8 -39 V-34", pen.Theme.Ink, 2.8f);
                pen.Shape("M-4 -42 L-13 -64 L-2 -66 V-42 Z", "#fffdf6", 1.7f, 0);
                pen.OfferTop(new(20, -67), .7f);
            }));
        var pianist = new Role(
            new Pose(Point(17, 18), Point(25, 14))
            {
                Turned = Turned.Side,
                Lean = 7,
                Nod = 6,
                Mood = Mood.Happy,
            }
        );
        Player(stage, roof, middle - .36f, .13f, dice, pianist, toLeft: !roof.AlongX);
        Thing(stage, roof, middle + .1f, .2f, 2.8f, 70, pen =>
        {
            Festivities.Note(pen, new(-30, -122));
            Festivities.Note(pen, new(14, -138));
        });
        Lights(stage, roof);
    }

    /// <summary>Four weeks too soon, and nobody else is here yet.</summary>
    static void EarlyReindeer(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Stack(stage, roof, middle + .8f);
        var (x, y, z) = roof.At(middle - .25f, .03f);
        Animals.Deer(stage, x, y, z, dice, toLeft: !roof.AlongX);
        Thing(stage, roof, middle + .35f, .12f, .8f, 40, pen =>
        {
            foreach (var (left, up, wide, high, paper) in new[] { (-20f, 6f, .42f, .32f, "#d9434a"), (8f, 9f, .36f, .42f, "#3f8f6a"), (-20f, -14f, .28f, .28f, "#f2b53e") })
                Goods.Present(pen, Point(left, up), wide, high, Hex(paper));
        });
        Lights(stage, roof);
    }

    /// <summary>Somebody has to switch it on.</summary>
    static void FirstStar(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Ladder(stage, roof, middle - .35f, .95f);
        Thing(stage, roof, middle + .4f, .02f, 3, 60, pen =>
        {
            pen.Rod("M0 6 V-100", "#a87a50", 4);
            pen.Moved(0, -124, () =>
                pen.Shape("M0 -34 L9 -11 L33 -10 L14 5 L21 29 L0 15 L-21 29 L-14 5 L-33 -10 L-9 -11 Z", "#ffd75a", 2.3f, 5)
            );
            pen.Line("M0 -92 Q-30 -60 -34 -30", pen.Theme.Ink, 2);
        });
        var (x, y, z) = roof.At(middle + .4f, .02f);
        stage.Lamp(x, y, z + 2, 300, "#ffd27a", .6f);
        Person(stage, roof, middle - .35f, .14f, dice, Act.Cheer, !roof.AlongX);
    }

    /// <summary>Cheaper than a scythe, and it comes down when the bell rings. Usually.</summary>
    static void Mower(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        var (x, y, z) = roof.At(middle + .5f, .3f);
        Animals.Goat(stage, x, y, z, dice);
        var (otherX, otherY, otherZ) = roof.At(middle - .1f, .02f);
        Animals.Goat(stage, otherX, otherY, otherZ, dice);
        Person(stage, roof, middle - .8f, .06f, dice, Act.Lounge, !roof.AlongX);
        Lights(stage, roof);
    }

    /// <summary>Nobody knows how she came up. She likes the view.</summary>
    static void HighPasture(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        var (x, y, z) = roof.At(middle + .25f, .04f);
        stage.Stand(x, y, z, .4f, 1.5f, halfWidth: 70, shadow: 0, pen =>
            pen.Moved(0, 0, 1, 0, mirrored: !roof.AlongX, () => TulipFields.DrawCow(pen, Hex("#2f2f3a"), grazing: false))
        );
        Ladder(stage, roof, middle - .8f, .95f);
        Person(stage, roof, middle - .8f, .3f, dice, Act.LookUp, !roof.AlongX);
        Lights(stage, roof);
    }

    /// <summary>The strongest coffee comes with a storm.</summary>
    static void CoffeeMill(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Stack(stage, roof, middle + .35f, free: false);
        Thing(stage, roof, middle + .35f, .1f, 2.2f, 70, pen => pen.Moved(0, -34, 1, 18, false, () =>
            {
                for (int i = 0; i < 4; i++)
                    pen.Moved(0, 0, 1, i * 90, false, () =>
                    {
                        pen.Rod("M0 0 V-52", "#a8734a", 3.4f);
                        pen.Shape("M1 -14 H15 V-52 H1 Z", "#d8434a", 1.9f, 2);
                        pen.Line("M1 -23 H15 M1 -33 H15 M1 -43 H15 M8 -14 V-52", "#fff6e6", 1.8f);
                    });
                pen.Oval(0, 0, 6, 6, "#f2c14a", 1.9f, 1);
            }));
        Person(stage, roof, middle - .5f, .06f, dice, Act.SitEat, !roof.AlongX);
        Lights(stage, roof);
    }

    /// <summary>Nobody had sown it. The stove has been cold since May.</summary>
    static void Sunflower(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        OnStack(stage, roof, middle + .35f, 2.4f, pen =>
        {
            pen.Rod("M0 4 Q-8 -40 4 -92", "#5f9f4e", 6);
            pen.Shape("M-3 -26 Q-40 -48 -46 -18 Q-26 -4 -3 -26 Z M0 -48 Q30 -76 44 -46 Q26 -30 0 -48 Z", "#6faf52", 2, 3);
            for (int i = 0; i < 12; i++)
                pen.Moved(4, -104, 1, i * 30, false, () => pen.Shape("M-7 -16 Q0 -46 7 -16 Z", "#ffc93a", 1.8f, 0));
            pen.Oval(4, -104, 19, 19, "#8a5230", 2, 4);
        });
        Person(stage, roof, middle - .45f, .06f, dice, Act.Cheer, !roof.AlongX);
    }

    /// <summary>Two chimneys, and nobody who asks for anything.</summary>
    static void Hammock(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Stack(stage, roof, middle - .85f);
        Stack(stage, roof, middle + .95f);
        var cloth = dice.Pick(stage.Theme.Awnings);
        Thing(stage, roof, middle + .05f, .16f, 1.8f, 110, pen => pen.Moved(0, -8, 1, 0, mirrored: !roof.AlongX, () =>
            {
                pen.Flat(Ellipse(8, 2, 34, 12), pen.Theme.ShadowColour.Fade(.3f));
                pen.Line("M-27 -82 L-20 -70 M52 -36 L44 -32", "#a87a50", 3.4f);
                pen.Shape("M0 -56 Q14 -68 24 -52 Q34 -54 42 -36 L24 -28 Z", "#f2a0a8", 2, 3);
                pen.Oval(-5, -62, 12, 12, "#e0a878", 2, 3);
                pen.Line("M-9 -59 q3 3 5 0 M0 -59 q3 3 5 0 M-4 -53 q3 2 5 0", pen.Theme.Ink, 1.6f);
                pen.Shape("M-23 -66 Q-16 -72 -14 -80 Q-2 -88 8 -76 Q10 -70 14 -66 Q-4 -72 -23 -66 Z", "#f2d595", 1.9f, 2);
                pen.Shape("M-22 -72 Q-18 -22 10 -14 Q34 -12 46 -34 Q26 -30 8 -40 Q-10 -50 -22 -72 Z", cloth, 2.3f, 5);
                pen.Line("M-14 -48 Q0 -26 34 -23", pen.Lighter(cloth, .6f), 3);
            }));
        Thing(stage, roof, middle - .1f, .2f, 2.4f, 50, pen => pen.Line("M22 -112 h9 l-9 10 h9 M38 -128 h7 l-7 8 h7", SKColors.White, 2.6f));
    }

    /// <summary>They had only ordered a cot for the cat.</summary>
    static void WrongStork(Stage stage, RoofSlope roof, float middle, Dice dice)
    {
        Stack(stage, roof, middle + .5f, free: false);
        var (x, y, ridge) = roof.At(middle + .5f, 0);
        Animals.Stork(stage, x, y, ridge + .82f, dice);
        Thing(stage, roof, middle + .1f, .22f, .7f, 36, pen =>
        {
            pen.Shape("M-24 -4 Q-26 -26 0 -26 Q26 -26 24 -4 Q0 8 -24 -4 Z", "#bfe0f4", 2.1f, 5);
            pen.Shape("M-6 -24 L-14 -40 L0 -32 L12 -42 L7 -24 Z", "#bfe0f4", 1.9f, 2);
            pen.Oval(9, -12, 8, 8, "#f0c8a0", 1.8f, 2);
            pen.Line("M5 -12 q2 2 4 0 M11 -12 q2 2 4 0", pen.Theme.Ink, 1.4f);
        });
        for (int i = 0; i < 2; i++)
            Person(stage, roof, middle - .9f + i * .45f, .1f + i * .1f, dice, i == 0 ? Act.Cheer : Act.LookUp, !roof.AlongX);
    }
}
