using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

public sealed class GameHudTests : IDisposable
{
    HudStage _stage = new();

    GameUI Hud => _stage.Hud.GameUI;
    TrayPart Tray => _stage.Hud.Part<TrayPart>();

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void Its_buttons_lead_home_to_the_settings_and_fold_the_bar_until_the_level_is_won()
    {
        _stage.AddThing("cat", default);
        _stage.Play();
        var bar = Tray.Bar;
        void TapAll()
        {
            foreach (var button in (Button[])[Hud.Close, Hud.Setting, Tray.Tab])
                _stage.Tap(button);
            _stage.Host.Run(30);
        }
        TapAll();
        Assert.Equal(["home", "open Settings"], _stage.Asked);
        Assert.Equal(42, bar.Height, .01f);
        Assert.Equal("Harbour Town", _stage.Hud.Part<PanelPart>().Name.Text);
        Hud.Unsubscribe();
        TapAll();
        Hud.Setup();
        _stage.Tap(Tray.Tab);
        _stage.Host.Run(30);
        Assert.Equal(280, bar.Height, .01f);
        _stage.WinLevel();
        TapAll();
        Assert.Equal(2, _stage.Asked.Count);
        Assert.Equal(280, bar.Height, .01f);
    }

    [Fact]
    public void A_press_where_a_button_stood_before_the_bar_was_folded_is_no_guess()
    {
        _stage.AddThing("cat", new(0, 5));
        _stage.Play();
        int misses = 0;
        _stage.Get<ICoreObserver>().MissClick += _ => misses++;
        void Press(Vector3 place)
        {
            var point = _stage.Cameras.UICamera.WorldToScreen(place);
            _stage.Host.Tap(new(point.X, point.Y));
            _stage.Host.Run(30);
        }
        Vector3[] buttons = [Tray.Tab.Transform.Position, Hud.MagnetHint!.Transform.Position];
        var cells = Tray.Cells.Position;
        Press(buttons[0]);
        foreach (var place in buttons)
            Press(place);
        Assert.Equal((42, 0), (Tray.Bar.Height, misses));
        Press(cells);
        Assert.Equal(1, misses);
    }

    [Fact]
    public void The_count_of_the_level_goes_on_where_it_was_and_follows_the_landings()
    {
        for (int i = 0; i < 10; i++)
            _stage.AddThing("cat", new(i, 0), isFound: i < 3);
        _stage.Play();
        var bar = _stage.Hud.Part<PanelPart>().Progress.Bar;
        Assert.Equal(("3/10", .3f), (bar.Label!.Text, bar.Value));
        _stage.Hidden[0].PickTrigger();
        _stage.Host.Run(5);
        Assert.Equal("3/10", bar.Label.Text);
        _stage.Host.RunUntil(() => bar.Label.Text == "4/10");
        Assert.Equal(.4f, bar.Value);
    }

    [Fact]
    public void A_hint_button_counts_its_own_kind_and_offers_more_when_there_is_none()
    {
        _stage.Play();
        var look = _stage.Hud.Part<HintsPart>().Buttons[HintType.Magnet].Look;
        Assert.True(look.More.Object.IsActive);
        _stage.Stock.AddHints(HintType.Magnifier, 2, HintPrice.Free);
        Assert.True(look.More.Object.IsActive);
        _stage.Stock.AddHints(HintType.Magnet, 3, HintPrice.Ad);
        Assert.Equal(("3", false), (look.Number.Text, look.More.Object.IsActive));
        _stage.Stock.TryConsumeHint(HintType.Magnet, 3, out _);
        Assert.True(look.More.Object.IsActive);

        var button = _stage.Container.ResolveAll<HintButton>().Single(one => one.GetHintType() == HintType.Compass);
        var facade = _stage.Hud.Part<HintsPart>().Buttons[HintType.Compass];
        button.ActiveProgress();
        button.SetProgress(9.7f, 10);
        Assert.Equal((true, "9s"), (facade.Clock.IsActive, facade.Timer.Text));
        Assert.Equal(.03f, facade.Progress.FillAmount, .001f);
        _stage.Host.App.World.Scenes.Unload(facade.Object.Scene);
        _stage.Host.Run();
        button.DisableProgress();
    }

    [Fact]
    public void Panels_stay_beside_their_finds_until_the_next_press()
    {
        for (int i = 0; i < 3; i++)
            _stage.AddThing("cat", new(i, 0));
        _stage.AddThing("dog", new(0, -2));
        IPickableItem hen = _stage.AddThing("hen", new(0, 2)),
            fox = _stage.AddThing("fox", new(2, 2));
        _stage.Play();
        foreach (var item in _stage.Hidden.Except([hen, fox]).ToArray())
            item.PickTrigger();
        _stage.Host.Run(60);
        var panels = Panels();
        Assert.Equal(["1/3", "2/3", "3/3", "1/1"], panels.Select(panel => panel.Counter.Text));
        Assert.Equal([false, false, true, true], panels.Select(panel => panel.Complete.Object.IsActive));

        // The shortest click begins, finds and ends within one frame.
        _stage.Host.Press(_stage.OnScreen(fox));
        _stage.Host.Release(_stage.OnScreen(fox));
        _stage.Host.Run(20);
        Assert.Single(Panels());
        _stage.Host.Press(new(100, 900));
        _stage.Host.Run(20);
        Assert.Empty(Panels());
        _stage.Get<IInfoPanelController>().Disable();
        hen.PickTrigger();
        Assert.Empty(_stage.Hidden);
        Assert.Empty(Panels());
    }

    [Theory]
    [InlineData(1080, 1920)]
    [InlineData(2560, 1080)]
    public void A_panel_is_seen_whole_wherever_its_item_lies(int width, int height)
    {
        _stage.Dispose();
        _stage = new(width, height);
        var view = _stage.Cameras.GameplayCamera;
        view.OrthographicSize = 7;
        var half = view.View.Size / 2 - new Vector2(.1f);
        foreach (var corner in (Vector2[])[new(-1, 1), new(1, 1), new(-1, -.6f), new(1, -.6f)])
            _stage.AddThing("cat", corner * half);
        _stage.Play();
        foreach (var cat in _stage.Hidden.ToArray())
            cat.PickTrigger();
        _stage.Host.Run(20);
        foreach (var panel in Panels())
        {
            var box = Bounds.Of(panel.Bubble.Rect.Area, panel.Bubble.Transform.ToWorld).Flat;
            Assert.True(view.View.Contains(box.Min) && view.View.Contains(box.Max), $"{box} sticks out of {view.View}");
        }
    }

    InfoPanelFacade[] Panels() =>
        [.. _stage.Host.App.World.Scenes.Active.Roots.Select(root => root.Get<InfoPanelFacade>()).OfType<InfoPanelFacade>()];
}
