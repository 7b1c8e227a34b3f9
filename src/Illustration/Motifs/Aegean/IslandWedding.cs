namespace Roamly.Illustration;

/// <summary>A wedding on the steps of the harbour, with everybody who was invited, and everybody else.</summary>
static class IslandWedding
{
    /// <summary>
    /// Stairs from an upper edge at y down to the ground below: a point of the steps, from 0 (top) to 1.
    /// </summary>
    static SKPoint On(float x, float y, float height, float share)
    {
        float down = height * share * Hillside.Shift;
        return new(x + down, y + height * 1.5f * share + down);
    }

    public static void OnSteps(Stage stage, float x0, float x1, float y, float height, Dice dice)
    {
        float middle = (x0 + x1) / 2;
        Hillside.Steps(stage, x0, x1, y, height, Hex("#d8434a"));
        stage.Plot.Mark(middle - 1.1f, y - 1.1f, middle + 1.1f, y);
        Arch(stage, middle, y - .35f, dice);
        var couple = On(middle, y, height, .34f);
        Couple(stage, couple.X, couple.Y, dice);
        Act[] cheering = [Act.Cheer, Act.Throw, Act.Watch, Act.Wave, Act.Flowers, Act.Cheer];
        for (int i = 0; i < 12; i++)
        {
            bool right = i % 2 == 1;
            var at = On(right ? x1 - .25f : x0 + .25f, y, height, .06f + i / 2 * .17f);
            People.Add(stage, at.X, at.Y, 0, dice, cheering[i / 2], i is 5 or 8 ? .74f : 1, toLeft: right);
        }
        var foot = On(middle, y, height, 1);
        People.Add(stage, foot.X - .3f, foot.Y + .3f, 0, dice, Act.Basket, .7f, toLeft: false);
        People.Add(stage, foot.X + .25f, foot.Y + .25f, 0, dice, Act.Basket, .7f, toLeft: true);
        stage.Plot.Mark(foot.X - 1, foot.Y, foot.X + 1, foot.Y + .7f);
        Petals(stage, middle, y, height);
    }

    static void Petals(Stage stage, float x, float y, float height) =>
        stage.Ground(pen =>
        {
            var grain = new Dice(12);
            for (int i = 0; i < 130; i++)
            {
                var on = On(x + grain.Between(-1.3f, 1.3f), y, height, grain.Between(-.1f, 1.5f));
                var at = pen.At(on.X, on.Y);
                pen.Flat(Ellipse(at.X, at.Y, 3.4f, 2.4f), grain.Pick(Hues("#ffffff #ffb3c6 #ffe08a")));
            }
        });

    static void Arch(Stage stage, float x, float y, Dice dice)
    {
        int seed = dice.Seed();
        stage.Stand(x, y, 0, .3f, 2.6f, halfWidth: 72, shadow: .2f, pen =>
        {
            var grain = new Dice(seed);
            pen.Rod("M-52 4 V-92 Q-50 -142 0 -144 Q50 -142 52 -92 V4", "#fff8ea", 6);
            for (int i = 0; i < 30; i++)
            {
                float angle = 3.14f + i * .108f;
                var colour = i % 3 == 0 ? Hex("#78b060") : grain.Pick(Hues("#ffffff #ff9ab4 #ffc9d6 #e2408c"));
                pen.Oval(Turn.Cos(angle) * 52, -94 + Turn.Sin(angle) * 48, 8.4f, 7.6f, colour, 1.4f, 1.5f);
            }
            pen.OfferTop(new(0, -146), .56f);
        });
    }

    /// <summary>Blossoms right on top of the arch.</summary>
    public static void Crest(Pen pen, SKPoint top)
    {
        foreach (var (x, y, colour) in new[] { (-15f, 2f, "#ffffff"), (15f, 2f, "#ff9ab4") })
            pen.Oval(top.X + x, top.Y + y, 7, 6.4f, colour, 1.5f, 1.5f);
    }

    static void Couple(Stage stage, float x, float y, Dice dice)
    {
        int groom = dice.Seed(),
            bride = dice.Seed();
        var man = new Role(Arms)
        {
            Woman = false,
            Coat = Hex("#39415f"),
            Dress = Suit,
        };
        var woman = new Role(Arms)
        {
            Woman = true,
            Coat = SKColors.White,
            Dress = Suit,
            Behind = (pen, _) =>
                pen.Shape("M-12 -94 Q-30 -70 -42 0 Q-64 12 -84 6 Q-50 24 -6 6 L2 -84 Z", Hex("#fffdf8"), 1.8f, 5),
            Before = (pen, _) =>
            {
                pen.Shape("M-10 -48 L11 -48 Q20 -24 25 2 Q2 10 -24 2 Q-18 -24 -10 -48 Z", SKColors.White, 2, 5);
                for (int i = 0; i < 5; i++)
                    pen.Oval(-11 + i * 5.6f, -106 - i * (4 - i) * 1.2f, 4, 3.6f, i % 2 == 0 ? "#ff9ab4" : "#ffffff", 1.3f, 0);
            },
        };
        stage
            .Stand(x, y, 0, .3f, 2, halfWidth: 96, shadow: .34f, pen =>
            {
                pen.Moved(14, 1, () => Cast.Draw(pen, new Dice(bride), woman, toLeft: true));
                pen.Moved(-15, 0, () => Cast.Draw(pen, new Dice(groom), man));
            })
            .IsPerson = true;
    }

