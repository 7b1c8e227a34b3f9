/*
 * Binds what the shop tab runs on: the card factory with its design, the filler with the offers
 * from the remote configuration, the handler of offers and the reports. The list and the target
 * come from ShopTab, which has built them before.
 */
namespace Code.Shop;

sealed class ShopInstaller(OfferList offers, NavigationTarget target) : InstallerBase
{
    const float CardHeight = 338;

    public override void InstallBindings()
    {
        var remote = AppHost.RemoteConfig;
        // The designs are made for the list's width, so the list needs its final width by now; the
        // remote configuration then picks one.
        var design = OfferFacadeFactory
            .Settings.Designs(offers.Rect.Width, CardHeight)
            .GetSettings(remote.Get<ShopRemoteData>(Path.RemoteConfig.Keys.ShopConfiguration));
        Container.Bind<Offer.Factory>().AsSingle().WithArguments(design);
        Container
            .BindInterfaces<ShopOffersFiller>()
            .AsSingle()
            .WithArguments(offers, remote.GetOffers(Path.RemoteConfig.Keys.ShopOffers));
        Container.BindInterfaces<OfferHandler>().AsSingle();
        Container.Bind<ShopAnalytics>().AsSingle();
        Container.BindInterfaces<ShopTabAnalytics>().AsSingle().WithArguments(target);
    }
}
