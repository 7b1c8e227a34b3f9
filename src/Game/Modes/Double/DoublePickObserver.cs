namespace Code.Logic;

/// <summary>The same for the older kind of input.</summary>
public sealed class DoublePickObserver(ILevel level, ISaveProgress progress, Camera camera, TapJudge judge, bool isExact)
    : PickObserver(level, progress, camera, judge, isExact),
        IDoublePickObserver
{
    public event Action<IPickableItem>? PrePick;

    protected override void Take(IPickableItem item) => PrePick?.Invoke(item);
}
