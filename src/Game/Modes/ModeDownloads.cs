using Code.Main.RemoteContent;

namespace Code.Modes;

/// <summary>
/// What a mode binds beside the downloader, so that its content comes before anybody asks for it and stays as long as it matters.
/// The configuration decides which way of downloading holds for a run, and so which of the two is called.
/// </summary>
/// <param name="V1">
/// Binds who asks for content when a scene is there: a <see cref="BaseLevelsDownloader"/>, and a
/// <see cref="BaseRemoteContentProvider{TItem,TKinds}"/> that knows the keys.
/// </param>
/// <param name="V2">Binds who is asked: a <see cref="BaseContentInfoProvider"/>.</param>
public sealed record ModeDownloads(Action<Container, GameMode>? V1, Action<Container, GameMode>? V2)
{
    /// <summary>For the journey, and for modes that play its places in their own way.</summary>
    /// <param name="preload">Where the configuration says how many places are fetched ahead.</param>
    /// <param name="content">Where it says what happens to those around the player.</param>
    public static ModeDownloads OfPlaces(string preload, string content) =>
        new(
            (rows, mode) =>
            {
                rows.BindInterfaces<MainLevelsContentProvider>().AsSingle().IfNotBound();
                rows.BindInterfaces<MainLevelsDownloader>().AsCached().WithArguments(mode, preload);
            },
            (rows, mode) => rows.BindInterfaces<MainContentInfoProvider>().AsCached().WithArguments(mode, Settings(rows, content))
        );

    /// <summary>The record under a key of the configuration, or that for modes which have none.</summary>
    public static BaseContentInfoProvider.Settings Settings(Container rows, string key) =>
        AppHost.RemoteConfig.Get<BaseContentInfoProvider.Settings>(key) ?? rows.Resolve<BaseContentInfoProvider.Settings>();
}
