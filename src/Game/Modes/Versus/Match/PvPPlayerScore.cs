namespace Code.Core.PvP;

/// <summary>Writes what the player has found, and looks at each find whether the rival can still be reached.</summary>
public sealed class PvPPlayerScore(ILevel level, IPickObserver picks, IPvPConnection connection, PvPPlayerScoreFacade facade)
    : ILateInitializable,
        IDisposable
{
    int _score;

    public void LateInitialize()
    {
        _score = level.GetAllItem().Count - level.GetHiddenItems().Count;
        facade.Show(_score);
        picks.Pick += OnPick;
    }

    public void Dispose() => picks.Pick -= OnPick;

    void OnPick(IPickableItem item)
    {
        facade.Show(++_score);
        // With the last thing the match is won, whoever can be reached.
        if (level.GetHiddenItems().Count > 0)
            connection.UpdateConnection();
    }
}
