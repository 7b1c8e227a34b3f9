namespace Roamly.Illustration;

/// <summary>Work and leisure under the open sky.</summary>
static partial class RoofScenes
{
    static void Grill(Stage stage, float x, float y, float z, Dice dice)
    {
        Person(stage, x - .55f, y - .05f, z, dice, Act.Point, false);
        stage.Stand(x + .15f, y + .05f, z, .22f, 1, halfWidth: 40, shadow: 0, pen =>
        {
            pen.Line("M-13 -26 L-20 2 M13 -26 L20 2 M0 -22 V6", Iron, 3.6f);
            pen.Shape("M-27 -42 Q-25 -18 0 -18 Q25 -18 27 -42 Z", "#3f4258", 2.1f, 6);
            pen.Oval(0, -42, 27, 12, "#ff9a4a", 2, 0);
            pen.Line("M-22 -46 H22 M-26 -42 H26 M-22 -38 H22", "#4a4a5e", 1.6f);
            foreach (var (dx, dy) in new[] { (-11f, -46f), (2f, -43f), (13f, -46f), (-4f, -38f) })
                pen.Limb("#a8482f", 5, Point(dx - 5, dy + 2), Point(dx + 5, dy - 2));
        });
        stage.Lamp(x + .15f, y + .1f, z + .8f, 190, "#ff9a4a", .4f);
        RoofLife.Smoke(stage, x + .15f, y + .05f, z + .8f, dice);
        Animals.Dog(stage, x + .35f, y + .75f, z, dice);
        Person(stage, x + .9f, y - .1f, z, dice, Act.Eat, true);
        stage.Offer(x - .35f, y - .6f, z, Surface.Roof);
    }

    static void Barber(Stage stage, float x, float y, float z, Dice dice)
    {
        int guest = dice.Seed();
        var stripe = dice.Pick(stage.Theme.Awnings);
        var barber = new Role(new Pose(Point(-8, 20), Point(28, -8)) { Lean = 3 })
        {
            Before = (pen, _) =>
            {
                // A soft brush, since scissors are searched here.
                pen.Limb("#b8434a", 5.5f, Point(29, -79), Point(40, -86));
                pen.Shape("M36 -88 Q46 -98 56 -96 Q57 -86 47 -80 Z", pen.Theme.Cream, 2, 3);
            },
        };
        Player(stage, x - .55f, y - .2f, z, dice, barber);
        stage
            .Stand(x + .05f, y + .1f, z, .3f, 1.9f, halfWidth: 48, shadow: .3f, pen =>
            {
                var bareheaded = pen.Theme.Wardrobe with { Hats = [Hat.None], WomensHats = null };
                var seated = new Role(Poses.For(Act.Sit, new Dice(guest), away: false)) { Dress = bareheaded };
                pen.Rod("M0 0 V-18 M-17 3 H19", Iron, 5);
                pen.Shape("M-26 -80 Q-28 -30 -22 -18 H24 V-32 H-10 L-12 -80 Z", "#b8434a", 2.1f, 4);
                pen.Moved(0, -12, () => Cast.Draw(pen, new Dice(guest), seated));
                pen.Shape("M-12 -68 Q0 -62 12 -68 Q25 -50 28 -34 Q8 -24 -16 -32 Q-19 -52 -12 -68 Z", pen.Theme.Cream, 2, 6);
                pen.Line("M-7 -62 L-9 -32 M2 -62 L5 -29 M11 -62 L20 -32", stripe, 2.6f);
            })
            .IsPerson = true;
        stage.Stand(x + .95f, y + .1f, z, .12f, 1.4f, halfWidth: 26, shadow: .14f, pen =>
        {
            pen.Line("M-13 2 L0 -30 L13 2 M0 -30 V-44", "#a8734a", 4);
            // Turned to the guest. A round one looks like a magnifier.
            pen.Shape("M-8 -90 L-3 -92 L14 -79 V-33 L9 -31 L-8 -44 Z", "#8f3440", 2, 0);
            pen.Shape("M-8 -90 L9 -77 V-31 L-8 -44 Z", "#b8434a", 2, 0);
            pen.Shape("M-5 -82 L6 -73.5 V-39 L-5 -47.5 Z", "#cfe8f2", 1.5f, 0);
            pen.Line("M-2 -58 L3 -68", SKColors.White, 2.6f);
        });
        // What has been cut off already.
        OnFloor(stage, x, y + .45f, z, .8f, .4f, pen =>
        {
            foreach (var (px, py) in new[] { (4f, 16f), (13f, 5f), (20f, 19f), (30f, 9f), (38f, 20f), (45f, 7f) })
                pen.Line($"M{px} {py} q4 -4 9 -2 M{px + 2} {py + 3} q3 -1 6 2", "#6a4a40", 2);
        });
        stage.Offer(x + .5f, y - .6f, z, Surface.Roof);
    }

