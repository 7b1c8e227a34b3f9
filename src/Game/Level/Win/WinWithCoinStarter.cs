using System.Globalization;
using Code.Core;
using Code.Core.Coins;
using Code.Data;

namespace Code.UI.Windows;

/// <summary>Pays for a win as soon as its window opens, and lets the player see the coins fly before the level is left.</summary>
public sealed class WinWithCoinStarter(
    IReadOnlyConsumables consumables,
    ICoinCollectAnimator animator,
    ICoinsHandler coins,
    IWin win,
    WinUIFacade facade,
    WinWithCoinFacade view
) : IInitializable, IDisposable
{
    const string CoinIncomeID = "win_default";

    int Income => coins.GetIncome(CoinIncomeID);

    public void Initialize()
    {
        view.HeaderCoinsRoot.IsActive = view.WidgetCoinsRoot.IsActive = true;
        view.HeaderCoinCountText.Text = consumables.GetHintCount(HintType.Coin).ToString(CultureInfo.InvariantCulture);
        view.WidgetCoinCountText.Text = string.Format(CultureInfo.InvariantCulture, view.WidgetCoinFormat, Income);
        coins.AddCoins(CoinIncomeID, HintPrice.Free);
        facade.Complete.Clicked += OnComplete;
    }

    public void Dispose() => facade.Complete.Clicked -= OnComplete;

    void OnComplete()
    {
        Dispose();
        CollectAsync().Forget();
    }

    async Task CollectAsync()
    {
        await animator.Animation(view.WidgetCoinsImage, view.HeaderCoinsImage, view.HeaderCoinCountText, Income, default);
        win.CompleteAnimation();
    }
}
