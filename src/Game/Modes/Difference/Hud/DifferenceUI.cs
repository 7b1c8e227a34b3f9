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
        header.OnReturnClicked += Leave;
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
        header.OnReturnClicked -= Leave;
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

    void Leave()
    {
        interstitial.ShowInterstitial(Path.Ads.Placements.Interstitial.DifferenceClose);
        CancelLevel?.Invoke();
        scenes.LoadMenu().Forget();
    }

    void OpenSettings() => windows.CreateWindow(Window.Settings, includeSafeArea: false);
}
