using IContentDownloader = Code.Services.RemoteLoaderService.V2.IContentDownloader;

namespace Code.Utility;

/// <summary>Lets the downloader look for something to fetch ahead whenever the player has got somewhere.</summary>
public sealed class BackgroundDownloadTrigger(ISceneLoadObserver sceneLoadObserver, IContentDownloader contentDownloader)
    : IInitializable,
        IDisposable
{
    public void Initialize() => sceneLoadObserver.OnLoad += OnSceneLoaded;

    public void Dispose() => sceneLoadObserver.OnLoad -= OnSceneLoaded;

    void OnSceneLoaded(SceneLoader.Name scene) => contentDownloader.TryStartBackgroundDownload();
}
