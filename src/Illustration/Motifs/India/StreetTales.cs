namespace Roamly.Illustration;

/// <summary>Things that are seen on no other street, and here every day.</summary>
static class StreetTales
{
    /// <summary>The rope obeys his hands, and would obey music as well.</summary>
    static readonly Pose Charming = Poses.For(Act.SitWork, new Dice(0), away: false) with
    {
        Offers = static (pen, grip) => pen.OfferAmong(new(grip.Near.X + 6, grip.Near.Y + 18)),
    };

    static readonly Pose Lying = new(Point(-9, 22), Point(11, 20)) { Turned = Turned.Front };

    /// <summary>Up there he can see who wants to leave without paying.</summary>
    public static void RopeTrick(Stage stage, float across, float down, Dice dice)
    {
        var place = new Tableau(stage, across, down, dice).Take(170, 100);
        place.Ground(pen =>
        {
            pen.Fill(Trace("M-92 -4 L0 -62 L92 -4 L0 54 Z"), "#7a4fa0", 2.2f, 0);
            pen.Line("M-78 -4 L0 -52 L78 -4 L0 44 Z", "#f7c52e", 4);
        });
        int child = dice.Seed();
        place
            .Stand(0, 6, 5.2f, 70, .24f, pen =>
            {
                var rope = Trace("M0 -20 Q-9 -70 2 -112 T0 -212 Q-4 -250 4 -292");
                pen.Stroke(rope, pen.InkFor("#d9b070"), 8.4f, exact: true);
                pen.Stroke(rope, "#e8c88c", 5, exact: true);
                for (int i = 0; i < 15; i++)
                    pen.Line($"M-4 {-36 - i * 17} l8 -5", "#a87a44", 1.8f);
                pen.Moved(-13, -186, () => People.Draw(pen, new Dice(child), Act.Climb, .72f));
                pen.Shape("M-26 -26 Q-32 -4 -20 2 Q0 8 20 2 Q32 -4 26 -26 Z", "#c8803f", 2.2f, 5);
                pen.Line("M-27 -16 Q0 -6 27 -16 M-24 -6 Q0 4 24 -6", "#8a5230", 2.2f);
                pen.Oval(0, -26, 26, 9, "#5a3a34", 2, 0);
                pen.Stroke(Trace("M0 -20 Q-3 -30 -2 -40"), "#e8c88c", 5, exact: true);
            })
            .IsPerson = true;
        var seat = place.At(-56, 4);
        int fakir = dice.Seed();
        var player = stage.Stand(seat.X, seat.Y, 0, .2f, 1.5f, halfWidth: 46, shadow: .22f, pen =>
            People.Draw(pen, new Dice(fakir), Charming, coat: Hex("#e8503f"))
        );
        player.IsPerson = true;
        People.BringStool(player, toLeft: false);
        // Nobody stands before his hands there.
        player.Shift(-18, -20);
        foreach (
            var (aside, below, act, size) in new[]
            {
                (-126f, 40f, Act.Watch, 1f),
                (-96f, 66f, Act.Point, .74f),
                (-40f, 88f, Act.Watch, 1f),
                (62f, 66f, Act.Cheer, .74f),
                (118f, 34f, Act.Phone, 1f),
            }
        )
            place.Person(aside, below, act, left: aside > 0, size: size, away: below > 60);
        place.Offer(52, -50);
        place.Offer(-110, -30);
    }

    /// <summary>Nobody has ever seen both ends of this turban. One of them has just left.</summary>
    public static void EndlessTurban(Stage stage, float x, float y, float length, Dice dice)
    {
        if (!stage.Plot.Take(x - .8f, y - .6f, x + length + .8f, y + .7f))
            return;
        var cloth = Hex("#f0588a");
        stage.Ground(pen =>
        {
            var band = OpenLine([
                .. Enumerable
                    .Range(0, 60)
                    .Select(i => pen.At(x + .2f + (length - .95f) * i / 59f, y + Turn.Sin(i * .42f) * .22f)),
            ]);
            pen.Moved(4, 6, () => pen.Stroke(band, pen.Theme.ShadowColour.Fade(.25f), 19, exact: true));
            pen.Stroke(band, pen.InkFor(cloth), 21, exact: true);
            pen.Stroke(band, cloth, 17, exact: true);
            pen.Moved(0, -4, () => pen.Stroke(band, "#ffd46a", 3, exact: true));
        });
        int seed = dice.Seed();
        stage
            .Stand(x, y, 0, .3f, 2.9f, halfWidth: 66, shadow: .3f, pen =>
            {
                People.Draw(pen, new Dice(seed), Act.Watch, 1.05f, coat: Hex("#fff6e2"));
                pen.Shape("M-30 -108 Q-48 -140 -22 -162 Q4 -180 30 -160 Q54 -138 32 -108 Q0 -98 -30 -108 Z", cloth, 2.4f, 9);
                pen.Line(
                    "M-35 -121 Q0 -106 38 -125 M-38 -135 Q0 -117 42 -139 M-30 -150 Q4 -132 36 -152 M-14 -164 Q8 -152 24 -162",
                    pen.Darker(cloth, 1.2f),
                    2.6f
                );
                pen.Bar(Trace("M30 -112 Q46 -66 30 -26 Q20 -6 10 2"), cloth, 13);
                pen.OfferTop(new(2, -167), .6f);
            })
            .IsPerson = true;
        People.Add(stage, x + .75f, y - .35f, 0, dice, Act.Pull, 1, toLeft: true);
        stage.Plot.Mark(x + length - .5f, y - .6f, x + length + .8f, y + .7f, value: false);
        Beasts.Cow(stage, x + length + .1f, y, dice, toLeft: true);
        People.Add(stage, x + length - 1.4f, y + .45f, 0, dice, Act.Cheer, .76f, toLeft: false);
        stage.Offer(x + length / 2, y - .5f, 0);
    }

