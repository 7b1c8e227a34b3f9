using System.Numerics;
using Roamly.Engine;

namespace Roamly.Game.Content.Files;

/// <summary>Decides where the things of a match lie. The build tries it with all sheets, so that none ever falls short.</summary>
public static class MatchDeal
{
    /// <summary>Things of each kind.</summary>
    public const int ItemInPack = 5;

    /// <summary>How far apart two of a kind lie, as long as there is room for that.</summary>
    public const float Distance = 5;

    /// <summary>
    /// Each thing with the number of its kind, its own number in it, and the number of its point. It may run out of points: therefore the
    /// kind that suits the fewest has the first choice.
    /// </summary>
    /// <param name="suits">Whether a kind can be seen well at a point.</param>
    public static IEnumerable<(int Kind, int Copy, int Point)> Deal(
        int kinds,
        IReadOnlyList<Vector3> points,
        float distance,
        SeededRandom random,
        Func<int, int, bool> suits
    )
    {
        var left = Enumerable.Range(0, points.Count).ToList();
        var dealt = new List<(int Kind, int Copy, int Point)>();
        foreach (int kind in Enumerable.Range(0, kinds).OrderBy(kind => points.Index().Count(point => suits(kind, point.Index))))
        {
            List<int> Suitable() => left.FindAll(point => suits(kind, point));
            var free = Suitable();
            for (int copy = 0; copy < ItemInPack; copy++)
            {
                // Rather too near to each other than missing.
                if (free.Count == 0)
                    free = Suitable();
                if (free.Count == 0)
                    break;
                int point = free[random.Next(free.Count)];
                dealt.Add((kind, copy, point));
                free.RemoveAll(other => other == point || Vector3.Distance(points[other], points[point]) < distance);
                left.Remove(point);
            }
        }
        return dealt.OrderBy(static thing => thing.Kind);
    }
}