    /// <summary>The bathroom was too small for the tub.</summary>
    static void Bathtub(Stage stage, float x, float y, float z, Dice dice)
    {
        int guest = dice.Seed();
        var bather = new Role(new Pose(Point(-8, 10), Point(22, -20)) { Turned = Turned.Front }) { Bathing = true };
        stage
            .Stand(x - .1f, y + .1f, z, .5f, 2, halfWidth: 66, shadow: 0, pen =>
            {
                pen.Oval(0, -36, 53, 15, "#dfeef6", 2, 0);
                pen.Inside(Rounded(-60, -130, 120, 98, 0), () =>
                    pen.Moved(-8, 34, () => Cast.Draw(pen, new Dice(guest), bather))
                );
                pen.OfferTop(new(-30, -20), .6f);
                pen.Shape("M-54 -36 Q-50 2 -28 2 H28 Q50 2 54 -36 Q0 -16 -54 -36 Z", "#fbfaff", 2.3f, 8);
                pen.Line("M-26 2 L-32 11 M26 2 L32 11", "#e0a83a", 5);
                foreach (
                    var (dx, dy, size) in new[]
                    {
                        (-44f, -38f, 9f),
                        (-30f, -34f, 12f),
                        (-12f, -30f, 12f),
                        (8f, -30f, 13f),
                        (26f, -34f, 11f),
                        (42f, -38f, 9f),
                        (18f, -42f, 8f),
                        (-50f, -24f, 6f),
                    }
                )
                    pen.Oval(dx, dy, size, size * .85f, SKColors.White, 1.6f, 2);
                pen.Shape("M20 -75 L30 -92 L39 -87 L29 -70 Z", "#fff6e4", 1.7f, 2);
                pen.Line("M25 -75 L32 -71 M28 -80 L35 -76 M31 -85 L38 -81", "#c8b49a", 1.4f);
                pen.Rod("M12 -62 L30 -92", "#c08a52", 3.4f);
                foreach (var (dx, dy, size) in new[] { (-34f, -70f, 6f), (44f, -74f, 5f), (-48f, -96f, 4f), (54f, -100f, 7f) })
                    pen.Stroke(Ellipse(dx, dy, size, size), SKColors.White.Fade(.9f), 2);
            })
            .IsPerson = true;
        if (stage.Theme.Snow)
            RoofLife.Smoke(stage, x - .1f, y + .15f, z + .7f, dice);
        Person(stage, x + .85f, y - .35f, z, dice, Act.Box, true);
        stage.Offer(x - .5f, y - .7f, z, Surface.Roof);
    }

