namespace Code.Installer;

/// <summary>Binds the dialog of a window.</summary>
public sealed class DialogInstaller(DialogFacade facade) : InstallerBase
{
    public override void InstallBindings() => Container.BindInterfacesAndSelf<Dialog>().AsSingle().WithArguments(facade);
}
