namespace Code.Installer;

/// <summary>Binds a win window that is left by a press.</summary>
public class WinInstaller(WinUIFacade facade) : InstallerBase
{
    protected WinUIFacade Facade => facade;

    public override void InstallBindings()
    {
        Container.BindInterfaces<Win>().AsSingle().WithArguments(facade);
        BindCloseObserver();
    }

    protected virtual void BindCloseObserver() => Container.BindInterfaces<WinCloseObserve>().AsSingle().WithArguments(facade);
}
