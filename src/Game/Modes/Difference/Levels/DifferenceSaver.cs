namespace Code.Difference;

/// <summary>Counts and saves a win as soon as it is one.</summary>
public sealed class DifferenceSaver(IDifferenceProgress progress, IDifferenceWinObserver winObserver)
    : IInitializable,
        IDisposable
{
    public void Initialize() => winObserver.OnWin += Save;

    public void Dispose() => winObserver.OnWin -= Save;

    void Save()
    {
        progress.IncreaseIter();
        progress.SaveProgress();
    }
}
