namespace Code.Logic;

/// <summary>Turns taps into choices and misses: one thing alone is no find yet.</summary>
public sealed class DoubleInputObserversBridge(
    IMissClickObserver misses,
    IClickDispatcher clicks,
    ILevel level,
    ISaveProgress progress
) : InputObserversBridge(misses, clicks, level, progress), IDoublePickObserver
{
    public event Action<IPickableItem>? PrePick;

    protected override void Take(IPickableItem item) => PrePick?.Invoke(item);
}
