using Code.Airplane;
using Roamly.Engine;
using Path = System.IO.Path;

namespace Code.Tests;

/// <summary>
/// Every look of the home screen that the configuration can choose, each with a place won and the next one begun.
/// </summary>
public sealed class HomeLayoutTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("layouts").FullName;

    public void Dispose() => Directory.Delete(_folder, recursive: true);

    [Theory]
    [InlineData("scroll_v1", "old", "flat_v1", "old")]
    [InlineData("scroll_v2", "color", "old", "hint_v1")]
    [InlineData("scroll_v3", "cloud", "flat_v1", "coins_v1")]
    [InlineData("", "", "", "")]
    public void A_player_wins_a_place_and_plays_the_next(string layout, string background, string bar, string top)
    {
        string file = Path.Combine(_folder, "look.json");
        File.WriteAllText(
            file,
            Json.Write(
                new Dictionary<string, string>
                {
                    ["home_screen_style"] = layout,
                    ["meta_background_version"] = background,
                    ["meta_nav_bar_version"] = bar,
                    ["meta_top_bar_version"] = top,
                    // No gifts in front of it.
                    ["offer_data"] = "",
                }
            )
        );
        using var game = new PlayedGame(_folder, arguments: $"config={file}");
        var player = new Traveller(game);
        Play(0);
        foreach (var item in game.Get<ILevel>().GetHiddenItems().ToArray())
            game.Get<IPickObserverUser>().PickObject(item);
        player.Press("Collect");
        player.Wait(
            () => game.Find<NavigationBar>() != null && !game.Get<MetaConfig>().IsCompleteAnimation(),
            "the show does not end"
        );
        Play(1);
        Assert.Equal(game.Get<CoreConfig>().GetLevel(1).ID, game.Get<ILevel>().GetID());

        // In every layout the card of a place is a button as well.
        void Play(int iter)
        {
            LevelFacade? card = null;
            player.Wait(() => (card = Card(iter)) != null && CanReach(card), $"place {iter} does not show");
            game.Host.Run(30);
            game.Host.Tap(OnScreen(game, card!.Photo));
            player.WaitForLevel();
        }

        bool CanReach(LevelFacade card) => game.Host.App.Interface.CanReach(card.Photo.Object);

        LevelFacade? Card(int iter) =>
            game.Host.App.World.Scenes.FindAll<LevelFacade>(includeInactive: false).FirstOrDefault(card => card.Iter == iter);
    }

    static System.Numerics.Vector2 OnScreen(PlayedGame game, Component part)
    {
        var point = game.Host.App.Renderer.MainCamera!.WorldToScreen(part.Transform.Position);
        return new(point.X, point.Y);
    }
}
