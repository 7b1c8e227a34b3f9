using Code.Airplane;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>A mode is a record: nothing else in the game has to know it.</summary>
public sealed class ModeTests
{
    [Fact]
    public void A_mode_is_found_by_its_tab_and_told_to_statistics()
    {
        using var game = new PlayedGame(modes: Nook.AndShipped);
        var player = new Traveller(game);
        game.Find<NavigationBar>()!.GetButton("nook")!.Object.GetAllBelow<Button>()[0].Click();
        player.Read("A quiet nook");
        var tracked = new List<string>();
        PelloqManager.Instance.Tracking.Sink = tracked.Add;
        game.Get<ILevelLoader>().Play(game.Get<CoreConfig>().At(1, Nook.Quiet));
        player.Wait(() => game.Get<IScene>().Active == Nook.Scene, "the level does not start");
        Assert.Contains(tracked, line => line.Contains("\"game_type\":99"));
    }

    [Fact]
    public void Every_scene_to_which_a_player_can_be_sent_is_there()
    {
        using var game = new PlayedGame();
        var modes = game.Get<GameModes>();
        var there = GameTemplates.Of(modes).Select(template => template.Key).ToHashSet();
        foreach (
            var scene in modes
                .All.Concat(Enum.GetValues<Mode>().Select(modes.For))
                .Select(mode => mode.Scene)
                .Append(SceneLoader.Name.Airplane)
        )
            Assert.Contains(scene.ToString(), there);
    }

    [Fact]
    public void A_tab_that_cannot_be_built_is_missing_and_no_other()
    {
        using var game = new PlayedGame(modes: Nook.AndShipped);
        Assert.Equal(
            ["home", "shop", "daily", "challenges", "difference", "pvp", "nook"],
            game.Find<NavigationBar>()!.Buttons.Select(button => button.Tab.ID)
        );
        Assert.Equal("home", game.Get<INavigator>().OpenedID);
    }

    [Fact]
    public void A_link_opens_a_level_in_a_mode()
    {
        using var game = new PlayedGame(modes: Nook.AndShipped, link: "roamly://play?ID=no_market&Mode=99");
        Assert.Equal((Nook.Quiet, "no_market"), (game.Get<LevelRequest>().Mode, game.Get<ILevel>().GetID()));
        Assert.Null(game.Find<SceneContext>()!.Container.TryResolve<ILifeEditor>());
    }

    /// <summary>So its finds are there, and its win brings the player on; that of a place ahead brings nobody anywhere.</summary>
    /// <param name="reached">How far the player has come.</param>
    /// <param name="visit">The place of the journey, how it is played, in which round, and whether as a step of the journey.</param>
    [Theory]
    [InlineData("ma_oasis", 2, "2 Game 1 True")]
    [InlineData("it_harbour", 20, "18 Game 2 True")]
    [InlineData("br_beach", 20, "17 Game 1 True")]
    [InlineData("br_beach", 2, "17 Game 1 False")]
    [InlineData("it_harbour_Double", 5, "5 Double 1 True")]
    public void A_link_leads_to_the_last_visit_of_the_journey(string id, int reached, string visit)
    {
        using var game = new PlayedGame();
        game.Get<IProgress>().SetIter(reached);
        game.Host.App.Computer.Call($"roamly://play?ID={id}&Mode=Game");
        new Traveller(game).WaitForLevel();
        var request = game.Get<PlaceRequest>();
        Assert.Equal(visit, $"{request.Iter} {request.Mode.Scene} {request.Loop} {request.IsJourney}");
    }

    /// <param name="reached">How far the player has come.</param>
    /// <param name="then">How far the win brings them.</param>
    /// <param name="coins">What it pays, with 5 for each stage before the last one.</param>
    [Theory]
    [InlineData("br_beach", "Game", 0, 0)]
    [InlineData("br_beach", "GamePart", 0, 0, 35)]
    [InlineData("br_beach", "Double", 0, 0)]
    [InlineData("br_beach", "BlackAndWhite", 0, 0)]
    [InlineData("it_harbour_Double", "Double", 0, 0)]
    [InlineData("fr_print_BW", "BlackAndWhite", 0, 0)]
    [InlineData("it_harbour_Double", "GamePart", 5, 6)]
    [InlineData("it_harbour", "GamePart", 0, 1, 30)]
    public void What_a_link_opens_can_be_played_and_is_won_for_the_journey_only_where_that_is(
        string id,
        string mode,
        int reached,
        int then,
        int coins = 25
    )
    {
        using var game = new PlayedGame();
        game.Get<IProgress>().SetIter(reached);
        game.Host.App.Computer.Call($"roamly://play?ID={id}&Mode={mode}");
        new Traveller(game).WaitForLevel();
        int Coins() => game.Get<IConsumables>().GetHintCount(HintType.Coin);
        var hidden = game.Get<ILevel>().GetHiddenItems();
        Assert.Equal((false, 0), (hidden.Count == 0, Coins()));
        game.Host.RunUntil(() =>
        {
            foreach (var item in hidden.FindAll(item => item.Type == hidden[0].Type))
                game.Get<IPickObserverUser>().PickObject(item);
            game.Find<StageCompleteFacade>()?.Continue.Click();
            return game.Get<IWinObserver>().IsCompleted;
        });
        game.Host.Run(300);
        Assert.Equal(coins, Coins());
        var journey = game.Get<IProgress>();
        Assert.Equal((then, then > reached), (journey.GetIter(), journey.GetData(id).Complete));
    }

    [Fact]
    public void A_mode_with_steps_of_its_own_is_played_to_its_end()
    {
        using var game = new PlayedGame(modes: Nook.AndShipped);
        game.Play(0, Nook.Quiet);
        game.Tap(Assert.Single(game.Get<ILevel>().GetHiddenItems()));
        var player = new Traveller(game);
        player.Press("Collect");
        player.Wait(() => game.Get<IScene>().Active == SceneLoader.Name.Meta, "nobody comes home");
    }

    [Fact]
    public void A_mode_can_do_without_the_search()
    {
        using var game = new PlayedGame(modes: Nook.AndShipped, link: "roamly://play?ID=no_market&Mode=98");
        Assert.Equal(Nook.Bare, game.Get<LevelRequest>().Mode);
    }
}
