namespace Code.Installer;

/// <summary>Binds the window for quiet time.</summary>
public sealed class StaminaInstaller(StaminaFacade facade) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInstance(facade);
        Container.BindInterfaces<StaminaWidget>().AsSingle();
        Container
            .BindInterfaces<StaminaLevel>()
            .AsSingle()
            .WithArguments(AppHost.RemoteConfig.Get<StaminaLevel.Setting>(Path.RemoteConfig.Keys.StaminaRewardInterval) ?? new());
    }
}