    /// <summary>The goat has just taken the queen. It is eating her.</summary>
    static void GoatChess(Stage stage, float x, float y, float z, Dice dice)
    {
        People.OnStool(stage, x - .62f, y + .1f, z, dice, Act.SitWork);
        stage.Stand(x, y + .1f, z, .25f, 1, halfWidth: 36, shadow: 0, pen =>
        {
            pen.Line("M0 0 V-30 M-13 3 L0 -6 L13 3", "#7a5a48", 4);
            pen.Shape("M-31 -38 L0 -52 L31 -38 L0 -24 Z", "#f6ead2", 2, 0);
            for (int i = 0; i < 3; i++)
            for (int j = 0; j < 3; j++)
                if ((i + j) % 2 == 0)
                    pen.Flat(Trace($"M{(i - j) * 8} {-46 + (i + j) * 4} l8 4 l-8 4 l-8 -4 Z"), "#8a5a44");
            foreach (var (dx, dy, dark) in new[] { (-16f, -40f, false), (-4f, -45f, false), (6f, -34f, true), (17f, -40f, true) })
                pen.Shape(
                    $"M{dx - 4} {dy} L{dx - 2} {dy - 9} Q{dx} {dy - 17} {dx + 2} {dy - 9} L{dx + 4} {dy} Z",
                    dark ? "#4a3a48" : "#fffaf0",
                    1.5f,
                    0
                );
            pen.OfferTop(new(4, -31), .54f);
        });
        stage.Stand(x + .66f, y, z, .25f, 1.5f, halfWidth: 46, shadow: 0, pen =>
        {
            Tone coat = Hex("#a87f5e"),
                horn = Hex("#ead9b8");
            pen.Line("M-9 -20 L-13 1 M15 -20 L19 1 M4 -19 V3", "#8a5a40", 4);
            pen.Shape("M-16 -25 Q3 -31 22 -25 L21 -18 Q3 -12 -15 -18 Z", "#3f84d0", 1.9f, 3);
            pen.Line("M22 -34 q12 -2 10 -14", "#7a5a44", 5);
            pen.Shape("M-14 -24 Q-20 -58 2 -62 Q26 -58 26 -22 Q6 -14 -14 -24 Z", coat, 2.1f, 6);
            pen.Shape("M-13 -26 Q-17 -50 -6 -56 Q4 -44 0 -22 Z", "#f2e6d4", 0, 0);
            pen.Limb(coat, 6, Point(-8, -44), Point(-16, -32), Point(-22, -36));
            foreach (int far in new[] { 0, 9 })
            {
                pen.Limb(coat, 7, Point(8 + far, -25), Point(-13 + far, -23), Point(-16 + far, -3));
                pen.Shape($"M{far - 21} -5 h10 l1 7 h-12 Z", "#4a3a48", 1.4f, 0);
            }
            foreach (var (px, py) in new[] { (-3f, -87f), (5f, -85f) })
            {
                pen.Rod($"M{px} {py} Q{px + 4} {py - 24} {px + 25} {py - 20}", horn, 5);
                pen.Line($"M{px} {py - 9} l6 2 M{px + 5} {py - 17} l4 5 M{px + 13} {py - 21} l1 6", "#a8906a", 1.6f);
            }
            pen.Shape("M-30 -68 Q-28 -78 -12 -88 Q6 -95 10 -82 Q10 -68 0 -62 Q-14 -58 -28 -62 Z", coat, 2.1f, 4);
            pen.Shape("M6 -82 Q24 -84 32 -74 Q18 -68 5 -75 Z", "#7a5a44", 1.7f, 0);
            pen.Shape("M-22 -61 Q-25 -42 -17 -34 Q-9 -46 -10 -60 Z", "#f2e6d4", 1.6f, 0);
            pen.Flat(Ellipse(-7, -80, 3, 2), pen.Theme.Ink);
            pen.Shape("M-40 -66 L-30 -71 L-28 -65 L-38 -60 Z", "#4a3a48", 1.4f, 0);
        });
        stage.Offer(x, y - .6f, z, Surface.Roof);
    }

    /// <summary>The model thinks that it is like.</summary>
    static void Sculptor(Stage stage, float x, float y, float z, Dice dice)
    {
        bool ice = stage.Theme.Snow;
        stage.Stand(x - .3f, y - .2f, z, .4f, 2.4f, halfWidth: 70, shadow: 0, pen =>
        {
            pen.Rect(-38, -26, 76, 30, ice ? "#a9cfe6" : "#cfc4c8", 2, 2.2f, 7);
            pen.Moved(0, -26, 2.1f, 0, false, () => SittingDog(pen, ice ? "#d4effa" : "#f7f2ee", 1));
            pen.OfferTop(new(11, -112), .6f);
        });
        Person(stage, x + .72f, y - .45f, z, dice, Act.Hammer, true);
        stage.Stand(x - .1f, y + .75f, z, .16f, .8f, halfWidth: 28, shadow: 0, pen => SittingDog(pen, "#c98a50", 1.7f));
        OnFloor(stage, x + .3f, y + .2f, z, .6f, .4f, pen =>
        {
            for (int i = 0; i < 6; i++)
                pen.Oval(6 + i * 5.4f, 6 + i * 7 % 16, 3.4f, 2.8f, ice ? "#d4effa" : "#f7f2ee", 1.2f, 0);
        });
        stage.Offer(x - .85f, y + .1f, z, Surface.Roof);
    }

