namespace Code.Logic;

/// <summary>Counts the things of each kind. A tap alone changes nothing: it is told which were collected.</summary>
public sealed class DoubleItems(ILevel level) : IItems, IDoubleItem, ILateInitializable
{
    readonly Dictionary<string, ItemData> _instance = [];

    public event Action<IPickableItem>? Refresh;

    public IReadOnlyDictionary<string, ItemData> Instance => _instance;

    public void LateInitialize()
    {
        var hidden = level.GetHiddenItems();
        foreach (var kind in level.GetAllItem().GroupBy(item => item!.Type))
            _instance[kind.Key] = new() { Total = kind.Count(), Hidden = kind.Count(item => hidden.Contains(item!)) };
    }

    public void RefreshItem(IPickableItem item)
    {
        _instance[item.Type].Hidden--;
        Refresh?.Invoke(item);
    }
}

/// <summary>Hears which things were collected.</summary>
public interface IDoubleItem
{
    void RefreshItem(IPickableItem item);
}
