using Roamly.Engine;
using Art = Roamly.Illustration.Interface;

namespace Code.Tests;

/// <summary>Ways to play that only the tests know, as small as they can be.</summary>
static class Nook
{
    /// <summary>No scenes that the game knows.</summary>
    public const SceneLoader.Name Scene = (SceneLoader.Name)99,
        BareScene = (SceneLoader.Name)98;

    static readonly Template Page = new(
        "windows/nook",
        static root =>
        {
            Sheet.AsScreen(root);
            root.Label(Words.Plain("A quiet nook"), 540, 900, 60);
        }
    );

    /// <summary>Only one thing hides in the places of the journey, and nobody counts lives. It has a tab.</summary>
    public static readonly GameMode Quiet = new(Scene, "quiet")
    {
        IsLinked = true,
        Templates = [LevelScene.Template(Scene, static () => new OneThing(), static () => [new PanelPart(), new TrayPart()])],
        Windows = [new((Window)9001, Page)],
        Tab = static () => new("nook", (Window)9001, Art.Icons.Home, Art.Panel.Tile(Art.Palette.Sky), "ui_play") { Place = 6 },
    };

    /// <summary>
    /// A scene without anything to find or to win, and with nothing on the screen but the buttons that all have.
    /// </summary>
    public static readonly GameMode Bare = new(BareScene, "bare")
    {
        IsLinked = true,
        Templates =
        [
            new(
                BareScene.ToString(),
                static root => LevelScene.Build(root, cameras => [new Rules(), GameHud.Build(root.Transform, cameras.UICamera)])
            ),
        ],
    };

    /// <summary>One whose tab cannot be built.</summary>
    public static readonly GameMode Broken = new((SceneLoader.Name)97, "broken")
    {
        Tab = static () => new("broken", (Window)9002, Art.Icons.Home, Art.Panel.Tile(Art.Palette.Sky), "ui_play") { Place = 5 },
    };

    public static GameModes AndShipped => new([.. GameModes.Shipped.All, Quiet, Bare, Broken]);

    /// <summary>Replaces single steps of the search.</summary>
    sealed class OneThing : SearchInstaller
    {
        protected override void BindLevelLoader() => Container.BindInterfaces<OneThingLoader>().AsSingle();

        protected override void BindAds() { }
    }

    sealed class OneThingLoader(PlaceRequest request, LevelPicture picture) : LoadedLevel(request, picture)
    {
        protected override Task HideItems(CancellationToken ct)
        {
            All.Add(Instance.Items[0]);
            Hidden.Add(Instance.Items[0]);
            return Task.CompletedTask;
        }
    }

    sealed class Rules : InstallerBase
    {
        public override void InstallBindings()
        {
            Container.BindInterfaces<Code.Core.Game>().AsSingle();
        }
    }
}
