namespace Code.Airplane;

/// <summary>The scene between the levels: tabs over a counter, and windows in front of them.</summary>
static class HomeScene
{
    public static Template Template(GameModes modes) => new(nameof(SceneLoader.Name.Airplane), root => Build(root, modes));

    static void Build(SceneObject root, GameModes modes)
    {
        NavigationTab[] tabs =
        [
            .. modes.All.Select(mode => mode.Tab?.Invoke()).OfType<NavigationTab>().Append(ShopTab.Tab).OrderBy(tab => tab.Place),
        ];
        var camera = new SceneObject("Camera", root.Transform).Add<Camera>();
        var screen = new SceneObject("Screen", root.Transform, rectangle: true);
        screen.Add<Canvas>(canvas => (canvas.Mode, canvas.Camera) = (CanvasMode.Camera, camera));
        Sheet.AsScreen(screen);
        var daylight = screen.Add<Daylight>();
        var views = BackgroundHandler.Build(screen, daylight);
        var pages = screen.Layer("Pages");
        var top = screen.Layer("Top bar");
        HomeConfigurator.Build(top);
        var profile = new ProfileArea(top);
        var settings = top.Button(Art.RoundButton.Settings, 988, 196);
        var bar = NavigationBar.Build(screen.Layer("Counter").Add<AboveBanner>().Object, tabs, daylight);
        screen.SetLayerBelow(Layers.UI);
        root.Add<SceneContext>(context =>
            context.Installers = [
                .. SceneWindowFactoryInstaller.Build(root.Transform, camera),
                new AirplaneInstaller(views, daylight),
                .. modes.All.Select(mode => mode.Home?.Invoke()).OfType<InstallerBase>(),
                profile,
                new MenuUIInstaller(tabs, pages.Transform, bar, settings),
                new LateInitializeInstaller(),
            ]
        );
    }
}
