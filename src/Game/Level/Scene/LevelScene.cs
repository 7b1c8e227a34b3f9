namespace Code.Installer;

/// <summary>Builds the scene of a level: cameras, windows and whatever its mode puts between them.</summary>
public static class LevelScene
{
    /// <summary>A scene in which things are searched in a picture.</summary>
    /// <param name="hud">The parts of its interface; without it, those of the journey.</param>
    /// <param name="input">Who takes the taps, if the mode has its own.</param>
    public static Template Template(
        SceneLoader.Name name,
        Func<SearchInstaller> level,
        Func<HudPart[]>? hud = null,
        Func<CoreInputInstaller>? input = null
    ) => Template<GameUI>(name, level, hud, input);

    /// <summary>The same for a mode whose buttons lead elsewhere.</summary>
    public static Template Template<T>(
        SceneLoader.Name name,
        Func<SearchInstaller> level,
        Func<HudPart[]>? hud = null,
        Func<CoreInputInstaller>? input = null
    )
        where T : GameUI, new() =>
        new(
            name.ToString(),
            root =>
                Build(
                    root,
                    cameras =>
                        [
                            new GameData { GameType = name.ToString() },
                            new GameUIData(),
                            level(),
                            GameHud.Build<T>(root.Transform, cameras.UICamera, hud?.Invoke() ?? GameHud.Journey),
                            input?.Invoke() ?? new CoreInputInstaller(),
                        ]
                )
        );

    /// <param name="parts">
    /// Builds the rest of the scene and gives its installers. Hooks run in their order: what is bound first begins first.
    /// </param>
    public static void Build(SceneObject root, Func<EnvironmentData, InstallerBase[]> parts)
    {
        // The context comes first, so that everything below it is filled before it begins.
        var context = root.Add<SceneContext>();
        var cameras = new EnvironmentData
        {
            GameplayCamera = Camera(root, "Gameplay camera", ~Layers.Mask("UI")),
            UICamera = Camera(root, "UI camera", Layers.Mask("UI")),
        };
        cameras.UICamera.Depth = 1;
        cameras.GameplayCamera.Background = Art.Palette.Kraft;
        context.Installers =
        [
            new CoreEnvironmentInstaller { EnvironmentData = cameras },
            new CameraPostprocessingInstaller { Camera = cameras.GameplayCamera },
            .. SceneWindowFactoryInstaller.Build(root.Transform, cameras.UICamera),
            .. parts(cameras),
            new LateInitializeInstaller(),
        ];
    }

    static Camera Camera(SceneObject root, string name, int layers)
    {
        var camera = new SceneObject(name, root.Transform).Add<Camera>(camera => camera.LayerMask = layers);
        camera.Transform.LocalPosition = new(0, 0, -10);
        return camera;
    }
}
