namespace Code.Logic;

/// <summary>Counts the items of a level by their kinds.</summary>
public interface IItems
{
    /// <summary>An item was found and is counted.</summary>
    event Action<IPickableItem>? Refresh;

    /// <summary>The kinds in the order in which they come up in the level.</summary>
    IReadOnlyDictionary<string, ItemData> Instance { get; }
}

/// <summary>How many items of a kind there are, and how many are still to be found.</summary>
public sealed class ItemData
{
    public int Total,
        Hidden;
}
