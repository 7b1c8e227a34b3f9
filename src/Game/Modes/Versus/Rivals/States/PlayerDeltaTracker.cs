namespace Code.Core.PvP;

/// <inheritdoc cref="IPlayerDeltaTracker"/>
public sealed class PlayerDeltaTracker(IPickObserver picks, MatchClock clock, PlayerDeltaTracker.Settings settings)
    : IPlayerDeltaTracker,
        IInitializable,
        ISceneLoadCompleted,
        IDisposable
{
    /// <summary>Always as many, the oldest first.</summary>
    readonly Queue<float> _deltas = new(Enumerable.Repeat(settings.DefaultDelta, settings.Count));
    float _last = settings.DefaultDelta;
    double _lastPick;

    public void Initialize() => picks.Pick += OnPick;

    public void CompleteLoadScene() => _lastPick = clock.Now;

    public void Dispose() => picks.Pick -= OnPick;

    public float GetLastDelta() => Math.Min(_last, settings.MaxDelta);

    public float GetDelta() => Math.Min(_deltas.Average(), settings.MaxDelta);

    void OnPick(IPickableItem item)
    {
        _last = (float)(clock.Now - _lastPick);
        _lastPick = clock.Now;
        _deltas.Dequeue();
        _deltas.Enqueue(_last);
    }

    public sealed class Settings
    {
        /// <summary>Seconds that a find takes as long as nothing is known.</summary>
        public float DefaultDelta = 6;

        /// <summary>Nobody is taken for slower than this.</summary>
        public float MaxDelta = 30;

        /// <summary>How many finds count.</summary>
        public int Count = 3;
    }
}