    static readonly Wardrobe Suit = new([Garment.Dress], [Garment.Vest], [Hat.None]) { Trousers = Hues("#39415f") };
    static readonly Pose Arms = new(new(15, 10), new(20, 4)) { Nod = 2 };

    /// <summary>"One step more, then everybody is in the picture." The hats in the water are from the last weddings.</summary>
    public static void Photographer(Stage stage, float x, float quay, Dice dice)
    {
        // Nobody stands between him and the bride.
        stage.Plot.Mark(x - 2, quay - 2.2f, x + .9f, quay);
        stage.Plot.Mark(x - .8f, quay, x + 1, quay + 1.9f);
        var role = new Role(Backwards)
        {
            Woman = false,
            Dress = Suit,
            Coat = Hex("#f4b63e"),
            Before = Flash,
        };
        Cast.Add(stage, x, quay + .13f, 0, dice, role, halfWidth: 92, height: 2.3f);
        People.Add(stage, x + .75f, quay - .4f, 0, dice, Act.Cheer, .72f, toLeft: true);
        stage.Ground(pen =>
        {
            foreach (var (dx, dy, colour) in new[] { (-.3f, .75f, "#e0b860"), (.5f, 1.1f, "#39415f"), (-.05f, 1.55f, "#e2574f") })
            {
                var at = pen.At(x + dx, quay + dy, Vessel.Water);
                pen.Stroke(Ellipse(at.X, at.Y + 2, 29, 12), SKColors.White.Fade(.7f), 2.6f, exact: true);
                pen.Oval(at.X, at.Y, 20, 8.4f, colour, 2, 2);
                pen.Shape($"M{at.X - 11} {at.Y} q0 -15 11 -15 q11 0 11 15 Z", colour, 1.9f, 3);
                pen.Line($"M{at.X - 10} {at.Y - 3} h20", "#fffaf0", 3);
            }
        });
    }

    static readonly Pose Backwards = new(new(17, -7), new(21, -10))
    {
        Turned = Turned.Side,
        Lean = -19,
        NearFoot = new(-27, 10),
        FarFoot = new(9, 0),
        Nod = -6,
    };

    static void Flash(Pen pen, Look look)
    {
        pen.Rect(11, -107, 12, 20, "#4a4552", 3, 1.8f, 0);
        pen.Rect(13.5f, -104, 7, 14, "#a8e4f4", 1, 0, 0);
        pen.Shape("M24 -112 l5 -14 l3 11 l11 -8 l-6 12 l13 1 l-12 6 l8 9 l-13 -4 l-3 9 l-4 -11 Z", "#fff2a8", 1.7f, 0);
    }

    /// <summary>Five floors of cream on their way to the taverna, and a cat that knows the way.</summary>
    public static void Cake(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1.2f, .6f))
            return;
        People.Add(stage, x - .8f, y, 0, dice, Act.Push, 1, toLeft: false, coat: SKColors.White);
        stage.Stand(x, y, 0, .3f, 2.6f, halfWidth: 50, shadow: .4f, pen =>
        {
            pen.Line("M-30 -32 V-6 M30 -32 V-6", "#8a5a3c", 4);
            foreach (float wheel in new[] { -28f, 28f })
                pen.Oval(wheel, -3, 6, 6, "#5a4a58", 2, 0);
            pen.Rect(-37, -38, 74, 7, "#f0cf8a", 2, 2, 2);
            for (int i = 0; i < 5; i++)
            {
                float wide = 32 - i * 5.6f,
                    foot = -38 - i * 20;
                pen.Shape(
                    $"M{-wide} {foot} v-18 h{wide * 2} v18 Q0 {foot + 6} {-wide} {foot} Z",
                    i % 2 == 0 ? "#fffdf8" : "#ffc9d6",
                    2,
                    5
                );
                for (float at = -wide + 5; at < wide; at += 9)
                    pen.Oval(at, foot - 18, 4.6f, 4, "#fffdf8", 1.3f, 0);
                pen.Oval(i % 2 == 0 ? -wide * .5f : wide * .4f, foot - 9, 3.6f, 3.6f, "#e2408c", 1.3f, 0);
            }
            pen.Oval(-4, -146, 5, 6, "#39415f", 1.6f, 0);
            pen.Oval(5, -146, 5, 6, SKColors.White, 1.6f, 0);
        });
        People.Add(stage, x + .85f, y - .1f, 0, dice, Act.Pull, 1, toLeft: true, coat: SKColors.White);
        Animals.Cat(stage, x - .1f, y + .5f, 0, dice);
    }
}
