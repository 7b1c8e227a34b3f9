namespace Code.Services.Advertising;

/// <summary>Decides with each scene whether there is a banner.</summary>
public sealed class BannerPresenter(IBanner banner, IConnectivityService connectivity, ISceneLoadObserver sceneLoadObserver)
    : IInitializable,
        IDisposable
{
    public void Initialize() => sceneLoadObserver.OnLoad += OnSceneLoad;

    public void Dispose() => sceneLoadObserver.OnLoad -= OnSceneLoad;

    void OnSceneLoad(SceneLoader.Name scene)
    {
        AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.IsBannerEnabled, out bool isEnabled);
        if (isEnabled && connectivity.IsAnyInternetAvailable())
            banner.ShowBanner();
        else
            banner.HideBanner();
    }
}
