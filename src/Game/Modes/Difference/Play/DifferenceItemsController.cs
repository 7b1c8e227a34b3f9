namespace Code.Difference;

/// <summary>Counts the differences, and says when one is found.</summary>
public interface IDifferenceItems
{
    event Action<DifferenceItem>? OnItemFound;

    /// <summary>How many take part.</summary>
    int InitialCount { get; }

    /// <summary>How many are still to be found.</summary>
    int ActiveCount { get; }
}

public interface IDifferenceItemsProvider
{
    /// <summary>Those that are still to be found, the hardest first.</summary>
    IReadOnlyList<DifferenceItem> GetActiveItem();
}

/// <summary>Chooses the differences that take part, and takes out what is found. The others show in no picture.</summary>
/// <param name="count">How many at most.</param>
public sealed class DifferenceItemsController(IDifferenceLevelProvider level, IDifferenceClickObserver clicks, int count)
    : IDifferenceItems,
        IDifferenceItemsProvider,
        ILateInitializable,
        IDisposable
{
    readonly List<DifferenceItem> _active = [];

    public event Action<DifferenceItem>? OnItemFound;

    public int InitialCount { get; private set; }
    public int ActiveCount => _active.Count;

    public IReadOnlyList<DifferenceItem> GetActiveItem() => _active;

    public void LateInitialize()
    {
        var items = level.GetLevel().GetItems();
        _active.AddRange(items.Take(count).Where(static item => item.Object.IsActive));
        foreach (var item in items.Skip(count))
            item.Object.IsActive = false;
        InitialCount = _active.Count;
        clicks.OnItemClicked += Take;
    }

    public void Dispose() => clicks.OnItemClicked -= Take;

    void Take(DifferenceItem item)
    {
        if (!_active.Remove(item))
            throw new InvalidOperationException("Difference item found second time or some unregistered item found.");
        item.BoxCollider.Enabled = false;
        OnItemFound?.Invoke(item);
    }
}
