using Code.Core.Input;
using Code.Installer.Data;
using Code.Services.LateInitializeService;
using Code.Services.SceneLoadService;
using Code.UI;

namespace Code.Installer;

/// <summary>What levels are built of.</summary>
public static class LevelTemplates
{
    /// <summary>The scene in which a level of the journey is played.</summary>
    public static readonly Template Game = new(nameof(SceneLoader.Name.Game), BuildGame);

    public static IEnumerable<Template> All => [Game];

    static void BuildGame(SceneObject root)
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
            new GameData(),
            new GameUIData(),
            new CoreEnvironmentInstaller { EnvironmentData = cameras },
            .. SceneWindowFactoryInstaller.Build(root.Transform, cameras.UICamera),
            new CoreInstaller(),
            GameHud.Build(root.Transform, cameras.UICamera),
            new CoreInputInstaller(),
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
