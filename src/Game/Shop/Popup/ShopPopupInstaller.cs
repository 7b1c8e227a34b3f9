using Code.Core.Coins;
using Code.Data;
using Code.Shop;
using Code.Shop.Business;
using Mirvane.Foundation;
using Mirvane.Foundation.RemoteConfig;

namespace Code.Installer;

/// <summary>Binds one opening of the small shop.</summary>
public sealed class ShopPopupInstaller(ShopPopupFacade facade) : InstallerBase
{
    [Inject]
    readonly CoinsRemoteData _coins = null!;

    public override void InstallBindings()
    {
        Container.BindInterfaces<OfferHandler>().AsSingle();
        Container.Bind<ShopAnalytics>().AsSingle();
        Container.Bind<OfferFactory>().AsSingle();
        Container.BindInterfaces<ShopPopup>().AsSingle().WithArguments(facade);
        Container
            .BindInterfaces<ShopPopupOffers>()
            .AsSingle()
            .WithArguments(facade, AppHost.RemoteConfig.Get<OfferDescriptor[]>(Path.RemoteConfig.Keys.ShopPopupOffers) ?? []);
        facade.CoinsCounter.Object.IsActive = _coins.IsEnable;
    }
}
