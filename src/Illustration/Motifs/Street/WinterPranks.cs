namespace Roamly.Illustration;

/// <summary>Small stories between the great ones of the winter market. Each has room for one thing more that takes part in it.</summary>
static class WinterPranks
{
    static readonly SKColor Velvet = Hex("#6a4aa8");

    static readonly Role Teller = new(new(Point(-28, 34), Point(28, 34)) { Turned = Turned.Front, Mood = Mood.Amazed })
    {
        Woman = true,
        Coat = Hex("#c2569a"),
        Plain = true,
        Dress = new([Garment.Robe], [Garment.Robe], [Hat.Turban]),
    };

    static readonly Role Runner = new(
        new(Point(25, -2), Point(-10, -20))
        {
            Turned = Turned.Side,
            NearFoot = Point(-19, -9),
            FarFoot = Point(15, 0),
            Lean = 15,
            Mood = Mood.Cross,
        }
    )
    {
        Dress = WorkClothes.Baker,
        Before = (pen, look) =>
        {
            pen.Rod("M36 -58 L46 -100", "#8a5a3c", 3.4f);
            pen.Limb("#d9a86a", 10, Point(38, -66), Point(44, -92));
            pen.Oval(37, -61, 5.6f, 5.6f, look.Skin, 1.8f, 2);
        },
    };

    static readonly Role OldMan = new(new(Point(34, 22), Point(-6, 30)) { Turned = Turned.Half, Lean = 10, Mood = Mood.Proud })
    {
        Woman = false,
        Coat = Hex("#4f7f9a"),
        Plain = true,
        Dress = Wardrobe.Winter with { Hats = [Hat.Beret], Hair = [Hex("#f4f2f6")] },
        Before = (pen, look) =>
        {
            // He leans on it: his hand lies on top.
            pen.OfferHanging(new(29, 3), .84f);
            pen.Oval(24, -57, 6, 5.4f, look.Accent, 1.8f, 2);
            pen.Oval(34, 4, 11, 6, pen.Theme.SnowColour, 1.7f, 2);
        },
    };

    static readonly Role Conductor = new(new(Point(29, -14), Point(-30, -8)) { Turned = Turned.Back, Arms = 1.1f })
    {
        Woman = false,
        Coat = Hex("#3a3f5e"),
        Plain = true,
        Dress = new([Garment.Coat], [Garment.Coat], [Hat.None]),
        Before = (pen, look) =>
        {
            pen.OfferHanging(new(30, -82), .66f);
            pen.Oval(30, -89, 6, 6, look.Skin, 1.8f, 2);
        },
    };

    static readonly Role Seller = new(new(Point(28, -4), Point(-10, 26)) { Mood = Mood.Happy })
    {
        Dress = Wardrobe.Winter with { Women = [Garment.Apron], Men = [Garment.Apron], Hats = [Hat.Kerchief, Hat.Beret], WomensHats = null },
    };

    /// <summary>Behind the counter nobody would see them: they praise their goods from beside it.</summary>
    public static void Praise(Stage stage, float x, float y, Dice dice) => Cast.Add(stage, x, y, 0, dice, Seller, toLeft: true);

    /// <summary>She sees the future, as far as the weather is concerned.</summary>
    public static void FortuneTeller(Stage stage, float x, float y, Dice dice)
    {
        int seed = dice.Seed();
        stage.Stand(x, y, 0, .4f, 2.1f, halfWidth: 66, shadow: .5f, pen =>
        {
            pen.Moved(0, -16, () => Cast.Draw(pen, new Dice(seed), Teller));
            pen.Shape("M-37 -30 Q-35 -8 -42 6 Q0 20 42 6 Q35 -8 37 -30 Z", Velvet, 2.2f, 7);
            pen.Oval(0, -31, 37, 11, pen.Lighter(Velvet), 2.2f, 2);
            foreach (var (dx, dy, size) in new[] { (-24f, -6f, .8f), (1f, 2f, 1.1f), (25f, -8f, .7f) })
                pen.Moved(dx, dy, size, 8, false, () => pen.Flat(Trace("M0 -9 L3 -3 L9 0 L3 3 L0 9 L-3 3 L-9 0 L-3 -3 Z"), "#ffe27a"));
            pen.OfferAmong(new(0, -27), .62f);
            // Her cards lie before it.
            pen.Moved(-17, -28, 1, -20, false, () => pen.Rect(-7, -9, 14, 12, "#fff4dc", 2, 1.8f, 1));
            pen.Moved(-6, -25, 1, 12, false, () => pen.Rect(-7, -9, 14, 12, "#f2b53e", 2, 1.8f, 1));
        });
        stage.Lamp(x, y, 1, 170, "#ffd0f0", .3f);
        People.Add(stage, x + .95f, y - .5f, 0, dice, Act.Watch, 1, toLeft: true);
    }

