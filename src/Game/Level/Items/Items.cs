namespace Code.Logic;

/// <inheritdoc cref="IItems"/>
public sealed class Items(ILevel level, IPickObserver pickObserver) : IItems, ILateInitializable, IDisposable
{
    readonly Dictionary<string, ItemData> _instance = [];

    public event Action<IPickableItem>? Refresh;

    public IReadOnlyDictionary<string, ItemData> Instance => _instance;

    public void LateInitialize()
    {
        foreach (var item in level.GetAllItem())
            Count(item!).Total++;
        foreach (var item in level.GetHiddenItems())
            Count(item).Hidden++;
        pickObserver.Pick += OnPick;
    }

    public void Dispose() => pickObserver.Pick -= OnPick;

    ItemData Count(IPickableItem item) => _instance.TryGetValue(item.Type, out var data) ? data : _instance[item.Type] = new();

    void OnPick(IPickableItem item)
    {
        _instance[item.Type].Hidden--;
        Refresh?.Invoke(item);
    }
}
