namespace Code.Difference;

/// <summary>Opens the window of a won level.</summary>
public sealed class DifferenceWinPresenter(IDifferenceWinObserver winObserver, IWindowFactory windows)
    : IInitializable,
        IDisposable
{
    public void Initialize() => winObserver.OnWin += Show;

    public void Dispose() => winObserver.OnWin -= Show;

    void Show() => windows.CreateWindow(Window.Win, includeSafeArea: false);
}
