namespace Roamly.Illustration;

/// <summary>What the hill does on its roofs while the parade passes below. Each needs a floor of two by two.</summary>
static class RoofTales
{
    const string Wood = "#b5804e";

    /// <summary>The costume is ready. Now somebody has to tell the one who will wear it.</summary>
    public static void Headdress(Stage stage, float x, float y, float z, Dice dice)
    {
        stage.Stand(x + .3f, y - .35f, z, .2f, 2.6f, halfWidth: 104, shadow: .3f, pen =>
        {
            pen.Line("M-20 2 L0 -12 L20 2 M0 -12 V-46", Wood, 5);
            string[] colours = ["#ff4f93", "#ffc72e", "#22b8ac"];
            for (int i = 0; i < 9; i++)
                pen.Moved(0, -46, 1, (i - 4) * 21, false, () =>
                {
                    pen.Shape("M-6 0 Q-16 -58 0 -92 Q16 -58 6 0 Z", colours[i % 3], 2, 4);
                    pen.Line("M0 -6 V-70", pen.Lighter(Hex(colours[i % 3]), .5f), 2);
                    pen.Oval(0, -74, 5, 6, colours[(i + 1) % 3], 1.5f, 0);
                });
            pen.Shape("M-25 -48 Q0 -66 25 -48 L20 -34 Q0 -44 -20 -34 Z", "#f2b53e", 2.1f, 4);
            foreach (int gem in new[] { -12, 0, 12 })
                pen.Oval(gem, -48 - (gem == 0 ? 3 : 0), 4, 4, "#ff4f93", 1.4f, 0);
        });
        People.Add(stage, x + .82f, y - .02f, z, dice, Act.LookUp, .72f, toLeft: true);
        People.OnStool(stage, x + .65f, y + .55f, z, dice, Act.SitWork, toLeft: true);
        stage.Stand(x - .1f, y + .7f, z, .2f, .8f, halfWidth: 40, shadow: .22f, pen =>
        {
            pen.Shape("M-25 -22 Q0 -32 25 -22 Q0 -10 -25 -22 Z", "#8a5a34", 1.8f, 0);
            foreach (var (tip, turn, colour) in new[] { (-12f, -24f, "#ff4f93"), (2f, 4f, "#ffc72e"), (14f, 28f, "#22b8ac") })
                pen.Moved(tip, -18, 1, turn, false, () => pen.Oval(0, -8, 9, 8.4f, colour, 1.9f, 2));
            pen.Offer(Holder.Basket, 0, -8);
            pen.Shape("M-26 -22 Q0 -10 26 -22 L20 2 Q0 10 -20 2 Z", "#d9a05c", 2.1f, 4);
            pen.Line("M-23 -12 Q0 0 23 -12", "#8a5a34", 1.8f);
        });
    }

    /// <summary>The service is friendly, and on its way.</summary>
    public static void Waiter(Stage stage, float x, float y, float z, Dice dice)
    {
        stage
            .Stand(x - .1f, y - .35f, z, .3f, 2.3f, halfWidth: 96, shadow: .2f, pen =>
            {
                SKColor fur = Hex("#b59a7a"),
                    face = Hex("#f2e2c4");
                pen.Limb(Wood, 6, Point(-80, 0), Point(-80, -112));
                pen.Limb(Wood, 6, Point(80, 0), Point(80, -112));
                pen.Line("M-80 -106 Q0 -92 80 -106", "#f6ead2", 3.4f);
                pen.Limb(fur, 9, Point(-30, -64), Point(-40, -84), Point(-36, -99));
                pen.Shape("M-40 -62 Q-38 -82 -8 -80 Q22 -80 26 -62 Q22 -40 -8 -40 Q-38 -40 -40 -62 Z", fur, 2.2f, 7);
                pen.Limb(fur, 9, Point(12, -66), Point(18, -86), Point(12, -98));
                pen.Line("M-40 -101 l4 8 M-34 -101 l4 8 M8 -100 l4 8 M14 -100 l4 8", "#4a3a34", 2.2f);
                pen.Limb(fur, 8, Point(4, -46), Point(22, -30), Point(56, -30));
                pen.Oval(60, -34, 23, 5, "#d9dde6", 1.8f, 0);
                pen.Offer(Holder.Tray, 68, -34);
                pen.Shape("M40 -36 L43 -50 H53 L50 -36 Z", "#ff8a3a", 1.7f, 2);
                pen.Oval(34, -66, 15, 14, fur, 2.1f, 3);
                pen.Oval(38, -64, 10, 9.4f, face, 0, 0);
                pen.Line("M32 -68 L27 -65 M44 -68 L49 -65", "#5a4638", 4);
                pen.Flat(Ellipse(34, -66, 1.8f, 2), pen.Theme.Ink);
                pen.Flat(Ellipse(43, -66, 1.8f, 2), pen.Theme.Ink);
                pen.Oval(39, -61, 3, 2.2f, pen.Theme.Ink, 0, 0);
                pen.Line("M33 -57 Q39 -52 45 -57", pen.Theme.Ink, 1.8f);
                pen.Shape("M14 -52 L24 -47 L14 -42 Z M34 -52 L24 -47 L34 -42 Z", "#d9343f", 1.5f, 0);
            })
            .Widen(0, 10, 0, 0);
        People.OnStool(stage, x + .1f, y + .75f, z, dice, Act.Sit);
        stage.Stand(x + .62f, y + .45f, z, .2f, 1, halfWidth: 66, shadow: .22f, pen =>
        {
            pen.Limb(Wood, 5, Point(0, -2), Point(0, -34));
            pen.Oval(0, -36, 28, 12, "#fff6e6", 2, 4);
            pen.OfferTop(new(6, -35), .56f);
            // He has not moved since he ordered.
            pen.Line(
                "M-24 -40 L-44 -84 M-24 -40 L-58 -62 M-28 -49 Q-34 -46 -35 -47 M-33 -58 Q-42 -57 -42 -52 M-37 -68 Q-48 -66 -49 -56 M-41 -77 Q-54 -76 -55 -60 M-24 -40 L-53 -76",
                SKColors.White.Fade(.9f),
                1.5f
            );
        });
    }

