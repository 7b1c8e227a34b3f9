namespace Roamly.Illustration;

/// <summary>Stories from above the village, where goats have the right of way.</summary>
static class IslandHill
{
    /// <summary>Looking to the left.</summary>
    public static void Goat(Pen pen, SKColor coat)
    {
        foreach (float leg in new[] { -10f, -3f, 13f, 19f })
            pen.Limb(coat, 4.8f, Point(leg, -18), Point(leg, -3));
        pen.Line("M26 -32 l7 -6", coat, 5);
        pen.Shape("M-14 -28 Q-14 -37 6 -35 Q24 -37 26 -27 Q24 -15 6 -16 Q-12 -14 -14 -28 Z", coat, 1.9f, 4);
        pen.Limb(coat, 8, Point(-8, -30), Point(-14, -42));
        pen.Line("M-11 -50 Q-2 -62 4 -58 M-14 -51 Q-8 -66 0 -66", "#7a6450", 3.4f);
        pen.Shape("M-8 -48 Q-14 -54 -20 -49 L-30 -41 Q-29 -34 -20 -36 Q-8 -36 -8 -48 Z", coat, 1.8f, 2);
        pen.Flat(Ellipse(-17, -46, 1.7f, 2.1f), pen.Theme.Ink);
    }

    /// <summary>They came for peace and stretching. The goats came for them.</summary>
    public static void GoatGymnastics(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 2, 1.7f))
            return;
        for (int i = 0; i < 4; i++)
        {
            float px = x - .9f + i % 2 * 1.6f,
                py = y - .8f + i / 2 * 1.6f;
            int who = dice.Seed();
            var mat = Hues("#7cc4b8 #f2a65a #b48ac8 #f08a94")[i];
            var coat = dice.Pick(Hues("#f6efe2 #a8805c #5d4a48"));
            stage.Ground(pen => pen.OnFloor(px - .5f, py - .25f, 0, () => pen.Fill(Rounded(0, 0, 60, 30, 4), mat, 1.9f, 0)));
            stage
                .Stand(px, py, 0, .2f, 2, halfWidth: 50, shadow: .34f, pen =>
                {
                    Cast.Draw(pen, new Dice(who), new Role(Poses.AllFours) { Dress = Sporty });
                    pen.Moved(coat.Red > 200 ? 19 : 9, -44, .82f, 0, coat.Red > 200, () => Goat(pen, coat));
                })
                .IsPerson = true;
        }
        People.Add(stage, x + 1.8f, y - 1.4f, 0, dice, Act.Cheer, 1, toLeft: true);
        stage.Offer(x - 1.5f, y + .2f, 0);
    }

    static readonly Wardrobe Sporty = Wardrobe.Riviera with { Women = [Garment.Shirt], Men = [Garment.Shirt], Hats = [Hat.None] };

    /// <summary>One large map, three hikers, two small maps, no way.</summary>
    public static void Crossroads(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1, .8f))
            return;
        stage.Stand(x, y - .2f, 0, .12f, 2.3f, halfWidth: 56, shadow: .16f, pen =>
        {
            pen.Rod("M-44 0 V-108 M4 2 V-108", "#a8734a", 6);
            pen.Rect(-54, -118, 68, 54, "#fffaf0", 2, 2.1f, 2);
            pen.Fill(Blob(new Dice(9), -20, -91, 26, 19, 11), "#b9cc8a", 1.6f, 2);
            pen.Line("M-41 -88 Q-30 -104 -20 -90 T2 -96 M-24 -106 Q-16 -98 -22 -76", "#c98a5a", 2.4f);
            pen.Oval(-12, -88, 4, 4, "#e2574f", 1.4f, 0);
            pen.Shape("M-62 -114 L-20 -133 L22 -114 L20 -108 L-20 -125 L-60 -108 Z", "#c98f52", 2, 2);
        });
        People.Add(stage, x - .7f, y + .25f, 0, dice, Act.Point, 1, toLeft: true);
        People.Add(stage, x + .05f, y + .5f, 0, dice, Act.Read, 1, toLeft: false);
        People.Add(stage, x + .75f, y + .15f, 0, dice, Act.Point, 1, toLeft: false);
        Animals.Goat(stage, x + .75f, y - .6f, 0, dice);
    }

    /// <summary>A goddess is dug out. Three arms have been found so far, and none is hers.</summary>
    public static void Dig(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1.7f, 1.3f))
            return;
        stage.Ground(pen =>
        {
            var pit = Paving.Area(pen, x - 1.3f, y - .8f, x + .9f, y + .9f);
            pen.Fill(pit, "#b98f5c", 2.2f, 0);
            pen.Inside(pit, () => pen.Flat(Paving.Area(pen, x - 1.1f, y - .5f, x + 1.4f, y + 1.4f), Hex("#cfa873")));
            foreach (float line in new[] { -.55f, .2f })
                pen.Stroke(OpenLine(pen.At(x + line, y - .8f), pen.At(x + line, y + .9f)), "#fffaf0", 2);
            pen.Stroke(OpenLine(pen.At(x - 1.3f, y + .05f), pen.At(x + .9f, y + .05f)), "#fffaf0", 2);
        });
        stage.Stand(x - .25f, y - .1f, 0, .2f, 1.9f, halfWidth: 34, shadow: .24f, Goddess);
        Cast.Add(stage, x - .95f, y + .3f, 0, dice, new Role(Offering) { Before = MarbleArm });
        Cast.Add(stage, x + .55f, y - .25f, 0, dice, new Role(Offering) { Before = MarbleArm }, toLeft: true);
        People.Add(stage, x - .1f, y + .65f, 0, dice, Act.Crouch, 1, toLeft: true);
        People.Add(stage, x - 1.1f, y - .55f, 0, dice, Act.Sweep, 1, toLeft: false);
        People.Add(stage, x + 1.3f, y + .3f, 0, dice, Act.Read, 1, toLeft: true);
        Animals.Dog(stage, x + 1.15f, y - .7f, 0, dice);
        stage.Offer(x - .6f, y - 1.05f, 0);
    }

    static readonly Pose Offering = new(new(14, 8), new(20, 4)) { Nod = -4 };

    static void Goddess(Pen pen)
    {
        const string marble = "#f6efe4";
        pen.Shape("M-20 2 L-16 -44 Q-20 -66 -9 -74 H9 Q20 -66 14 -44 L21 2 Q0 9 -20 2 Z", marble, 2.2f, 7);
        pen.Line("M-10 -2 Q-4 -24 -10 -46 M0 0 Q6 -22 2 -44 M11 -2 Q10 -20 12 -36 M-13 -50 Q2 -42 13 -52", "#b9ae9e", 2);
        pen.Oval(-16, -64, 5.5f, 6, "#d9cdb8", 1.8f, 0);
        pen.Oval(16, -64, 5.5f, 6, "#d9cdb8", 1.8f, 0);
        pen.Rect(-5, -84, 10, 12, marble, 2, 1.8f, 2);
        pen.Oval(0, -94, 13, 14, marble, 2.1f, 4);
        pen.Shape("M-14 -92 Q-18 -110 0 -111 Q18 -110 14 -92 Q8 -102 0 -102 Q-8 -102 -14 -92 Z", "#d9cdb8", 1.9f, 0);
        pen.Line("M-7 -94 q2 2 4 0 M3 -94 q2 2 4 0 M-4 -87 q4 1 8 -2", "#8a7a6a", 1.7f);
        pen.OfferTop(new(0, -107), .55f);
        pen.OfferAmong(new(12, 46), .62f);
    }

    static void MarbleArm(Pen pen, Look look)
    {
        pen.Limb("#f6efe4", 9, Point(10, -58), Point(30, -66), Point(30, -92));
        pen.Oval(30, -97, 6.4f, 6.4f, "#f6efe4", 1.9f, 1);
        pen.Line("M28 -103 l-2 -8 M33 -102 l4 -7", "#f6efe4", 3.4f);
    }

    /// <summary>Three experts look for the rarest bird of the island. It looks, too.</summary>
    public static void BirdWatchers(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1.1f, .7f))
            return;
        for (int i = 0; i < 3; i++)
        {
            var watcher = new Role(Watching) { Dress = Khaki, Before = i == 1 ? RareBird : Telescope };
            Cast.Add(stage, x - .7f + i * .7f, y + i % 2 * .25f, 0, dice, watcher, toLeft: i == 2, height: 2.5f);
        }
        stage.Offer(x - .35f, y - .5f, 0);
    }

    static readonly Wardrobe Khaki = new([Garment.Shorts], [Garment.Shorts], [Hat.Straw]) { Trousers = Hues("#b09a78 #8a7a68") };
    static readonly Pose Watching = new(new(17, -10), new(20, -9)) { Turned = Turned.Side, Nod = -5 };

    static void Telescope(Pen pen, Look look)
    {
        pen.Limb("#d9a83e", 4.5f, Point(13, -91), Point(23, -93));
        pen.Limb("#c07a3a", 7, Point(22, -93), Point(31, -95));
    }

    static void RareBird(Pen pen, Look look)
    {
        Telescope(pen, look);
        pen.Line("M-4 -112 v-6 M3 -112 v-6", "#f0a030", 2);
        pen.Shape(
            "M-30 -128 L-14 -124 Q-10 -136 2 -136 Q4 -148 13 -147 Q21 -145 18 -136 Q18 -117 0 -116 Q-14 -116 -30 -128 Z",
            "#e2408c",
            2,
            4
        );
        pen.Shape("M-20 -126 Q-8 -134 4 -127 Q-4 -119 -20 -126 Z", "#4fb0b8", 1.6f, 0);
        pen.Shape("M18 -142 L29 -138 L18 -136 Z", "#f2c14a", 1.5f, 0);
        pen.Line("M10 -147 l-3 -8 M13 -147 l1 -9", "#f2c14a", 2.4f);
        pen.Flat(Ellipse(13, -141, 1.8f, 2.1f), pen.Theme.Ink);
    }

    /// <summary>The shepherd sleeps, and lunch is served to those who are awake.</summary>
    public static void GoatPicnic(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1.2f, 1.1f))
            return;
        stage.Ground(pen => pen.OnFloor(x - .7f, y - .6f, 0, () =>
            {
                pen.Fill(Rounded(0, 0, 84, 72, 3), pen.Theme.Cream, 2, 0);
                for (int i = 0; i < 5; i++)
                    pen.Flat(Rounded(i * 17 + 4, 0, 8, 72, 0), Hex("#e2574f").Fade(.6f));
            }));
        foreach (
            var (dx, dy, left, coat) in new[]
            {
                (-.75f, .1f, false, "#a8805c"),
                (.1f, -.75f, true, "#f6efe2"),
                (.8f, -.1f, true, "#5d4a48"),
            }
        )
            stage.Stand(x + dx, y + dy, 0, .22f, 1.2f, halfWidth: 44, shadow: .26f, pen =>
            {
                pen.Moved(0, 0, 1, 0, !left, () =>
                {
                    Goat(pen, Hex(coat));
                    pen.Shape("M-17 -38 L-4 -34 L-12 -20 Z", "#fffaf0", 1.6f, 0);
                });
            });
        stage.Stand(x, y + .05f, 0, .2f, .5f, halfWidth: 40, shadow: 0, pen =>
        {
            pen.Oval(-17, -2, 14, 7, "#fffaf0", 1.7f, 0);
            pen.Shape("M-26 -4 L-12 -12 L-8 -3 Z", "#ffd75a", 1.6f, 2);
            pen.Oval(16, 3, 14, 7, "#fffaf0", 1.7f, 0);
            foreach (float at in new[] { 10f, 17f, 23f })
                pen.Oval(at, 0, 4.4f, 4.2f, "#e8503f", 1.4f, 1);
            pen.Rect(-2, -24, 8, 22, "#4f8a6a", 3, 1.7f, 2);
        });
        int man = dice.Seed();
        stage
            .Stand(x + .2f, y + .95f, 0, .3f, .8f, halfWidth: 70, shadow: .3f, pen =>
                pen.Moved(48, -9, 1, -84, false, () =>
                    Cast.Draw(pen, new Dice(man), new Role(Asleep) { Woman = false, Dress = Khaki })
                )
            )
            .IsPerson = true;
    }

    static readonly Pose Asleep = new(new(-4, 24), new(10, 20)) { Nod = 8 };

    /// <summary>A sack has burst. One of them used to have a black beard.</summary>
    public static void Flour(Stage stage, float x, float y, Dice dice)
    {
        if (!stage.Plot.TakeAround(x, y, 1.2f, .8f))
            return;
        stage.Ground(pen =>
        {
            var at = pen.At(x + .1f, y + .1f);
            pen.Flat(Blob(new Dice(6), at.X, at.Y, 78, 36, 11), Hex("#fffdf6"));
        });
        Cast.Add(
            stage,
            x - .15f,
            y - .1f,
            0,
            dice,
            new Role(Stunned)
            {
                Woman = false,
                Dress = Floury,
                Coat = Hex("#fffaf0"),
                Before = (pen, _) => pen.OfferAmong(new(-31, 6), .62f),
            }
        );
        Goods.Sacks(stage, x + 1.7f, y - .3f, 0, dice);
        People.Add(stage, x - .9f, y + .2f, 0, dice, Act.Point, .74f, toLeft: false);
        People.Add(stage, x + .85f, y + .2f, 0, dice, Act.Cheer, .74f);
    }

    static readonly Wardrobe Floury = new([Garment.Apron], [Garment.Apron], [Hat.None])
    {
        Skin = Hues("#fff6ea"),
        Hair = Hues("#fffaf2"),
        Trousers = Hues("#f2ebe0"),
    };
    static readonly Pose Stunned = new(new(-22, 12), new(22, 12)) { Turned = Turned.Front };
}
