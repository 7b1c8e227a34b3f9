namespace Code.Utility;

public static class CoreExtension
{
    /// <summary>
    /// The item nearest to a point of the picture, whatever its depth. Empty places and items that are gone don't count.
    /// </summary>
    public static IPickableItem? GetNearItem(this IReadOnlyList<IPickableItem?> items, Vector3 position)
    {
        IPickableItem? best = null;
        float bestDistance = float.MaxValue;
        foreach (var item in items)
        {
            if (item == null || !item.Transform.Exists())
                continue;
            float distance = Vector3.Distance(item.Transform.Position with { Z = 0 }, position with { Z = 0 });
            if (distance >= bestDistance)
                continue;
            best = item;
            bestDistance = distance;
        }
        return best;
    }
}
