namespace Code.Core;

/// <summary>A level of the journey, or a relative of one.</summary>
/// <param name="Iter">Its place, counted on from pass to pass through the order.</param>
/// <param name="Loop">In which pass it is played, from 1.</param>
public sealed record PlaceRequest(GameMode Mode, LevelDescriptor Level, int Iter, int Loop) : LevelRequest(Mode)
{
    public override LevelDescriptor Level { get; } = Level;
    public override string ID => Level.ID;
    public override ContentReference? Picture => Level.Level;
    public override IReadOnlyList<QualityPreset> Presets => Level.Presets;
    public override ContentReference? Photo => Level.Preview;
    public override Material? Print => Mode.Print?.Invoke(Level);

    /// <summary>Levels of events have no free places for other things, and so stay as they were made.</summary>
    public override bool IsMirrored => Loop > 1 && Mode.MirrorsLaterRounds && !Level.IsOfEvent;

    public override string Name => Level.DisplayedName;

    /// <summary>Whether its win brings the player on.</summary>
    public bool IsJourney { get; init; } = true;

    /// <summary>
    /// Whether it is played with the lives or the clock of the journey. What comes again in a mode with finds of its own has neither.
    /// </summary>
    public bool HasRule => IsJourney || !Mode.HasOwnProgress;

    /// <summary>Whether it is a step to which the journey has yet to come. Until then, no win counts.</summary>
    public bool IsAhead { get; init; }
}
