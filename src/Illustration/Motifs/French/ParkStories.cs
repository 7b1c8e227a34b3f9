namespace Roamly.Illustration;

/// <summary>Small scandals of a large city.</summary>
static class ParkStories
{
    /// <summary>The seller had warned him: never all of them at once.</summary>
    public static void TooManyBalloons(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.2f, y - 1.2f, x + 1.4f, y + 1.4f);
        int child = dice.Seed();
        var colours = Hues("#e2474f #f2b53e #4f8fc0 #66ad72 #c76aa0 #f0905a");
        stage.CastRound(x, y, .3f, .2f);
        stage
            .Stand(x, y, 0, .3f, 5.2f, halfWidth: 84, shadow: 0, pen =>
            {
                var knots = new[]
                {
                    (-40f, -270f),
                    (38f, -276f),
                    (0f, -292f),
                    (-62f, -236f),
                    (60f, -240f),
                    (-22f, -238f),
                    (22f, -244f),
                    (0f, -212f),
                };
                foreach (var (px, py) in knots)
                    pen.Line($"M{px} {py + 22} Q{px * .4f} -190 19 -161", pen.Theme.Ink, 1.4f);
                for (int i = 0; i < knots.Length; i++)
                {
                    if (i == knots.Length - 1)
                    {
                        pen.OfferTop(new(0, -234), .66f);
                        pen.OfferAmong(new(3, -214), .72f);
                    }
                    var (px, py) = knots[i];
                    pen.Oval(px, py, 20, 24, colours[i % 6], 2.1f, 5);
                    pen.Line($"M{px - 9} {py - 9} q2 -6 7 -8", SKColors.White.Fade(.8f), 3);
                }
                pen.Moved(0, -96, () => People.Draw(pen, new Dice(child), Act.Steer, .76f));
            })
            .IsPerson = true;
        People.Add(stage, x - .5f, y + .4f, 0, dice, Act.Cheer, 1, toLeft: false);
        People.Add(stage, x + .8f, y + .5f, 0, dice, Act.LookUp, 1, toLeft: true);
        People.Add(stage, x + .5f, y - .8f, 0, dice, Act.Point, 1, toLeft: true);
    }

    /// <summary>Dish of the day: cancelled.</summary>
    public static void RunawayLobster(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 3, y - .6f, x + .8f, y + .6f);
        stage.Stand(x, y, 0, .24f, 1.3f, halfWidth: 64, shadow: .26f, pen =>
        {
            Tone shell = Hex("#d9443a");
            pen.OfferAmong(new(-4, 17), .95f);
            pen.Line("M14 -62 Q36 -92 58 -88 M10 -62 Q24 -98 44 -104", "#b8342e", 2.4f);
            pen.Limb(shell, 6, Point(-6, -20), Point(-22, -12), Point(-28, -16));
            pen.Limb(shell, 6, Point(2, -20), Point(16, -14), Point(20, -2));
            pen.Shape("M-32 -20 q-5 -8 3 -10 l9 9 Z M14 -2 h14 q3 -8 -6 -9 l-8 3 Z", "#fffaf2", 1.8f, 1);
            pen.Shape("M-16 -18 Q-30 -28 -30 -44 Q-18 -40 -14 -34 Z", shell, 2, 3);
            pen.Shape("M-18 -22 Q-18 -62 6 -66 Q24 -62 18 -40 Q12 -16 -4 -14 Q-14 -14 -18 -22 Z", shell, 2.2f, 6);
            pen.Line("M-16 -32 Q0 -24 14 -32 M-14 -42 Q2 -34 18 -42", "#a82c28", 2.4f);
            pen.Oval(8, -58, 4.6f, 5.4f, SKColors.White, 1.7f, 0);
            pen.Oval(17, -56, 4.2f, 5, SKColors.White, 1.7f, 0);
            pen.Flat(Ellipse(10, -58, 2, 2.6f), pen.Theme.Ink);
            pen.Flat(Ellipse(18, -56, 2, 2.4f), pen.Theme.Ink);
            pen.Limb(shell, 6, Point(10, -44), Point(30, -48), Point(34, -62));
            pen.Shape("M28 -62 Q24 -84 38 -86 L38 -74 L48 -82 Q52 -66 38 -58 Z", shell, 2, 3);
            pen.Limb(shell, 6, Point(-12, -46), Point(-30, -54), Point(-36, -66));
            pen.Shape("M-42 -62 Q-52 -80 -40 -86 L-36 -74 L-28 -82 Q-22 -68 -34 -60 Z", shell, 2, 3);
        });
        var cook = new Role(
            new Pose(Point(26, -2), Point(18, -24))
            {
                Turned = Turned.Side,
                NearFoot = Point(-19, -9),
                FarFoot = Point(15, 0),
                Lean = 15,
            }
        )
        {
            Dress = new([Garment.Apron], [Garment.Apron], [Hat.Chef]),
            Before = (pen, _) =>
            {
                // A net: it has left the pan.
                pen.Rod("M18 -54 L46 -84", "#b5854e", 3);
                pen.Shape("M42 -82 Q40 -58 56 -52 Q74 -54 78 -90 Z", "#e6f2ea", 2, 0);
                pen.Line("M46 -66 L76 -82 M50 -56 L72 -66 M52 -85 L62 -53 M64 -87 L70 -58", "#6f9a8c", 1.5f);
                pen.Line("M42 -82 L78 -90", "#3f7a68", 4);
            },
        };
        Cast.Add(stage, x - 1.2f, y, 0, dice, cook, halfWidth: 84, height: 2.4f);
        People.Add(stage, x - 2.2f, y + .1f, 0, dice, Act.Tray, 1, toLeft: false);
    }

    /// <summary>They started on Tuesday. It is going to be close.</summary>
    public static void SnailRace(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.9f, y - 1.4f, x + 1.9f, y + 1.5f);
        stage.Ground(pen => pen.OnFloor(x - 1.5f, y - .75f, 0, () =>
            {
                pen.Fill(Rounded(0, 0, 180, 90, 3), "#d9a070", 2.2f, 0);
                pen.Line("M2 30 H178 M2 60 H178", pen.Theme.Cream, 3);
                for (int i = 0; i < 12; i++)
                    pen.Flat(Rounded(160 + i % 2 * 8, i / 2 * 15, 8, 7.5f, 0), pen.Theme.Ink);
                for (int i = 0; i < 3; i++)
                    pen.Line($"M4 {15 + i * 30} H{98 + i * 37 % 50}", Hex("#f2e6d0").Fade(.8f), 7);
            }));
        for (int i = 0; i < 3; i++)
        {
            var shell = Hues("#4f8fc0 #e2574f #f2b53e")[i];
            int number = i + 1;
            stage.Stand(x + .35f + i * 37 % 50 / 60f, y - .5f + i * .5f, 0, .14f, .6f, halfWidth: 34, shadow: .14f, pen =>
            {
                pen.Line("M16 -12 L22 -28 M20 -12 L30 -25", "#d9b890", 2.6f);
                pen.Oval(22, -29, 2.4f, 2.6f, pen.Theme.Ink, 0, 0);
                pen.Oval(30, -26, 2.4f, 2.6f, pen.Theme.Ink, 0, 0);
                pen.Shape("M-26 1 Q-10 -8 8 -8 Q16 -18 24 -12 Q28 0 16 2 Z", "#d9b890", 1.9f, 2);
                pen.Oval(-3, -17, 15, 14, shell, 2, 4);
                pen.Oval(-3, -16, 7, 7, SKColors.White, 1.6f, 0);
                for (int dot = 0; dot < number; dot++)
                    pen.Flat(Ellipse(-3 + (dot - (number - 1) / 2f) * 4.2f, -16, 1.7f, 1.9f), pen.Theme.Ink);
            });
        }
        foreach (
            var (dx, dy, act, size, away) in new[]
            {
                (-1.1f, -1.25f, Act.SitEat, 1f, false),
                (-.1f, -1.3f, Act.Cheer, .74f, false),
                (.9f, -1.25f, Act.SitRead, 1, false),
                (-.6f, 1.35f, Act.Crouch, 1, true),
                (.6f, 1.4f, Act.Cheer, .74f, true),
            }
        )
            if (act is Act.SitEat or Act.SitRead)
                People.OnStool(stage, x + dx, y + dy, 0, dice, act, size, away, toLeft: dx > 0);
            else
                People.Add(stage, x + dx, y + dy, 0, dice, act, size, away, toLeft: dx > 0);
    }

    /// <summary>The pedestal is real. So, it turns out, is the pigeon.</summary>
    public static void LivingStatue(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.1f, y - 1, x + 1.3f, y + 1.5f);
        var silver = Hex("#b9c2d2");
        var poet = new Role(new Pose(Point(4, 12), Point(22, -22)) { Nod = -8 })
        {
            Dress = new([Garment.Coat], [Garment.Coat], [Hat.None])
            {
                Trousers = [silver],
                Skin = [Hex("#c9d1de")],
                Hair = [Hex("#9aa4b8")],
            },
            Coat = silver,
            Before = (pen, _) => pen.Moved(24, -98, .9f, 0, false, () =>
                {
                    pen.Line("M-1 -4 V0 M3 -4 V0", "#e0705a", 1.6f);
                    pen.Shape("M-16 -6 Q-8 -16 2 -14 Q10 -13 8 -7 Q2 -2 -4 -4 Z", "#8f97ad", 1.7f, 2);
                    pen.Oval(8, -18, 5, 5, "#6f7890", 1.5f, 0);
                    pen.Line("M12 -17 l4 1.5", "#e8a050", 2);
                }),
        };
        int seed = dice.Seed();
        stage.Stand(x, y, 0, .3f, 3, halfWidth: 70, shadow: .34f, pen =>
        {
            pen.Rect(-30, -44, 60, 48, "#d9d2c8", 2, 2.2f, 7);
            pen.Rect(-36, -52, 72, 11, "#e8e2d8", 2, 2.1f, 3);
            pen.Offer(Holder.Tray, -20, -50);
            pen.Moved(0, -52, () => Cast.Draw(pen, new Dice(seed), poet));
        });
        stage.Stand(x + .5f, y + .6f, 0, .14f, .3f, halfWidth: 26, shadow: .14f, pen =>
        {
            pen.Oval(0, -6, 17, 9, "#5a5668", 2, 0);
            foreach (var (px, py) in new[] { (-6f, -7f), (3f, -9f), (8f, -5f) })
                pen.Oval(px, py, 3.4f, 2.6f, "#f2c14a", 1.2f, 0);
        });
        People.Add(stage, x + .45f, y + 1.5f, 0, dice, Act.LookUp, .74f, away: true, toLeft: false);
        People.Add(stage, x + 1.1f, y + 1, 0, dice, Act.Phone, 1, away: true, toLeft: true);
    }

    /// <summary>It is round, the street is steep, and the fox has dreamt of this.</summary>
    public static void CheeseChase(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 2.8f, y - .6f, x + 1.7f, y + .6f);
        stage.Stand(x, y, 0, .36f, 1.7f, halfWidth: 66, shadow: .4f, pen =>
        {
            // White, with a paper on it, and without holes: the yellow one is searched for.
            pen.Oval(12, -46, 46, 48, "#d8c9b0", 2.4f, 0);
            pen.Oval(0, -46, 46, 48, "#fbf4e6", 2.4f, 6);
            pen.Oval(0, -46, 28, 29, "#d9434a", 1.9f, 0);
            pen.Oval(0, -46, 20, 21, "#fbf4e6", 1.6f, 0);
            pen.Line("M-10 -34 Q-2 -44 0 -62 Q2 -44 10 -34 M-5 -44 H5", "#3f6f9a", 3);
        });
        stage.Stand(x + 1.35f, y, 0, .12f, .9f, halfWidth: 34, shadow: .14f, pen => pen.Moved(0, 0, 1, 0, true, () =>
            {
                Tone fur = Hex("#c25a34");
                pen.Shape("M-6 -2 Q-20 4 -32 -8 Q-38 -20 -30 -28 Q-26 -14 -8 -12 Z", fur, 1.9f, 3);
                pen.Shape("M-31 -9 Q-38 -20 -30 -28 Q-27 -20 -22 -16 Z", "#fffaf2", 1.5f, 0);
                pen.Shape("M-10 0 Q-12 -22 0 -26 Q12 -22 10 0 Q0 4 -10 0 Z", fur, 1.9f, 3);
                pen.Shape("M-11 -34 L-15 -56 L0 -44 Z M2 -44 L16 -56 L13 -34 Z", fur, 1.8f, 1);
                pen.Shape("M-11 -38 Q1 -50 13 -38 L24 -30 Q24 -26 18 -25 Q4 -21 -4 -25 Q-11 -28 -11 -38 Z", fur, 1.9f, 2);
                pen.Flat(Ellipse(2, -35, 1.7f, 2.2f), pen.Theme.Ink);
                pen.Flat(Ellipse(10, -35, 1.7f, 2.2f), pen.Theme.Ink);
                pen.Flat(Ellipse(23, -29, 2.6f, 2.4f), pen.Theme.Ink);
                pen.Limb(fur, 4, Point(-7, -18), Point(-20, -24));
                pen.Limb(fur, 4, Point(8, -18), Point(22, -20));
                pen.Shape("M-6 -22 L8 -22 L1 -10 Z", "#fffaf2", 1.5f, 0);
            }));
        People.Add(stage, x - 1.4f, y, 0, dice, Act.Push, 1, toLeft: false, coat: Hex("#4f8fc0"));
        People.Add(stage, x - 2.4f, y + .15f, 0, dice, Act.Cheer, .78f, toLeft: false);
    }

    /// <summary>Same hairdresser.</summary>
    public static void Lookalikes(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.6f, y - .6f, x + 1.6f, y + .9f);
        for (int i = 0; i < 3; i++)
        {
            var curls = Hues("#f2b0c0 #fffaf0 #4a4452")[i];
            int seed = dice.Seed();
            var owner = new Role(new Pose(Point(8, 20), Point(18, 20)) { Nod = -5 })
            {
                Woman = true,
                Coat = Mix(curls, Hex("#8a5a78"), .35f),
                Before = (pen, _) =>
                {
                    foreach (
                        var (px, py, size) in new[]
                        {
                            (-14f, -102f, 12f),
                            (0f, -114f, 15f),
                            (14f, -104f, 11f),
                            (-18f, -86f, 9f),
                            (16f, -88f, 6f),
                        }
                    )
                        pen.Fill(Blob(new Dice(seed), px, py, size, size, 7), curls, 2, 3);
                    pen.Line("M18 -52 Q30 -44 36 -30", "#b8434a", 2.4f);
                },
            };
            Cast.Add(stage, x - 1.1f + i * 1.1f, y, 0, dice, owner, halfWidth: 70, height: 2.4f);
            stage.Stand(x - .6f + i * 1.1f, y + .28f, 0, .18f, 1, halfWidth: 44, shadow: .2f, pen =>
            {
                void Curl(float px, float py, float size) =>
                    pen.Fill(Blob(new Dice(seed + (int)px), px, py, size, size, 7), curls, 1.9f, 3);
                pen.Limb(curls, 3.4f, Point(-14, -24), Point(-24, -38));
                Curl(-25, -42, 7);
                foreach (float leg in new[] { -13f, -7f, 8f, 14f })
                {
                    pen.Limb(curls, 3.4f, Point(leg, -18), Point(leg, -2));
                    pen.Oval(leg, -5, 5, 5, curls, 1.7f, 1);
                }
                pen.Shape("M-17 -24 Q0 -32 18 -24 Q18 -14 0 -14 Q-17 -14 -17 -24 Z", curls, 1.9f, 3);
                Curl(10, -26, 12);
                pen.Limb(curls, 5, Point(14, -32), Point(17, -46));
                pen.Shape("M14 -52 L34 -46 Q35 -41 30 -41 L14 -43 Z", curls, 1.8f, 1);
                Curl(14, -58, 10);
                pen.Flat(Ellipse(20, -49, 1.6f, 2), i == 2 ? SKColors.White : pen.Theme.Ink);
                pen.Oval(33, -45, 2.4f, 2.2f, i == 2 ? Hex("#e8808a") : pen.Theme.Ink, 0, 0);
            });
        }
        stage.Offer(x, y - .6f, 0);
    }

    /// <summary>The hall was booked twice, so they play on the water.</summary>
    public static void RaftConcert(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.2f, y - 1.2f, x + 1.2f, y + 1.2f);
        var players = Enumerable.Range(0, 3).Select(_ => dice.Seed()).ToArray();
        var raft = stage.Add(x - .9f, y - .9f, Vessel.Water, x + .9f, y + .9f, 1.4f, margin: 40, pen =>
        {
            var at = pen.At(x, y, Vessel.Water);
            pen.Stroke(
                Polygon(
                    pen.At(x - .95f, y - .95f, -1),
                    pen.At(x + .95f, y - .95f, -1),
                    pen.At(x + .95f, y + .95f, -1),
                    pen.At(x - .95f, y + .95f, -1)
                ),
                SKColors.White.Fade(.8f),
                5
            );
            pen.Box(x - .9f, y - .9f, -1, x + .9f, y + .9f, -.82f, "#a8734a", 2.2f, Hex("#d9a873"));
            for (int i = 1; i < 6; i++)
                pen.Stroke(
                    OpenLine(pen.At(x - .9f + i * .3f, y - .9f, -.82f), pen.At(x - .9f + i * .3f, y + .9f, -.82f)),
                    Hex("#a8734a"),
                    1.9f
                );
            People.DrawAt(pen, x - .5f, y - .5f, -.82f, new Dice(players[0]), Act.Flute, 1);
            People.DrawAt(pen, x + .5f, y - .5f, -.82f, new Dice(players[1]), Act.Flute, 1, toLeft: true);
            var corner = pen.At(x + .5f, y + .4f, -.82f);
            pen.Offer(Holder.Tray, corner.X, corner.Y, 1);
            pen.OfferAmong(pen.At(x - .25f, y + .15f, -.82f), .9f);
            People.DrawAt(pen, x - .5f, y + .4f, -.82f, new Dice(players[2]), Act.Music, 1);
            Festivities.Note(pen, new(at.X - 24, at.Y - 150));
            Festivities.Note(pen, new(at.X + 22, at.Y - 168));
        });
        raft.Widen(0, 130, 0, 0);
    }

    /// <summary>The children did not want to wait until they are grown up.</summary>
    public static void SnowTower(Stage stage, float x, float y, Dice dice)
    {
        stage.Plot.Mark(x - 1.5f, y - 1.3f, x + 1.5f, y + 1.5f);
        stage.Stand(x, y, 0, .6f, 3.6f, halfWidth: 80, shadow: .6f, pen =>
        {
            var snow = pen.Theme.SnowColour;
            var cold = Hex("#a9b9e0");
            pen.Shape("M-70 6 Q-44 -58 -24 -88 H24 Q44 -58 70 6 H40 Q28 -34 0 -36 Q-28 -34 -40 6 Z", snow, 2.4f, 9);
            pen.Shape("M-30 -88 H30 V-100 H-30 Z", snow, 2.2f, 4);
            pen.Shape("M-20 -100 Q-12 -140 -9 -176 H9 Q12 -140 20 -100 Z", snow, 2.3f, 6);
            pen.Oval(0, -184, 11, 11, snow, 2.1f, 4);
            pen.Line(
                "M-46 -30 L-22 -74 M46 -30 L22 -74 M-30 -46 L30 -82 M30 -46 L-30 -82 M-13 -112 L10 -130 M13 -112 L-10 -130",
                cold,
                2.6f
            );
        });
        People.Add(stage, x - 1.1f, y + .4f, 0, dice, Act.Hammer, .74f, toLeft: false);
        People.Add(stage, x + 1, y - .3f, 0, dice, Act.Cheer, .72f, toLeft: true);
        People.Add(stage, x + .4f, y + 1.1f, 0, dice, Act.Crouch, .7f, toLeft: true);
    }
}
