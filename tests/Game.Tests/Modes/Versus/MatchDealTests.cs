using System.Numerics;
using Roamly.Engine;
using Roamly.Game.Content.Files;

namespace Code.Core.PvP.Tests;

public sealed class MatchDealTests
{
    /// <summary>Five places in a row, ten units from end to end, and five more at the same spot.</summary>
    static readonly Vector3[] Points = [.. Enumerable.Range(0, 10).Select(i => new Vector3(i < 5 ? i * 2.5f : 100, 0, 0))];

    [Fact]
    public void Two_of_a_kind_come_near_to_each_other_only_where_there_is_no_other_room()
    {
        for (int seed = 0; seed < 20; seed++)
        {
            var dealt = MatchDeal.Deal(2, Points, distance: 5, new(seed), suits: static (_, _) => true).ToArray();

            Assert.Equal(2 * MatchDeal.ItemInPack, dealt.Select(thing => thing.Point).Distinct().Count());
            var (first, second) = (Points[dealt[0].Point], Points[dealt[1].Point]);
            Assert.True(Vector3.Distance(first, second) >= 5);
        }
    }

    [Fact]
    public void What_suits_no_place_is_left_out() =>
        Assert.All(
            MatchDeal.Deal(2, Points, distance: 5, new(1), suits: static (kind, point) => kind == 0 && point < 3),
            thing => Assert.True(thing.Kind == 0 && thing.Point < 3)
        );
}
