using Code.Core;
using Code.Data;
using Code.Logic;
using Code.Services.LateInitializeService;
using Mirvane.Foundation;
using Mirvane.Foundation.RemoteConfig;

namespace Code.Airplane;

/// <summary>What all layouts of the home tab have in common. The order of the bindings is that in which their parts start.</summary>
abstract class HomeLayoutInstaller : InstallerBase
{
    [Inject]
    readonly Prefs _prefs = null!;

    /// <summary>Without a first level that teaches the game, there is nothing to wait for.</summary>
    bool IsTaught => _prefs.IsCompletedAllTutorial() || !AppHost.RemoteConfig.Get<bool>(Path.RemoteConfig.Keys.IsShowIntroLevel);

    public sealed override void InstallBindings()
    {
        Container.Install(new AirplaneData());
        Container
            .Bind<AdditionalModes>()
            .AsSingle()
            .WithArguments(AppHost.RemoteConfig.Get<int>(Path.RemoteConfig.Keys.IsEnableAdditionalMode));
        Container.Bind<FoundReader>().AsSingle();
        InstallLayout();
        Container.BindInterfaces<Menu>().AsSingle();
        Container.BindInterfaces<MenuOpenObserver>().AsSingle();
        Container.BindInterfaces<WindowOrganizer>().AsSingle().WithArguments(IsTaught);
        Container.Install<LateInitializeInstaller>();
    }

    /// <summary>Binds how the places of the journey are shown, started and celebrated.</summary>
    protected abstract void InstallLayout();
}
