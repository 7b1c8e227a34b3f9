namespace Code.Utility;

public static class CollectionsExtensions
{
    /// <summary>The place of the first element that fits, or -1.</summary>
    public static int FindFirstIndex<T>(this IEnumerable<T> all, Predicate<T> fits)
    {
        int index = 0;
        foreach (var one in all)
        {
            if (fits(one))
                return index;
            index++;
        }
        return -1;
    }

    public static T PickRandom<T>(this IReadOnlyList<T> all) => all[Chance.Range(0, all.Count)];

    /// <summary>The same element each time for the same state of the source.</summary>
    /// <param name="limit">Picks among so many of the first elements only.</param>
    public static T PickRandom<T>(this IReadOnlyList<T> all, SeededRandom random, int limit = int.MaxValue) =>
        all[random.Next(0, Math.Min(all.Count, limit))];
}
