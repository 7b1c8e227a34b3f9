namespace Code.Installer;

/// <summary>
/// What needs content. Newer content may come in this step, and another configuration with it: whatever reads that is bound later.
/// </summary>
public sealed class PostAddressablesInstaller : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfaces<CrashMetaDataConfigurator>().AsSingle();
        Container.BindInterfaces<AddressablesCatalogsUpdater>().AsSingle();
        Container.BindInterfacesAndSelf<InputActions>().AsSingle();
        Container.BindInterfaces<BuildVersionTracker>().AsSingle();
        Container.BindInterfaces<LocalizationService>().AsSingle();
    }
}
