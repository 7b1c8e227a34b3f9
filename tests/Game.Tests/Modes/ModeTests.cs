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
