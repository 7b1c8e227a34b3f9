namespace Code.UI.ModeChoose;

/// <summary>Composes the window. The order of the modes is that in which they open.</summary>
sealed class ModeChooseInstaller(ModeChooseFacade facade) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInstance(facade);
        Container.Bind<RoamlyModeChoseRunner>().AsSingle();
        Container.Bind<DoubleModeElement>().AsSingle();
        Container.Bind<BlackAndWhiteModeElement>().AsSingle();
        Container.BindInterfaces<ModeChooseWindow>().AsSingle();
        Container.BindInterfaces<ModeChooseAnalytic>().AsSingle();
    }
}
