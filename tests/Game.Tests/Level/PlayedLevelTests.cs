using Code.Core;
using Code.Data;
using Code.Logic;
using Roamly.Engine;

namespace Code.Tests;

public sealed class PlayedLevelTests
{
    [Fact]
    public void A_level_is_played_from_its_start_to_the_win()
    {
        using var stage = new LevelStage();
        stage.Play(0);
        var hidden = stage.Get<ILevel>().GetHiddenItems();
        Assert.Equal(30, hidden.Count);
        while (hidden.Count > 0)
        {
            int left = hidden.Count;
            stage.Tap(hidden[0]);
            Assert.Equal(left - 1, hidden.Count);
        }
        stage.Host.RunUntil(() => stage.Seen.Count > 0);
        Assert.Equal(["WinWithCoin"], stage.Seen);
    }
}