    /// <summary>Two carry one jaguar, and each wants to see another part of the parade.</summary>
    public static void Jaguar(Stage stage, float x, float y, float z, Dice dice)
    {
        stage.Stand(x - .05f, y + .05f, z, .45f, 1.9f, halfWidth: 108, shadow: .5f, pen =>
        {
            SKColor hide = Hex("#f6b94a"),
                dark = Hex("#6a4030");
            foreach (var (hip, foot, shoe, cloth) in new[] { (40f, 30f, 1, "#4f8fec"), (46, 58, 1, "#4f8fec"), (-44, -34, -1, "#ff4f93"), (-50, -62, -1, "#ff4f93") })
            {
                pen.Limb(cloth, 9, Point(hip, -42), Point((hip + foot) / 2 + shoe * 4, -22), Point(foot, -6));
                pen.Moved(foot, -6, 1, 0, shoe < 0, () => pen.Shape("M-5 0 Q2 -3 5 1 Q13 2 11 7 H-5 Z", "#4a3238", 1.7f, 1));
            }
            pen.Limb(hide, 8, Point(-68, -62), Point(-92, -74), Point(-88, -100));
            var body = Trace("M-74 -52 Q-76 -84 -46 -86 Q-24 -84 -4 -66 Q18 -86 44 -86 Q72 -84 70 -52 Q56 -34 30 -38 Q14 -48 -4 -56 Q-24 -46 -36 -38 Q-64 -34 -74 -52 Z");
            pen.Fill(body, hide, 0, 6);
            pen.Inside(body, () =>
            {
                foreach (var (sx, sy) in new[] { (-62f, -68f), (-48f, -52f), (-42f, -76f), (-28f, -62f), (24f, -60f), (34f, -78f), (44f, -54f), (56f, -70f) })
                    pen.Stroke(Ellipse(sx, sy, 5.4f, 4.6f), dark, 3);
            });
            pen.Outline(body, hide, 2.3f);
            pen.Line("M-8 -66 l4 9 M-3 -66 l3 9", dark, 2);
            pen.OfferTop(new(-46, -80), .55f);
            pen.Oval(62, -112, 6, 7, hide, 1.9f, 0);
            pen.Oval(90, -110, 6, 7, hide, 1.9f, 0);
            pen.Oval(76, -92, 24, 21, hide, 2.2f, 5);
            pen.Oval(82, -82, 13, 9, "#fff2dc", 1.6f, 0);
            pen.Shape("M77 -88 H87 L82 -83 Z", dark, 1.2f, 0);
            pen.Line("M74 -80 Q82 -72 91 -80", pen.Theme.Ink, 2);
            foreach (float eye in new[] { 69f, 86f })
            {
                pen.Oval(eye, -97, 5, 5.6f, SKColors.White, 1.5f, 0);
                pen.Flat(Ellipse(eye + 1, -96, 2.2f, 2.6f), pen.Theme.Ink);
            }
        });
        People.Add(stage, x - .15f, y - .85f, z, dice, Act.Cheer, 1, toLeft: false);
        People.Add(stage, x + .8f, y - .65f, z, dice, Act.Point, .72f, toLeft: true);
    }

    /// <summary>Only the bread was ordered.</summary>
    public static void Delivery(Stage stage, float x, float y, float z, Dice dice)
    {
        int guest = dice.Seed();
        People.Add(stage, x + .1f, y + .1f, z, dice, Act.Pull, 1, toLeft: true);
        stage
            .Stand(x - .35f, y + .95f, z, .2f, 1.6f, halfWidth: 80, shadow: 0, pen =>
            {
                pen.Limb(Wood, 6, Point(8, 0), Point(8, -76), Point(-22, -82));
                pen.Line("M54 -70 L-20 -86 M-28 -78 V20", "#f6ead2", 2.6f);
                pen.Oval(-22, -79, 7, 7, "#8a96a8", 1.9f, 0);
                pen.Moved(-28, 58, () =>
                {
                    pen.Line("M0 -42 L-24 -8 M0 -42 L24 -8", "#f6ead2", 2.4f);
                    pen.Moved(-7, 16, .8f, 0, false, () => pen.Occupied(() => People.Draw(pen, new Dice(guest), Act.Eat, .66f)));
                    pen.Offer(Holder.Basket, 11, 4);
                    pen.Shape("M9 -2 L15 -32 Q19 -38 22 -32 L18 -2 Z", "#dc9a4a", 1.8f, 3);
                    pen.Shape("M-27 -10 H27 L22 16 Q0 22 -22 16 Z", "#c98d55", 2.1f, 4);
                    pen.Line("M-25 -1 H25 M-23 8 H23", "#8a5a34", 1.8f);
                });
            })
            .Widen(0, 10, 0, 80);
        Shrubs.Pot(stage, x + .7f, y - .6f, z, dice, 1.1f);
    }
}
