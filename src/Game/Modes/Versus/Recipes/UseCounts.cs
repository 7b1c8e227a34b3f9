namespace Code.Core.Generation;

/// <summary>
/// How often each part was in a level, as the player's record keeps it. What was used least comes next.
/// </summary>
static class UseCounts
{
    /// <summary>The name of a pack among <see cref="PvPProgressData.Items"/>.</summary>
    public static string KeyOf(ContentReference pack) => pack.Key;

    /// <summary>The name of a tile among <see cref="PvPProgressData.Tiles"/>.</summary>
    public static string KeyOf(TileReference tile) => $"[{tile.Instance?.Key}]";

    public static void Use(this PvPProgressData record, GenerateLevelData level)
    {
        Use(record.Items, KeyOf(level.ItemCollection!));
        foreach (var tile in level.TileReferences)
            Use(record.Tiles, KeyOf(tile));
    }

    /// <summary>A new part begins with the others, or it would be in every level until it has caught up.</summary>
    public static void Use(Dictionary<string, int> counts, string key) =>
        counts[key] =
            counts.TryGetValue(key, out int count) ? count + 1
            : counts.Count > 0 ? counts.Values.Min()
            : 1;

    /// <summary>Those that were never used; without any, those that were used least.</summary>
    public static List<T> LeastUsed<T>(this IReadOnlyList<T> parts, Func<T, string> keyOf, Dictionary<string, int> counts)
    {
        int least = parts.Count == 0 ? 0 : parts.Min(part => counts.GetValueOrDefault(keyOf(part)));
        return [.. parts.Where(part => !counts.TryGetValue(keyOf(part), out int count) || count == least)];
    }
}
