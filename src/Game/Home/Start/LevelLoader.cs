using Code.Core;
using Code.Data;
using Code.Main;
using Code.Main.RemoteContent;
using Code.Services.RemoteLoaderService;
using Code.Services.SceneLoadService;
using Code.UI.Windows;
using Mirvane.Foundation;
using Mirvane.PelloqSDK;

namespace Code.Airplane;

/// <inheritdoc cref="ILevelLoader"/>
public sealed class LevelLoader(
    ILevelMode levelMode,
    IContentDownloader downloader,
    IWindowFactory windows,
    IMainLevelAssetProvider assets,
    ISceneLoader scenes,
    CoreConfig config
) : ILevelLoader, IInitializable
{
    bool _isStaged;

    public void Initialize() => AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.IsStageModeEnable, out _isStaged);

    public void MainLevelLoad(int iter, Action? beforeLoad, Action? cancel)
    {
        config.SetLevel(iter);
        if (levelMode.Get(config.GetCurrent().ID) != Mode.BW)
        {
            Load(config.GetCurrent(), _isStaged ? SceneLoader.Name.GamePart : SceneLoader.Name.Game, beforeLoad, cancel);
            return;
        }
        // In the scene without colours a win counts for the journey only if this was said. Whoever gives up takes it back.
        config.MarkAsMainProgress();
        Load(
            config.GetCurrent(),
            SceneLoader.Name.BlackAndWhite,
            beforeLoad,
            () =>
            {
                config.IsMainProgress();
                cancel?.Invoke();
            }
        );
    }

    public void LoadLevel(int iter, SceneLoader.Name scene, Action? beforeLoad) =>
        LoadLevel(iter, config.GetLevel(iter), scene, beforeLoad);

    public void LoadLevel(int iter, LevelDescriptor level, SceneLoader.Name scene, Action? beforeLoad)
    {
        config.SetLevel(iter, level);
        LoadLevel(level, scene, beforeLoad);
    }

    public void LoadLevel(LevelDescriptor level, SceneLoader.Name scene, Action? beforeLoad) =>
        Load(level, scene, beforeLoad, cancel: null);

    void Load(LevelDescriptor level, SceneLoader.Name scene, Action? beforeLoad, Action? cancel)
    {
        Report(level, scene);
        downloader.DownloadLevelInteractively(
            level,
            windows,
            config.GetQuality(),
            assets.GetCollection(config.GetIter()),
            () =>
            {
                beforeLoad?.Invoke();
                scenes.LoadLevel(level, scene).Forget();
            },
            cancel
        );
    }

    /// <summary>Says what the player wants to play, also if they give up before it is there.</summary>
    void Report(LevelDescriptor level, SceneLoader.Name scene) =>
        PelloqManager.Instance.Tracking.Track(
            Path.Analytic.Event.PlayIntent,
            Json.Write(
                new Dictionary<string, object>
                {
                    [Path.Analytic.Parameter.Level] = level.UID,
                    [Path.Analytic.Parameter.LevelNumber] = config.GetLevelIter(level.UID),
                    [Path.Analytic.Parameter.Game] = scene,
                }
            )
        );
}
