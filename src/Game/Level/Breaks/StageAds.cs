namespace Code.Services.Advertising;

/// <summary>Lets the player take a breath between two stages.</summary>
public sealed class StageAds(IStage stage, ICoreAdsIgnore adsIgnore, IWindowFactory factory) : IInitializable, IDisposable
{
    /// <summary>Seconds after which there can be another one. A magnet may end two stages at once.</summary>
    const float Rest = 30;

    double _last = double.NegativeInfinity;

    public void Initialize() => stage.OnStageComplete += StageCompleted;

    public void Dispose() => stage.OnStageComplete -= StageCompleted;

    void StageCompleted()
    {
        if (!adsIgnore.IsCompleteTutorial() || !adsIgnore.IsCompleteEnoughLevel() || Time.Now - _last < Rest)
            return;
        _last = Time.Now;
        factory.CreateWindow(Window.AdBreak, includeSafeArea: false);
    }
}
