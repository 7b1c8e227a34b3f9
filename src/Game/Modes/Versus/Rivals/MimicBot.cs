namespace Code.Core.PvP;

/// <summary>
/// The rival who plays as the player does: each thing takes it about as long as it has taken the player in won matches. Until
/// there is one with as many things, it plays like <see cref="Bot"/>.
/// </summary>
public sealed class MimicBot(
    IBotTracker bot,
    IBotTimer timer,
    IPvPGameStart start,
    ILevel level,
    PvPCoreConfig config,
    Prefs prefs,
    MimicBot.Settings settings,
    Bot.Settings unknown
) : ILateInitializable, IDisposable
{
    /// <summary>
    /// Seconds for a thing that the player seems to have found in no time. Without them the rival would stop there for good.
    /// </summary>
    const float Least = .5f;

    int _allItem;
    float[]? _deltas;
    float _coefficient;

    public void LateInitialize()
    {
        _allItem = level.GetAllItem().Count;
        if (config.WithAI)
            timer.SetScale(settings.AITimeScale);
        _deltas = prefs.GetPvPGameStats().Find(_allItem)?.Deltas;
        _coefficient = Chance.Range(settings.MinCoefficient, settings.MaxCoefficient);
        start.GameStart += OnStart;
        bot.UpdateScore += SearchOn;
    }

    public void Dispose()
    {
        start.GameStart -= OnStart;
        bot.UpdateScore -= SearchOn;
    }

    void OnStart() => SearchOn(0);

    void SearchOn(int score)
    {
        if (score < _allItem)
            timer.SetTime(TimeFor(score));
    }

    float TimeFor(int index)
    {
        if (_deltas == null)
            return unknown.RandomizeTime(index, _allItem);
        float factor = Chance.Range(_coefficient - settings.MinShift, _coefficient + settings.MaxShift);
        return factor * (_deltas[index] > 0 ? _deltas[index] : Least);
    }

    public sealed class Settings
    {
        /// <summary>How much faster and slower than in the whole match a single find can be.</summary>
        public float MinShift = .2f,
            MaxShift = .2f;

        /// <summary>
        /// How many times as long as the player it takes for a whole match. Only won matches are known, and those were the quick
        /// ones.
        /// </summary>
        public float MinCoefficient = 1.08f,
            MaxCoefficient = 1.25f;

        /// <summary>How many times as fast the computer is when it plays under its own name.</summary>
        public float AITimeScale = 1.1f;
    }
}
