namespace Code.Services.SceneLoadService;

public sealed partial class SceneLoader
{
    /// <summary>Every scene. The name is its content key; the number tells statistics what was played.</summary>
    public enum Name
    {
        Game = 0,
        Daily = 1,

        /// <summary>The key of the home screen.</summary>
        Airplane = 4,

        /// <summary>As what the home screen is reported.</summary>
        Meta = 5,

        Challenge = 7,
        Difference = 8,
        Tutorial = 11,
        Double = 13,
        PvP = 15,
        Event = 16,
        BlackAndWhite = 17,
        GamePart = 18,
    }
}