    internal static void SittingDog(Pen pen, Tone coat, float outline)
    {
        pen.Limb(coat, 4, Point(-13, -4), Point(-21, -8), Point(-20, -16));
        pen.Shape("M-15 0 Q-19 -18 -6 -25 Q6 -32 10 -20 L11 0 Z", coat, outline, 3);
        pen.Limb(coat, 4.4f, Point(7, -16), Point(8, -2));
        pen.Shape("M-4 -28 Q-6 -43 6 -44 Q15 -44 16 -37 Q26 -36 25 -31 Q20 -25 10 -25 Q0 -24 -4 -28 Z", coat, outline, 2);
        pen.Shape("M-2 -41 Q-11 -40 -9 -27 Q-3 -26 1 -34 Z", pen.Darker(coat, 1.1f), outline, 0);
        pen.Flat(Ellipse(9, -37, 1.3f, 1.6f), pen.Theme.Ink);
        pen.Flat(Ellipse(21.4f, -33, 2, 1.7f), pen.Theme.Ink);
    }

    /// <summary>A bed sheet, a film, and the best seats of the town. The cat watches, too.</summary>
    static void Cinema(Stage stage, float x, float y, float z, Dice dice)
    {
        // At the edge of the picture, the whole screen must still be seen.
        const float frame = 14;
        x -= MathF.Max(0, stage.At(x + .9f, y - .8f).X + frame - Stage.Width) / Pen.Grid;
        stage.Add(x - .9f, y - .84f, z, x + .9f, y - .76f, z + 1.75f, margin: 14, pen =>
        {
            pen.Limb("#a87a50", 4.5f, pen.At(x - .9f, y - .8f, z), pen.At(x - .9f, y - .8f, z + 1.75f));
            pen.Limb("#a87a50", 4.5f, pen.At(x + .9f, y - .8f, z), pen.At(x + .9f, y - .8f, z + 1.75f));
            pen.OnLeftWall(x - .86f, y - .78f, z + 1.7f, () =>
            {
                pen.Rect(0, 0, 103, 74, "#fffdf4", 2, 2, 0);
                pen.Rect(6, 6, 91, 62, "#4a5a9a", 2, 1.4f, 0);
                // The moon has seen better days.
                pen.Oval(50, 37, 27, 27, "#fff2b8", 1.8f, 5);
                pen.Line("M33 32 q6 -5 11 0 M38 48 Q50 58 62 47", "#3a3f6a", 3.4f);
                pen.Flat(Ellipse(38, 45, 4, 3), "#f2b0a0");
                pen.Line("M55 24 L73 38 M73 24 L55 38", "#d98a62", 7);
            });
        });
        stage.Lamp(x, y - .7f, z + 1.1f, 230, "#cfdcff", .25f);
        for (int i = 0; i < 3; i++)
            People.OnStool(
                stage,
                x - .55f + i * .55f,
                y + .2f + i % 2 * .35f,
                z,
                dice,
                Act.Sit,
                i == 1 ? .72f : 1,
                away: true,
                toLeft: false
            );
        stage.Stand(x + .85f, y + .75f, z, .12f, 1.1f, halfWidth: 36, shadow: .15f, pen => Animals.Cat(pen, Hex("#f1ece4")));
        stage.Offer(x - .9f, y + .6f, z, Surface.Roof);
    }

