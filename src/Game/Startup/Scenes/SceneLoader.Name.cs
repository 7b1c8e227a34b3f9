namespace Code.Services.SceneLoadService;

public sealed partial class SceneLoader
{
    /// <summary>
    /// Every scene that there ever was. The name is its content key; the number tells statistics what was played, and never
    /// changes.
    /// </summary>
    public enum Name
    {
        Game = 0,
        Daily = 1,
        Map = 2,
        Island = 3,

        /// <summary>The key of the home screen.</summary>
        Airplane = 4,

        /// <summary>As what the home screen is reported.</summary>
        Meta = 5,

        Quiz = 6,
        Challenge = 7,
        Difference = 8,
        ChristmasEvent = 9,
        AdventCalendarEvent = 10,
        Tutorial = 11,
        ValentineEvent = 12,
        Double = 13,
        Generate = 14,
        PvP = 15,
        Event = 16,
        BlackAndWhite = 17,
        GamePart = 18,
    }
}
