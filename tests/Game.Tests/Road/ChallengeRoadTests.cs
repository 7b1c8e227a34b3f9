using Code.Challenges;
using Roamly.Engine;
using Art = Roamly.Illustration.Interface;

namespace Code.Tests;

/// <summary>A player among the challenges: with the shipped content, from the tab to the win and back.</summary>
public sealed class ChallengeRoadTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("challenger").FullName;
    readonly Listener _heard = new();
    (int Width, int Height) _window = (1080, 1920);
    PlayedGame _game;
    Traveller _player;

    public ChallengeRoadTests()
    {
        Start();
        var journey = _game.Get<IProgress>();
        journey.GetData(0)!.Complete = journey.GetData(1)!.Complete = true;
        journey.SaveProgress();
        Restart();
        OpenTab();
    }

    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Two_challenges_are_won_and_still_won_after_the_program_was_killed()
    {
        _player.Press("Lost Luggage");
        _player.Read("12");
        Play();
        Win();
        // Whoever comes back is with the same group, and the next level is open.
        _player.Wait(() => Levels() == "Complete Default Lock Lock", "the second level does not open");
        Play();
        int left = Hidden.Count;
        Find();
        _game.Host.RunUntil(() => _game.Host.App.Store.IsSaved);
        Restart();
        OpenTab();
        _player.Read("2/4 levels");
        _player.Press("Lost Luggage");
        _player.Wait(() => Levels() == "Complete Complete Default Lock", "a won level is forgotten");
        Assert.Equal(16, left);
    }

    [Fact]
    public void When_the_time_is_up_a_clip_brings_more_of_it_or_the_player_leaves()
    {
        _player.Press("Pets on the Loose");
        _player.Press(_game.Find<ChallengeCard>()!.Button);
        _player.Read("You have 150 seconds");
        _game.Host.Run(120);
        var clock = _game.Get<Daily.ITimer>();
        Assert.Equal(150, clock.AvailableTime.TotalSeconds);
        _player.Press("Start");
        _game.Host.Run(60 * 60);
        Assert.InRange(clock.AvailableTime.TotalSeconds, 89, 91);
        _game.Tap(Hidden[0]);
        _game.Get<IConsumables>().AddHints(HintType.Timer, 1, HintPrice.Free);
        _player.Press(_game.Get<GameUI>().Hints[HintType.Timer]);
        Assert.InRange(clock.AvailableTime.TotalSeconds, 145, 151);
        _game.Host.Run(152 * 60);
        _player.Read("A little more time?");
        _player.Press("60 more seconds");
        _player.Press("Keep looking");
        _game.Host.Run(62 * 60);
        _player.Press("Leave the level");
        _player.Wait(() => _game.Get<IScene>().Active == SceneLoader.Name.Meta, "nobody gets home");
        Assert.Equal(
            [
                "challenge_open_category category=pets",
                "challenge_start challenge_id=pets_1 category=pets",
                "challenge_lose challenge_id=pets_1 category=pets action=extra_time find_items=1",
                "challenge_lose challenge_id=pets_1 category=pets action=close find_items=1",
            ],
            _heard.Lines.Take(4)
        );
    }

    [Fact]
    public void The_tab_can_show_all_levels_at_once()
    {
        var progress = _game.Get<IChallengeProgress>();
        foreach (var level in _game.Get<ChallengeConfig>().Groups.SelectMany(group => group.Levels).Take(9))
            progress.MarkComplete(level.ID);
        progress.SaveProgress();
        var challenges = GameModes.Shipped.In(SceneLoader.Name.Challenge)!;
        var atOnce = challenges with { Tab = () => challenges.Tab!()! with { Window = Window.ChallengeScrollTab } };
        Restart(new([.. GameModes.Shipped.All.Select(mode => mode.Scene == atOnce.Scene ? atOnce : mode)]));
        OpenTab();
        // The open level is in sight, and the list stands where it was left.
        var list = _game.Find<ChallengeLevelSelectorGridView>()!.Controller;
        float position = list.Position;
        Assert.InRange(position, 300, 1600);
        _player.Read("Level 02");
        _player.Press(Cards().Single(card => card.Button.Enabled).Button);
        _player.Press("Start");
        Assert.Equal("sweets_2", _game.Get<ILevel>().GetID());
        _player.Press(_game.Get<GameUI>().Close);
        _player.Wait(() => _game.Find<ChallengeLevelSelectorGridView>() != null, "nobody gets home");
        Assert.Equal(position, _game.Find<ChallengeLevelSelectorGridView>()!.Controller.Position, 1f);
    }

    [Fact]
    public void In_a_wide_window_all_of_it_can_be_reached_as_well()
    {
        _window = (1920, 1080);
        Restart();
        OpenTab();
        _player.Press("Lost Luggage");
        Play();
        Find();
        _player.Press("Collect");
        _player.Wait(() => Levels() == "Complete Default Lock Lock", "the second level does not open");
    }

    [Fact]
    public void Every_challenge_can_be_opened_and_has_what_it_announces()
    {
        var config = _game.Get<ChallengeConfig>();
        Assert.All(config.Groups, group => Assert.Equal(4, group.Levels.Count));
        foreach (var level in config.Groups.SelectMany(group => group.Levels))
        {
            var load = _game.Get<ISceneLoader>().Load(config.At(level));
            _game.Host.RunUntil(() => load.IsCompleted && _game.Find<IntroPopupView>() != null);
            Assert.Equal(level.UID, _game.Get<ILevel>().GetUID());
            Assert.Equal(level.ItemsCount, Hidden.Count);
            Assert.All(Hidden.GroupBy(item => item.Type), kind => Assert.Equal(4, kind.Count()));
            var bounds = _game.Get<ILevel>().GetInstance().GetBounds();
            Assert.All(Hidden, item => Assert.True(bounds.Contains(item.Transform.Position)));
        }
    }

    string Levels() =>
        string.Join(' ', _game.Find<ChallengeLevelPooledDataProvider>()?.GetData().Select(level => level.State) ?? []);

    IEnumerable<ChallengeCard> Cards() => _game.Host.App.World.Scenes.FindAll<ChallengeCard>(includeInactive: false);

    void OpenTab() => _player.Press(_game.Find<NavigationBar>()!.GetButton("challenges")!.Object.GetAllBelow<Button>()[0]);

    void Play()
    {
        _player.Press(Cards().First(card => card.Button.Enabled).Button);
        _player.Press("Start");
        _player.SeeGone("Start");
    }

    void Find()
    {
        while (Hidden.Count > 0)
        {
            var item = Hidden[0];
            _game.Tap(item);
            _player.Wait(() => !Hidden.Contains(item), $"{item.Type} cannot be found");
        }
    }

    void Win()
    {
        Find();
        _player.Press("Collect");
    }

    [System.Diagnostics.CodeAnalysis.MemberNotNull(nameof(_game), nameof(_player))]
    void Start(GameModes? modes = null)
    {
        _game = new(_folder, _window.Width, _window.Height, modes: modes);
        _player = new(_game);
        AppHost.ServiceContainer.CreateServiceDescriptor(_heard).BindTo<IAnalyticsService>().Add();
    }

    /// <summary>As if the program had been killed: nothing is saved at the end.</summary>
    void Restart(GameModes? modes = null)
    {
        _game.Host.RunUntil(() => _game.Host.App.Store.IsSaved);
        _game.Kill();
        Start(modes);
    }

    sealed class Listener : IAnalyticsService
    {
        public List<string> Lines { get; } = [];

        public void SendEvent(IAnalyticsEvent message)
        {
            if (message.Key.StartsWith("challenge", StringComparison.Ordinal))
                Lines.Add(string.Join(' ', message.Parameters.Select(one => $"{one.Key}={one.Value}").Prepend(message.Key)));
        }
    }
}
