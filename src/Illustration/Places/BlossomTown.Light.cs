namespace Roamly.Illustration;

/// <summary>The last sun lies on the garden, and the lanterns of the festival are lit already.</summary>
public sealed partial class BlossomTown
{
    /// <summary>Below all that is painted and strewn on the lawns later.</summary>
    static void LastSun(Stage stage)
    {
        if (stage.Theme.Time != DayTime.Evening)
            return;
        Daylight.Glow(
            stage,
            Hex("#ffe98a").Fade(.62f),
            (560, 1430, 620),
            (1180, 1040, 560),
            (1560, 620, 460),
            (2420, 760, 520),
            (2560, 1180, 420),
            (700, 330, 620),
            (1500, 2420, 520)
        );
        Daylight.Glow(stage, Hex("#ffb070").Fade(.5f), (3000, 2250, 620), (3500, 2620, 560), (2250, 2650, 420));
    }
}
