namespace Code.Bootstrap;

/// <summary>
/// Shows how far the start has come, and takes the start-up picture away when the first scene is ready. If there cannot be one,
/// the picture stays and says so.
/// </summary>
public sealed class InitializationProgressBar(BootScreen screen, IBootstrapPipeline bootstrapPipeline)
    : IInitializable,
        IDisposable
{
    public void Initialize()
    {
        bootstrapPipeline.OnProgressUpdated += Update;
        bootstrapPipeline.OnFailed += screen.GiveUp;
    }

    public void Dispose()
    {
        bootstrapPipeline.OnProgressUpdated -= Update;
        bootstrapPipeline.OnFailed -= screen.GiveUp;
    }

    void Update(float progress)
    {
        if (!screen.Exists())
            return;
        screen.Bar.SetProgress(progress);
        if (progress >= 1)
            screen.Leave();
    }
}
