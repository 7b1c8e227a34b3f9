using Roamly.Engine;

namespace Code.Tests;

/// <summary>Whole matches between a player and each kind of rival.</summary>
public sealed class MatchTests
{
    const double Patience = 1200;

    /// <summary>Somebody who has needed so many seconds for each thing.</summary>
    static PvPStatsData Known(float seconds)
    {
        var stats = new PvPStatsData();
        stats.Add([.. Enumerable.Repeat(seconds, 20)]);
        return stats;
    }

    public static TheoryData<BotType, bool, bool> Rivals =>
        new()
        {
            { BotType.V_1, false, false },
            { BotType.V_2, false, false },
            { BotType.V_3, false, false },
            { BotType.V_3, false, true },
            { BotType.V_3, true, true },
        };

    [Theory]
    [MemberData(nameof(Rivals))]
    public void Whoever_finds_everything_first_has_won(BotType rival, bool withAI, bool isKnown)
    {
        using (var match = Begin())
        {
            for (int i = 0; i < 20; i++)
            {
                match.Run(1);
                match.Find();
            }
            int score = match.Other;
            match.Host.Run(6000);
            Assert.Equal((true, false, 1, 0), (match.IsWon, match.IsLost, match.Saved.Win, match.Saved.Lose));
            Assert.Equal(score, match.Other);
        }
        using (var match = Begin())
        {
            match.Run(Patience);
            match.Find();
            Assert.Equal((false, true, 0, 1), (match.IsWon, match.IsLost, match.Saved.Win, match.Saved.Lose));
            Assert.Equal((0, 20, withAI ? 1 : 0), (match.Own, match.Other, match.Prefs.GetPvPBotWin()));
        }

        MatchStage Begin() => new MatchStage(rival, withAI, isKnown ? Known(10) : null).Race();
    }

    [Theory]
    [MemberData(nameof(Rivals))]
    public void Nobody_loses_while_the_connection_is_lost(BotType rival, bool withAI, bool isKnown)
    {
        using var match = new MatchStage(rival, withAI, isKnown ? Known(10) : null).Race();
        var heard = new List<int>();
        match.Get<IBotTracker>().UpdateScore += heard.Add;
        match.Run(60);
        int before = heard.Count;
        Assert.InRange(before, 1, 19);
        match.HasConnection = false;
        match.Run(Patience);
        Assert.Equal((before, false), (heard.Count, match.IsLost));
        match.HasConnection = true;
        Assert.Equal(match.Other, heard[before]);
        match.Run(Patience);
        Assert.True(match.IsLost);
    }

    [Theory]
    [MemberData(nameof(Rivals))]
    public void The_rival_does_not_use_the_time_in_which_the_player_does_something_else(BotType rival, bool withAI, bool isKnown)
    {
        using var match = new MatchStage(rival, withAI, isKnown ? Known(10) : null).Race();
        match.Run(30);
        int before = match.Other;
        match.Host.App.SetFocus(false);
        match.Run(Patience);
        Assert.Equal(before, match.Other);
        match.Host.App.SetFocus(true);
        match.Run(Patience);
        Assert.True(match.IsLost);
    }

    [Fact]
    public void Nothing_is_found_before_the_race_begins()
    {
        using var match = new MatchStage();
        match.Find();
        match.Run(60);
        Assert.Equal((0, 0), (match.Own, match.Other));
        match.Race();
        match.Find();
        Assert.Equal(1, match.Own);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_rival_who_finishes_during_a_clip_wins_after_it_unless_the_player_is_faster(bool isFaster)
    {
        using var match = new MatchStage(withAI: true).Race();
        for (int i = 0; i < 19; i++)
            match.Find();
        match.IsAdActive = true;
        match.Get<IBotTrackerEditor>().IncreaseScore(20);
        match.Run(30);
        Assert.False(match.IsLost);
        match.IsAdActive = false;
        match.Run(.5);
        if (isFaster)
            match.Find();
        match.Host.Run(120);
        Assert.Equal((isFaster, !isFaster), (match.IsWon, match.IsLost));
        Assert.Equal(isFaster ? (1, 0, 0) : (0, 1, 1), (match.Saved.Win, match.Saved.Lose, match.Prefs.GetPvPBotWin()));
    }

    [Fact]
    public void Won_matches_teach_the_next_rivals_how_fast_the_player_is()
    {
        PvPStatsData? stats = null;
        foreach (int seconds in new[] { 2, 4 })
        {
            using var match = new MatchStage(BotType.V_1, stats: stats).Race();
            for (int i = 0; i < 20; i++)
            {
                // Whoever does something else meanwhile is no slower.
                match.Host.App.SetFocus(false);
                match.Run(3);
                match.Host.App.SetFocus(true);
                match.Run(seconds);
                match.Find();
            }
            stats = match.Prefs.GetPvPGameStats();
        }
        Assert.Equal(2, stats!.Games[20].Count);
        Assert.All(stats.Games[20].Deltas, seconds => Assert.Equal(3, seconds, .21f));

        // A clock that was set back has left times that nobody can need.
        stats.Games[20].Deltas[0] = -5;
        using var next = new MatchStage(stats: stats).Race();
        next.Run(1);
        Assert.Equal(1, next.Other);
        next.Run(Patience);
        Assert.True(next.IsLost);
        Assert.Equal(Json.Write(stats), Json.Write(next.Prefs.GetPvPGameStats()));
    }

    [Fact]
    public void Each_stage_belongs_to_whoever_reaches_it_first()
    {
        using var match = new MatchStage().Race();
        var heard = new List<string>();
        match.Get<IPvPStateTracker>().CompleteState += (stage, isPlayer) =>
            heard.Add($"{stage} {(isPlayer ? "player" : "rival")}");
        Find(4);
        match.Get<IBotTrackerEditor>().IncreaseScore(5);
        Find(5);
        Assert.Equal(["0 rival"], heard);
        Find(1);
        match.Get<IBotTrackerEditor>().IncreaseScore(6);
        Find(10);
        Assert.Equal(["0 rival", "1 player", "2 player", "3 player"], heard);

        void Find(int things)
        {
            for (int i = 0; i < things; i++)
                match.Find();
        }
    }

    [Fact]
    public void The_rival_who_watches_waits_when_it_leads_and_hurries_when_it_is_behind()
    {
        using var match = new MatchStage(
            BotType.V_2,
            settings: new()
            {
                BotWish = new() { DefaultPercent = -1 },
                BotForceState = new()
                {
                    Min = 1,
                    Max = 1,
                    Exit = 1,
                },
            }
        ).Race();
        var states = new List<Type>();
        match.Get<IBotStateMachineTracker>().Select += states.Add;
        var rival = match.Get<IBotTrackerEditor>();
        rival.IncreaseScore(4);
        Assert.Equal([typeof(BotWaitState)], states);
        rival.IncreaseScore(1);
        match.Find();
        Assert.Single(states);
        match.Find();
        Assert.Equal(typeof(BotDefaultState), states[^1]);
        for (int i = 0; i < 6; i++)
            match.Find();
        Assert.Equal((8, 5, typeof(BotForceState)), (match.Own, match.Other, states[^1]));
        rival.IncreaseScore(1);
        Assert.Equal(typeof(BotForceState), states[^1]);
        rival.IncreaseScore(1);
        Assert.Equal(typeof(BotDefaultState), states[^1]);
    }
}
