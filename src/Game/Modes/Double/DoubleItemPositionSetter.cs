namespace Code.Logic;

/// <summary>
/// Finds two points for each pair, neither near together nor at opposite ends of the picture. Points that have hardly any partner
/// left go first. Only where all have a choice does chance decide, and its draws are fixed in number and order: the same level
/// comes out the same again.
/// </summary>
/// <param name="nearest">Two things of a pair are further apart than this, as long as there is room.</param>
/// <param name="farthest">And nearer than this.</param>
public sealed class DoubleItemPositionSetter(float nearest, float farthest)
{
    /// <param name="wanted">How many pairs there would be with endless room.</param>
    /// <param name="kinds">How many of them there are things for.</param>
    public List<(int First, int Second)> SetupItems(IReadOnlyList<Vector3> points, int wanted, int kinds, SeededRandom random)
    {
        var links = Link(points);
        var pairs = new List<(int, int)>();
        for (int i = 0; i < wanted && links.Count > 0; i++)
        {
            var (first, second) = Choose(points, links, random);
            if (i >= kinds || second < 0)
                continue;
            pairs.Add((first, second));
            foreach (int point in (int[])[first, second])
            {
                foreach (int other in links[point])
                    links[other].Remove(point);
                links.Remove(point);
            }
        }
        return pairs;
    }

    /// <summary>For each free point those that could be its partners, all in their order.</summary>
    SortedDictionary<int, List<int>> Link(IReadOnlyList<Vector3> points)
    {
        var links = new SortedDictionary<int, List<int>>();
        for (int i = 0; i < points.Count; i++)
            links[i] = [];
        for (int i = 0; i < points.Count; i++)
        for (int j = i + 1; j < points.Count; j++)
            if (Vector3.Distance(points[i], points[j]) is var distance && distance > nearest && distance < farthest)
            {
                links[i].Add(j);
                links[j].Add(i);
            }
        return links;
    }

    (int First, int Second) Choose(IReadOnlyList<Vector3> points, SortedDictionary<int, List<int>> links, SeededRandom random)
    {
        foreach (var (point, partners) in links)
            if (partners.Count < 2)
                return (point, partners.Count == 1 ? partners[0] : Substitute(points, links.Keys, point));
        int first = links.Keys.ElementAt(random.Next(links.Count));
        return (first, links[first][random.Next(links[first].Count)]);
    }

    /// <summary>
    /// For a point without partners: the one whose distance comes nearest to the middle of what was wanted, or -1 if none is
    /// left.
    /// </summary>
    int Substitute(IReadOnlyList<Vector3> points, IEnumerable<int> free, int point)
    {
        float wanted = (nearest + farthest) * .5f;
        return free.Where(other => other != point)
            .OrderBy(other => MathF.Abs(Vector3.Distance(points[point], points[other]) - wanted))
            .FirstOrDefault(-1);
    }
}
