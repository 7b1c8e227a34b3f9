namespace Code.Core.PvP;

/// <summary>Says how many coins there are to win, if there are any.</summary>
public sealed class PvPPrize : Component
{
    public Label Count = null!;

    public SceneObject Shown = null!;

    public void Construct(CoinsRemoteData coins, ICoinsHandler handler, ILocalization texts)
    {
        int prize = coins.IsEnable ? handler.GetIncome(Path.Coin.Incomes.PvPWinDefault) : 0;
        Shown.IsActive = prize > 0;
        texts.Write(Count, "ui_to_win", prize);
    }
}
