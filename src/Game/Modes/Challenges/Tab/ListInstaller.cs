namespace Code.Challenges;

/// <summary>Offers a page of the tab to its cells, which tell it when they are pressed.</summary>
sealed class ListInstaller<T>(T view) : InstallerBase
    where T : Component
{
    public override void InstallBindings() => Container.BindInterfacesAndSelf<T>().FromInstance(view);
}