    /// <summary>They have moved house. Grandmother did not want to get up.</summary>
    public static void MovingHouse(Stage stage, float across, float down, Dice dice)
    {
        var road = new Tableau(stage, across, down, dice).Take(230, 110);
        SKPoint beast = road.At(0, 0),
            load = road.At(0, 3);
        BigGame.Elephant(stage, beast.X, beast.Y, dice, size: .86f, toLeft: false);
        int grandmother = dice.Seed();
        stage
            .Stand(load.X, load.Y, 2.3f, .3f, 3, halfWidth: 130, shadow: 0, pen =>
            {
                pen.Shape("M-66 4 L-58 34 Q-8 48 48 32 L52 2 Q-8 -10 -66 4 Z", "#c8283c", 2.2f, 5);
                pen.Line("M-58 28 Q-8 42 48 26", "#f7c52e", 5);
                pen.Rod("M60 6 V-92", "#8a5a40", 3.4f);
                pen.Shape("M42 -90 L50 -122 H72 L80 -90 Q60 -82 42 -90 Z", "#ffe08a", 2.1f, 4);
                pen.Rect(-78, -52, 116, 46, "#2f8f86", 9, 2.3f, 6);
                pen.Rect(-70, -24, 100, 22, "#4fb0a4", 6, 2.1f, 4);
                pen.Line("M-66 -12 H26", "#2f8f86", 2.2f);
                pen.Moved(-40, 3, () => People.Draw(pen, new Dice(grandmother), Act.SitWork, .92f, coat: Hex("#8a5ab0")));
                pen.Offer(Holder.Basket, 10, -15, .7f);
                pen.Rect(-88, -36, 20, 42, "#2f8f86", 7, 2.2f, 4);
                pen.Rect(28, -36, 20, 42, "#2f8f86", 7, 2.2f, 4);
                pen.Line("M-40 4 Q-46 46 -40 84 M26 4 Q34 46 28 84", "#e8c88c", 4);
            })
            .IsPerson = true;
        stage.Lamp(stage.At(load.X, load.Y, 2.3f) + new SKPoint(60, -96), 300, Hex("#ffcf7a"), .6f);
        road.Person(134, 28, Act.Pull, left: true);
        road.Person(-150, 20, Act.Box);
        road.Person(-196, 2, Act.OnHead, size: .76f);
        road.Offer(96, 64);
        road.Offer(-110, -40);
    }

    /// <summary>One sleeps on nails. The other cannot, and the goats are waiting to be counted.</summary>
    public static void TwoBeds(Stage stage, float across, float down, Dice dice)
    {
        var yard = new Tableau(stage, across, down, dice).Take(230, 90);
        int one = dice.Seed(),
            other = dice.Seed();
        yard.Stand(-110, 0, 1.5f, 84, .5f, pen =>
        {
            for (int i = 0; i < 17; i++)
                pen.Line($"M{-66 + i * 8} -18 v-11", "#7f88a0", 2.4f);
            pen.Rect(-72, -18, 144, 13, "#a8734a", 2, 2.1f, 3);
            pen.Line("M-60 -5 V4 M60 -5 V4", "#7a5038", 6);
            pen.Moved(-52, -38, 1, 90, false, () =>
                Cast.Draw(pen, new Dice(one), new Role(Lying) { Bathing = true, Coat = Hex("#b87548") })
            );
            pen.Line("M46 -58 h9 l-9 9 h9 M60 -76 h12 l-12 12 h12", pen.Theme.Ink, 2.6f);
        }).IsPerson = true;
        yard.Stand(70, 16, 1.7f, 90, .5f, pen =>
        {
            pen.Line("M-66 -6 V4 M66 -6 V4", "#7a5038", 6);
            pen.Rect(-78, -38, 156, 33, "#fff3dc", 14, 2.3f, 7);
            pen.Line("M-70 -22 H70", "#e8508c", 4);
            pen.Moved(-52, -42, 1, 90, false, () => Cast.Draw(pen, new Dice(other), new Role(Lying) { Coat = Hex("#3f86c8") }));
            // It lies on his feet and his knees, and hangs over the edge.
            pen.Shape(
                "M-84 -22 Q-86 -60 -72 -63 Q-62 -63 -56 -57 Q-44 -55 -30 -59 Q-14 -64 0 -57 L13 -57 L17 -22 Q6 -13 -6 -20 "
                    + "Q-20 -10 -34 -18 Q-50 -9 -64 -17 Q-76 -11 -84 -22 Z",
                "#f59a1e",
                2.1f,
                6
            );
            pen.Line("M-56 -46 Q-52 -34 -58 -22 M-26 -48 Q-18 -36 -24 -21 M-4 -52 Q2 -38 -2 -24", "#c8741a", 2.2f);
            pen.Line("M9 -56 L13 -23", "#ffd46a", 3.4f);
            pen.OfferTop(new(-42, -55), .56f);
        }).IsPerson = true;
        for (int i = 0; i < 3; i++)
        {
            var goat = yard.At(150 + i * 44, 44 - i * 6);
            Animals.Goat(stage, goat.X, goat.Y, 0, dice);
        }
        yard.Offer(-16, -44);
        yard.Offer(0, 62);
    }

