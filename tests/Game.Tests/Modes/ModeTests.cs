using Code.Airplane;
using Code.Core;
using Code.Core.Life;
using Code.Installer;
using Code.Logic;
using Code.Modes;
using Code.Services.SceneLoadService;
using Code.UI.Look;
using Code.UI.Windows;
using Mirvane.PelloqSDK;
using Roamly.Engine;
using Art = Roamly.Illustration.Interface;

namespace Code.Tests;

public sealed class ModeTests
{
    /// <summary>No scene that the game knows.</summary>
    const SceneLoader.Name Nook = (SceneLoader.Name)99;

    static readonly Template Page = new("windows/nook", static root =>
    {
        Sheet.AsScreen(root);
        root.Label(Words.Plain("A quiet nook"), 540, 900, 60);
    });

    static readonly GameMode Quiet = new(Nook, "quiet")
    {
        IsLinked = true,
        Templates = [LevelScene.Template(Nook, static () => new NoLives()), Page],
        Windows = [new((Window)9001, new(new(Page.Key)))],
        Tab = new("nook", (Window)9001, Art.Icons.Home, Art.Panel.Tile(Art.Palette.Sky), "ui_play"),
    };

    static GameModes Modes => new([.. GameModes.Shipped.All, Quiet]);

    [Fact]
    public void A_mode_is_found_by_its_tab_and_told_to_statistics()
    {
        using var game = new PlayedGame(modes: Modes);
        var player = new Traveller(game);
        game.Find<Code.UI.Element.NavigationBar>()!.Buttons[1].Object.GetAllBelow<Button>()[0].Click();
        player.Read("A quiet nook");
        var tracked = new List<string>();
        PelloqManager.Instance.Tracking.Sink = tracked.Add;
        game.Get<ILevelLoader>().Play(game.Get<CoreConfig>().At(1, Quiet));
        player.Wait(() => game.Get<IScene>().Active == Nook, "the level does not start");
        Assert.Contains("\"game_type\":99", tracked[0]);
    }

    [Fact]
    public void A_mode_is_found_by_a_link()
    {
        using var game = new PlayedGame(modes: Modes, link: "roamly://play?ID=no_market&Mode=99");
        Assert.Equal((Quiet, "no_market"), (game.Get<LevelRequest>().Mode, game.Get<ILevel>().GetID()));
        Assert.Null(game.Find<SceneContext>()!.Container.TryResolve<ILifeEditor>());
    }

    [Fact]
    public void Pairs_are_found_together()
    {
        using var game = new PlayedGame();
        game.Play(0, Mode.Double);
        var hidden = game.Get<ILevel>().GetHiddenItems();
        int all = hidden.Count;
        Assert.InRange(all, 20, 60);
        game.Tap(hidden[0]);
        Assert.Equal(all, hidden.Count);
        while (hidden.Count > 0)
        {
            var twin = hidden.Last(item => item.Type == hidden[0].Type);
            game.Tap(hidden[0]);
            game.Tap(twin);
        }
        game.Host.RunUntil(() => game.Windows.Contains(Window.WinWithCoin));
    }

    sealed class NoLives : SearchInstaller
    {
        protected override void BindRule() { }
    }
}
