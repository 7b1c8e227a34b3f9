using Code.Data;
using Code.Installer;
using Code.Services.LateInitializeService;
using Code.Services.SceneLoadService;
using Code.UI.Element;
using Code.UI.Windows;

namespace Code.Airplane;

/// <summary>The scene between the levels: tabs over a counter, and windows in front of them.</summary>
static class HomeScene
{
    public static readonly Template Template = new(nameof(SceneLoader.Name.Airplane), static root => Build(root, Tabs));

    /// <summary>From left to right.</summary>
    static IReadOnlyList<NavigationTab> Tabs =>
        [new(Path.UI.Tabs.Home, Window.HomePhotoTab, Art.Icons.Home, Art.Panel.Tile(Art.Palette.Coral), "tab_home")];

    static void Build(SceneObject root, IReadOnlyList<NavigationTab> tabs)
    {
        var camera = new SceneObject("Camera", root.Transform).Add<Camera>();
        var screen = new SceneObject("Screen", root.Transform, rectangle: true);
        screen.Add<Canvas>(canvas => (canvas.Mode, canvas.Camera) = (CanvasMode.Camera, camera));
        Sheet.AsScreen(screen);
        var time = BackgroundHandler.TimeAt(Time.Today);
        var harbour = screen.Scenery(vista => BackgroundHandler.At(time, vista));
        harbour.Object.IsActive = false;
        var pages = screen.Layer("Pages");
        var settings = screen.Button(Art.RoundButton.Settings, 988, 196);
        var bar = NavigationBar.Build(screen.Layer("Counter"), tabs);
        screen.SetLayerBelow(Layers.UI);
        root.Add<SceneContext>(context =>
            context.Installers =
            [
                .. SceneWindowFactoryInstaller.Build(root.Transform, camera),
                new AirplaneInstaller(harbour),
                new MenuUIInstaller(tabs, pages.Transform, bar, settings),
                new LateInitializeInstaller(),
            ]
        );
    }
}
