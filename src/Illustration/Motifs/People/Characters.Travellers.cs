namespace Roamly.Illustration;

/// <summary>
/// Those whom one meets in two countries, and nowhere else. Each time they wear something else and are busy with something else: that is the
/// joke.
/// </summary>
static partial class Characters
{
    internal static SKColor Cloth(Pen pen, int number) => pen.Theme.Cloth[number % pen.Theme.Cloth.Length];

    internal static Wardrobe Bareheaded(Pen pen) => pen.Theme.Wardrobe with { Hats = [Hat.None], WomensHats = null, BabiesOnBacks = false };

    internal static Wardrobe Grey(Pen pen) => Bareheaded(pen) with { Hair = Hues("#f0ece8 #dcd8d8") };

    /// <summary>Two bent arms, thicker than those of others, with bare hands.</summary>
    internal static void Arms(Pen pen, Look look, SKColor sleeve, string path, float width, SKPoint hand)
    {
        foreach (bool left in new[] { false, true })
            pen.Moved(0, 0, 1, 0, left, () =>
            {
                using var arm = Trace(path);
                pen.Bar(arm, sleeve, width);
                pen.Oval(hand.X, hand.Y, width * .55f, width * .55f, look.Skin, 1.7f, 1);
            });
    }

    internal static void Moustache(Pen pen, SKColor hair, float wide) =>
        pen.Moved(0, -82, wide, 0, false, () => pen.Shape("M0 -3 Q-9 -7 -14 1 Q-17 4 -20 -1 Q-19 8 -12 7 Q-5 6 0 1 Q5 6 12 7 Q19 8 20 -1 Q17 4 14 1 Q9 -7 0 -3 Z", hair, 1.6f / wide, 1));

    /// <summary>
    /// He has trained everything above the belt. Whoever meets him says how he stands, what is behind his head, where his arms reach to, and
    /// what he holds.
    /// </summary>
    public static void Strongman(
        Pen pen,
        SKColor suit,
        Pose pose,
        string arm = "M36 -62 Q56 -50 64 -58 Q68 -66 57 -84",
        SKPoint? hand = null,
        Action<Pen>? behind = null,
        Action<Pen>? holds = null
    ) =>
        Play(pen, new Dice(43), new(pose)
        {
            Coat = suit,
            Woman = false,
            Plain = true,
            Size = 1.1f,
            // Red hair would be a beret.
            Dress = Bareheaded(pen) with { Men = [Garment.Shorts], Hair = [Hex("#4a3230")] },
            Behind = behind == null ? null : (_, _) => behind(pen),
            Before = (_, look) =>
            {
                void Reach() => Arms(pen, look, look.Skin, arm, 15, hand ?? P(55, -88));
                if (holds == null)
                    Reach();
                pen.Shape("M-13 -74 Q-40 -78 -46 -62 Q-44 -44 -18 -28 Q-17 -19 -12 -17 H12 Q17 -19 18 -28 Q44 -44 46 -62 Q40 -78 13 -74 Q0 -69 -13 -74 Z", look.Skin, 2.3f, 6);
                using var top = Trace("M-24 -74 Q-22 -58 0 -56 Q22 -58 24 -74 L31 -74 Q34 -52 39 -47 Q30 -36 18 -28 Q17 -18 13 -15 H-13 Q-17 -18 -18 -28 Q-30 -36 -39 -47 Q-34 -52 -31 -74 Z");
                pen.Fill(top, suit, 0, 5);
                pen.Inside(top, () => pen.Line("M-50 -63 Q0 -46 50 -63 M-50 -50 Q0 -34 50 -50 M-50 -37 Q0 -22 50 -37", "#fff6e6", 5));
                pen.Outline(top, suit, 2);
                pen.Rect(-17, -31, 34, 7, "#5a4038", 2, 1.8f, 0);
                pen.Rect(-5, -33, 10, 11, "#f2c14a", 3, 1.7f, 1);
                Moustache(pen, pen.Darker("#4a3230"), .95f);
                if (holds == null)
                    return;
                holds(pen);
                Reach();
            },
        });

    /// <summary>She has more room beneath her hat than others have at home. It comes after her: <see cref="WideHat"/>.</summary>
    internal static void Lady(Pen pen, Pose pose, SKColor dress, float size) =>
        Play(pen, new Dice(54), new(pose)
        {
            Coat = dress,
            Woman = true,
            Plain = true,
            Size = size,
            Dress = Bareheaded(pen) with { Women = [Garment.Dress] },
        }, toLeft: true);

