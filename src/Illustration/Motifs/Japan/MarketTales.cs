namespace Roamly.Illustration;

/// <summary>What stands on the roofs of the stalls, where there is more room than below. The goods are larger there, and so is the appetite.</summary>
static class MarketTales
{
    const float Floor = 2.5f;

    /// <summary>A story on every stall of the farther lane whose front can be seen. They always sell their goods in this order.</summary>
    public static void OnRoofs(Stage stage)
    {
        Action<Tableau>[] stories = [GreatSkewer, GreatIce, Masked, Angler, GreatApple, Octopus];
        var roofs = stage.Solids.FindAll(FoodStalls.IsRoof);
        float lane = roofs.Min(roof => roof.Y) + 1;
        var farther = roofs.FindAll(roof => roof.Y < lane).OrderBy(roof => roof.X);
        foreach (var (roof, story) in farther.Zip(stories))
        {
            var front = stage.At(roof.X, roof.Y, Floor) + new SKPoint(6, 30);
            stage.On(roof, () => story(new Tableau(stage, front.X, front.Y, new Dice((int)front.X), Floor)));
        }
    }

    /// <summary>Three dumplings on a stick, and room for one more.</summary>
    static void GreatSkewer(Tableau roof) =>
        roof.Stand(0, 0, 1.4f, 92, .3f, pen =>
        {
            // Along the ridge.
            static SKPoint On(float along) => new(along * View.Across, along * View.Down - 45);
            SKPoint plate = new(0, 15);
            pen.Limb("#f6efe2", 40, On(-.95f) + plate, On(.95f) + plate);
            pen.Rod($"M{On(-1.3f).X} {On(-1.3f).Y} L{On(1.35f).X} {On(1.35f).Y}", "#e0b070", 5.5f);
            pen.OfferAmong(On(.66f) + new SKPoint(0, 17), .74f);
            foreach (var (along, colour) in new[] { (-.74f, "#8fbf6a"), (-.28f, "#fff6e8"), (.18f, "#f59ab4") })
            {
                pen.Oval(On(along).X, On(along).Y, 17, 16, colour, 2.1f, 5);
                pen.Flat(Ellipse(On(along).X - 6, On(along).Y - 7, 4, 3), SKColors.White.Fade(.7f));
            }
        });

    /// <summary>A roof is steep: what should stand upright there has a table, with longer legs in front and the ridge behind it.</summary>
    static void OnTable(Pen pen, Action ware)
    {
        const float high = 36;
        Tone wood = Hex("#b57f46");
        pen.Flat(Ellipse(10, -8, 44, 15), pen.Theme.ShadowColour.Fade(.3f));
        foreach (var (x, foot) in new[] { (-31f, -16f), (31f, 6f), (2f, 2f) })
            pen.Rod($"M{x} {-high} V{foot}", pen.Darker(wood, .5f), 5);
        pen.Oval(0, -high + 4, 42, 13, pen.Darker(wood, .5f), 2, 0);
        pen.Oval(0, -high, 42, 13, wood, 2, 0);
        pen.Moved(0, -high - 6, ware);
    }

    /// <summary>The largest ice of the market. It was larger this morning.</summary>
    static void GreatIce(Tableau roof) =>
        roof.Stand(16, -8, 2.4f, 60, 0, pen => OnTable(pen, () =>
        {
            pen.Shape("M-30 0 Q-34 10 -23 10 Q-18 19 -11 12 Q0 11 4 16 Q11 22 15 12 Q34 10 28 0 Z", "#a8dc9a", 1.9f, 0);
            pen.Shape("M-25 -30 L-17 2 Q0 9 17 2 L25 -30 Z", "#fff6ea", 2.2f, 5);
            pen.Line("M-20 -16 q5 -6 10 0 t10 0 t10 0 t9 0", "#4f9ad0", 3);
            pen.Shape("M-30 -28 Q-34 -50 -16 -54 Q0 -60 16 -54 Q34 -50 30 -28 Q16 -18 0 -25 Q-16 -18 -30 -28 Z", "#fffaf2", 2.2f, 5);
            pen.OfferAmong(new(0, -63));
            pen.Shape("M-21 -51 Q-24 -68 -8 -72 Q2 -75 12 -71 Q24 -66 21 -51 Q8 -43 0 -49 Q-10 -43 -21 -51 Z", "#a8dc9a", 2.1f, 4);
        }));

    /// <summary>It has seen what people do with masks, and wants to be one of them.</summary>
    static void Masked(Tableau roof) =>
        roof.Stand(0, 0, 1.5f, 72, .26f, pen =>
        {
            LawnTales.Macaque(pen);
            pen.Limb("#a8927c", 8, Point(14, -30), Point(30, -24), Point(41, -36));
            // It holds the mask beside its own face, or nobody would know whose face it is.
            pen.Moved(52, -13, 1, 6, false, () => HumanMask(pen));
            pen.Oval(42, -37, 4.4f, 4, "#e8887a", 1.5f, 0);
        });

