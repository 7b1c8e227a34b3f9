namespace Code.Core;

/// <summary>
/// Asks the player once in a lifetime what they think of the game: when the second kind of a level is complete.
/// </summary>
public sealed class GameRateUsDemonstrator(Prefs prefs, IGameScrollBar bar) : IInitializable, IDisposable
{
    const int CompleteGroupToShow = 2;

    public void Initialize() => bar.CompleteGroup += OnCompleteGroup;

    public void Dispose() => bar.CompleteGroup -= OnCompleteGroup;

    void OnCompleteGroup(int count)
    {
        if (count != CompleteGroupToShow || prefs.WasRateUsShown())
            return;
        PelloqManager.Instance.RequestReview();
        prefs.SetRateUsShown(true);
    }
}
