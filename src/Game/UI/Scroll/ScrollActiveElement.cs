namespace Code.UI.Scroll;

/// <summary>Knows which element is nearest to the middle of a scroll.</summary>
public sealed class ScrollActiveElement(IPooledScroll pooledScroll) : IInitializable, IDisposable
{
    int _active;

    /// <summary>Raised with the place in the sequence that has come to the middle.</summary>
    public event Action<int>? Change;

    public void Initialize() => pooledScroll.PreUpdate += ObserveUpdate;

    public void Dispose() => pooledScroll.PreUpdate -= ObserveUpdate;

    public PooledElement GetActiveElement()
    {
        var elements = pooledScroll.GetElements();
        var nearest = elements[0];
        for (int i = 1; i < elements.Length; i++)
            if (MathF.Abs(pooledScroll.GetOffset(elements[i])) < MathF.Abs(pooledScroll.GetOffset(nearest)))
                nearest = elements[i];
        return nearest;
    }

    void ObserveUpdate()
    {
        int iter = GetActiveElement().GetElement().GetIter();
        if (iter == _active)
            return;
        _active = iter;
        Change?.Invoke(iter);
    }
}
