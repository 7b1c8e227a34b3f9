namespace Roamly.Illustration;

/// <summary>Cool lanes, a warm square, and pale roofs far away; and what only the day has room for.</summary>
public sealed partial class Fiesta
{
    static void Glow(Stage stage) =>
        Daylight.Glow(stage, Hex("#fff6c8").Fade(.7f), (1990, 1290, 800), (1500, 2780, 520), (2330, 2640, 430), (420, 2560, 420));

    static void LightAndShade(Stage stage)
    {
        Daylight.Cool(stage, Hex("#6a3a78").Fade(.66f), Lanes, Meadow, nameof(Blossoms.Jacaranda), nameof(Trees.Tree));
        Daylight.Recede(stage, Hex("#f6e2dc"), near: 760, most: .34f);
    }

    /// <summary>Between two rows of houses, and where the awnings of the market hang.</summary>
    static readonly Area[] Lanes =
    [
        new(-12, 7.6f, 6, 11.6f),
        new(39, 8, 58, 13.2f),
        new(-2, 11, 2, 25),
        new(-2, 25, 0, 46),
        new(4.6f, 25, 8.2f, 48),
        new(-4, -1.4f, 12, 2.8f),
        new(24, -1.4f, 46, 2.8f),
        new(2, -10, 12, -6.2f),
        new(21.6f, 24.2f, 34, 27),
        new(28, 11.6f, 30.6f, 22),
    ];

    /// <summary>Room for one thing more, each in a scene that is there already.</summary>
    static void MoreRoom(Stage stage)
    {
        // On the post of a hammock.
        Chart.Amid(stage, 3803, 378, size: .545f, lean: 0, z: 16);
        // Among the flowers in the hair of a dancer, and as deep among the cactuses as if it grew there.
        Chart.Amid(stage, 2124, 1302, size: .58f, lean: 42, z: 16);
        Chart.Amid(stage, 1046, 2782, size: .66f);
        // On the ears of a cactus, if it had any.
        Chart.Amid(stage, 1524, 449, size: .545f, lean: 0, z: 16);
    }
}
