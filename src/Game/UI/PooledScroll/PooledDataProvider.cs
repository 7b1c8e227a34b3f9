namespace Code.UI.PooledScroll;

/// <summary>Knows what a list shows.</summary>
public abstract class PooledDataProvider : Component
{
    public abstract IReadOnlyList<PooledData> GetData();
}
