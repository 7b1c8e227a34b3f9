namespace Code.Core.Coins;

/// <inheritdoc cref="ICoinsHandler"/>
public sealed class CoinsHandler(IConsumables consumables, CoinsRemoteData data) : ICoinsHandler
{
    int Balance => consumables.GetHintCount(HintType.Coin);

    static PelloqTracking Tracking => PelloqManager.Instance.Tracking;

    public void AddCoins(string place, HintPrice price) => AddCoins(GetIncome(place), place, price);

    public void AddCoins(int count, string place, HintPrice price)
    {
        consumables.AddHints(HintType.Coin, count, price);
        Tracking.TrackIncome(count, Balance, place);
    }

    public bool SpendCoins(string place)
    {
        int price = GetPrice(place);
        if (!consumables.TryConsumeHint(HintType.Coin, price, out _))
            return false;
        Tracking.TrackSpending(price, Balance, place);
        return true;
    }

    public int GetIncome(string id) => data.Incomes.GetValueOrDefault(id);

    public int GetPrice(string id) => data.Prices.GetValueOrDefault(id);
}
