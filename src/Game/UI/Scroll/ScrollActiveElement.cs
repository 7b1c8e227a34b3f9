namespace Code.UI.Scroll;

/// <summary>Knows which element is nearest to the middle of a scroll.</summary>
public sealed class ScrollActiveElement(IPooledScroll pooledScroll, PooledScrollFacade facade) : IInitializable, IDisposable
{
    int _active;
    PooledElement _activeElement = null!;

    /// <summary>Raised with the place in the sequence that has come to the middle.</summary>
    public event Action<int>? Change;

    public PooledElement GetActiveElement() => _activeElement;

    public void Initialize()
    {
        _activeElement = pooledScroll.GetElements()[0];
        pooledScroll.PreUpdate += ObserveUpdate;
    }

    public void Dispose() => pooledScroll.PreUpdate -= ObserveUpdate;

    void ObserveUpdate()
    {
        float plane = facade.Plane.LocalPosition.X,
            nearest = float.PositiveInfinity;
        foreach (var element in pooledScroll.GetElements())
            if (MathF.Abs(plane + element.GetLocalPosition().X) is var distance && distance < nearest)
                (nearest, _activeElement) = (distance, element);
        int iter = _activeElement.GetElement().GetIter();
        if (iter == _active)
            return;
        _active = iter;
        Change?.Invoke(iter);
    }
}
