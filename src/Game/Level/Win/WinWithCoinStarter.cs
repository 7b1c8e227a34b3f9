using System.Globalization;
using Code.Airplane;

namespace Code.UI.Windows;

/// <summary>Shows what the win has brought, and lets the player see the coins fly before the level is left.</summary>
public sealed class WinWithCoinStarter(
    IReadOnlyConsumables consumables,
    ICoinCollectAnimator animator,
    ILocalization texts,
    ICoinsHandler coins,
    IWin win,
    WinUIFacade facade,
    WinWithCoinFacade view,
    Haste? haste,
    string place
) : IInitializable, IDisposable
{
    int Income => coins.GetIncome(place);

    int Before => Math.Max(0, consumables.GetHintCount(HintType.Coin) - Income);

    public void Initialize()
    {
        view.HeaderCoinsRoot.IsActive = view.WidgetCoinsRoot.IsActive = true;
        view.HeaderCoinCountText.Text = Before.ToString("N0", texts.Culture);
        view.WidgetCoinCountText.Text = string.Format(CultureInfo.InvariantCulture, view.WidgetCoinFormat, Income);
        facade.Complete.Clicked += OnComplete;
    }

    public void Dispose() => facade.Complete.Clicked -= OnComplete;

    void OnComplete()
    {
        Dispose();
        haste?.Begin();
        CollectAsync().Forget();
    }

    async Task CollectAsync()
    {
        await animator.Animation(view.WidgetCoinsImage, view.HeaderCoinsImage, view.HeaderCoinCountText, Before, Income, default);
        win.CompleteAnimation();
    }
}
