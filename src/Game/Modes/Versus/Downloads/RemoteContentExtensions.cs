using Code.Data;
using Code.Services.RemoteLoaderService;
using Code.UI.Windows;
using static Code.Main.RemoteContent.RemoteContentExtensions;

namespace Code.Core.Generation.RemoteContent;

/// <summary>How the content of a match's level is asked for.</summary>
public static class RemoteContentExtensions
{
    public static Services.RemoteLoaderService.Content CreateContent(this GenerateLevelData level) =>
        new(level.GetContentReferences(), level.CreateMetaData());

    /// <summary>What reports of a download say about it.</summary>
    public static Dictionary<string, object> CreateMetaData(this GenerateLevelData level) =>
        Describe(
            Path.Analytic.Parameter.GenerateLevel,
            level.Seed,
            Path.Analytic.Value.GameType.PvP,
            Path.Analytic.Value.Content.Full,
            isAhead: false
        );

    /// <summary>Gets everything that the level needs, and lets the player watch if that takes its time.</summary>
    public static void DownloadGenerateLevelInteractively(
        this IContentDownloader downloader,
        GenerateLevelData level,
        IWindowFactory windows,
        Action onSuccess,
        Action? onCancel = null
    ) => downloader.DownloadContentInteractively(level.CreateContent(), windows, onSuccess, onCancel);
}
