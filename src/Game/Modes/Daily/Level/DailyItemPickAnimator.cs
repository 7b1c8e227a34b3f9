namespace Code.Daily;

/// <summary>What is found stays where it is: it changes at once, and the strip answers.</summary>
public sealed class DailyItemPickAnimator(IScrollBar scrollBar, IScrollBarEditor scrollBarEditor, IPickObserver pickObserver)
    : IItemPickAnimatorController,
        IItemPickAnimation,
        ILifecycle
{
    /// <summary>Seconds in which the strip scrolls to its first cell.</summary>
    const float ScrollBarDuration = .25f;

    public event Action<IPickableItem>? Complete;

    public void Play() => pickObserver.Pick += PickItem;

    public void Stop() => pickObserver.Pick -= PickItem;

    public void PickItem(IPickableItem item)
    {
        item.SetCompleteState();
        scrollBar.MoveRoot(scrollBar.GetTransform().Children[0], ScrollBarDuration);
        scrollBarEditor.RefreshBar(item);
        Complete?.Invoke(item);
    }

    public Task WaitAllAnimation(CancellationToken ct) => Task.CompletedTask;
}
