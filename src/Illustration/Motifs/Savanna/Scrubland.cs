namespace Roamly.Illustration;

/// <summary>What grows between the grass, or is built there.</summary>
public enum Scrub
{
    None,
    Aloe,
    Blossoms,
    Anthill,
}

/// <summary>Low plants of dry ground. Each has a back and a front, so that something can sit in it.</summary>
static class Scrubland
{
    public static void Draw(Pen pen, Scrub scrub, Dice dice, bool hides)
    {
        Part(pen, scrub, dice, false);
        if (hides)
            pen.Offer(Holder.Basket, 0, -4);
        Part(pen, scrub, dice, true);
    }

    static void Part(Pen pen, Scrub scrub, Dice dice, bool front)
    {
        switch (scrub)
        {
            case Scrub.Aloe:
                Aloe(pen, dice, front);
                break;
            case Scrub.Blossoms:
                pen.Moved(0, 0, .86f, 0, false, () => Blossoms(pen, dice, front));
                break;
            default:
                Anthill(pen, front);
                break;
        }
    }

    static void Aloe(Pen pen, Dice dice, bool front)
    {
        var green = Hex(front ? "#86ad84" : "#64907a");
        if (!front)
            foreach (var (tip, top) in new[] { (-15f, 82f), (13f, 94f) })
            {
                pen.Line($"M0 -10 Q{tip * .4f} {-top * .6f} {tip} {-top + 22}", "#8a6a4a", 3.4f);
                pen.Shape($"M{tip - 7} {-top + 28} Q{tip - 8} {-top + 8} {tip} {-top} Q{tip + 8} {-top + 8} {tip + 7} {-top + 28} Z", "#ef6f3f", 1.8f, 2);
            }
        float[] tips = front ? [-40, 40, -22, 22, 0] : [-52, 52, -34, 34, -12, 12];
        foreach (float tip in tips)
        {
            float high = (front ? 34 : 60) - MathF.Abs(tip) * (front ? .42f : .6f) + dice.Between(-3, 3);
            pen.Shape($"M{tip * .2f - 8} 2 Q{tip * .62f - 7} {-high * .55f} {tip} {-high} Q{tip * .62f + 8} {-high * .4f} {tip * .2f + 8} 2 Z", green, 1.9f, 2);
        }
    }

    static void Blossoms(Pen pen, Dice dice, bool front)
    {
        var leaf = Hex("#7f9f4c");
        var flower = Hex("#e0568a");
        foreach (var (x, y, wide, high) in front ? [(-24f, -12f, 22f, 14f), (22f, -11f, 23f, 14f), (0f, -8f, 20f, 12f)] : new[] { (-18f, -34f, 25f, 20f), (19f, -32f, 24f, 19f), (0f, -46f, 24f, 17f) })
        {
            Trees.Clump(pen, dice, x, y, wide, high, front ? leaf : pen.Darker(leaf, .35f), false, 7);
            for (int i = 0; i < 5; i++)
                pen.Oval(x + dice.Between(-.7f, .7f) * wide, y + dice.Between(-.7f, .5f) * high, 4.4f, 4, flower, 1.3f, 1);
        }
    }

    static void Anthill(Pen pen, bool front)
    {
        var earth = Hex("#c8734a");
        if (front)
        {
            pen.Shape("M-40 4 Q-36 -18 -22 -24 Q-8 -18 2 -8 Q14 -20 26 -14 Q38 -8 42 3 Q0 14 -40 4 Z", earth, 2.2f, 6);
            foreach (var (x, y) in new[] { (-22f, -10f), (24f, -4f) })
                pen.Oval(x, y, 3.6f, 4, pen.Darker(earth, 1.8f), 1.2f, 0);
            return;
        }
        pen.Shape("M-32 2 Q-30 -34 -16 -44 Q-14 -74 -2 -76 Q10 -72 12 -46 Q28 -36 32 2 Z", earth, 2.3f, 9);
        pen.Line("M-4 -64 Q-8 -44 -14 -28 M8 -42 Q10 -30 16 -18", pen.Darker(earth, 1.2f), 2.2f);
    }
}