    static void HumanMask(Pen pen)
    {
        pen.Rod("M-10 -42 V-18", "#8a5a34", 4);
        pen.Shape("M-27 -58 Q-27 -74 -9 -74 Q7 -73 6 -56 Q4 -37 -10 -37 Q-25 -38 -27 -58 Z", "#f9dcc4", 2.1f, 3);
        pen.Shape("M-28 -58 Q-31 -79 -9 -80 Q10 -78 7 -60 Q0 -70 -12 -68 Q-22 -68 -28 -58 Z", "#3a2a2a", 1.9f, 2);
        pen.Line("M-20 -57 q3 -4 6 0 M-6 -57 q3 -4 6 0 M-17 -47 Q-10 -41 -3 -47", pen.Theme.Ink, 2);
    }

    /// <summary>The fish is caught already, and even cooked.</summary>
    static void Angler(Tableau roof) =>
        roof.Stand(0, 0, 1.8f, 84, .26f, pen =>
        {
            Tone fur = Hex("#f2b45a");
            pen.Line("M-16 -24 Q-34 -62 -56 -62", "#8a5a34", 3.6f);
            pen.Line("M-56 -62 V20", SKColors.White, 2);
            pen.Shape("M-65 40 Q-66 28 -56 20 Q-46 28 -47 40 L-41 48 H-55 L-65 40 Z", "#d99a4c", 1.7f, 2);
            pen.OfferAmong(new(56.4f, 25.5f));
            // The bucket for the catch.
            pen.Shape("M41 3 L36 -9 Q32 -12 40 -14 L44 -8 H50 L45 12 Z", "#d99a4c", 1.7f, 1);
            pen.Shape("M31 4 Q42 9 54 4 L50 24 Q42 28 35 24 Z", "#4f8fc0", 2.1f, 4);
            pen.Limb(fur, 6, Point(12, -4), Point(30, -6), Point(32, -24));
            pen.Shape("M-14 2 Q-18 -30 0 -34 Q18 -30 16 2 Q2 8 -14 2 Z", fur, 2.1f, 5);
            pen.Line("M8 -24 q6 2 7 0 M9 -14 q6 2 8 0", pen.Darker(fur, 1), 2.4f);
            LawnTales.Head(pen, -2, -42, fur, amazed: false);
            pen.Limb(fur, 6.5f, Point(-6, -22), Point(-18, -24));
            pen.Oval(-8, 3, 7, 4.6f, fur, 1.7f, 1);
            pen.Oval(7, 4, 7, 4.6f, fur, 1.7f, 1);
        }).Widen(0, 0, 0, 60);

    /// <summary>It has heard what is sold below, and has much to write to its family.</summary>
    static void Octopus(Tableau roof) =>
        roof.Stand(0, 0, 1.9f, 84, .3f, pen =>
        {
            Tone skin = Hex("#e8604a");
            void Arm(params SKPoint[] points) => pen.Limb(skin, 8, points);
            Arm(Point(-10, -14), Point(-32, -4), Point(-48, -12));
            Arm(Point(10, -14), Point(34, -2), Point(48, 12));
            pen.OfferAmong(new(44, -28), .62f);
            pen.Shape("M-18 -16 Q-36 -40 -26 -62 Q-16 -80 2 -80 Q24 -79 29 -60 Q36 -38 18 -16 Z", skin, 2.2f, 7);
            foreach (float eye in new[] { -9f, 9f })
            {
                pen.Oval(eye, -38, 7, 7.4f, SKColors.White, 1.8f, 0);
                pen.Flat(Ellipse(eye - 1, -35, 2.8f, 3.4f), pen.Theme.Ink);
            }
            pen.Line("M-17 -51 L-6 -48 M17 -51 L6 -48", pen.Theme.Ink, 2.4f);
            pen.Oval(0, -23, 4, 4.6f, pen.Darker(skin, 1.2f), 1.6f, 0);
            Arm(Point(14, -16), Point(32, -18), Point(44, -34));
            Arm(Point(6, -10), Point(16, 8), Point(4, 18));
            pen.Offer(Holder.Arms, -34, 16, isSpare: true);
            Arm(Point(-6, -10), Point(-14, 6), Point(-22, 8));
        });

    /// <summary>An apple for those who have no time to queue twice.</summary>
    static void GreatApple(Tableau roof) =>
        roof.Stand(14, -8, 2.5f, 56, 0, pen => OnTable(pen, () =>
        {
            Tone red = Hex("#e2343f");
            pen.Shape("M-32 -28 Q-34 -56 -10 -57 Q0 -52 12 -57 Q36 -54 33 -26 Q28 4 0 4 Q-28 4 -32 -28 Z", red, 2.4f, 8);
            pen.Shape("M-36 2 Q-30 -10 -14 -6 Q0 -12 16 -6 Q34 -8 36 4 Q18 14 0 10 Q-20 14 -36 2 Z", pen.Darker(red, .6f), 2, 2);
            pen.Flat(Trace("M-22 -30 Q-22 -46 -10 -48 Q-17 -40 -16 -28 Z"), SKColors.White.Fade(.8f));
            pen.OfferAmong(new(17, -28));
            pen.Rod("M2 -50 L12 -96", "#e0b070", 6.5f);
        }));
}
