namespace Code.UI.PooledScroll;

/// <summary>A cell of a long list. It shows one item after the other.</summary>
public abstract class PooledView : Component
{
    public PooledData? Data { get; private set; }

    /// <summary>Shows another item. Views begin with this one and then fill their parts.</summary>
    public virtual void SetData(PooledData data) => Data = data;
}
