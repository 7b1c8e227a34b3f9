namespace Roamly.Illustration;

/// <summary>What the owner of a tent has made of it.</summary>
public enum TentCloth
{
    Zebra,
    Striped,
    Starry,
    Patched,
    Flowery,
}

/// <summary>Tents are sewn alike, and everybody wants to find his own at night.</summary>
static class TentCloths
{
    public static SKColor Colour(this TentCloth canvas) =>
        Hex(
            canvas switch
            {
                TentCloth.Zebra => "#f6ecd8",
                TentCloth.Striped => "#fff0d2",
                TentCloth.Starry => "#5f7fb4",
                TentCloth.Patched => "#f0bf5a",
                _ => "#8fb878",
            }
        );

    /// <summary>The side of the roof towards the sun: 246 wide, 114 from its hem to the ridge.</summary>
    public static void Decorate(Pen pen, TentCloth canvas)
    {
        switch (canvas)
        {
            case TentCloth.Zebra:
                for (int i = 0; i < 10; i++)
                    pen.Line($"M{8 + i * 26} -6 Q{26 + i * 26} 26 {10 + i * 26} 58 T{18 + i * 26} 122", "#4f4656", i % 3 == 1 ? 9 : 12);
                break;
            case TentCloth.Striped:
                for (int i = 0; i < 5; i++)
                    pen.Flat(Rounded(i * 50, -4, 25, 124, 0), "#dc5a48");
                SkyLight(pen, "#fff0d2");
                break;
            case TentCloth.Starry:
                foreach (var (x, y, size) in new[] { (24f, 30f, 12f), (62f, 84f, 9), (96f, 40f, 13), (134f, 92f, 10), (214f, 92f, 12), (226f, 26f, 9) })
                    pen.Flat(
                        Polygon([
                            .. Enumerable
                                .Range(0, 10)
                                .Select(i => (Angle: i * Turn.Full / 10, Reach: i % 2 == 0 ? size : size * .45f))
                                .Select(tip => new SKPoint(x + Turn.Cos(tip.Angle) * tip.Reach, y + Turn.Sin(tip.Angle) * tip.Reach)),
                        ]),
                        "#ffe79a"
                    );
                pen.Flat(Ellipse(172, 52, 24, 24), "#ffe79a");
                pen.Flat(Ellipse(162, 58, 20, 20), pen.Darker(pen.Lighter(canvas.Colour(), .35f), .3f));
                break;
            case TentCloth.Patched:
                foreach (
                    var (x, y, wide, colour, turn) in new[] { (28f, 30f, 34f, "#d8574a", -8f), (196f, 74f, 30f, "#3f8f9a", 11), (86f, 84f, 24f, "#8a62a8", 5) }
                )
                    pen.Moved(x, y, 1, turn, false, () =>
                    {
                        pen.Rect(-wide / 2, -wide / 2, wide, wide, colour, 2, 1.8f, 0);
                        pen.Line($"M{-wide / 2 - 4} {-wide / 4} h8 M{-wide / 2 - 4} {wide / 4} h8 M{wide / 2 - 4} {-wide / 4} h8 M{wide / 2 - 4} {wide / 4} h8", "#fff6e2", 2);
                    });
                // It dries here while its owner is still in the pool.
                for (int i = 0; i < 8; i++)
                    pen.Line($"M{118 + i * 6} 10 V98", "#e0607c", 2);
                pen.Rect(114, 16, 50, 76, "#fff6e2", 1, 2, 0);
                pen.Line("M115 27 H163 M115 38 H163 M115 70 H163 M115 81 H163", "#e0607c", 6);
                break;
            default:
                for (int i = 0; i < 13; i++)
                {
                    float x = 18 + i * 17.6f,
                        y = 22 + i * 5 % 3 * 34;
                    for (int petal = 0; petal < 5; petal++)
                        pen.Flat(
                            Ellipse(x + Turn.Cos(petal * Turn.Full / 5) * 6, y + Turn.Sin(petal * Turn.Full / 5) * 6, 4.6f, 4.6f),
                            i % 2 == 0 ? "#fff2da" : "#f5a0b0"
                        );
                    pen.Flat(Ellipse(x, y, 3.6f, 3.6f), "#f6c63e");
                }
                break;
        }
    }

    static void SkyLight(Pen pen, Tone canvas)
    {
        pen.Rect(96, 32, 52, 46, pen.Theme.Night ? "#ffc56a" : "#5f5058", 3, 2, 0);
        pen.Rect(90, 74, 64, 13, canvas, 6, 2, 2);
    }

    /// <summary>The long wall of a tent, 162 wide and 70 high: a window, or rolled up for the air, with the bed behind it.</summary>
    public static void Side(Pen pen, TentCloth canvas)
    {
        SKColor inside = pen.Theme.Night ? Hex("#ffbf66") : Hex("#6a5a60"),
            hem = pen.Lighter(canvas.Colour(), .4f);
        if (canvas is TentCloth.Zebra or TentCloth.Striped)
        {
            var window = Rounded(34, 12, 88, 48, 3);
            pen.Flat(window, inside);
            pen.Offer(window, isSpare: true);
            pen.Shape("M34 12 H56 Q54 38 34 50 Z M122 12 H100 Q102 38 122 50 Z", "#fff6e2", 1.6f, 0);
            pen.Stroke(window, hem, 4.4f, exact: true);
            return;
        }
        // The sun shines through the cloth.
        pen.Rect(14, 2, 134, 66, pen.Theme.Night ? inside : pen.Lighter(canvas.Colour(), .5f), 2, 2, 0);
        Tone wood = "#8a5636",
            blanket = canvas == TentCloth.Starry ? "#f2a53e" : "#4f9aa8";
        pen.Rect(22, 57, 116, 5, wood, 1, 1.7f, 0);
        pen.Rect(24, 48, 112, 9, "#fffaf0", 2, 1.7f, 0);
        pen.Rect(107, 40, 27, 10, "#fffaf0", 4, 1.7f, 0);
        pen.Rect(24, 44, 74, 15, blanket, 2, 1.7f, 0);
        pen.Rect(90, 44, 9, 15, "#fff6e2", 1, 1.5f, 0);
        pen.Rect(19, 41, 6, 27, wood, 1, 1.7f, 0);
        pen.Rect(135, 32, 6, 36, wood, 1, 1.7f, 0);
        // Whoever is tired may lie down.
        pen.Offer(Holder.Basket, 76, 63, .56f, isSpare: true);
        pen.Rect(10, -2, 142, 11, hem, 5, 2, 2);
    }
}
