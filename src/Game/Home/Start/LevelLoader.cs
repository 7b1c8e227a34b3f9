using Code.Main.RemoteContent;

namespace Code.Airplane;

/// <inheritdoc cref="ILevelLoader"/>
public sealed class LevelLoader(IContentDownloader downloader, IWindowFactory windows, ISceneLoader scenes, CoreConfig order)
    : ILevelLoader
{
    public void MainLevelLoad(int iter, Action? beforeLoad, Action? cancel) => Play(order.At(iter), beforeLoad, cancel);

    public void Play(LevelRequest request, Action? beforeLoad, Action? cancel)
    {
        Report(request);
        downloader.DownloadLevelInteractively(
            request,
            windows,
            order.GetQuality(),
            () =>
            {
                beforeLoad?.Invoke();
                scenes.Load(request).Forget();
            },
            cancel
        );
    }

    /// <summary>Says what the player wants to play, also if they give up before it is there.</summary>
    static void Report(LevelRequest request) =>
        PelloqManager.Instance.Tracking.Track(
            Path.Analytic.Event.PlayIntent,
            Json.Write(
                new Dictionary<string, object>
                {
                    [Path.Analytic.Parameter.Level] = request.Level.GetUID(),
                    [Path.Analytic.Parameter.LevelNumber] = request.Number,
                    [Path.Analytic.Parameter.Game] = request.Mode.Intent,
                }
            )
        );
}
