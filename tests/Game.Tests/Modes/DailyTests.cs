using Code.Tutorial;
using Roamly.Engine;
using ITimer = Code.Daily.ITimer;

namespace Code.Tests;

/// <summary>The picture of the day, from the calendar and back.</summary>
public sealed class DailyTests : IDisposable
{
    readonly PlayedGame _game = new();
    readonly Traveller _player;
    readonly List<string> _told = [];

    public DailyTests()
    {
        _player = new(_game);
        PelloqManager.Instance.Tracking.Sink = _told.Add;
    }

    public void Dispose() => _game.Dispose();

    static GameConfigRecord Config => PelloqManager.Instance.Config.Record;

    double Left => _game.Get<ITimer>().AvailableTime.TotalSeconds;
    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();

    [Fact]
    public void A_player_runs_out_of_time_sees_a_show_and_ticks_the_day_off()
    {
        Config.daily_time_limit = 8;
        Assert.IsType<NavLockState>(_game.Find<NavigationBar>()!.GetButton("daily")!.State);
        _player.Press("Play");
        FindAll();
        _player.Press("Collect");
        _player.Read("Night Market");

        _player.Press("Daily");
        Assert.False(_game.Find<CalendarFacade>()!.Previous.Object.IsActive);
        _player.Press("Play");
        _player.Press("Start");
        _player.Wait(() => Left < 8, "the clock does not run");
        var found = (PickableItem)Hidden[0];
        _game.Tap(found);
        Assert.Equal((9, true, false), (Hidden.Count, found.Object.IsActiveInScene, found.Collider.Enabled));

        _player.Read("9 things are left to find");
        _player.Press("60 more seconds");
        _player.Read("Puppet show");
        _player.SeeGone("Puppet show");
        _player.Read("+60 seconds");
        Assert.Equal(60, Left);
        _player.Press("Keep looking");
        _player.Wait(() => Left < 60, "the clock does not run on");
        FindAll();
        double left = Left;
        _player.Press("Collect");
        Assert.InRange(left, 40, 59.9);

        _player.Wait(() => _game.Find<CalendarFacade>() != null, "the calendar does not come back");
        Assert.True(_game.Get<IDailyProgress>().GetLevel(DailyConfig.Today).Complete);
        Assert.False(_game.Find<CalendarFacade>()!.Play.IsInteractable);
        _player.Read("Tomorrow");
        Assert.Single(_told, line => line.Contains("daily_complete"));
        Assert.Single(_told, line => line.Contains("daily_lose"));
    }

    [Fact]
    public void Time_passes_only_while_the_player_searches()
    {
        Begin();
        Assert.Equal(120, Left);
        _player.Press("Start");
        _game.Host.RunUntil(() => Left < 120);
        double before = Left;
        _game.Host.Run(180);
        Assert.Equal(before - 3, Left, .05);

        var settings = _game.Get<IWindowFactory>().CreateWindow(Window.Settings, false);
        before = Left;
        _game.Host.Run(120);
        _game.Get<IWindowFactory>().CloseWindow(settings);
        Assert.Equal(before, Left);
        _game.Host.App.SetFocus(false);
        _game.Host.Run(120);
        _game.Host.App.SetFocus(true);
        Assert.Equal(before, Left, .05);
        _game.Host.Run(60);
        Assert.Equal(before - 1, Left, .05);

        // Nothing runs out behind the curtain.
        _game.Get<ITimer>().Reset(TimeSpan.FromSeconds(.1));
        _player.Press(_game.Get<GameUI>().Close);
        _player.Wait(() => _game.Get<IScene>().Active == SceneLoader.Name.Meta, "nobody comes home");
        Assert.Single(_told, line => line.Contains("daily_lose"));
    }

    [Fact]
    public void What_a_magnet_still_finds_counts_when_the_time_is_up()
    {
        Begin();
        _player.Press("Start");
        _player.SeeGone("Start");
        FindAll(but: 4);
        _game.Get<IConsumables>().AddHints(HintType.Magnet, 1, HintPrice.Free);
        _game.Get<ITimer>().Reset(TimeSpan.FromSeconds(.5));
        _player.Press(_game.Get<GameUI>().Hints[HintType.Magnet]);
        _player.Read("Collect");
        Assert.Equal(0, Left);
        Assert.Null(_game.Find<DailyTimeoutPopupFacade>());
    }

