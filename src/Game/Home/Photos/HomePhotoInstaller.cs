using Code.Core;
using Code.Services.LateInitializeService;
using Code.UI.PooledScroll;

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
    public override void InstallBindings()
    {
        Container.BindInstance(playFacade);
        Container.BindInstance(pager);
        Container.BindInstance(scrollFacade);
        Container.BindInterfaces<Scroll>().AsSingle().WithArguments(provider, controller);
        Container.BindInterfaces<CompleteAnimation>().AsSingle();
        Container.BindInterfacesAndSelf<PlayHomePhoto>().AsSingle();
        Container.BindInterfaces<ScrollButton>().AsSingle();
        Container.BindInterfaces<Menu>().AsSingle();
        Container.BindInterfaces<MenuOpenObserver>().AsSingle();
        Container.Install<LateInitializeInstaller>();
    }
}
