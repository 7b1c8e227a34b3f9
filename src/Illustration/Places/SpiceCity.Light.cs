namespace Roamly.Illustration;

/// <summary>The sun lies on the great flower, the steps and the wedding; lanes, stalls and trees keep cool.</summary>
public sealed partial class SpiceCity
{
    static readonly SKColor Sun = Hex("#fff0c0");

    static readonly SKColor Shadow = Hex("#64408c");

    /// <summary>Below all that lies on the ground, so that the spices and the endless turban keep their colours.</summary>
    static void LightOnGround(Stage stage)
    {
        Daylight.Glow(
            stage,
            Sun.Fade(.8f),
            (2310, 1290, 760),
            (2760, 2140, 560),
            (3330, 2560, 560),
            (2000, 2560, 620),
            (480, 1480, 420),
            (420, 2760, 420)
        );
        Daylight.Cool(stage, Shadow.Fade(.68f), Shaded);
    }

    static void LightAndShade(Stage stage)
    {
        // On the steps that look to the sun.
        Daylight.Glow(stage, Hex("#ffdf98").Fade(.4f), (1440, 1830, 430));
        Daylight.Cool(stage, Shadow.Fade(.42f), Patches, nameof(Trees.Tree));
        Daylight.Recede(stage, Hex("#fbe6dc"), near: 800, most: .42f);
    }

    /// <summary>Between two rows of houses, along their feet and that of the palace, and where awnings hang.</summary>
    static readonly Area[] Shaded =
    [
        new(0, -4.6f, 44, -.8f),
        new(-4.4f, -2, -.2f, 30),
        new(9, 3.4f, 29, 7),
        new(26, -1, 29, 8),
        new(5, 4, 9, 24),
        new(28.6f, 6, 32, 19),
        new(15, 23.4f, 27, 26.6f),
        new(-6, 27.2f, 7, 30),
        new(33, 18.2f, 62, 21.2f),
    ];

    /// <summary>Below the saris and the banyan, and on the steps that look away from the sun.</summary>
    static readonly Area[] Patches =
    [
        new(28, 30.4f, 34.6f, 32.2f),
        new(35, 30.2f, 40.4f, 32),
        new(14, 31, 17, 40),
        new(14, 45.6f, 21, 51.4f),
    ];
}
