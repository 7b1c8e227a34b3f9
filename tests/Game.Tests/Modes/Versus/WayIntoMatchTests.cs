using System.Numerics;
using Code.Tests;
using Roamly.Engine;

namespace Code.Core.PvP.Tests;

/// <summary>The ways from the home screen into a match, and back when nothing comes of it.</summary>
public sealed class WayIntoMatchTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("versus").FullName;
    PlayedGame _game = null!;
    Traveller _player = null!;

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    int Loop => _game.Get<Prefs>().GetPvPProgress().Loop;

    PvPCoreConfig Match => _game.Get<PvPCoreConfig>();

    SearchWindowFacade? Search => _game.Find<SearchWindowFacade>();

    bool IsInMatch => _game.Find<SceneContext>()?.Container.TryResolve<IPvPGameStart>() != null;

    /// <summary>Begins on the tab, after three won places.</summary>
    /// <param name="duel">The rules for invitations, if there are any.</param>
    void Start(string price = "free", string duel = "", bool isOnline = true, GameModes? modes = null)
    {
        string file = System.IO.Path.Combine(_folder, "config.json");
        File.WriteAllText(
            file,
            $$"""
            {
              "game_mode": "both_v1", "open_pvp_tab_from_level": 3, "tutorial_meta_windows_data": { "Offers": {} },
              "offer_data": { "Offers": { {{duel}} } }, "pvp_enter_price": "{{price}}"
            }
            """
        );
        _game = new(_folder);
        var progress = _game.Get<IProgress>();
        foreach (string place in (string[])["it_harbour", "no_market", "ma_oasis"])
            progress.GetData(place).Complete = true;
        progress.SetIter(3);
        progress.SaveProgress();
        var prefs = _game.Get<Prefs>();
        prefs.CompletePlayTutor();
        prefs.CompleteCollectTutor();
        _game.Dispose();
        _game = new(_folder, modes: modes, arguments: $"config={file}");
        _game.Host.App.Computer.Internet = () => isOnline ? Internet.LocalNetwork : Internet.None;
        _player = new(_game);
        if (duel == "")
            Assert.True(_game.Get<INavigator>().Open("pvp"));
    }

    void Escape()
    {
        _game.Host.App.RawInput.Report(new(RawKind.KeyPressed, Key: Key.Escape));
        _game.Host.Run(2);
    }

    [Fact]
    public void A_search_can_be_left_until_the_match_begins_to_load_and_counts_from_then_on()
    {
        Start();
        _player.Press("Find a rival");
        _player.Read("Searching…");
        _player.Press("Cancel");
        _player.Press("Find a rival");
        _player.Read("Searching…");
        Escape();
        Assert.Equal((0, false), (Loop, Search.Exists()));

        // However often it is asked for, one match is on its way.
        var loader = _game.Get<IPvPLevelLoader>();
        for (int i = 0; i < 3; i++)
            loader.StartLevel(null, skipSearch: false, withAI: false, onBeforeLoad: null);
        _player.Wait(() => Search != null, "nobody searches");
        Assert.Single(_game.Host.App.World.Scenes.FindAll<SearchWindowFacade>(includeInactive: true));
        SeeFacesStop();
        _player.Wait(() => IsInMatch && Search == null, "the match does not begin");
        Assert.Equal(1, Loop);
    }

    /// <summary>They roll on to the rival, and never back.</summary>
    void SeeFacesStop()
    {
        var faces = _game.Find<OpponentWindowFacade>()!;
        // Pictures come as fast as the machine can, and the search goes by frames.
        _game.Host.WaitUntil(() => faces.Opponents.Append(faces.Rival).All(static face => face.Sprite != null));
        float before = 0;
        _player.Wait(
            () =>
            {
                bool hasStopped = !faces.Object.IsActiveInScene;
                if (!hasStopped)
                    before = faces.Rolled;
                return hasStopped;
            },
            "the faces do not stop"
        );
        Assert.InRange(faces.Rolled, 2, OpponentWindowFacade.Faces + 1);
        Assert.Equal(faces.Rolled, before, .3f);
        Assert.Same(faces.Rival.Sprite, faces.Opponents[(int)MathF.Round(faces.Rolled)].Sprite);
    }

    /// <summary>Also if the window gets another shape while they are in the air.</summary>
    [Theory]
    [InlineData(1080, 1080)]
    [InlineData(3413, 3413)]
    [InlineData(3413, 1080)]
    public void The_badges_land_exactly_on_those_of_the_match_and_the_race_begins(int width, int later)
    {
        Start();
        _game.Host.App.Screen.Resize(width, 1920);
        _player.Press("Play the computer");
        _player.Wait(() => IsInMatch, "the match does not begin");
        bool hasBegun = false;
        _game.Get<IPvPGameStart>().GameStart += () => hasBegun = true;
        var badges = _game
            .Host.App.World.Scenes.FindAll<PvPGameIconFacade>(includeInactive: false)
            .Where(static badge => badge.Object.GetAbove<SearchWindowFacade>() == null);
        var (player, opponent) = (badges.First(), badges.Last());
        _player.Wait(() => Search!.Player.Transform.LocalScale.X < 1, "the badge does not fly");
        Assert.False(hasBegun);
        _game.Host.App.Screen.Resize(later, 1920);
        _player.Wait(() => hasBegun, "the race does not begin");
        foreach (var (landed, badge) in new[] { (Search!.Player, player), (Search.Opponent, opponent) })
        foreach (var (here, there) in Corners(landed).Zip(Corners(badge)))
            Assert.InRange(Vector3.Distance(here, there), 0, .1f);
    }

    /// <summary>Where two opposite corners lie on the screen.</summary>
    static Vector3[] Corners(PvPGameIconFacade badge)
    {
        var canvas = badge.Object.GetAbove<Canvas>()!.Root;
        return
        [
            .. new[] { badge.Rect.Area.Min, badge.Rect.Area.Max }
                .Select(corner => badge.Transform.PointToWorld(new(corner, 0)))
                .Select(point => (canvas.Mode == CanvasMode.Camera ? canvas.Camera!.WorldToScreen(point) : point) with { Z = 0 }),
        ];
    }

    [Fact]
    public void Without_internet_the_player_hears_why_and_the_computer_plays()
    {
        Start(isOnline: false);
        _player.Press("Find a rival");
        _player.Read("No internet");
        _player.Press("Later");
        _player.Press("Play the computer");
        _player.Read("Computer");
        Assert.True(Match.WithAI);
        _player.Wait(() => IsInMatch && Search == null, "the match does not begin");
    }

    [Fact]
    public void An_unknown_price_is_told_and_the_buttons_live()
    {
        Start(price: "gold");
        for (int i = 0; i < 2; i++)
        {
            _player.Press(i == 0 ? "Find a rival" : "Play the computer");
            _player.Press("Later");
            _player.SeeGone("Oh no!");
        }
    }

    [Fact]
    public void Whoever_accepts_a_duel_meets_the_challenger()
    {
        Start(duel: """ "PvPGameRequest": { "ShowFromLevel": 3, "AllowedTabs": "home" } """);
        _player.Read("A duel!");
        string words = _game.Find<OpponentMessageRequest>()!.Description.Text;
        _player.Press("Accept");
        _player.Wait(() => Search != null, "nobody is found");
        Escape();
        _player.Press("Accept");
        _player.Wait(() => IsInMatch && Search == null, "the match does not begin");
        Assert.Contains(Match.GetOpponentData().NickName, words);
    }

    [Fact]
    public void A_duel_that_is_declined_is_gone_until_the_next_place_is_won()
    {
        Start(duel: """ "PvPGameRequest": { "ShowFromLevel": 3, "AllowedTabs": "home" } """);
        _player.Read("A duel!");
        _player.Press(_game.Find<GameRequestFacade>()!.Close);
        _player.SeeGone("A duel!");
        _player.Press("Play");
        _player.WaitForLevel();
        var hidden = _game.Get<ILevel>().GetHiddenItems();
        while (hidden.Count > 0)
            _game.Get<IPickObserverUser>().PickObject(hidden[0]);
        _player.Press("Collect");
        _player.Read("A duel!");
    }

    [Fact]
    public void A_match_that_cannot_be_shown_ends_at_home_with_a_question()
    {
        var modes = GameModes.Shipped.All.Select(static mode =>
            mode.Scene == SceneLoader.Name.PvP
                ? mode with
                {
                    Templates = [.. mode.Templates.Where(static template => template.Key != "PvP")],
                }
                : mode
        );
        Start(modes: new([.. modes]));
        _player.Press("Find a rival");
        _player.Read("Oh no!");
        _player.Press("Later");
        Assert.False(Search.Exists());
        _player.Press("Find a rival");
        _player.Read("Searching…");
    }

    /// <summary>Behind it the player would be locked out of the level.</summary>
    /// <param name="loops">Whether the match has begun to load.</param>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void A_link_ends_the_search(int loops)
    {
        Start();
        _player.Press("Find a rival");
        _player.Wait(() => Search != null && Loop == loops, "nobody searches");
        _game.Host.App.Computer.Call("roamly://play?ID=it_harbour&Mode=Game");
        // The match may still become ready before the curtain has closed.
        _player.Wait(() => _game.Get<IScene>().Active == SceneLoader.Name.Game, "the link leads nowhere");
        _player.WaitForLevel();
        Assert.Equal((SceneLoader.Name.Game, false), (_game.Get<IScene>().Active, Search.Exists()));
    }

    /// <summary>The search would open only then, over the level.</summary>
    [Fact]
    public void Who_goes_elsewhere_while_the_search_opens_is_not_followed_by_it()
    {
        Start();
        _player.Press("Find a rival");
        // Mostly the search has not opened yet. On a busy machine it may have.
        _game.Host.App.Computer.Call("roamly://play?ID=it_harbour&Mode=Game");
        _player.WaitForLevel();
        _game.Host.Run(120);
        Assert.Null(Search);
    }

    [Fact]
    public void Escape_never_leaves_a_match()
    {
        Start();
        _player.Press("Find a rival");
        _player.Wait(() => IsInMatch && Search == null, "the match does not begin");
        var connection = _game.Get<IPvPConnection>();
        _game.Host.App.Computer.Internet = () => Internet.None;
        connection.UpdateConnection();
        connection.UpdateConnection();
        _player.Read("No internet");
        _game.Host.Run(60);
        var dialog = _game.Find<DialogFacade>();
        Escape();
        _player.Wait(() => _game.Find<DialogFacade>() is { } next && next != dialog, "nobody looks again");
        _game.Host.App.Computer.Internet = () => Internet.Mobile;
        _player.Press("Try again");
        _player.SeeGone("No internet");
        Assert.True(connection.HasConnection);

        Escape();
        _player.Read("Leave now?");
        _game.Host.Run(60);
        Escape();
        _player.SeeGone("Leave now?");
        Assert.True(IsInMatch);

        // The magnifier has the buttons of the match, and no others.
        _player.Press(_game.Get<GameUI>().Hint!);
        _player.Wait(() => _game.Find<HintFacade>() is { Group.Alpha: 1 }, "the magnifier does not work");
        Assert.False(_game.Find<HintFacade>()!.Setting.Object.IsActive);
        Escape();
        _player.Press("Leave");
        _player.Read("Who is faster?");
    }
}
