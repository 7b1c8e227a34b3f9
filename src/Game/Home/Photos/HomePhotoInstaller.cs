using Code.Core;
using Code.Data;
using Code.Logic;
using Code.Services.LateInitializeService;
using Code.UI.PooledScroll;
using Mirvane.Foundation;
using Mirvane.Foundation.RemoteConfig;

namespace Code.Airplane;

/// <summary>Composes the home tab. The order of the bindings is that in which its parts start.</summary>
sealed class HomePhotoInstaller(
    PooledScrollRectGridController controller,
    PreviewPooledDataProvider provider,
    PlayHomePhotoFacade playFacade,
    ScrollFacade scrollFacade,
    Pager pager
) : InstallerBase
{
    [Inject]
    readonly Prefs _prefs = null!;

    /// <summary>Without a first level that teaches the game, there is nothing to wait for.</summary>
    bool IsTaught => _prefs.IsCompletedAllTutorial() || !AppHost.RemoteConfig.Get<bool>(Path.RemoteConfig.Keys.IsShowIntroLevel);

    public override void InstallBindings()
    {
        Container.BindInstance(playFacade);
        Container.BindInstance(pager);
        Container.BindInstance(scrollFacade);
        Container
            .Bind<AdditionalModes>()
            .AsSingle()
            .WithArguments(AppHost.RemoteConfig.Get<int>(Path.RemoteConfig.Keys.IsEnableAdditionalMode));
        Container.BindInterfaces<Scroll>().AsSingle().WithArguments(provider, controller);
        Container.BindInterfaces<CompleteAnimation>().AsSingle();
        Container.BindInterfacesAndSelf<PlayHomePhoto>().AsSingle();
        Container.BindInterfaces<ScrollButton>().AsSingle();
        Container.BindInterfaces<Menu>().AsSingle();
        Container.BindInterfaces<MenuOpenObserver>().AsSingle();
        Container.BindInterfaces<WindowOrganizer>().AsSingle().WithArguments(IsTaught);
        Container.Install<LateInitializeInstaller>();
    }
}
