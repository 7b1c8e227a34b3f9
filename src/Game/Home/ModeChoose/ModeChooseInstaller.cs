namespace Code.UI.ModeChoose;

/// <summary>Composes the window.</summary>
sealed class ModeChooseInstaller(ModeChooseFacade facade) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInstance(facade);
        Container.BindInterfaces<ModeChooseWindow>().AsSingle();
        Container.BindInterfaces<ModeChooseAnalytic>().AsSingle();
    }
}
