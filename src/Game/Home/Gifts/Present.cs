namespace Code.UI.DailyReward;

/// <summary>Gives things away: first the player has them, then they are shown.</summary>
public sealed class Present(IConsumables consumables, ICoinsHandler coins, IWindowFactory windows)
{
    /// <summary>Adds to the player's stock.</summary>
    /// <param name="place">As which coins are reported.</param>
    public void Give(HintType type, int count, string place, HintPrice price)
    {
        if (type == HintType.Coin)
            coins.AddCoins(count, place, price);
        else
            consumables.AddHints(type, count, price);
    }

    /// <param name="mark">Remembers that it was given, in the same frame.</param>
    public void Give(DailyRewardCollect.Data reward, string place, Action mark)
    {
        foreach (var item in reward.Items)
            Give(item.Type, item.Count, place, HintPrice.Free);
        mark();
        windows.CreateWindow(
            Window.OfferInfoPopup,
            includeSafeArea: false,
            new OfferDescriptor
            {
                Items = [.. reward.Items.Select(item => new OfferItemDescriptor(item.Type.ToOffer(), item.Count))],
            }
        );
    }
}
