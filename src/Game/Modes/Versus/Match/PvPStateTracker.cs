namespace Code.Core.PvP;

/// <inheritdoc cref="IPvPStateTracker"/>
public sealed class PvPStateTracker(ILevel level, IPlayerTracker player, IBotTracker bot, PvPStateTracker.Settings settings)
    : IPvPStateTracker,
        ILateInitializable,
        IDisposable
{
    int[]? _values;
    int _next;

    public event Action<int, bool>? CompleteState;

    public void LateInitialize()
    {
        int step = settings.StateCount > 0 ? level.GetAllItem().Count / settings.StateCount : 0;
        _values = [.. Enumerable.Range(1, settings.StateCount).Select(number => number * step)];
        player.UpdateScore += OnPlayerScore;
        bot.UpdateScore += OnBotScore;
    }

    public void Dispose()
    {
        player.UpdateScore -= OnPlayerScore;
        bot.UpdateScore -= OnBotScore;
    }

    public async Task<int> GetStateValue(int index, CancellationToken ct)
    {
        await Step.Until(() => _values != null, ct);
        return _values![index];
    }

    void OnPlayerScore(int score) => Reach(score, isPlayer: true);

    void OnBotScore(int score) => Reach(score, isPlayer: false);

    /// <summary>Both race for the same stage, and take one at a time.</summary>
    void Reach(int score, bool isPlayer)
    {
        if (_next >= _values!.Length || score < _values[_next])
            return;
        CompleteState?.Invoke(_next, isPlayer);
        _next++;
    }

    public sealed class Settings
    {
        /// <summary>How many stages a match has.</summary>
        public int StateCount = 4;
    }
}
