namespace Code.Core;

/// <summary>
/// Drives the scene of a level in every mode: opens the curtain, leads the parts of the level through their phases in binding
/// order, refreshes them in every frame and stops them when the scene is left.
/// </summary>
public sealed class Game(
    [Own] IReadOnlyList<ILifecycle> lifecycles,
    [Own] IReadOnlyList<ILatePlay> latePlays,
    [Own] IReadOnlyList<IPostPlay> postPlays,
    [Own] List<IRefresh> refreshes,
    [Own] List<IStartGame> startGames,
    LoaderCurtainAnimator curtain
) : ISceneLoadCompleted, ITickable, IDisposable
{
    const int FramesBeforeStart = 5;

    CancellationTokenSource? _lifetimeCTS;
    bool _active;

    public void CompleteLoadScene()
    {
        _lifetimeCTS = new();
        StartAsync(_lifetimeCTS.Token).Forget();
    }

    public void Tick()
    {
        if (!_active)
            return;
        for (int i = 0; i < refreshes.Count; i++)
            refreshes[i].Refresh();
    }

    public void Dispose()
    {
        _lifetimeCTS?.CancelAndDispose();
        _lifetimeCTS = null;
        _active = false;
        foreach (var part in lifecycles)
            Stop(part);
    }

    async Task StartAsync(CancellationToken ct)
    {
        // The first frames of a new scene are long; the curtain would jump.
        await Step.Frames(FramesBeforeStart, ct);
        curtain.PlayHide();
        foreach (var part in lifecycles)
            part.Play();
        foreach (var part in latePlays)
            part.LatePlay();
        foreach (var part in postPlays)
            part.PostPlay();
        _active = true;
        await Step.Until(() => curtain.State == LoaderCurtainAnimator.AnimatorState.Wait, ct, Moment.FixedStep);
        for (int i = 0; i < startGames.Count; i++)
            startGames[i].StartGame();
    }

    /// <summary>A part that fails to stop must not keep the others running.</summary>
    static void Stop(ILifecycle part)
    {
        try
        {
            part.Stop();
        }
        catch (Exception error)
        {
            Log.Unhandled(error);
        }
    }
}
