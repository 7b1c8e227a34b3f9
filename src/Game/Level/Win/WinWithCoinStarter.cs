using System.Globalization;
using Code.Airplane;
using Code.Core;
using Code.Core.Coins;
using Code.Data;
using Code.Logic;

namespace Code.UI.Windows;

/// <summary>Shows what the win has brought, and lets the player see the coins fly before the level is left.</summary>
public sealed class WinWithCoinStarter(
    IReadOnlyConsumables consumables,
    ICoinCollectAnimator animator,
    ICoinsHandler coins,
    IWin win,
    WinUIFacade facade,
    WinWithCoinFacade view,
    Haste? haste,
    string place
) : IInitializable, IDisposable
{
    int Income => coins.GetIncome(place);

    public void Initialize()
    {
        view.HeaderCoinsRoot.IsActive = view.WidgetCoinsRoot.IsActive = true;
        int before = Math.Max(0, consumables.GetHintCount(HintType.Coin) - Income);
        view.HeaderCoinCountText.Text = before.ToString(CultureInfo.InvariantCulture);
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
        await animator.Animation(view.WidgetCoinsImage, view.HeaderCoinsImage, view.HeaderCoinCountText, Income, default);
        win.CompleteAnimation();
    }
}
