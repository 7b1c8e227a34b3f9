namespace Code.Core;

/// <summary>An order of levels, as the configuration holds it.</summary>
public sealed class Progression
{
    public string ID { get; set; } = "";

    /// <summary>Their UIDs.</summary>
    public IReadOnlyList<string> Levels { get; set; } = [];
}
