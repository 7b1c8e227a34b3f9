using Code.UI.Windows;

namespace Code.Shop;

/// <summary>An offer that can be bought by its card. What comes of it is told in a window of its own.</summary>
public sealed class Offer(OfferDescriptor descriptor, OfferFacade facade, IOfferHandler handler, IWindowFactory windows)
    : IInitializable
{
    bool _isBusy;

    public void Initialize() => facade.Button.Clicked += OnClicked;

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
}
