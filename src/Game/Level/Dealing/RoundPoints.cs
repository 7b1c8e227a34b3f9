namespace Code.Logic;

/// <summary>
/// Chooses the points of a round in which a place is played again. They are given from the best to the dullest, and the good ones come up
/// more often; but at most two in five of them had something in the last round. All follows from the seed, so that a round that was left half
/// finished is the same later on.
/// </summary>
/// <param name="seed">That of the place.</param>
public sealed class RoundPoints<T>(IReadOnlyList<T> points, int seed)
{
    /// <param name="count">How many are wanted.</param>
    /// <param name="before">Where things lay before the first of these rounds.</param>
    /// <param name="rounds">How many rounds have begun since then, with this one.</param>
    public List<T> Choose(int count, IEnumerable<T> before, int rounds)
    {
        var last = before.ToHashSet();
        List<T> chosen = [];
        for (int round = 1; round <= rounds; round++)
        {
            chosen = Choose(count, last, new(unchecked(seed + round)));
            last = [.. chosen];
        }
        return chosen;
    }

    List<T> Choose(int count, HashSet<T> last, SeededRandom random)
    {
        // Luck moves each of them by up to half of the list.
        T[] order =
        [
            .. points
                .Index()
                .OrderBy(point => point.Index + random.Next(points.Count / 2 + 1))
                .Select(static point => point.Item),
        ];
        T[] again = [.. order.Where(last.Contains).Take(count * 2 / 5)];
        var chosen = order.Where(point => !last.Contains(point) || again.Contains(point)).Take(count).ToList();
        // Where there are too few, more of them come again.
        chosen.AddRange(order.Except(chosen).Take(count - chosen.Count));
        return chosen;
    }
}