    /// <summary>There is room for one more, says the mouse. It says so every time.</summary>
    public static void MittenHouse(Stage stage, float x, float y, Dice dice)
    {
        stage.Stand(x, y, 0, .25f, 1.2f, halfWidth: 62, shadow: 0, pen =>
        {
            pen.Shape("M-30 6 Q-28 -12 -4 -14 Q26 -14 34 6 Q4 14 -30 6 Z", pen.Theme.SnowColour, 2, 6);
            pen.OfferHanging(new(8, 3), .78f);
            SnowStories.Mouse(pen, -9, 12, Hex("#d9584c"), true);
        });
        var queue = stage.At(x, y);
        SKPoint At(float aside, float below) => Chart.Ground(queue.X + aside, queue.Y + below);
        var hare = At(-88, 6);
        Critters.Hare(stage, hare.X, hare.Y, 0, dice);
        var fox = At(-170, 0);
        Critters.Fox(stage, fox.X, fox.Y, 0, dice);
    }

    /// <summary>Run, run, as fast as you can.</summary>
    public static void Runaway(Stage stage, float x, float y, Dice dice)
    {
        var race = stage.At(x, y);
        SKPoint At(float aside, float below) => Chart.Ground(race.X + aside, race.Y + below);
        stage.Stand(x, y, 0, .2f, 1, halfWidth: 60, shadow: .14f, pen =>
        {
            pen.Line("M-34 -14 h-16 M-32 -28 h-22 M-34 -42 h-14", SKColors.White, 3);
            pen.Moved(0, 0, 1, 14, false, () => pen.OfferHanging(new(0, -4), .66f));
            foreach (var (dx, dy, size) in new[] { (-27f, -2f, 7f), (-14f, -5f, 11f), (3f, 0f, 9f) })
                pen.Oval(dx, dy, size, size * .8f, pen.Theme.SnowColour, 1.6f, 1.5f);
        });
        var dog = At(-92, 8);
        Critters.Terrier(stage, dog.X, dog.Y, 0, dice);
        var baker = At(-166, 2);
        Cast.Add(stage, baker.X, baker.Y, 0, dice, Runner, height: 2.3f);
    }

    /// <summary>A sledge, and whoever can be found to pull it.</summary>
    public static void Team(Stage stage, float x, float y, Dice dice)
    {
        int driver = dice.Seed(),
            guest = dice.Seed();
        stage
            .Stand(x, y, 0, .4f, 1.5f, halfWidth: 130, shadow: .4f, pen =>
            {
                WinterThings.Riders(pen, Hex("#3f9a8a"), driver, guest);
                pen.OfferAmong(new(92, 12), .72f);
                foreach (var (dx, dy, size) in new[] { (66f, 12f, 6f), (78f, 12f, 8f), (92f, 15f, 6f) })
                    pen.Oval(dx, dy, size, size * .8f, pen.Theme.SnowColour, 1.6f, 1.5f);
                // Reins from the driver's hands to the neck, and the rope that pulls.
                pen.Line("M10 -40 Q46 -14 96 -8 M45 -10 Q62 6 84 4", "#8a5a3c", 2.6f);
            })
            .IsPerson = true;
    }