    [Fact]
    public void A_double_click_uses_one_timer()
    {
        Begin();
        _player.Press("Start");
        _player.SeeGone("Start");
        _game.Get<IConsumables>().AddHints(HintType.Timer, 1, HintPrice.Free);
        var button = _game.Get<GameUI>().Hints[HintType.Timer];
        _game.Tap(button);
        Assert.InRange(Left, 170, 180);
        var place = _game.Get<EnvironmentData>().UICamera.WorldToScreen(button.Transform.Position);
        _game.Host.Tap(new(place.X, place.Y));
        _game.Host.Run(5);
        Assert.Equal(0, _game.Get<IWindowFactory>().ActiveWindowsCount);
    }

    [Fact]
    public void Who_is_led_to_the_first_thing_searches_on_from_as_far_away_as_everybody()
    {
        _game.Host.App.Store.Delete("daily_collect_tutor");
        Begin();
        float zoom = _game.Get<ICameraReader>().GetZoom();
        _player.Press("Start");
        _player.Wait(() => _game.Find<SelectFacade>() is { TouchLabel.Alpha: 1 }, "the ring does not close");
        Assert.True(_game.Get<ICameraReader>().GetZoom() < zoom);
        _player.Press(_game.Find<SelectFacade>()!.Ring);
        _player.Wait(() => Left < 120, "the clock does not run");
        _game.Host.Run(60);
        Assert.Equal(9, Hidden.Count);
        Assert.Equal(zoom, _game.Get<ICameraReader>().GetZoom(), .001f);
    }

    [Fact]
    public void Who_gives_up_is_home_and_can_begin_anew()
    {
        Config.daily_time_limit = 1;
        Begin();
        _player.Press("Start");
        _player.Press("Leave the level");
        _player.Wait(() => _game.Get<IScene>().Active == SceneLoader.Name.Meta, "nobody comes home");
        Assert.Equal(2, _told.Count(line => line.Contains("daily_lose")));
        Begin();
        Assert.Equal(10, Hidden.Count);
    }

    [Fact]
    public void Without_a_limit_there_is_neither_clock_nor_timer()
    {
        Config.daily_time_limit = 0;
        Begin();
        _game.Host.Run(90);
        Assert.Null(_game.Find<DailyTimerFacade>());
        Assert.False(_game.Get<GameUI>().Hints[HintType.Timer].Object.IsActiveInScene);
        _game.Get<IConsumables>().AddHints(HintType.Magnet, 1, HintPrice.Free);
        _player.Press(_game.Get<GameUI>().Hints[HintType.Magnet]);
        _player.Wait(() => Hidden.Count == 6, "the magnet does not find four things");
        FindAll();
        _player.Read("Collect");
    }

    [Fact]
    public void In_every_picture_ten_things_can_be_tapped()
    {
        var content = _game.Get<IAddressablesService>();
        foreach (var entry in _game.Get<DailyConfig>().Progression.OrderBy(level => level.UID))
        {
            using var load = content.LoadAssetAsync<Template>(entry.Level!, default);
            load.WaitForCompletion();
            var root = load.Result!.Create();
            var level = root.Get<Level>()!;
            _game.Host.Run();
            Assert.Equal((entry.UID, 10), (entry.UID, level.Items.Count));
            foreach (var item in level.Items)
            {
                var hit = _game.Host.App.Picking.Cast(item.Collider.Transform.Position with { Z = -10 }, 100);
                Assert.True(
                    hit?.Object == item.Collider.Object,
                    $"In {entry.UID} a {item.Type} at {item.Transform.Position} cannot be tapped."
                );
                Assert.True(level.Bounds.Contains(item.Sprite.Bounds.Centre));
            }
            root.Destroy();
            _game.Host.Run();
        }
    }

    void Begin()
    {
        _game.Get<ISceneLoader>().Load(_game.Get<DailyConfig>().At(DailyConfig.Today)!);
        _player.Wait(
            () =>
                _game.Get<IScene>().Active == SceneLoader.Name.Daily
                && _game.Find<GameUI>() != null
                && _game.Get<ICameraReader>().IsInitialize(),
            "the picture does not come"
        );
        _game.Host.Run(60);
    }

    void FindAll(int but = 0)
    {
        _player.WaitForLevel();
        while (Hidden.Count > but)
        {
            var item = Hidden[0];
            _game.Tap(item);
            _player.Wait(() => !Hidden.Contains(item), $"{item.Type} cannot be found");
        }
    }
}
