namespace Code.Difference;

/// <summary>Connects the interface of a level with its rules.</summary>
public sealed class DifferenceUI(
    DifferenceHeaderView header,
    DifferenceProgressView progress,
    DifferenceGameView game,
    IWindowFactory windows,
    ISceneLoader scenes,
    IReadOnlyConsumables stock,
    IInterstitialPresenter interstitial,
    IDifferenceItems items,
    IDifferenceHint hint
) : IInitializable, ILateInitializable, IDisposable
{
    /// <summary>Raised when the player leaves the level.</summary>
    public event Action? CancelLevel;

    public void Initialize()
    {
        header.OnReturnClicked += AskToLeave;
        header.OnSettingsClicked += OpenSettings;
        items.OnItemFound += Count;
        stock.OnHintCountChanged += ShowStock;
        game.Hint.Button.Clicked += hint.Use;
    }

    public void LateInitialize()
    {
        progress.SetElementCount(items.InitialCount);
        ShowStock(HintType.Magnifier, stock.GetHintCount(HintType.Magnifier), 0);
    }

    public void Dispose()
    {
        header.OnReturnClicked -= AskToLeave;
        header.OnSettingsClicked -= OpenSettings;
        items.OnItemFound -= Count;
        stock.OnHintCountChanged -= ShowStock;
        game.Hint.Button.Clicked -= hint.Use;
    }

    void Count(DifferenceItem found) => progress.SetProgress(items.ActiveCount, items.InitialCount);

    void ShowStock(HintType type, int count, int before)
    {
        if (type == HintType.Magnifier)
            game.Hint.Count = Math.Max(0, count);
    }

    /// <summary>Who has found something is asked first: none of it is kept.</summary>
    void AskToLeave()
    {
        if (items.ActiveCount < items.InitialCount)
            windows.AskToLeave(Leave);
        else
            Leave();
    }

    void Leave()
    {
        interstitial.ShowInterstitial(Path.Ads.Placements.Interstitial.DifferenceClose);
        CancelLevel?.Invoke();
        scenes.LoadMenu().Forget();
    }

    void OpenSettings() => windows.CreateWindow(Window.Settings, includeSafeArea: false);
}
