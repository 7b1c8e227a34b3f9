namespace Code.Logic;

/// <summary>Orders items by their kinds. Empty places come first.</summary>
public sealed class PickableItemComparer : IComparer<IPickableItem>
{
    public int Compare(IPickableItem? first, IPickableItem? second) =>
        first == null ? -1
        : second == null ? 1
        : string.CompareOrdinal(first.Type, second.Type);
}
