namespace Code.Shop;

/// <inheritdoc cref="IOfferHandler"/>
public sealed class OfferHandler(IRewarded rewarded, ICoinsHandler coins, IConsumables stock) : IOfferHandler
{
    public event Action<OfferDescriptor>? OnRequest;
    public event Action<OfferDescriptor, OfferRequestResult>? OnRequestResult;

    public async Task<OfferRequestResult> RequestAsync(OfferDescriptor offer)
    {
        OnRequest?.Invoke(offer);
        var flow = offer.GetOfferFlow();
        var status = OfferRequestResultStatus.Failed;
        try
        {
            status = await SellAsync(offer, flow);
        }
        catch (Exception error)
        {
            // Whoever waits for the result must hear of it, or the shop stays deaf.
            Log.Unhandled(error);
        }
        var result = new OfferRequestResult(flow, status);
        OnRequestResult?.Invoke(offer, result);
        return result;
    }

    async Task<OfferRequestResultStatus> SellAsync(OfferDescriptor offer, OfferRequestFlow flow)
    {
        foreach (var item in offer.Items)
            if (!IsSold(item.Type))
                throw new NotSupportedException($"The shop cannot give '{item.Type}', and so takes nothing for it.");
        var status = flow switch
        {
            OfferRequestFlow.Rewarded => StatusOf(await rewarded.ShowRewardedAsync(offer.RewardedPlacement!)),
            OfferRequestFlow.Coins when coins.SpendCoins(offer.CoinPriceID!) => OfferRequestResultStatus.Successful,
            OfferRequestFlow.Coins => OfferRequestResultStatus.NotEnoughCoins,
            _ => OfferRequestResultStatus.Failed,
        };
        if (status == OfferRequestResultStatus.Successful)
            foreach (var item in offer.Items)
                Give(item, flow == OfferRequestFlow.Rewarded ? HintPrice.Ad : HintPrice.Coins);
        return status;
    }

    static OfferRequestResultStatus StatusOf(RewardedResult result) =>
        result switch
        {
            RewardedResult.NoInternet => OfferRequestResultStatus.NoInternet,
            RewardedResult.NotAvailable => OfferRequestResultStatus.RewardedNotAvailable,
            RewardedResult.Successful => OfferRequestResultStatus.Successful,
            _ => OfferRequestResultStatus.RewardedFailed,
        };

    static bool IsSold(OfferItemType type) =>
        type
            is OfferItemType.HintCoins
                or OfferItemType.HintMagnifier
                or OfferItemType.HintMagnet
                or OfferItemType.HintCompass
                or OfferItemType.HintTimer;

    void Give(OfferItemDescriptor item, HintPrice price)
    {
        if (item.Type == OfferItemType.HintCoins)
            coins.AddCoins(item.Count, nameof(OfferItemType.HintCoins), price);
        else
            stock.AddHints(item.Type.ToHint(), item.Count, price);
    }
}
