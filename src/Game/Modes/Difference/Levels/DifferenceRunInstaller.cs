namespace Code.Difference;

/// <summary>Binds what lives through the whole run: the levels, and how far the player has come.</summary>
sealed class DifferenceRunInstaller : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInterfacesAndSelf<DifferenceConfig>().AsSingle();
        Container.BindInterfacesAndSelf<DifferenceProgress>().AsSingle();
    }
}