    /// <summary>The moon burns, too.</summary>
    public static void MoonBather(Stage stage, float x, float y, Dice dice)
    {
        int seed = dice.Seed();
        var bather = new Role(new(Point(10, 26), Point(-16, -16)) { Hip = 12, NearFoot = Point(38, -4), FarFoot = Point(41, -8), Lean = -24, Mood = Mood.Calm })
        {
            Bathing = true,
            Woman = false,
            Dress = new([Garment.Shorts], [Garment.Shorts], [Hat.None]),
        };
        stage
            .Stand(x, y, 0, .5f, 2.2f, halfWidth: 84, shadow: .5f, pen =>
            {
                pen.Line("M-42 2 L-20 -16 M36 4 L22 -14", "#a8703f", 4.6f);
                pen.Shape("M-44 -62 L-34 -68 L-8 -16 L52 -12 L50 -4 L-14 -6 Z", "#4f9ac0", 2.1f, 4);
                pen.Occupied(() => pen.Moved(0, -10, () => Cast.Draw(pen, new Dice(seed), bather)));
                pen.Moved(-18, -56, 1, -14, false, () => pen.OfferHanging(default, .62f));
                // His drink is in a bucket of snow, on the side where no lamp stands before it.
                pen.Line("M-60 -22 L-52 -38", "#e2574f", 2.6f);
                pen.Oval(-62, -18, 13, 8, pen.Theme.SnowColour, 1.9f, 2);
                pen.Shape("M-76 -18 H-48 L-52 6 H-72 Z", "#f2b53e", 2, 4);
            })
            .IsPerson = true;
    }

    /// <summary>The mice have decided who shall do it: always the other one.</summary>
    public static void BellForTheCat(Stage stage, float x, float y, Dice dice)
    {
        stage.Stand(x, y, 0, .4f, 1.1f, halfWidth: 104, shadow: 0, pen =>
        {
            pen.Flat(Ellipse(44, 3, 44, 9), pen.Theme.ShadowColour.Fade(.25f));
            Tone fur = Hex("#e89a4a");
            pen.Shape("M4 2 Q-2 -34 40 -36 Q82 -34 80 0 Q42 10 4 2 Z", fur, 2.2f, 7);
            pen.Line("M38 -34 q2 8 -1 13 M52 -34 q3 8 0 14 M65 -29 q2 7 -2 12", pen.Darker(fur, 1.2f), 3);
            pen.Limb(fur, 9, Point(78, -6), Point(56, 4), Point(26, 3));
            pen.Shape("M-6 -8 L-7 -32 L4 -24 H14 L25 -32 L24 -8 Q9 6 -6 -8 Z", fur, 2.1f, 3);
            pen.Line("M0 -13 q3 3 6 0 M12 -13 q3 3 6 0 M9 -7 v2", pen.Theme.Ink, 1.8f);
            pen.Line("M34 -50 h9 l-9 10 h9 M50 -66 h12 l-12 13 h12", SKColors.White, 2.4f);
            SnowStories.Mouse(pen, -36, -12, Hex("#3f9a6a"), true);
            pen.OfferAmong(new(-56, 4), .6f);
            SnowStories.Mouse(pen, -77, 9, Hex("#4f8fc0"), false);
        });
    }