    /// <summary>She only meant to knit a scarf.</summary>
    static void Scarf(Stage stage, float x, float y, float z, Dice dice)
    {
        SKColor first = dice.Pick(Hues("#e2574f #3f8fd0 #58a860")),
            second = dice.Pick(Hues("#ffe08a #fff6e6 #f6b0c4"));
        OnFloor(stage, x - .1f, y + .12f, z, 1.7f, 1.7f, pen =>
        {
            // Three wide bends, and it still grows.
            SKPoint On(float share) => Point(48 + Turn.Sin(share * 10) * 34, 12 + share * 84);
            var path = OpenLine([.. Enumerable.Range(0, 100).Select(i => On(i / 99f))]);
            for (int i = 0; i < 5; i++)
                pen.Line($"M{On(1).X - 8 + i * 4} {On(1).Y} v12", first, 2.6f);
            pen.Stroke(path, pen.InkFor(first), 21, exact: true);
            pen.Stroke(path, first, 17, exact: true);
            for (int i = 3; i < 98; i += 5)
            {
                SKPoint at = On(i / 99f),
                    way = On((i + 1) / 99f) - On((i - 1) / 99f);
                var across = new SKPoint(-way.Y * 7 / way.Length, way.X * 7 / way.Length);
                pen.Stroke(OpenLine(at - across, at + across), second, 4.2f, exact: true);
            }
        });
        stage.Stand(x - .25f, y - .7f, z, .2f, .7f, halfWidth: 34, shadow: 0, pen =>
        {
            pen.Rect(-20, -22, 42, 24, "#a8734a", 3, 2, 4);
            pen.Rect(-22, -58, 9, 60, "#a8734a", 2, 1.9f, 2);
        });
        Person(stage, x - .2f, y - .6f, z + .12f, dice, Act.SitWork, false);
        Animals.Cat(stage, x + .5f, y + .45f, z, dice);
        stage.Stand(x - .85f, y + .3f, z, .18f, .4f, halfWidth: 30, shadow: 0, pen =>
        {
            pen.Oval(-11, -22, 10, 10, first, 1.8f, 2);
            pen.Line("M-17 -24 q7 -5 12 1", pen.Theme.Ink.Fade(.5f), 1.4f);
            pen.Oval(12, -20, 9, 9, second, 1.8f, 2);
            pen.Line("M6 -22 q7 -5 11 1", pen.Theme.Ink.Fade(.5f), 1.4f);
            pen.OfferTop(new(0, 1), .66f);
            pen.Shape("M-24 -19 H24 L18 5 H-18 Z", "#d9a860", 1.9f, 3);
            pen.Line("M-22 -11 H22 M-20 -3 H20", "#a8783c", 1.6f);
        });
        stage.Offer(x + .6f, y - .95f, z, Surface.Roof);
    }

    /// <summary>One of a swarm, so small that nobody takes it for one to find.</summary>
    static void Bee(Pen pen, float x, float y)
    {
        pen.Flat(Ellipse(x + .5f, y - 2.4f, 2.6f, 1.8f), SKColors.White.Fade(.92f));
        pen.Flat(Ellipse(x, y, 2.8f, 1.9f), "#4a3038");
        pen.Flat(Ellipse(x + .4f, y, 1, 1.5f), "#f7c03a");
    }

    static void Beehives(Stage stage, float x, float y, float z, Dice dice)
    {
        int seed = dice.Seed();
        for (int i = 0; i < 3; i++)
            stage.Stand(x - .75f + i * .5f, y - .1f - i * .3f, z, .2f, .8f, halfWidth: 28, shadow: 0, pen =>
            {
                pen.Shape("M-21 0 Q-26 -40 0 -44 Q26 -40 21 0 Q0 7 -21 0 Z", "#e8b85a", 2, 5);
                pen.Line("M-22 -12 Q0 -5 22 -12 M-21 -24 Q0 -17 21 -24 M-15 -35 Q0 -30 15 -35", "#b5803a", 1.8f);
                pen.Oval(0, -8, 5, 5.5f, "#5a3a34", 1.4f, 0);
            });
        var keeper = new Role(new Pose(Point(8, 16), Point(19, 10)) { Lean = 4 })
        {
            Coat = Hex("#fbf6ea"),
            Before = (pen, _) =>
            {
                pen.Fill(Rounded(-16, -104, 36, 34, 12), SKColors.White.Fade(.45f), 1.6f, 0);
                pen.Shape("M-28 -100 Q2 -112 32 -100 Q16 -94 2 -94 Q-14 -94 -28 -100 Z", "#fffaf0", 1.9f, 2);
                pen.Shape("M-12 -102 Q-11 -118 2 -118 Q15 -118 16 -102 Z", "#fffaf0", 1.9f, 2);
                pen.Rect(20, -66, 17, 13, "#9aa6ba", 3, 1.8f, 2);
            },
        };
        Player(stage, x + .75f, y + .3f, z, dice, keeper, toLeft: true);
        stage.Stand(x, y + .1f, z, .05f, 2.2f, halfWidth: 70, shadow: 0, pen =>
        {
            var grain = new Dice(seed);
            for (int i = 0; i < 11; i++)
            {
                float at = grain.Between(-56, 50),
                    high = grain.Between(-120, -40);
                Bee(pen, at, high);
            }
        });
        stage.Offer(x - .5f, y + .5f, z, Surface.Roof);
    }
}