    /// <summary>It was the most expensive sari of the field. It suits her.</summary>
    public static void GoatInSilk(Stage stage, float across, float down, Dice dice)
    {
        var lane = new Tableau(stage, across, down, dice).Take(190, 60);
        lane.Stand(86, 0, 1.3f, 110, .3f, pen =>
        {
            const string coat = "#f6efe2";
            pen.Shape("M6 -40 Q-34 -74 -98 -58 Q-84 -46 -96 -30 Q-56 -46 -2 -26 Z", "#e8327a", 2.1f, 5);
            pen.Line("M-92 -34 Q-54 -50 -6 -31", "#f9d46a", 3.4f);
            foreach (var (hip, foot) in new[] { (-14f, -30f), (-9f, -18f), (12f, 29f), (8f, 18f) })
                pen.Limb(coat, 4.8f, Point(hip, -20), Point(foot, -3));
            pen.Shape("M-17 -30 Q-30 -44 -29 -31 Q-24 -26 -18 -26 Z", coat, 1.7f, 0);
            pen.Shape("M-20 -28 Q-20 -38 0 -36 Q17 -38 19 -28 Q18 -15 0 -16 Q-20 -14 -20 -28 Z", coat, 1.9f, 4);
            pen.Shape("M-5 -38 Q6 -43 17 -38 L20 -14 Q10 -7 -7 -14 Z", "#e8327a", 2, 4);
            pen.Line("M-6 -18 Q6 -11 19 -18", "#f9d46a", 3.4f);
            pen.Limb(coat, 7, Point(15, -32), Point(22, -46));
            pen.Line("M20 -56 Q14 -68 5 -66 M25 -56 Q23 -70 14 -72", "#7a6450", 3.4f);
            pen.Shape("M14 -52 Q20 -60 29 -55 L38 -46 Q36 -40 28 -42 Q16 -42 14 -52 Z", coat, 1.8f, 2);
            pen.Flat(Ellipse(26, -50, 1.7f, 2.1f), pen.Theme.Ink);
            pen.Oval(16, -60, 4.4f, 4.2f, "#f7a01e", 1.4f, 0);
        });
        lane.Person(-44, 10, Act.Cheer);
        lane.Person(-110, -8, Act.Push, size: 1);
        lane.Person(-150, 24, Act.Point, size: .74f);
        lane.Offer(10, -40);
    }

    /// <summary>Tea has to fall deep, or it does not taste. He is the best of the city.</summary>
    public static void LongPour(Stage stage, float across, float down, Dice dice)
    {
        var corner = new Tableau(stage, across, down, dice).Take(130, 70);
        int seed = dice.Seed();
        corner
            .Stand(-40, 0, 4.4f, 90, .3f, pen =>
            {
                pen.Rod("M-12 -126 L-68 -22 M6 -126 L-34 -28 M-57 -42 L-27 -46", "#96683c", 3.6f);
                pen.Rod("M-26 2 L-12 -128 M16 4 L8 -128", "#c08a52", 4);
                for (int i = 0; i < 8; i++)
                    pen.Line($"M{-24 + i * 1.7f} {-12 - i * 15} L{14 - i * .8f} {-11 - i * 15}", "#8a5a34", 4);
                pen.Moved(-2, -126, () => People.Draw(pen, new Dice(seed), Act.Point, 1, coat: Hex("#fff6e2")));
                pen.Line("M57 -186 Q64 -140 57 -82", "#a8642e", 4.6f);
                pen.Line("M57 -186 Q64 -140 57 -82", "#e8a25a", 2.2f);
                pen.Line("M50 -85 l-5 -7 M64 -85 l5 -7", "#c9803a", 2.6f);
                pen.Shape(
                    "M20 -196 Q14 -222 34 -224 Q56 -222 50 -198 Z M48 -210 L60 -188 L54 -184 L46 -200 Z",
                    "#c9ced8",
                    2.1f,
                    4
                );
                pen.Line("M28 -224 Q36 -238 46 -224", "#5a6478", 3);
            })
            .IsPerson = true;
        corner.Person(20, 6, Act.Tray, size: .8f);
        corner.Person(76, 22, Act.Watch, left: true);
        corner.Person(104, -14, Act.Eat, left: true);
        corner.Offer(-84, 20);
    }
}
