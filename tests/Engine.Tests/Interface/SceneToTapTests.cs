namespace Roamly.Engine.Tests;

/// <summary>The whole way of a screen: installers, injection, first frame, and a tap that reaches a plain class.</summary>
public sealed class SceneToTapTests
{
    [Fact]
    public void A_scene_runs_from_its_installers_to_a_tapped_button()
    {
        using var host = new HeadlessHost(1920, 1080);
        var bell = new Bell();
        var project = new Container();
        project.BindInstance(bell);
        host.App.Composition.SceneParents = [project];
        host.App.World.Scenes.Create("hotel");
        Template scene = new(
            "scene/hotel",
            root =>
            {
                root.Add<SceneContext>().Installers = [new HotelInstaller()];
                var canvas = new SceneObject("canvas", root.Transform, rectangle: true);
                canvas.Add<Canvas>();
                var button = new SceneObject("button", canvas.Transform);
                button.Rect.Size = new(200, 100);
                button.Add<Blocker>();
                button.Add<Desk>().Button = button.Add<Button>();
            }
        );
        scene.Create();
        host.Run();
        var middle = host.App.Screen.Size / 2;
        host.Tap(middle);
        Assert.Equal(1, bell.Rings);
        host.Tap(middle with { Y = 1700 });
        Assert.Equal(1, bell.Rings);
        host.App.World.Scenes.UnloadAll();
        host.Tap(middle);
        Assert.Equal(1, bell.Rings);
    }

    sealed class Bell
    {
        public int Rings { get; set; }
    }

    sealed class HotelInstaller : InstallerBase
    {
        public override void InstallBindings() => Container.BindInterfacesAndSelf<Porter>().AsSingle();
    }

    sealed class Porter(Bell bell) : IInitializable
    {
        bool _awake;

        public void Initialize() => _awake = true;

        public void Call() => bell.Rings += _awake ? 1 : 100;
    }

    sealed class Desk : Component
    {
        public Button Button { get; set; } = null!;

        public void Construct(Porter porter) => Button.Clicked += porter.Call;
    }
}
