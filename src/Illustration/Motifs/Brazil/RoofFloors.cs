namespace Roamly.Illustration;

/// <summary>What the roofs of the hill are made of: whatever was left over when the house was finished.</summary>
static class RoofFloors
{
    static readonly Action<Pen, float, float, SKColor>[] All = [Tiles, Sheets, Planks, Chequers, Slabs, Promenade, Mosaic];

    /// <summary>Neighbours never have the same, to whichever side. The origin is the far corner of the roof.</summary>
    public static void Paint(Pen pen, int column, int row, float wide, float deep, SKColor colour) =>
        pen.Inside(Rounded(0, 0, wide, deep, 0), () => All[(column * 2 + row * 3 + 700) % All.Length](pen, wide, deep, colour));

    public static void Clay(Pen pen, float wide, float deep, SKColor colour) => pen.Inside(Rounded(0, 0, wide, deep, 0), () => Tiles(pen, wide, deep, colour));

    static SKColor Deep(Pen pen, SKColor colour, float share = .45f) => Mix(colour, pen.Darker(colour), share);

    static void Tiles(Pen pen, float wide, float deep, SKColor colour)
    {
        var clay = Mix(colour, Hex("#d9744a"), .6f);
        pen.Flat(Rounded(0, 0, wide, deep, 0), clay);
        for (int row = 0; row * 15 < deep; row++)
        for (float x = row % 2 * -8; x < wide; x += 16)
        {
            if ((row * 7 + (int)x) % 9 == 0)
                pen.Flat(Rounded(x, row * 15, 16, 15, 4), pen.Lighter(clay, .22f));
            pen.Line($"M{x} {row * 15} v7 q8 12 16 0 v-7", Deep(pen, clay, .8f), 1.7f);
        }
    }

    static void Sheets(Pen pen, float wide, float deep, SKColor colour)
    {
        for (int sheet = 0; sheet * 40 < wide; sheet++)
        {
            var metal = Mix(colour, Hex(sheet % 3 == 1 ? "#8fb4c4" : "#b9c4cc"), .55f);
            pen.Flat(Rounded(sheet * 40, 0, 40, deep, 0), metal);
            for (int rib = 1; rib < 5; rib++)
                pen.Line($"M{sheet * 40 + rib * 8} 0 V{deep}", Deep(pen, metal, .5f), 1.8f);
            pen.Line($"M{sheet * 40} 0 V{deep} M{sheet * 40} {deep * (sheet % 2 == 0 ? .4f : .65f)} h40", Deep(pen, metal, 1), 2);
        }
    }

    static void Planks(Pen pen, float wide, float deep, SKColor colour)
    {
        var wood = Mix(colour, Hex("#c98d5a"), .6f);
        pen.Flat(Rounded(0, 0, wide, deep, 0), wood);
        for (int board = 0; board * 13 < deep; board++)
        {
            if (board % 3 == 1)
                pen.Flat(Rounded(0, board * 13, wide, 13, 0), pen.Lighter(wood, .16f));
            float joint = (board * 47 + 20) % wide;
            pen.Line($"M0 {board * 13} H{wide} M{joint} {board * 13} v13", Deep(pen, wood, .6f), 1.6f);
        }
    }

    static void Chequers(Pen pen, float wide, float deep, SKColor colour)
    {
        var dark = Deep(pen, colour, .6f);
        for (int column = 0; column * 20 < wide; column++)
        for (int row = 0; row * 20 < deep; row++)
            if ((column + row) % 2 == 0)
                pen.Flat(Rounded(column * 20, row * 20, 20, 20, 0), dark);
    }

    static void Slabs(Pen pen, float wide, float deep, SKColor colour)
    {
        for (int column = 0; column * 32 < wide; column++)
            pen.Line($"M{column * 32} 0 V{deep} M0 {column * 32} H{wide}", Deep(pen, colour, .6f), 1.7f);
        pen.Flat(Rounded(33, 65, 30, 30, 0), pen.Lighter(colour, .3f));
        pen.Flat(Rounded(wide - 62, 1, 30, 30, 0), Deep(pen, colour, .3f));
        // Grass comes up through the cracks.
        foreach (var (x, y) in new[] { (32f, 62f), (64f, 28f), (96f, 98f) })
            pen.Line($"M{x} {y} l-7 -5 M{x} {y} l1 -9 M{x} {y} l8 -4", "#6fa84e", 2.2f);
    }

    /// <summary>Down there it is famous. Up here it is just as beautiful.</summary>
    static void Promenade(Pen pen, float wide, float deep, SKColor colour)
    {
        for (float x = -10; x < wide + 20; x += 27)
            pen.Line($"M{x} -4 q14 12 0 26 t0 26 t0 26 t0 26 t0 26 t0 26", Deep(pen, colour, .75f), 8);
    }

    static void Mosaic(Pen pen, float wide, float deep, SKColor colour)
    {
        for (float x = 15; x < wide + 15; x += 30)
        for (float y = 15; y < deep + 15; y += 30)
        {
            pen.Shape($"M{x} {y - 13} L{x + 13} {y} L{x} {y + 13} L{x - 13} {y} Z", Deep(pen, colour, .45f), 0, 0);
            pen.Flat(Ellipse(x, y, 4, 4), pen.Lighter(colour, .4f));
        }
    }

    /// <summary>Large plates between the pool and the bar.</summary>
    public static void Terrace(Pen pen, float wide, float deep, SKColor colour)
    {
        for (float x = 30; x < wide; x += 30)
            pen.Line($"M{x} 2 V{deep - 2}", Deep(pen, colour, .45f), 1.6f);
        for (float y = 30; y < deep; y += 30)
            pen.Line($"M2 {y} H{wide - 2}", Deep(pen, colour, .45f), 1.6f);
    }

    /// <summary>The same for round roofs.</summary>
    public static void Ring(Pen pen, SKPoint middle, float radius, SKColor colour)
    {
        var joint = Deep(pen, colour, .5f);
        pen.Stroke(Ellipse(middle.X, middle.Y, radius * .78f, radius * .78f * View.Squash), joint, 1.6f);
        for (int plate = 0; plate < 24; plate++)
        {
            float across = Turn.Cos(plate * Turn.Full / 24) * radius,
                down = Turn.Sin(plate * Turn.Full / 24) * radius * View.Squash;
            pen.Line($"M{middle.X + across * .5f} {middle.Y + down * .5f} L{middle.X + across} {middle.Y + down}", joint, 1.6f);
        }
    }
}
