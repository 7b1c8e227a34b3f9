namespace Code.Installer;

/// <summary>Offers the cameras of a level.</summary>
public sealed class CoreEnvironmentInstaller : InstallerBase
{
    public EnvironmentData EnvironmentData = null!;

    public override void InstallBindings()
    {
        Container.BindInstance(EnvironmentData.GameplayCamera);
        Container.BindInstance(EnvironmentData);
    }
}
