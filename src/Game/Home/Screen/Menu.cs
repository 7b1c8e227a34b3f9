namespace Code.Airplane;

/// <summary>Opens the curtain over the home screen, and then starts what waits for the player there.</summary>
public sealed class Menu : ISceneLoadCompleted, IDisposable
{
    const int FramesBeforeStart = 5;

    readonly IReadOnlyList<IMenuInitialize> _initializers;
    readonly LoaderCurtainAnimator _curtain;
    readonly Background _background;
    readonly CancellationTokenSource _lifetime = new();

    public Menu(
        [Own] IReadOnlyList<IMenuInitialize> initializers,
        MetaConfig config,
        LoaderCurtainAnimator curtain,
        Background background
    )
    {
        (_initializers, _curtain, _background) = (initializers, curtain, background);
        config.IncreaseLoadCount();
    }

    public void CompleteLoadScene() => StartAsync(_lifetime.Token).Forget();

    public void Dispose() => _lifetime.CancelAndDispose();

    async Task StartAsync(CancellationToken ct)
    {
        await _background.Ready;
        // The first frames of a new scene are long; the curtain would jump.
        await Step.Frames(FramesBeforeStart, ct);
        if (_curtain.State != LoaderCurtainAnimator.AnimatorState.Wait)
        {
            _curtain.PlayHide();
            await Step.Until(() => _curtain.State == LoaderCurtainAnimator.AnimatorState.Hide, ct);
        }
        foreach (var one in _initializers)
            one.MenuInitialize();
    }
}
