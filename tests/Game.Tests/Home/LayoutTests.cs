using Code.Core;
using Code.Services.SceneLoadService;
using Code.UI.Windows;
using Mirvane.PelloqSDK;
using Roamly.Engine;

namespace Code.Airplane.Tests;

/// <summary>The layouts of the home screen that the configuration can choose.</summary>
public sealed class LayoutTests : IDisposable
{
    readonly HomeStage _stage = new();

    public void Dispose() => _stage.Dispose();

    [Theory]
    [InlineData("scroll_v1", Window.HomeTab)]
    [InlineData("scroll_v2", Window.HomePhotoTab)]
    [InlineData("Scroll_V2", Window.HomeTab)]
    [InlineData("", Window.HomeTab)]
    public void After_a_win_the_next_place_can_be_played(string style, Window layout)
    {
        Choose(style);
        Assert.Equal(layout, HomeLayouts.Chosen);
        _stage.Progress.GetData(0)!.Loop = 1;
        _stage.Progress.SetIter(1);
        _stage.Prefs.SetMetaIter(1);
        _stage.Meta.SetCompleteAnimation(0);
        _stage.Open();
        Assert.Equal([nameof(Window.TouchBlocker)], _stage.Asked);
        bool isOver = false;
        _stage.Find<IPlayFacade>().Single().AnimationComplete += () => isOver = true;

        _stage.Host.RunUntil(() => !_stage.Meta.IsCompleteAnimation());
        Assert.Empty(_stage.Asked);
        _stage.Host.RunUntil(() => isOver);
        _stage.Press(Key.Enter);
        _stage.Press(Key.Enter);
        Assert.Equal([$"{SceneLoader.Name.Game} {_stage.Config.GetLevel(1).ID}"], _stage.Asked);
    }

    [Fact]
    public void The_classic_button_tells_how_far_the_player_is()
    {
        Choose("scroll_v1");
        _stage.Progress.GetData(0)!.Loop = 1;
        _stage.Progress.GetData(1)!.FindItem.AddRange(["a", "b", "c"]);
        _stage.Progress.SetIter(1);
        _stage.Open();
        var play = _stage.Find<PlayFacade>().Single();
        Assert.Equal((true, false, true, "3 / 45"), Look());

        // Nothing that comes late belongs to a page that has gone: one tap starts one level.
        _stage.Press(Key.Left);
        Assert.Equal((true, true, false), (Look().Item1, Look().Item2, Look().Item3));
        _stage.Press(Key.Right);
        _stage.Host.Scroll(new(540, 1000), -1);
        _stage.Host.Run(90);
        Assert.Equal((false, false, false), (Look().Item1, Look().Item2, Look().Item3));
        _stage.Tap(play.LockedButton);
        Assert.Equal([nameof(Window.ProgressLockPopup)], _stage.Asked);

        (bool CanPlay, bool IsComplete, bool IsCounted, string Count) Look() =>
            (play.Button.IsLive, play.Complete.IsActiveInScene, play.Stats.IsActiveInScene, play.Counter.Text);
    }

    [Fact]
    public void The_classic_button_plays_without_stages_but_as_the_journey_wants()
    {
        Choose("scroll_v1", stages: 1);
        _stage.Config.SetProgression(["it_harbour", "it_harbour_Double"]);
        _stage.Progress.SetIter(1);
        _stage.Prefs.SetMetaIter(0);
        _stage.Open();
        _stage.Press(Key.Enter);
        _stage.Turn(1);
        _stage.Press(Key.Enter);
        Assert.Equal([$"{SceneLoader.Name.Game} it_harbour", $"{SceneLoader.Name.Double} it_harbour_Double"], _stage.Asked);
    }

    static void Choose(string style, int stages = 0) =>
        PelloqManager.Instance.Config.Record = new() { home_screen_style = style, stage_mode_enable = stages };
}
