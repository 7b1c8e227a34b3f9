namespace Code.Logic;

/// <summary>Notices when nothing is left to find: then the level is saved as won, and everybody is told.</summary>
public sealed class WinObserver(ISaveProgress saveProgress, IPickObserver pickObserver, ILevel level)
    : IWinObserver,
        ILifecycle,
        ILatePlay
{
    public event Action? Win;

    public bool IsCompleted { get; private set; }

    public void Play() => pickObserver.Pick += OnPick;

    public void Stop() => pickObserver.Pick -= OnPick;

    /// <summary>Everything may have been found in an earlier visit.</summary>
    public void LatePlay() => Check();

    void OnPick(IPickableItem item) => Check();

    void Check()
    {
        if (level.GetHiddenItems().Count > 0)
            return;
        saveProgress.SaveLevel();
        IsCompleted = true;
        Win?.Invoke();
    }
}
