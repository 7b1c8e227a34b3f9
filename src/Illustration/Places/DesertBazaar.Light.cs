namespace Roamly.Illustration;

/// <summary>A warm square and shore, cool lanes, and pale roofs far away.</summary>
public sealed partial class DesertBazaar
{
    static void Glow(Stage stage) =>
        Daylight.Glow(
            stage,
            Hex("#fff4c4"),
            (2180, 1290, 780),
            (1460, 2440, 1080),
            (760, 1500, 420),
            (2900, 2760, 480),
            (480, 2780, 420)
        );

    static void LightAndShade(Stage stage)
    {
        var cool = Hex("#5c3a86");
        Daylight.Cool(stage, cool.Fade(.72f), Lanes);
        // Palms stand close together, and each adds its own.
        Daylight.Cool(stage, cool.Fade(.36f), [], nameof(Trees.Palm));
        Daylight.Recede(stage, Hex("#fbe8dc"), near: 920, most: .54f);
    }

    /// <summary>Between two rows of houses, along their feet, and where the awnings of the market hang.</summary>
    static readonly Area[] Lanes =
    [
        new(-12, -4.6f, 40, -1.2f),
        new(-4.6f, -2, -1.2f, 36),
        new(3.8f, 4, 6, 27),
        new(36, 7.2f, 60, 10.6f),
        new(36, 15.4f, 54, 18),
        new(5, 8.4f, 17, 10.8f),
        new(21.4f, 8.4f, 34, 10.8f),
        new(8, 10.6f, 11.2f, 21.4f),
        new(26.8f, 10.6f, 30.2f, 21.4f),
        new(5, 22.8f, 17, 25.4f),
        new(20.4f, 22.8f, 34, 25.4f),
    ];

    /// <summary>Room for one thing more, each in a scene that is there already.</summary>
    static void MoreRoom(Stage stage)
    {
        // On the soup, where the cook rises from.
        Chart.Amid(stage, 3812, 1018, size: .6f, lean: 0, z: 16);
        // She stands right before the goose, with both hands free.
        Chart.Owned(stage, new(2466, 2574), Holder.Hands, 2442, 2526);
    }
}
