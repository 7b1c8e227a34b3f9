using Code.Data;
using Code.Installer;
using Code.Logic;

namespace Code.Modes.Double;

/// <summary>Binds a level of pairs.</summary>
sealed class DoubleInstaller : SearchInstaller
{
    protected override string GroupPlacement => Path.Ads.Placements.Interstitial.DoubleGroupCollected;

    protected override void BindLevelLoader() => Container.BindInterfaces<DoubleLevelLoader>().AsSingle();

    protected override void BindItems() => Container.BindInterfaces<DoubleItems>().AsSingle();

    protected override void BindFlights()
    {
        // Who asks for finds gets the taps; only the flights wait for pairs.
        Container.BindInterfacesAndSelf<PairPicker>().Except<IPickObserver>().AsSingle();
        Container
            .BindInterfaces<ItemPickAnimator>()
            .FromMethod(static level => level.Create<ItemPickAnimator>(level.Resolve<PairPicker>()))
            .AsSingle();
    }
}
