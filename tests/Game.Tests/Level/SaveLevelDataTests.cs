using Code.Data.Tests;

namespace Code.Tests;

public sealed class SaveLevelDataTests
{
    /// <param name="iter">Which level is won, in an endless order of three.</param>
    /// <param name="loop">The pass through the order in which it was won before.</param>
    /// <param name="reached">How far the player had come.</param>
    [Theory]
    [InlineData(0, 0, 0, 1, 1, true, "b")]
    [InlineData(0, 1, 2, 2, 1, false, "b")]
    [InlineData(2, 0, 2, 3, 1, true, "a")]
    [InlineData(3, 1, 3, 4, 2, true, "b")]
    [InlineData(1, 2, 5, 5, 2, false, "c")]
    public void A_win_opens_the_next_level_and_is_celebrated_once_in_each_pass(
        int iter,
        int loop,
        int reached,
        int reachedThen,
        int loopThen,
        bool isCelebrated,
        string unlocked
    )
    {
        using var journey = new Journey("a b c");
        var meta = new MetaConfig();
        journey.Progress.SetIter(reached);
        var request = journey.At(iter);
        var record = journey.Progress.GetData(request.Level.ID);
        (record.Loop, record.Life, record.ErrorCount, record.FindItem) = (loop, 3, 2, ["bell"]);

        new SaveLevelData(journey.Progress, journey.Prefs, meta, journey.Config, request).SaveLevel();

        Assert.Equal((true, loopThen, 0, 0), (record.Complete, record.Loop, record.Life, record.ErrorCount));
        Assert.Empty(record.FindItem);
        Assert.Equal(reachedThen, journey.Progress.GetIter());
        Assert.True(journey.Progress.GetData(unlocked).Unlock);
        Assert.Equal((isCelebrated, isCelebrated ? iter + 1 : 0), (meta.IsCompleteAnimation(), journey.Prefs.GetMetaIter()));
    }

    [Fact]
    public void Wins_are_counted_on_from_where_the_player_was()
    {
        using var journey = new Journey("a b c");
        journey.Progress.SetIter(7);
        new GeneralStatsTracker(journey.Progress, journey.Prefs).Win();
        journey.Progress.SetIter(9);
        Assert.Equal(8, new GeneralStatsTracker(journey.Progress, journey.Prefs).GetWinCount());
        journey.Prefs.SetGeneralAnalyticsData("{damaged");
        Assert.Equal(9, new GeneralStatsTracker(journey.Progress, journey.Prefs).GetWinCount());
    }
}
