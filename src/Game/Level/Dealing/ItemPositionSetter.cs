namespace Code.Logic;

/// <summary>
/// Hides the things of a level at points of its picture. The seed decides all chance, so the same level comes out the same again;
/// its draws are fixed, in number and order.
/// </summary>
/// <param name="distance">How far apart two things of one kind lie, as long as there is room.</param>
public sealed class ItemPositionSetter(float distance)
{
    const int TotalItemCount = 60,
        ItemInPack = 5;

    /// <summary>A place in the picture.</summary>
    /// <param name="Kind">The kind that it is meant for, if any.</param>
    public readonly record struct Point(Vector3 Position, string Kind = "");

    /// <summary>A thing of a kind, with the identifier that saved games know it by, and the index of its point.</summary>
    public readonly record struct Placed(string Kind, string Id, int Point);

    /// <param name="kinds">The kinds that the level has pictures of.</param>
    /// <param name="idsOf">The identifiers of a kind's things.</param>
    public List<Placed> LocateItemsOnMap(
        IEnumerable<string> kinds,
        Func<string, IReadOnlyList<string>> idsOf,
        IReadOnlyList<Point> points,
        SeededRandom random
    )
    {
        var placed = new List<Placed>();
        var free = Enumerable.Range(0, points.Count).ToList();
        var left = kinds.ToList();
        for (int count = Math.Min(left.Count, TotalItemCount / ItemInPack); count > 0; count--)
        {
            int drawn = random.Next(0, left.Count);
            string kind = left[drawn];
            left.RemoveAt(drawn);
            var meant = free.FindAll(point => kind != "" && points[point].Kind == kind);
            var apart = free.ToList();
            foreach (string id in idsOf(kind).Take(ItemInPack))
            {
                var candidates =
                    meant.Count > 0 ? meant
                    : apart.Count > 0 ? apart
                    : free;
                if (candidates.Count == 0)
                    return placed;
                int chosen = candidates[random.Next(0, candidates.Count)];
                placed.Add(new(kind, id, chosen));
                apart.RemoveAll(point => Vector3.Distance(points[point].Position, points[chosen].Position) < distance);
                meant.Remove(chosen);
                free.Remove(chosen);
            }
        }
        return placed;
    }
}
