namespace Code.UI.StageComplete;

/// <summary>Lets the coins fly, has a break if it is time for one, and goes on. Not every mode has breaks between stages.</summary>
public sealed class StageCompleteWindow(
    ICoreAdsLogic? coreAds,
    IStageCompleteCoinStarter? stageCompleteCoinStarter,
    StageCompleteFacade facade
) : IDialog, IInitializable, IDisposable
{
    Action? _onAccept;

    public void Initialize() => facade.Continue.Clicked += OnContinue;

    public void Dispose() => facade.Continue.Clicked -= OnContinue;

    public void SetAcceptCallback(Action? onAccept) => _onAccept = onAccept;

    /// <summary>There is only one way on.</summary>
    public void SetDenyCallback(Action? onClose) { }

    void OnContinue()
    {
        Dispose();
        ContinueAsync().Forget();
    }

    async Task ContinueAsync()
    {
        if (stageCompleteCoinStarter != null)
            await stageCompleteCoinStarter.CoinCollectAnimationAsync();
        if (coreAds == null)
            GoOn();
        else
            coreAds.ShowMiddleGameAds(Path.Ads.Placements.Interstitial.StageComplete, GoOn);
    }

    void GoOn() => facade.PopUp.Answer(_onAccept);
}
