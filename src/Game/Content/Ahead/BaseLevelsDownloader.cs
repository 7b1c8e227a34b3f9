namespace Code.Services.RemoteLoaderService;

/// <summary>
/// Asks for what a mode needs next each time the home screen is there. What is on the disk already costs nothing, and the
/// downloader brings the rest one by one.
/// </summary>
public abstract class BaseLevelsDownloader(IContentDownloader downloader, ISceneLoadObserver scenes) : IInitializable, IDisposable
{
    public void Initialize() => scenes.OnLoad += OnSceneLoaded;

    public void Dispose() => scenes.OnLoad -= OnSceneLoaded;

    /// <summary>In the order in which it is asked for.</summary>
    protected abstract IEnumerable<(Content Content, RequestPriority Priority)> GetRequired();

    protected virtual bool IsDue(SceneLoader.Name scene) => scene == SceneLoader.Name.Meta;

    /// <summary>How urgent the first thing is, the one after it, and all others.</summary>
    protected static RequestPriority PriorityOf(int place) =>
        place switch
        {
            0 => RequestPriority.High,
            1 => RequestPriority.Medium,
            _ => RequestPriority.Low,
        };

    void OnSceneLoaded(SceneLoader.Name scene)
    {
        if (!IsDue(scene))
            return;
        foreach (var (content, priority) in GetRequired())
            downloader.RequestContent(content, priority);
    }
}
