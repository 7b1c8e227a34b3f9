namespace Code.UI.StageComplete;

/// <summary>Presses the button for the player, as soon as the coins have been seen.</summary>
public sealed class StageAutoCollect(StageCompleteFacade facade) : IInitializable, IDisposable
{
    public void Initialize()
    {
        facade.Continue.Object.IsActive = false;
        facade.OnCoinCollected += CoinCollected;
    }

    public void Dispose() => facade.OnCoinCollected -= CoinCollected;

    void CoinCollected()
    {
        Dispose();
        facade.Continue.Click();
    }
}