    /// <summary>He has only a photo of the statue, and one arm is missing in it.</summary>
    public static void IceStatue(Stage stage, float x, float y, Dice dice)
    {
        stage.Stand(x, y, 0, .35f, 2.9f, halfWidth: 60, shadow: .4f, pen =>
        {
            Tone ice = Hex("#a8dcec");
            pen.Rect(-30, -24, 60, 28, pen.Theme.SnowColour, 3, 2.2f, 6);
            pen.Limb(ice, 12, Point(14, -96), Point(27, -112), Point(30, -136));
            pen.Shape("M-20 -22 Q-22 -70 -15 -94 Q0 -102 16 -94 Q22 -70 20 -22 Z", ice, 2.2f, 6);
            pen.Line("M-8 -26 Q-10 -60 -4 -88 M4 -26 Q6 -60 12 -84 M-17 -50 Q0 -62 18 -84", pen.Darker(ice), 2.2f);
            pen.Shape("M-26 -78 L-8 -84 L-4 -60 L-22 -54 Z", ice, 2, 3);
            pen.Shape("M-17 -122 L-28 -134 L-13 -131 L-15 -147 L-4 -134 L2 -150 L7 -134 L18 -145 L15 -130 L28 -132 L17 -120 Z", ice, 2, 1);
            pen.Oval(0, -113, 16, 16, ice, 2.2f, 4);
            pen.Line("M-8 -115 h5 M4 -115 h5 M-4 -106 Q1 -103 6 -106", pen.Theme.Ink, 2);
            pen.OfferHanging(new(31, -136), .64f);
            pen.Oval(30, -139, 7.4f, 6.4f, ice, 2, 2);
        });
        var carving = Poses.For(Act.Hammer, new Dice(0), away: false) with
        {
            Holds = (pen, grip) =>
            {
                pen.Rod($"M{grip.Near.X - 3} {grip.Near.Y + 2} l13 -8", "#a8734a", 4);
                pen.Shape($"M{grip.Near.X + 9} {grip.Near.Y - 9} l15 -10 l4 6 l-16 9 Z", "#dfe6f0", 1.7f, 1);
            },
        };
        Cast.Add(stage, x - .75f, y + .75f, 0, dice, new Role(carving));
    }

    /// <summary>Somebody below the ice wants to know what is going on.</summary>
    public static void Periscope(Stage stage, float x, float y) =>
        stage.Stand(x, y, 0, .1f, 1, halfWidth: 40, shadow: 0, pen =>
        {
            pen.OfferHanging(new(-8, 9), .72f);
            // The water closes round it.
            pen.Flat(Trace("M-24 2 Q-8 8 10 2 Q8 12 -8 13 Q-22 12 -24 2 Z"), "#2f6f94");
            pen.Line("M-22 2 Q-8 9 8 2 M-15 9 q7 3 14 0", "#d6eefa", 2);
        });

    /// <summary>Something is done over the fire, and takes its time.</summary>
    public static void Spit(Stage stage, float x, float y, Dice dice) =>
        stage.Stand(x, y, 0, .1f, 2.2f, halfWidth: 64, shadow: 0, pen =>
        {
            pen.Rod("M40 4 V-112 M43 -106 H-8 M40 -84 L18 -105", "#8a5a3c", 4);
            pen.Line("M-1 -104 V-88", "#fff2d8", 2);
            pen.OfferHanging(new(0, -40), .72f);
            pen.Shape("M-15 -30 Q-18 -42 -9 -52 Q-4 -42 1 -41 Q8 -46 10 -54 Q19 -42 14 -30 Q0 -23 -15 -30 Z", "#ffb03a", 1.8f, 0);
        });

    /// <summary>Whatever rides on this pole goes round with the others.</summary>
    public static void PoleOfCarousel(Stage stage, float x, float y, Dice dice) =>
        stage.Stand(x, y, 0, .05f, 2, halfWidth: 40, shadow: 0, pen =>
        {
            pen.OfferAmong(new(-7, -37), .82f);
            pen.Limb("#f2c14a", 5, Point(0, -26), Point(0, -55));
            pen.Oval(-2, -35, 17, 5, "#f2c14a", 1.8f, 1);
        });

    /// <summary>Where a lamp has its light, in an iron ring.</summary>
    public static void Socket(Stage stage, float x, float y, Dice dice) =>
        stage.Stand(x, y, 0, .05f, 3, halfWidth: 40, shadow: 0, pen =>
        {
            pen.OfferAmong(new(0, -165), .62f);
            pen.Shape("M-15 -176 Q0 -168 15 -176 L9 -163 H-9 Z", "#4a4a62", 1.9f, 2);
        });

    public static void WalkingStick(Stage stage, float x, float y, Dice dice) => Cast.Add(stage, x, y, 0, dice, OldMan);

    public static void Baton(Stage stage, float x, float y, Dice dice) => Cast.Add(stage, x, y, 0, dice, Conductor, height: 2.4f);
}
