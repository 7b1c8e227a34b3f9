using Roamly.Engine;

namespace Code.Data.Tests;

public sealed class ProgressionUpdaterTests
{
    /// <summary>Plays up to a place of the order, and saves.</summary>
    static void Play(Journey journey, int iter)
    {
        for (int i = 0; i < iter; i++)
        {
            var won = journey.Progress.GetData(i % journey.Config.Progression.Count)!;
            (won.Complete, won.Unlock, won.Loop) = (true, true, journey.Config.CalculateLoop(i));
        }
        journey.Progress.SetIter(iter);
        journey.Progress.SaveProgress();
    }

    static void Update(Journey journey) => new ProgressionUpdater(journey.Progress, journey.Prefs, journey.Config).Initialize();

    [Fact]
    public void A_new_player_gets_the_configured_order_and_its_first_level()
    {
        using var journey = new Journey("a b/2 c");
        Update(journey);

        Assert.True(journey.Progress.GetData("a").Unlock);
        Assert.Equal(
            """{"Progression":["a","b/2","c"],"ProgressionIds":["a","b","c"],"OriginalProgression":["a","b/2","c"]}""",
            journey.Prefs.GetProgression()
        );
    }

    [Theory]
    // What is won stays in front, the current level stays the current one.
    [InlineData("a b c d e", 2, "e d c b a", "a b c e d", 2)]
    [InlineData("a b c d e", 2, "a new b c d e", "a b c new d e", 2)]
    // A new version of a level takes the place of the old one; a level that has gone leaves none.
    [InlineData("a b c d", 1, "a b/2 c d", "a b/2 c d", 1)]
    [InlineData("a b c d", 1, "a c d", "a c d", 1)]
    // In the second pass, levels that were never won come right after the current one.
    [InlineData("a b c d", 5, "a b c d new", "a b new c d", 6)]
    [InlineData("a b c d", 5, "d c b a", "a b c d", 5)]
    public void A_changed_order_is_fitted_to_the_player(string before, int iter, string configured, string after, int newIter)
    {
        using var journey = new Journey(before);
        Update(journey);
        Play(journey, iter);

        journey.Start(configured);
        Update(journey);

        Assert.Equal(after, journey.Order);
        Assert.Equal((newIter, newIter), (journey.Progress.GetIter(), journey.Prefs.GetMetaIter()));
        Assert.True(journey.Progress.GetData(journey.Config.GetLevel(newIter).ID).Unlock);

        journey.Start(configured);
        Update(journey);
        Assert.Equal(after, journey.Order);
    }

    [Fact]
    public void Levels_won_elsewhere_are_spread_among_those_won_in_order()
    {
        string known = "0 1 2 3 4 5 6 7 8 9 now next x y z";
        using var journey = new Journey("0");
        journey.Start("0 1 2 3 4 5 6 7 8 9 now next", known);
        Update(journey);
        Play(journey, 10);
        foreach (string extra in "x y z".Split(' '))
            journey.Progress.GetData(extra).Complete = true;
        journey.Progress.SaveProgress();

        journey.Start(known);
        Update(journey);

        Assert.Equal("0 x 1 2 y 3 4 z 5 6 7 8 9 now next", journey.Order);
        Assert.Equal(13, journey.Progress.GetIter());
    }

    [Fact]
    public void What_comes_after_the_current_level_starts_afresh()
    {
        using var journey = new Journey("a b c");
        Update(journey);
        Play(journey, 1);
        foreach (string id in "b c".Split(' '))
        {
            journey.Progress.GetData(id).FindItem.Add("bell");
            journey.Progress.GetData(id).Unlock = true;
        }
        journey.Progress.SaveProgress();

        journey.Start("a b c d");
        Update(journey);

        Assert.Equal(["bell"], journey.Progress.GetData("b").FindItem);
        Assert.Empty(journey.Progress.GetData("c").FindItem);
        Assert.False(journey.Progress.GetData("c").Unlock);
    }

    [Fact]
    public void A_damaged_order_leaves_the_player_where_they_are()
    {
        using var journey = new Journey("a b c");
        Update(journey);
        Play(journey, 2);
        journey.Prefs.SetProgression("{\"Progr");

        Update(journey);

        Assert.Equal(("a b c", 2), (journey.Order, journey.Progress.GetIter()));
        Assert.Equal("{\"Progr", journey.Store.GetText("progression_damaged"));
        Assert.StartsWith("{\"Progression\":[\"a\"", journey.Prefs.GetProgression());
    }
}
