/*
 * Binds the parts of one strip around the facade that HomeOpStrip has built: fresh scroll data,
 * the pool of cards, their input, data, movement and focus. All of them are single, so they share
 * the same state.
 */
namespace Code.Airplane;

/// <summary>Composes a strip whose cards come to rest in the middle.</summary>
sealed class PolledScrollInstaller(PooledScrollFacade facade) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.Install(new ScrollData());
        Container.BindInstance(facade);
        Container.BindInterfaces<PooledScroll>().AsSingle();
        Container.BindInterfaces<ScrollInput>().AsSingle();
        Container.BindInterfaces<CardElementProvider>().AsSingle();
        // Bound as itself too, so it can also be asked for by its class.
        Container.BindInterfacesAndSelf<ScrollActiveElement>().AsSingle();
        Container.BindInterfaces<ScrollMover>().AsSingle();
        Container.BindInterfaces<ElementFocus>().AsSingle();
    }
}
