using Code.Core;
using Code.Installer;
using Code.Logic;
using Code.Modes;
using Code.Services.SceneLoadService;
using Code.UI;
using Roamly.Engine;

namespace Code.Tests;

public sealed class BareTests
{
    const SceneLoader.Name Nook = (SceneLoader.Name)98;

    static readonly GameMode Bare = new(Nook, "bare")
    {
        IsLinked = true,
        Templates =
        [
            new(Nook.ToString(), static root =>
                LevelScene.Build(root, cameras => [new Rules(), GameHud.Build(root.Transform, cameras.UICamera, new LivesPart())])),
        ],
    };

    [Fact]
    public void A_mode_can_do_without_the_search()
    {
        using var game = new PlayedGame(modes: new([.. GameModes.Shipped.All, Bare]), link: "roamly://play?ID=no_market&Mode=98");
        Assert.Equal(Bare, game.Get<LevelRequest>().Mode);
    }

    sealed class Rules : InstallerBase
    {
        public override void InstallBindings()
        {
            Container.BindInterfaces<Game>().AsSingle();
            Container.BindInterfaces<PlacedLevel>().AsSingle();
            Container.BindInterfaces<Won>().AsSingle();
        }
    }

    sealed class Won : IWinObserver
    {
        public bool IsCompleted => false;
        public event Action? Win { add { } remove { } }
    }
}
