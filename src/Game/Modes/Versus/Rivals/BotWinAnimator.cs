namespace Code.Core.PvP;

/// <summary>Ends the player's search when the rival has won, and shows who was faster.</summary>
public sealed class BotWinAnimator(
    IBotWinObserver botWin,
    IPickObserverUser picks,
    MagnetHint? magnet,
    FocusHint? magnifier,
    IWindowFactory windowFactory
) : IInitializable, IDisposable
{
    public void Initialize() => botWin.Win += OnWin;

    public void Dispose() => botWin.Win -= OnWin;

    void OnWin()
    {
        picks.Stop();
        // What it still pulls, or shows, does not count any more.
        magnet?.Dispose();
        magnifier?.Dispose();
        // The player may just be asked whether to leave.
        windowFactory.CloseAll();
        windowFactory.CreateWindow(Window.LosePvP, includeSafeArea: false);
    }
}
