namespace Code.Installer;

/// <summary>Binds one opening of the small shop.</summary>
public sealed class ShopPopupInstaller(ShopPopupFacade facade) : InstallerBase
{
    /// <summary>The cards of what was asked for, and of the list behind them.</summary>
    static readonly OfferFacadeFactory.Settings MinimizedOffers = new(OfferFacade.Single(416, 400, isNamed: false));

    static readonly FacadeFactorySettingsProvider<OfferFacadeFactory.Settings> MaximizedOffers =
        OfferFacadeFactory.Settings.Designs(880, 350);

    [Inject]
    readonly CoinsRemoteData _coins = null!;

    [Inject]
    readonly ShopPopupContext _context = default;

    public override void InstallBindings()
    {
        var remote = AppHost.RemoteConfig;
        var shop = remote.Get<ShopRemoteData>(Path.RemoteConfig.Keys.ShopConfiguration) ?? new();
        var offers = GetOffers(remote);
        Container.BindInterfaces<OfferHandler>().AsSingle();
        Container.Bind<ShopAnalytics>().AsSingle();
        Container.BindInstance<ITransitionsController>(facade.Object.Get<ShopPopupTweenTransitions>()!);
        Container.BindInterfaces<ShopPopup>().AsSingle().WithArguments(facade);
        Container
            .BindInterfaces<ShopPopupOffers>()
            .AsSingle()
            .WithArguments(facade, new Offer.Factory(Container, MinimizedOffers), offers);
        Container
            .Bind<ShopPopupMoreOffersFiller>()
            .AsSingle()
            .WithArguments(facade, new Offer.Factory(Container, MaximizedOffers.GetSettings(shop)), shop, offers);
        Present(shop);
    }

    /// <summary>In levels with differences, a clip of their own pays for everything.</summary>
    OfferDescriptor[] GetOffers(IRemoteConfig remote)
    {
        var offers = remote.GetOffers(Path.RemoteConfig.Keys.ShopPopupOffers);
        return _context.LevelType != Path.Analytic.Value.GameType.Difference
            ? offers
            :
            [
                .. offers.Select(static offer =>
                    string.IsNullOrEmpty(offer.RewardedPlacement)
                        ? offer
                        : offer with
                        {
                            RewardedPlacement = Path.Ads.Placements.Rewarded.DifferenceHint,
                        }
                ),
            ];
    }

    /// <summary>Without coins and a way to more, the window ends below the offers.</summary>
    void Present(ShopRemoteData shop)
    {
        facade.CoinsCounter.Object.IsActive = _coins.IsEnable;
        facade.MoreButton.Object.IsActive = shop.EnableMoreOfferInShopPopup;
        if (!_coins.IsEnable && !shop.EnableMoreOfferInShopPopup)
            facade.PopUp.Window.Rect.Height = facade.SlimHeight;
    }
}
