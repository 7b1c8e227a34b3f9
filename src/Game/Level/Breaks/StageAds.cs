namespace Code.Services.Advertising;

/// <summary>Lets the player take a breath between two stages.</summary>
public sealed class StageAds(IStage stage, ICoreAdsIgnore adsIgnore, IWindowFactory factory) : IInitializable, IDisposable
{
    public void Initialize() => stage.OnStageComplete += StageCompleted;

    public void Dispose() => stage.OnStageComplete -= StageCompleted;

    void StageCompleted()
    {
        if (adsIgnore.IsCompleteTutorial() && adsIgnore.IsCompleteEnoughLevel())
            factory.CreateWindow(Window.AdBreak, includeSafeArea: false);
    }
}
