using Code.Airplane;
using Code.Tutorial;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>Whole levels, each with its breaks. Those last no longer than a frame here, unless a test wants to see one.</summary>
public sealed class BreakTests : IDisposable
{
    const string Shows = "config=try/shows.json";

    readonly List<string> _breaks = [];
    PlayedGame? _game;

    static GameConfigRecord Config => PelloqManager.Instance.Config.Record;

    IWindowFactory Windows => _game!.Get<IWindowFactory>();
    List<IPickableItem> Hidden => _game!.Get<ILevel>().GetHiddenItems();

    public void Dispose() => _game?.Dispose();

    [Theory]
    [InlineData("", "")]
    [InlineData("nonsense", "level_started level_finished")]
    [InlineData("random", "level_started 5*random_ingame level_finished")]
    [InlineData("collect_group", "level_started 5*group_items_collected level_finished")]
    [InlineData(
        "old",
        "level_started 4*random_ingame group_items_collected 4*random_ingame group_items_collected 4*random_ingame group_items_collected "
            + "4*random_ingame group_items_collected 4*random_ingame group_items_collected 4*random_ingame group_items_collected"
    )]
    [InlineData("stamina", "level_started 2*random_ingame level_finished")]
    [InlineData("local_timer", "level_started 2*random_ingame level_finished")]
    public void Breaks_come_as_the_configuration_says(string mode, string expected)
    {
        Start(mode);
        // Six kinds of five things, and half a minute for each kind.
        foreach (var item in Hidden.OrderBy(item => item.Type).ToArray())
        {
            _game!.Get<IPickObserverUser>().PickObject(item);
            _game.Host.Run(6 * Time.FrameRate);
        }
        Assert.Equal(expected, Heard());
        _game!.Find<WinUIFacade>()!.Complete.Click();
        _game.Host.RunUntil(() => _game.Find<GameUI>() == null);
        Assert.Equal(mode == "" ? "" : "win_screen_close", Heard());
    }

    [Fact]
    public void Nobody_is_disturbed_who_learns_or_uses_a_hint_or_looks_at_a_window()
    {
        Start("stamina", learns: true);
        Find(5);
        Wait(70);
        Assert.Equal("", Heard());
        _game!.Get<ITutorialStateEditor>().MarkAsComplete();
        Wait(6);
        Assert.Equal("random_ingame", Heard());

        Find(5);
        var settings = Windows.CreateWindow(Window.Settings, includeSafeArea: false);
        Wait(60);
        Windows.CloseWindow(settings);
        _game.Host.App.SetFocus(false);
        Wait(60);
        Assert.Equal("", Heard());
        _game.Host.App.SetFocus(true);
        _game.Host.Run(5);
        Assert.Equal("application_focus", Heard());
        Wait(61);
        Assert.Equal("random_ingame", Heard());
    }

    [Fact]
    public void A_window_may_announce_a_break_and_the_game_stands_still_behind_it()
    {
        Start("random");
        Config.roamly_ingame_popup_ids_before_ads = """{"popup_ids":["popup_info_v1"]}""";
        PelloqManager.Instance.Config.Record = Config;
        _game!.Play(0);
        _breaks.Clear();
        var played = new TaskCompletionSource<bool>();
        PelloqManager.Instance.Ads.Interstitial = _ => played.Task;
        Find(5);
        var player = new Traveller(_game);
        player.Read("Only 25 items left to unlock next level!");
        Assert.False(_game.Get<IAds>().IsAdActive);
        player.Press("Keep looking");
        player.Wait(() => _game.Get<IAds>().IsAdActive, "there is no break");
        played.SetResult(true);
        player.Wait(() => !_game.Get<IAds>().IsAdActive, "the break does not end");

        // It can also go on by itself.
        Config.auto_close_popup = 1;
        PelloqManager.Instance.Config.Record = Config;
        Find(5);
        _game.Host.Run(60);
        Assert.Equal(0, Windows.ActiveWindowsCount);
        _game.Host.Run(600);
        Find(1);
        player.Read("Only 19 items left to unlock next level!");
        player.SeeGone("Only 19 items left to unlock next level!");
    }

    /// <summary>The window that announces it there is that of a finished stage.</summary>
    [Fact]
    public void With_pairs_a_break_comes_when_enough_of_them_are_found()
    {
        Start("collect_group");
        (Config.double_ads_frequency, Config.find_object_ads_limit) = (2, 4);
        Config.roamly_ingame_popup_ids_before_ads = """{"popup_ids":["stage_complete_v1"]}""";
        PelloqManager.Instance.Config.Record = Config;
        _game!.Play(0, Mode.Double);
        _breaks.Clear();
        FindPair();
        _game.Host.Run(60);
        Assert.Equal(0, Windows.ActiveWindowsCount);
        FindPair();
        var player = new Traveller(_game);
        player.Press("Keep looking");
        player.Wait(() => Heard() == "double_group_items_collected", "there is no break");

        void FindPair()
        {
            foreach (var item in Hidden.Take(2).ToArray())
                _game.Get<IPickObserverUser>().PickObject(item);
        }
    }

    void Start(string mode, bool learns = false)
    {
        _game = new(arguments: [Shows]);
        Config.roamly_ingame_ads_mode = mode;
        Config.roamly_ingame_popup_ids_before_ads = "";
        (Config.roamly_ingame_local_inter_timeout, Config.find_object_ads_limit) = (60, 5);
        if (learns)
            _game.Host.App.Store.Delete("complete_tutor");
        PelloqManager.Instance.Ads.Interstitial = placement =>
        {
            _breaks.Add(placement["ad_interstitial_".Length..]);
            return Task.FromResult(true);
        };
        _game.Play(0);
    }

    void Find(int count)
    {
        for (int i = 0; i < count; i++)
            _game!.Get<IPickObserverUser>().PickObject(Hidden[0]);
        _game!.Host.Run(5);
    }

    void Wait(int seconds) => _game!.Host.Run(seconds * Time.FrameRate);

    /// <summary>The breaks since the last question, with how many of the same came one after the other.</summary>
    string Heard()
    {
        var heard = new List<(string Name, int Count)>();
        foreach (string name in _breaks)
            if (heard.Count > 0 && heard[^1].Name == name)
                heard[^1] = (name, heard[^1].Count + 1);
            else
                heard.Add((name, 1));
        _breaks.Clear();
        return string.Join(' ', heard.Select(one => one.Count > 1 ? $"{one.Count}*{one.Name}" : one.Name));
    }
}
