using Roamly.Engine;
using ITimer = Code.Core.Timer.ITimer;

namespace Code.Tests;

/// <summary>A place that is played against the clock. A miss takes five seconds.</summary>
public sealed class ClockTests : IDisposable
{
    readonly PlayedGame _game = new();

    public ClockTests()
    {
        var config = PelloqManager.Instance.Config.Record;
        (config.roamly_mode, config.roamly_remove_time_per_mistake, config.roamly_bonus_time_per_reward) = ("Time", 5, 120);
        _game.Play(0);
        _game.Host.Run(120);
    }

    public void Dispose() => _game.Dispose();

    double Left => _game.Get<ITimer>().GetTotalSeconds();
    ProgressData Record => _game.Get<IProgress>().GetData(0)!;

    void Run(double seconds) => _game.Host.Run((int)(seconds * 60));

    [Fact]
    public void It_runs_only_while_the_player_can_search()
    {
        double before = Left;
        Run(3);
        Assert.Equal(before - 3, Left, .05);

        var settings = _game.Get<IWindowFactory>().CreateWindow(Window.Settings, false);
        Run(3);
        Assert.Equal(before - 3, Left, .1);
        _game.Get<IWindowFactory>().CloseWindow(settings);
        Run(1);

        // Whoever holds the rule may let it go twice: a miss still costs once.
        var rule = _game.Get<ILifeEditor>();
        rule.Stop();
        rule.Start();
        rule.Start();
        before = Left;
        _game.Tap(new System.Numerics.Vector3(-17, -8, 0));
        Assert.InRange(before - Left, 5, 7);
    }

    [Fact]
    public void The_clock_is_found_as_it_was_left_and_a_win_winds_it_up()
    {
        _game.Get<ITimer>().RemoveTime(300);
        _game.Tap(_game.Get<ILevel>().GetHiddenItems()[0]);
        double left = Left;
        _game.Get<ISceneLoader>().LoadMenu();
        _game.Host.RunUntil(() => _game.Get<IScene>().Active == SceneLoader.Name.Meta);
        _game.Play(0);
        Assert.Equal(left, Left, 2d);

        foreach (var item in _game.Get<ILevel>().GetHiddenItems().ToArray())
            _game.Tap(item);
        _game.Host.RunUntil(() => _game.Windows.Contains(Window.WinWithCoin));
        Assert.Equal(0, Record.EndTime);
    }

    [Fact]
    public void Without_time_a_clip_gives_more_or_everything_begins_anew()
    {
        _game.Tap(_game.Get<ILevel>().GetHiddenItems()[0]);
        _game.Get<ITimer>().RemoveTime(5000);
        _game.Host.RunUntil(() => _game.Windows.Contains(Window.NoTimeCore));
        var view = _game.Find<CoreNoLifeView>()!;
        Assert.Equal("120 more seconds", view.Object.GetBelow<TimeOutDescription>()!.Description.Text);
        _game.Host.Run(60);
        view.Exit.Click();
        _game.Host.RunUntil(() => _game.Get<IScene>().Active == SceneLoader.Name.Meta);
        Assert.Equal((0, true), (Record.FindItem.Count, Record.EndTime <= 0));
    }
}
