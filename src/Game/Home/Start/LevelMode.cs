namespace Code.Airplane;

/// <summary>The name of a level says its mode; the configuration can name further levels.</summary>
public sealed class LevelMode(MainProgressMode? modes) : ILevelMode
{
    public Mode Get(string id) =>
        id.EndsWith(Path.ModePostfix.BWMode, StringComparison.Ordinal) || modes?.BW?.Contains(id) == true ? Mode.BW
        : id.EndsWith(Path.ModePostfix.DoubleMode, StringComparison.Ordinal) || modes?.Double?.Contains(id) == true ? Mode.Double
        : Mode.Default;
}

/// <summary>Levels of the journey that are played in another mode, by their <see cref="LevelDescriptor.ID"/>.</summary>
public sealed record MainProgressMode
{
    public IReadOnlyList<string>? Double { get; set; }
    public IReadOnlyList<string>? BW { get; set; }
}
