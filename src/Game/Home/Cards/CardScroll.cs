namespace Code.Airplane;

/// <summary>Begins the list with the place to which the player has come, or after a win with the one that was won.</summary>
public sealed class CardScroll(IPooledScroll cards, IProgress progress) : IWinStage, IInitializable
{
    public void Initialize() => cards.MoveToPage(progress.GetIter());

    public void GoBackTo(int iter) => cards.MoveToPage(iter);

    public async Task<LevelFacade> GetLevel(int iter, CancellationToken ct)
    {
        while (true)
        {
            foreach (var card in cards.GetElements())
                if (card.GetElement() is CardElement element && element.GetIter() == iter)
                    return element.Facade;
            await Step.NextFrame(ct);
        }
    }

    /// <summary>The next card lies right below.</summary>
    public Task GoOn(CancellationToken ct) => Task.CompletedTask;

    public void End() { }
}
