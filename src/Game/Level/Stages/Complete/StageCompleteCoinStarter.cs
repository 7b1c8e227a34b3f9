using System.Globalization;

namespace Code.UI.StageComplete;

/// <summary>Lets the coins of a stage fly into the player's purse.</summary>
public interface IStageCompleteCoinStarter
{
    Task CoinCollectAnimationAsync();
}

/// <inheritdoc cref="IStageCompleteCoinStarter"/>
/// <remarks>The player has them as soon as the window is there.</remarks>
public sealed class StageCompleteCoinStarter(
    IReadOnlyConsumables consumables,
    ICoinCollectAnimator collectAnimator,
    ILocalization texts,
    ICoinsHandler coinsHandler,
    StageCompleteFacade facade,
    IStageIncome? income
) : IStageCompleteCoinStarter, IInitializable, IDisposable
{
    public const string CoinIncomeID = "stage_complete";

    readonly CancellationTokenSource _lifetimeCTS = new();

    int Income => coinsHandler.GetIncome(CoinIncomeID);

    int Before => consumables.GetHintCount(HintType.Coin) - Income;

    public void Initialize()
    {
        facade.HeaderCoinContainer.IsActive = facade.WidgetCoinContainer.IsActive = true;
        facade.ButtonDescriptionContainer.IsActive = false;
        if (income?.TakePaid() != true)
            coinsHandler.AddCoins(CoinIncomeID, HintPrice.Free);
        facade.TotalCoin.Text = Before.ToString("N0", texts.Culture);
        facade.AddCoin.Text = string.Format(CultureInfo.InvariantCulture, facade.AddCoinFormat, Income);
    }

    public void Dispose() => _lifetimeCTS.CancelAndDispose();

    public Task CoinCollectAnimationAsync() =>
        collectAnimator.Animation(facade.WidgetCoin, facade.HeaderCoin, facade.TotalCoin, Before, Income, _lifetimeCTS.Token);
}