    /// <summary>The origin is the middle of its brim. The brim may be so many times as wide, and the flowers stay as they are.</summary>
    internal static void WideHat(Pen pen, SKColor felt, SKColor ribbon, float wide = 1)
    {
        pen.Shape($"M{-66 * wide} 2 Q{-40 * wide} -13 0 -13 Q{40 * wide} -13 {66 * wide} 2 Q{34 * wide} 9 0 7 Q{-34 * wide} 9 {-66 * wide} 2 Z", felt, 2.3f, 3);
        pen.Shape("M-23 -4 Q-25 -29 0 -29 Q25 -29 23 -4 Q0 3 -23 -4 Z", felt, 2.1f, 4);
        pen.Line("M-23 -7 Q0 0 23 -7", ribbon, 6);
        foreach (var (x, y, size, number) in new[] { (-20f, -9f, 8f, 4), (-7f, -14f, 7f, 1), (-31f, -4f, 6f, 2) })
        {
            pen.Oval(x, y, size, size, pen.Theme.Flowers[number % pen.Theme.Flowers.Length], 1.6f, 2);
            pen.Oval(x, y, size * .36f, size * .36f, "#fff2b0", 1, 0);
        }
    }

    /// <summary>
    /// The man with the long beard, wherever he travels. What his beard is good for, and where it ends, is another matter in each country:
    /// draw it, and then his <see cref="Whiskers"/>.
    /// </summary>
    public static void Bearded(Pen pen, Pose pose, SKColor robe, Action<Pen> beard, bool toLeft = false) =>
        Play(pen, new Dice(83), new(pose)
        {
            Coat = robe,
            Woman = false,
            Plain = true,
            Dress = Grey(pen) with { Men = [Garment.Robe] },
            Before = (_, _) => beard(pen),
        }, toLeft);

    public static void Whiskers(Pen pen, float x = 0, float y = 0) =>
        pen.Moved(x, y, () => pen.Shape("M0 -85 Q-9 -89 -14 -81 Q-6 -78 0 -81 Q6 -78 14 -81 Q9 -89 0 -85 Z", SKColors.White, 1.5f, 1));

    /// <summary>One of four, of whatever size: the same face, the same cloth and the same white bow, wherever they are and whatever they do.</summary>
    public static void Sister(Pen pen, float size, Pose pose, Garment garment, Action<Look> adorn, bool toLeft = false, SKPoint? bow = null) =>
        Cast.Draw(pen, new Dice(93), new(pose)
        {
            Size = size,
            Coat = Cloth(pen, 0),
            Woman = true,
            Dress = Bareheaded(pen) with { Women = [garment] },
            Before = (_, look) =>
            {
                adorn(look);
                var knot = bow ?? P(0, -106);
                pen.Moved(knot.X, knot.Y, () => pen.Shape("M0 0 L-13 -7 L-12 6 Z M0 0 L13 -7 L12 6 Z", "#fff6e6", 1.7f, 1));
            },
        }, toLeft);

    /// <summary>
    /// Whoever sleeps on his feet and is that tall is taken for a tree. People have done something to him meanwhile: for that, the ground is so
    /// far below the origin.
    /// </summary>
    public static void Treelike(Pen pen, Pose arms, SKColor shirt, SKColor trousers, Action<Look, float> adorn)
    {
        const float longer = 44;
        pen.Moved(0, -longer, () =>
            Play(pen, new Dice(122), new(arms with { Turned = Turned.Front, NearFoot = P(-3, 0), FarFoot = P(3, 0), Mood = Mood.Sleepy })
            {
                Coat = shirt,
                Woman = false,
                Plain = true,
                Dress = Bareheaded(pen) with { Men = [Garment.Shirt] },
                Before = (_, look) =>
                {
                    foreach (int side in new[] { -1, 1 })
                        pen.Oval(side * 6, longer - 3, 7, 5, look.Shoes, 1.8f, 1.5f);
                    pen.Shape($"M-12 -46 H12 L11 {longer - 5} H2 L0 -24 L-2 {longer - 5} H-11 Z", trousers, 2, 4);
                    // It only looks out of the nest: a whole bird is one to find.
                    pen.Moved(-3, -115, () =>
                    {
                        pen.Oval(6, -5, 7, 7.5f, "#5ab0e8", 1.7f, 2);
                        pen.Shape("M12 -9 L18 -6 L12 -4 Z", "#f2b53e", 1.2f, 0);
                        pen.Flat(Ellipse(8, -7, 1.3f, 1.5f), pen.Theme.Ink);
                    });
                    pen.Shape("M-17 -106 Q0 -98 17 -106 Q18 -117 14 -118 Q0 -113 -14 -118 Q-18 -117 -17 -106 Z", "#a8743e", 1.9f, 3);
                    pen.Line("M-19 -110 L-8 -107 M-14 -103 L4 -108 M0 -102 L18 -111 M8 -104 L21 -106", "#6a4428", 1.7f);
                    adorn(look, longer);
                },
            })
        );
    }
}
