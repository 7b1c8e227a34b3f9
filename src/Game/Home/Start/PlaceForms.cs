namespace Code.Airplane;

/// <summary>
/// Tells in which forms a place of the journey can be played. The first is the one in which the journey visits it, and only that
/// one brings the player on.
/// </summary>
public sealed class PlaceForms
{
    /// <summary>Levels of their own, in the order in which they open. Their names begin like this and end in that of the place.</summary>
    static readonly (string Prefix, Art.Mode Look)[] Themes =
    [
        (Path.ThemePrefix.MiddleAge, Art.Mode.MiddleAge),
        (Path.ThemePrefix.Apocalypse, Art.Mode.Apocalypse),
    ];

    readonly CoreConfig _order;
    readonly GameModes _modes;
    readonly ILevelMode _levelMode;
    readonly IProgress _journey;
    readonly IDoubleProgress _pairs;
    readonly IBWProgress _grey;
    readonly Dictionary<string, LevelDescriptor> _themes = [];

    /// <param name="themes">Which of the themes are on.</param>
    public PlaceForms(
        CoreConfig order,
        GameModes modes,
        ILevelMode levelMode,
        IProgress journey,
        IDoubleProgress pairs,
        IBWProgress grey,
        Progression themes
    )
    {
        (_order, _modes, _levelMode) = (order, modes, levelMode);
        (_journey, _pairs, _grey) = (journey, pairs, grey);
        foreach (string uid in themes.Levels)
            if (order.GetLevelByUid(uid) is { } level)
                _themes[uid] = level;
            else
                Log.Warning($"There is no level '{uid}', which '{Path.RemoteConfig.Keys.EventProgression}' names.");
    }

    public IReadOnlyList<PlaceForm> At(int iter)
    {
        var level = _order.GetLevel(iter);
        // All forms but that of the journey are those of the level without an ending, wherever the player comes across it.
        var plain = _order.GetLevelByUid(CoreConfig.GetIDWithoutPostfix(level.UID)) ?? level;
        var own = _levelMode.Get(level.ID);
        var forms = new List<PlaceForm> { new(LookOf(own), _order.At(iter, ModeOf(own)), _journey) };
        foreach (var mode in new[] { Mode.Double, Mode.BW })
            if (mode != own)
                Add(LookOf(mode), ModeOf(mode), plain, mode == Mode.Double ? _pairs : _grey);
            else if (plain.ID != level.ID)
                Add(Art.Mode.Classic, JourneyMode.Mode, plain, _journey);
        foreach (var (prefix, look) in Themes)
            if (_themes.GetValueOrDefault(prefix + level.ID) is { } theme)
                Add(look, JourneyMode.Mode, theme, _journey);
        return forms;

        void Add(Art.Mode look, GameMode mode, LevelDescriptor what, IProgress progress) =>
            forms.Add(new(look, _order.At(iter, mode, what) with { IsJourney = false }, progress));
    }

    /// <summary>Who chooses a form plays it as a whole, even if the configuration divides the journey into stages.</summary>
    GameMode ModeOf(Mode mode) => mode == Mode.Default ? JourneyMode.Mode : _modes.For(mode);

    public static Art.Mode LookOf(Mode mode) =>
        mode switch
        {
            Mode.Double => Art.Mode.Double,
            Mode.BW => Art.Mode.BlackAndWhite,
            _ => Art.Mode.Classic,
        };
}
