using Roamly.Illustration;

namespace Code.Tests;

public sealed class LodgingTests
{
    /// <summary>Each word says which places suit a thing: "02" is the first and the third.</summary>
    [Theory]
    [InlineData("012 012 012", "0 1 2")]
    [InlineData("1 012 012", "1 0 2")]
    // The second has to move on, and the third for it.
    [InlineData("1 12 20", "1 2 0")]
    // Two want the same place, so one of them stands where nobody else wants to.
    [InlineData("1 1 2", "0 1 2")]
    [InlineData("", "")]
    public void Things_change_places_until_each_can_be_seen(string suits, string settled)
    {
        string[] things = suits.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        int[] places = Lodging.Settle(things.Length, (thing, place) => things[thing].Contains((char)('0' + place)));
        Assert.Equal(settled, string.Join(' ', places));
    }

    /// <summary>Letters are kinds of things, and ways to hide them: in hands, windows and baskets.</summary>
    [Theory]
    [InlineData("aabb", "hhww", 1)]
    [InlineData("aaabbbccc", "hhhhhwwbb", 2)]
    [InlineData("aaab", "hhhh", 3)]
    public void Things_of_a_kind_are_hidden_in_different_ways(string kinds, string ways, int mostAlike)
    {
        int[] places = [.. Enumerable.Range(0, kinds.Length)];
        Lodging.Vary(
            places,
            (_, _) => true,
            [.. kinds.Select(kind => $"{kind}")],
            [
                .. ways.Select(way =>
                    way == 'h' ? Holder.Hands
                    : way == 'w' ? Holder.Window
                    : Holder.Basket
                ),
            ]
        );
        Assert.Equal(
            mostAlike,
            places.Select((place, thing) => (kinds[thing], ways[place])).GroupBy(static way => way).Max(way => way.Count())
        );
        Assert.Equal(places.Length, places.Distinct().Count());
    }
}
