using Code.Tutorial;

namespace Code.Installer;

/// <summary>Binds a level of pairs.</summary>
public sealed class DoubleCoreInstaller : SearchInstaller
{
    [Inject]
    readonly IDoubleProgress _progress = null!;

    protected override IProgress OwnProgress => _progress;

    protected override string GroupPlacement => Path.Ads.Placements.Interstitial.DoubleGroupCollected;

    /// <summary>A later round brings other things by itself.</summary>
    protected override void BindLevelLoader()
    {
        Container.BindInstance(new DoubleLevelCoreLoader.Settings());
        Container.BindInterfaces<DoubleLevelCoreLoader>().AsSingle().WithArguments(Progress);
    }

    protected override void BindHints()
    {
        if (HasAllHints)
            Container.BindInterfacesAndSelf<DoubleMagnetHint>().AsSingle();
        Container.BindInterfacesAndSelf<DoubleFocusHint>().AsSingle();
        Container.BindInterfacesAndSelf<Hint>().AsSingle();
    }

    protected override void BindItems() => Container.BindInterfaces<DoubleItems>().AsSingle();

    protected override void BindFlights()
    {
        Container.BindInstance(new DoubleItemPickAnimator.Settings());
        Container.BindInterfaces<DoubleItemPickAnimator>().AsSingle();
        Container.BindInstance(new DoubleCollectItem.Settings());
        Container.BindInterfaces<DoubleCollectItem>().AsSingle();
    }

    protected override void BindBreaks() =>
        Container
            .BindInterfaces<DoubleAds>()
            .AsSingle()
            .WithArguments(GroupPlacement, AppHost.RemoteConfig.Get<int>(Path.RemoteConfig.Keys.DoubleAdsFrequency));

    protected override void BindMore()
    {
        base.BindMore();
        Container.Install<DoubleTutorialInstaller>();
    }
}
