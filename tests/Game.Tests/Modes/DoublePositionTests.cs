using System.Numerics;

namespace Code.Tests;

public sealed class DoublePositionTests
{
    static readonly DoubleItemPositionSetter Setter = new(6, 16);

    /// <summary>Points lie in a row, so many units from the first one.</summary>
    [Theory]
    [InlineData("0 10 20 60", 9, "0-1 2-3", "who has one partner left goes first, and who has none takes the next best")]
    [InlineData("0 16 6", 9, "0-1", "both ends of the span are too much")]
    [InlineData("0 10 20 30", 1, "0-1", "only as many as there are things for")]
    [InlineData("5", 1, "", "nobody is alone and in a pair")]
    [InlineData("", 1, "", "no room at all")]
    public void Pairs_follow_from_their_distances(string row, int kinds, string expected, string because)
    {
        Vector3[] points =
        [
            .. row.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(x => new Vector3(float.Parse(x), 0, 0)),
        ];
        string pairs = string.Join(
            ' ',
            Setter.SetupItems(points, 9, kinds, new(1)).Select(pair => $"{pair.First}-{pair.Second}")
        );
        Assert.True(expected == pairs, $"{because}: {pairs}");
    }

    [Fact]
    public void The_same_seed_makes_the_same_pairs()
    {
        Vector3[] field = [.. Enumerable.Range(0, 100).Select(i => new Vector3(i % 10 * 3, i / 10 * 3, 0))];
        var pairs = Setter.SetupItems(field, 30, 30, new(7));
        Assert.Equal(pairs, Setter.SetupItems(field, 30, 30, new(7)));
        Assert.NotEqual(pairs, Setter.SetupItems(field, 30, 30, new(8)));
        Assert.Equal(60, pairs.SelectMany(pair => new[] { pair.First, pair.Second }).Distinct().Count());
        Assert.All(pairs, pair => Assert.InRange(Vector3.Distance(field[pair.First], field[pair.Second]), 6, 16));
        // Saved games rely on it for ever.
        Assert.Equal((38, 77), pairs[0]);
    }
}
