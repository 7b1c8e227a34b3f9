namespace Code.Shop;

/// <summary>An offer that can be bought by its card. What comes of it is told in a window of its own.</summary>
public sealed class Offer(OfferDescriptor descriptor, OfferFacade facade, IOfferHandler handler, IWindowFactory windows)
    : IInitializable
{
    bool _isBusy;

    public OfferFacade Facade => facade;

    public void Initialize() => facade.Button.Clicked += OnClicked;

    public void Show() => facade.Object.IsActive = true;

    public void Hide() => facade.Object.IsActive = false;

    void OnClicked() => BuyAsync().Forget();

    async Task BuyAsync()
    {
        if (_isBusy)
            return;
        _isBusy = true;
        try
        {
            Tell((await handler.RequestAsync(descriptor)).Status);
        }
        finally
        {
            _isBusy = false;
        }
    }

    void Tell(OfferRequestResultStatus status)
    {
        switch (status)
        {
            case OfferRequestResultStatus.Successful:
                windows.CreateWindow(Window.OfferInfoPopup, includeSafeArea: false, descriptor);
                break;
            case OfferRequestResultStatus.NotEnoughCoins:
                facade.Refuse();
                break;
            default:
                var trouble = status switch
                {
                    OfferRequestResultStatus.NoInternet => Window.NoInternetDialog,
                    OfferRequestResultStatus.RewardedNotAvailable => Window.NoAdsDialog,
                    _ => Window.SomethingWrongDialog,
                };
                windows.CreateWindow<IDialog>(trouble, includeSafeArea: false).SetAcceptCallback(OnClicked);
                break;
        }
    }

    /// <summary>Puts offers on sale in one design.</summary>
    public sealed class Factory(Container container, OfferFacadeFactory.Settings settings)
    {
        readonly OfferFacadeFactory _cards = container.Create<OfferFacadeFactory>(settings);

        public Offer Create(OfferDescriptor descriptor, Transform parent)
        {
            var offer = container.Create<Offer>(descriptor, _cards.Create(descriptor, parent));
            offer.Initialize();
            return offer;
        }
    }
}
