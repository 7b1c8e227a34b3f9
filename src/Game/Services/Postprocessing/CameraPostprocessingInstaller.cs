namespace Code.Installer;

/// <summary>Lets a camera of a scene follow the switch for the finish.</summary>
public sealed class CameraPostprocessingInstaller : InstallerBase
{
    public Camera Camera = null!;

    public override void InstallBindings() =>
        Container.BindInterfaces<PostprocessingCameraController>().AsSingle().WithArguments(Camera);
}
