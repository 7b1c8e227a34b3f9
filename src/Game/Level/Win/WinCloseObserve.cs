namespace Code.UI.Windows;

/// <summary>Leaves the level at the first press.</summary>
public sealed class WinCloseObserve(IWin win, WinUIFacade facade) : IInitializable, IDisposable
{
    public void Initialize() => facade.Complete.Clicked += CloseWin;

    public void Dispose() => facade.Complete.Clicked -= CloseWin;

    void CloseWin()
    {
        Dispose();
        win.CompleteAnimation();
    }
}
