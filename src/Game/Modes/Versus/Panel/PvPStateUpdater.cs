namespace Code.Core.PvP;

/// <summary>Shows the stages of the match on the way to the cup, which is the last one.</summary>
public sealed class PvPStateUpdater : Component
{
    readonly CancellationTokenSource _lifetime = new();
    PvPStateView?[] _states = [];
    IPvPStateTracker? _tracker;

    /// <summary>The way, from the first find to the last.</summary>
    public Place Track;

    public void Construct(IPvPStateTracker tracker, PvPStateTracker.Settings settings, ILevel level)
    {
        _tracker = tracker;
        _states = new PvPStateView[settings.StateCount];
        tracker.CompleteState += OnCompleteState;
        ShowAsync(level, _lifetime.Token).Forget();
    }

    protected override void OnDestroyed()
    {
        _tracker?.CompleteState -= OnCompleteState;
        _lifetime.CancelAndDispose();
    }

    /// <summary>Where a stage lies is known when the level is loaded.</summary>
    async Task ShowAsync(ILevel level, CancellationToken ct)
    {
        for (int i = 0; i < _states.Length; i++)
        {
            int value = await _tracker!.GetStateValue(i, ct);
            bool isCup = i == _states.Length - 1;
            float share = isCup ? 1 : value / (float)level.GetAllItem().Count;
            var view = _states[i] = PvPStateView.Build(Object, Track.Left + Track.Width * share, Track.MidY, isCup);
            view.Setup(value);
        }
    }

    void OnCompleteState(int index, bool isPlayer) => _states[index]?.Complete(isPlayer);
}
