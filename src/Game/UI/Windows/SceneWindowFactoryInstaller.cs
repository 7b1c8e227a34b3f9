namespace Code.Installer;

/// <summary>Lets the windows of a scene open inside it, so that they go with it.</summary>
public sealed class SceneWindowFactoryInstaller : InstallerBase
{
    public Transform Root = null!,
        SafeArea = null!;

    /// <summary>Builds the place for the windows, in front of everything else that the camera shows.</summary>
    /// <returns>The installers that belong into the scene's context.</returns>
    public static InstallerBase[] Build(Transform scene, Camera camera)
    {
        var root = new SceneObject("Windows", scene, rectangle: true);
        root.Add<Canvas>(canvas =>
            (canvas.Mode, canvas.Camera, canvas.SortingLayer) = (CanvasMode.Camera, camera, SortingLayer.UI)
        );
        var safe = new SceneObject("Safe area", root.Transform);
        safe.Rect.Stretch();
        root.SetLayerBelow(Layers.UI);
        return
        [
            new SceneWindowFactoryInstaller { Root = root.Transform, SafeArea = safe.Transform },
            new SafeAreaInstaller { Facade = safe.Rect },
        ];
    }

    public override void InstallBindings() =>
        Container.BindInterfaces<WindowFactory>().Except<IGlobalWindowFactory>().AsSingle().WithArguments(Root, SafeArea);
}
