namespace Code.Logic;

/// <summary>
/// Chooses the points of a round in which a place is played again. They are given from the best to the dullest, and the good ones come up
/// more often; but at most half of them had something in the last round. All follows from the seed, so that a round that was left half
/// finished is the same later on.
/// </summary>
/// <param name="points">How many points the picture has.</param>
/// <param name="seed">That of the place.</param>
public sealed class RoundPoints(int points, int seed)
{
    /// <param name="count">How many are wanted.</param>
    /// <param name="before">Where things lay before the first of these rounds.</param>
    /// <param name="rounds">How many rounds have begun since then, with this one.</param>
    public IReadOnlyList<int> Choose(int count, IEnumerable<int> before, int rounds)
    {
        var last = before.ToHashSet();
        List<int> chosen = [];
        for (int round = 1; round <= rounds; round++)
        {
            chosen = Choose(count, last, new(unchecked(seed + round)));
            last = [.. chosen];
        }
        return chosen;
    }

    List<int> Choose(int count, HashSet<int> last, SeededRandom random)
    {
        // Luck moves each of them by up to half of the list.
        int[] order =
        [
            .. Enumerable.Range(0, points).OrderBy(point => point + random.Next(points / 2 + 1)).ThenBy(point => point),
        ];
        int[] again = [.. order.Where(last.Contains).Take(count / 2)];
        var chosen = order.Where(point => !last.Contains(point) || again.Contains(point)).Take(count).ToList();
        // Where there are too few, more of them come again.
        chosen.AddRange(order.Except(chosen).Take(count - chosen.Count));
        return chosen;
    }
}
