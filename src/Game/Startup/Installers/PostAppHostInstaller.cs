namespace Code.Installer;

/// <summary>What needs the configuration: the content system, and with it the first sounds.</summary>
public sealed class PostAppHostInstaller : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfacesAndSelf<AddressablesService>().AsSingle();
        Container.BindInterfaces<AddressablesCache>().AsSingle();
        Container.BindInterfaces<Sound>().AsSingle();
        Container.BindInterfaces<Music>().AsSingle();
        Container.BindInterfaces<MusicStarter>().AsSingle();
        Container.Bind<MusicBreak>().AsSingle();
        Container.BindInterfaces<StorageInfoAnalytics>().AsSingle();
    }
}
