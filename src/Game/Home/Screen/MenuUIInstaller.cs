using Code.Airplane;

namespace Code.Installer;

/// <summary>The tabs of the home screen, and the button for the settings.</summary>
sealed class MenuUIInstaller(IReadOnlyList<NavigationTab> tabs, Transform tabRoot, NavigationBar bar, Button settings)
    : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInstance(bar);
        Container.BindInterfacesAndSelf<NavigationRouter>().AsSingle().WithArguments(tabs, tabRoot);
        Container.BindInterfacesAndSelf<Navigator>().AsSingle();
        Container.BindInterfaces<ShopTabNotification>().AsSingle();
        Container.BindInterfaces<MenuUI>().AsSingle().WithArguments(settings);
        Container.Install(new StartWindowsInstaller());
    }
}
