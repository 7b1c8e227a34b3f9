using Code.Data;
using Code.Shop.Business;
using Code.UI.Element;
using Mirvane.Foundation;
using Mirvane.Foundation.RemoteConfig;

namespace Code.Shop;

sealed class ShopInstaller(ShopTabFacade facade, NavigationTarget target) : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInstance(facade);
        Container.Bind<OfferFactory>().AsSingle();
        Container
            .BindInterfaces<ShopOffersFiller>()
            .AsSingle()
            .WithArguments([AppHost.RemoteConfig.Get<OfferDescriptor[]>(Path.RemoteConfig.Keys.ShopOffers) ?? []]);
        Container.BindInterfaces<OfferHandler>().AsSingle();
        Container.Bind<ShopAnalytics>().AsSingle();
        Container.BindInterfaces<ShopTabAnalytics>().AsSingle().WithArguments(target);
    }
}
