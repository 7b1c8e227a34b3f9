using System.Numerics;
using Roamly.Engine;
using static Code.Logic.ItemPositionSetter;

namespace Code.Tests;

public sealed class ItemPositionSetterTests
{
    static readonly string[] Kinds = [.. Enumerable.Range(0, 20).Select(i => $"kind{i}")];
    static readonly Point[] Line = [.. Enumerable.Range(0, 100).Select(i => new Point(new(i, 0, 0)))];

    static IReadOnlyList<string> Seven(string kind) => [.. Enumerable.Range(0, 7).Select(i => $"{kind}_{i}")];

    [Fact]
    public void The_same_seed_hides_the_same_things_at_the_same_places()
    {
        var first = new ItemPositionSetter(3).LocateItemsOnMap(Kinds, Seven, Line, new(7));
        Assert.Equal(first, new ItemPositionSetter(3).LocateItemsOnMap(Kinds, Seven, Line, new(7)));
        Assert.NotEqual(first, new ItemPositionSetter(3).LocateItemsOnMap(Kinds, Seven, Line, new(8)));
        // Saved games rely on it for ever.
        Assert.Equal([87, 62, 4, 36, 69], first.TakeWhile(item => item.Kind == "kind7").Select(item => item.Point));

        Assert.Equal(60, first.Count);
        Assert.Equal(60, first.Select(item => item.Point).Distinct().Count());
        foreach (var kind in first.GroupBy(item => item.Kind))
        {
            Assert.Equal(Seven(kind.Key).Take(5), kind.Select(item => item.Id));
            var places = kind.Select(item => item.Point).Order().ToArray();
            Assert.All(places.Skip(1).Zip(places), pair => Assert.InRange(pair.First - pair.Second, 3, 100));
        }
    }

    [Fact]
    public void Points_meant_for_a_kind_come_first_whatever_their_distance()
    {
        Point[] points = [.. Line.Take(8), new(new(3, 0, 0), "bell"), new(new(3, 0, 0), "bell")];
        var placed = new ItemPositionSetter(2).LocateItemsOnMap(["bell"], Seven, points, new(1));
        Assert.Equal([8, 9], placed.Take(2).Select(item => item.Point).Order());
        Assert.All(placed.Skip(2).Take(2), item => Assert.False(item.Point is 2 or 3 or 4));
    }

    [Fact]
    public void Too_few_points_hide_fewer_things()
    {
        Assert.Equal(3, new ItemPositionSetter(50).LocateItemsOnMap(Kinds, Seven, Line[..3], new(1)).Count);
        Assert.Empty(new ItemPositionSetter(1).LocateItemsOnMap([], Seven, Line, new(1)));
    }
}
