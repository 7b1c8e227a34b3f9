namespace Code.Airplane;

/// <summary>Where the show after a win takes place: the cards of a layout.</summary>
public interface IWinStage
{
    /// <summary>Shows the place that was won, at once.</summary>
    void GoBackTo(int iter);

    /// <summary>The card of a place, as soon as it is there.</summary>
    Task<LevelFacade> GetLevel(int iter, CancellationToken ct);

    /// <summary>Leads on, until the next place can be seen well.</summary>
    Task GoOn(CancellationToken ct);

    /// <summary>The player moves the cards again.</summary>
    void End();
}
