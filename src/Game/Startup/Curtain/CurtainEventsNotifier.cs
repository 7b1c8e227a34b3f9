namespace Code.Services.CurtainEventsService;

/// <summary>Tells the parts of its scene when the curtain begins to close.</summary>
public sealed class CurtainEventsNotifier(LoaderCurtainAnimator curtain, [Own] IReadOnlyList<IBeforeCurtainShown> listeners)
    : IInitializable,
        IDisposable
{
    public void Initialize() => curtain.StateExited += OnStateExited;

    public void Dispose() => curtain.StateExited -= OnStateExited;

    void OnStateExited(LoaderCurtainAnimator.AnimatorState state)
    {
        if (state != LoaderCurtainAnimator.AnimatorState.Wait)
            return;
        foreach (var listener in listeners)
            listener.BeforeCurtainShown();
    }
}
