namespace Roamly.Illustration;

/// <summary>A round house in the arms of a baobab. Whoever lives there has a ladder to come home and a slide to go to school.</summary>
static class TreeHouse
{
    const string Wood = "#b5784a";

    /// <summary>The tree carries it, so whoever stands before the tree also stands before the house.</summary>
    public static void BuildOn(Solid tree)
    {
        var foot = tree.Foot!.Value;
        var draw = tree.Draw;
        tree.Draw = pen =>
        {
            draw(pen);
            pen.Moved(foot.X, foot.Y, () => Draw(pen));
        };
        tree.Widen(20, 210, 60, 30);
    }

    static void Draw(Pen pen)
    {
        foreach (float side in new[] { -1f, 1f })
            pen.Limb(Wood, 9, Point(side * 46, -96), Point(side * 108, -158));
        pen.Shape("M-138 -172 Q-136 -118 0 -116 Q136 -118 138 -172 L138 -184 H-138 Z", "#8a5636", 2.4f, 0);
        var floor = Ellipse(0, -174, 138, 44);
        pen.Fill(floor, "#d9a56a", 2.4f, 0);
        pen.Inside(floor, () => pen.Line("M-110 -220 V-120 M-78 -220 V-120 M-46 -220 V-120 M-14 -220 V-120 M18 -220 V-120 M50 -220 V-120 M82 -220 V-120 M114 -220 V-120", "#a8744a", 1.8f));
        Walls(pen);
        Roof(pen);
        Slide(pen);
        pen.Occupied(() =>
        {
            pen.Moved(-84, -146, () => People.Draw(pen, new Dice(31), Act.Point, .6f, toLeft: true, coat: Hex("#f6c63e")));
            pen.Moved(4, -134, () => People.Draw(pen, new Dice(8), Act.Cheer, .6f, coat: Hex("#f0f0e4")));
        });
        Railing(pen);
    }

    static void Walls(Pen pen)
    {
        var wall = Trace("M-84 -300 V-184 Q-76 -160 0 -158 Q76 -160 84 -184 V-300 Z");
        pen.Fill(wall, "#35a3ae", 0, 12);
        pen.Inside(wall, () =>
        {
            pen.Line("M-90 -200 L-74 -182 L-58 -196 L-42 -176 L-26 -192 L-10 -174 L6 -191 L22 -174 L38 -192 L54 -176 L70 -196 L90 -182", "#f6c63e", 7);
            pen.Flat(Trace("M-90 -262 Q0 -212 90 -262 V-310 H-90 Z"), pen.Theme.ShadowColour.Fade(.3f));
        });
        pen.Outline(wall, Hex("#35a3ae"), 2.5f);
        pen.Shape("M-18 -160 V-214 Q-16 -234 2 -234 Q20 -234 22 -214 V-160 Z", "#5a3440", 2.2f, 0);
        foreach (float at in new[] { -50f, 54f })
        {
            pen.Oval(at, -212, 19, 20, "#fff2da", 2.2f, 0);
            pen.Oval(at, -212, 13, 14, pen.Theme.Night ? "#ffc56a" : "#4a4258", 1.8f, 0);
        }
        pen.OfferAmong(new(51, -207), .56f);
        foreach (float at in new[] { -50f, 54f })
            pen.Inside(Ellipse(at, -212, 15, 16), () => pen.Shape($"M{at - 20} -236 H{at - 5} Q{at - 11} -212 {at - 7} -188 H{at - 20} Z", "#f2a53e", 1.9f, 0));
    }

    static void Roof(Pen pen)
    {
        SKPoint top = new(0, -420);
        pen.Rod("M0 -410 V-474", "#8a5636", 4);
        pen.Shape("M2 -474 Q22 -484 38 -470 Q52 -460 66 -468 L58 -446 Q42 -440 30 -450 Q16 -458 2 -448 Z", "#f6c63e", 2, 0);
        var roof = Trace("M0 -420 Q-48 -344 -136 -284 Q-72 -236 0 -236 Q72 -236 136 -284 Q48 -344 0 -420 Z");
        pen.Fill(roof, "#e2413f", 0, 0);
        pen.Inside(roof, () =>
        {
            for (int i = 0; i < 9; i += 2)
            {
                float from = -150 + i * 33.4f,
                    to = from + 33.4f;
                pen.Flat(Polygon(top, new(from, -220 - MathF.Abs(from) * .2f), new(to, -220 - MathF.Abs(to) * .2f)), Hex("#fff2da"));
            }
            pen.Flat(Trace("M0 -430 Q34 -330 40 -220 H160 V-300 Z"), pen.Theme.ShadowColour.Fade(.16f));
        });
        pen.Outline(roof, Hex("#e2413f"), 2.7f);
    }

    /// <summary>A slide carries a child, they said. Nobody said whose.</summary>
    static void Slide(Pen pen)
    {
        var way = Trace("M106 -170 C150 -160 132 -40 196 6");
        pen.Bar(way, Hex("#7a4fb0"), 42);
        pen.Stroke(way, Hex("#b58ae0"), 28, exact: true);
        pen.OfferAmong(new(180, 12), .6f);
        pen.Bar(Trace("M128 -92 C134 -52 144 -18 176 14 Q194 20 214 2"), Hex("#7a4fb0"), 11);
        pen.Moved(130, -92, .88f, 16, false, () =>
        {
            var hide = Hex("#a39aa8");
            pen.Limb(hide, 13, Point(8, -8), Point(36, -4));
            pen.Oval(38, -4, 6, 8, pen.Lighter(hide, .3f), 1.8f, 0);
            pen.Oval(-2, -20, 27, 24, hide, 2.3f, 7);
            pen.Limb(hide, 11, Point(10, -26), Point(34, -34));
            pen.Bar(Trace("M26 -58 C46 -56 46 -80 30 -94"), hide, 9);
            pen.Oval(12, -58, 22, 20, hide, 2.3f, 5);
            pen.Shape("M6 -74 Q-24 -84 -28 -58 Q-26 -36 -4 -38 Q12 -50 6 -74 Z", pen.Darker(hide, .35f), 2.2f, 4);
            pen.Line("M15 -62 q5 -6 9 0 M20 -46 q7 3 10 -3", pen.Theme.Ink, 2.4f);
        });
    }

    static void Railing(Pen pen)
    {
        for (int i = 0; i < 9; i++)
        {
            float angle = (44 + i * 11.5f) * Turn.Full / 360,
                x = Turn.Cos(angle) * 132,
                y = -174 + Turn.Sin(angle) * 41;
            pen.Rod($"M{x} {y} V{y - 27}", "#fff2da", 4);
        }
        pen.Bar(Trace("M95 -172 Q0 -146 -95 -172"), Hex("#e2413f"), 5);
    }
}
