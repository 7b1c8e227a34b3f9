namespace Code.Logic;

/// <summary>
/// Pays for a win in the frame that saves it. The window of the won level only shows the coins: whoever ends the game before has
/// them nevertheless.
/// </summary>
/// <param name="place">Under which the configuration says how much.</param>
public sealed class WinIncome(IWinObserver winObserver, ICoinsHandler coins, string place) : ILifecycle
{
    public void Play() => winObserver.Win += Pay;

    public void Stop() => winObserver.Win -= Pay;

    void Pay()
    {
        Stop();
        coins.AddCoins(place, HintPrice.Free);
    }
}
