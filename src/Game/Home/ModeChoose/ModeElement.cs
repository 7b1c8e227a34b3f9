namespace Code.UI.ModeChoose;

/// <summary>What a way to play is called.</summary>
/// <param name="ModeName">The text that names it.</param>
/// <param name="Report">Its name in statistics.</param>
public sealed record ModeElement(string ModeName, string Report)
{
    public static ModeElement Of(Art.Mode mode) =>
        mode switch
        {
            Art.Mode.Double => new("mode_double", "double"),
            Art.Mode.BlackAndWhite => new("mode_grey", "black_and_white"),
            Art.Mode.MiddleAge => new("mode_middle_ages", Path.ThemePrefix.MiddleAge),
            Art.Mode.Apocalypse => new("mode_apocalypse", Path.ThemePrefix.Apocalypse),
            _ => new("mode_classic", "roamly"),
        };
}
