using Code.Airplane;
using Code.Modes.Stages;
using Roamly.Engine;

namespace Code.Tests;

public sealed class StageTests : IDisposable
{
    PlayedGame _game = new();

    public void Dispose() => _game.Dispose();

    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();

    int Coins => _game.Get<IConsumables>().GetHintCount(HintType.Coin);

    int Cells => _game.Get<IScrollBar>().Items.Values.Count(cell => cell.GetTransform().Object.IsActive);

    void Find(int count)
    {
        for (int i = 0; i < count; i++)
            _game.Tap(Hidden[0]);
    }

    [Fact]
    public void Breaks_divide_a_level_from_its_end()
    {
        // Beginners have no intermissions, which would come between the stages.
        _game.Host.App.Store.Delete("complete_tutor");
        var config = PelloqManager.Instance.Config;
        (config.Record.stage_item_count, config.Record.review_placement) = (8, "after_2_group");
        // The home screen has asked for it before.
        config.Record = config.Record;
        _game.Play(0);
        var tracked = new List<string>();
        PelloqManager.Instance.Tracking.Sink = tracked.Add;
        int ended = 0;
        _game.Get<IStage>().OnStageComplete += () => ended++;
        int Markers() =>
            _game.Find<StageProgressUpdate>()!.Object.GetAllBelow<StageProgressElement>().Count(one => one.Icon.IsActive);
        Assert.Equal((30, 2), (Hidden.Count, Markers()));
        Find(5);
        Assert.Equal(0, ended);
        Find(1);
        Assert.Equal(1, ended);
        _game.Host.Run(60);
        Assert.Equal(1, Markers());
        // The panel above the strip counts as ever.
        _game.Host.RunUntil(() => _game.Find<ProgressBarFacade>()!.Bar.Label!.Text == "6/30");
        while (Hidden.Count > 0)
        {
            // Later, if a few kind words are asked for.
            _game.Find<DialogFacade>()?.Close!.Click();
            _game.Tap(Hidden[0]);
        }
        Assert.Equal(3, ended);
        _game.Host.RunUntil(() => _game.Windows.Contains(Window.WinWithCoin));
        Assert.Single(tracked, line => line.Contains("review_requested"));
    }

    /// <summary>A magnet may end two of them in a moment.</summary>
    [Fact]
    public void Stages_that_end_together_have_one_break()
    {
        var config = PelloqManager.Instance.Config;
        config.Record.stage_item_count = 2;
        config.Record = config.Record;
        _game.Play(0);
        for (int i = 0; i < 4; i++)
            _game.Get<IPickObserverUser>().PickObject(Hidden[0]);
        Assert.Single(_game.Windows, window => window == Window.AdBreak);
    }

    [Fact]
    public void Stages_bring_their_own_things_and_coins_and_survive_a_kill()
    {
        var config = PelloqManager.Instance.Config;
        config.Record.stage_mode_enable = 1;
        // The home screen has asked for it before.
        config.Record = config.Record;
        _game.Play(0);
        Assert.Equal(
            (SceneLoader.Name.GamePart, 15, 3, 30),
            (_game.Get<IScene>().Active, Hidden.Count, Cells, _game.Get<ILevel>().Left)
        );
        Find(14);
        Assert.Equal(0, Coins);
        Find(1);
        // Paid with the last find, whatever happens before the window is there.
        Assert.Equal(5, Coins);
        _game.Host.RunUntil(() => _game.Windows.Contains(Window.StageComplete));
        var window = _game.Find<StageCompleteFacade>()!;
        Assert.Equal(("0", "+5"), (window.TotalCoin.Text, window.AddCoin.Text));
        _game.Host.Run(60);
        window.Continue.Click();
        _game.Host.RunUntil(() => Hidden.Count > 0);
        Assert.Equal((15, 3, 15, 5), (Hidden.Count, Cells, _game.Get<ILevel>().Left, Coins));

        _game.Host.Run(60);
        Find(2);
        _game.Get<ISceneLoader>().LoadMenu();
        _game.Host.RunUntil(() => _game.Get<IScene>().Active == SceneLoader.Name.Meta);
        _game.Play(0);
        Assert.Equal((1, 13), (_game.Get<IGamePartStageAdvance>().CurrentIter, Hidden.Count));
        Find(13);
        Assert.Equal(30, Coins);
        _game.Host.RunUntil(() => _game.Windows.Contains(Window.WinWithCoin));
        Assert.Equal(1, _game.Get<IProgress>().GetIter());
    }

    [Fact]
    public void The_window_between_stages_can_pay_and_go_on_by_itself()
    {
        _game.Dispose();
        _game = new(arguments: "config=try/auto.json");
        _game.Play(0);
        Find(15);
        _game.Host.RunUntil(() => _game.Windows.Contains(Window.StageComplete));
        _game.Host.RunUntil(() => _game.Find<StageCompleteFacade>() == null && Hidden.Count == 15);
        Assert.Equal((5, 15), (Coins, _game.Get<ILevel>().Left));
    }
}
