using Code.Data;
using Code.Logic;
using Code.Services.Addressables;
using Code.Services.RemoteLoaderService;
using Code.UI.Windows;

namespace Code.Main.RemoteContent;

/// <summary>How the content of main levels is asked for.</summary>
public static class RemoteContentExtensions
{
    /// <summary>The photo of a level. The caller says how urgent it is, and takes it.</summary>
    public static IDownloadProvisionDescriptor<Sprite> LoadLevelPreview(this IAssetsProvider provider, LevelDescriptor level)
    {
        IDownloadProvisionDescriptor<Sprite> preview = provider.LoadAssetAsync<Sprite>(level.Preview!);
        foreach (var (key, value) in Describe(level, "preview"))
            preview = preview.WithMetadataValue(key, value);
        return preview;
    }

    /// <summary>Gets everything that a level needs, and lets the player watch if that takes its time.</summary>
    /// <param name="collection">Other things to find in it, if there are to be any.</param>
    public static void DownloadLevelInteractively(
        this IContentDownloader downloader,
        LevelDescriptor level,
        IWindowFactory windows,
        LevelQuality quality,
        ContentReference? collection,
        Action onSuccess,
        Action? onCancel
    )
    {
        var keys = level.GetContentReferences(quality);
        if (collection != null)
            keys = keys.Append(collection);
        downloader.DownloadContentInteractively(new(keys, Describe(level, "full")), windows, onSuccess, onCancel);
    }

    static Dictionary<string, object> Describe(LevelDescriptor level, string content) =>
        new()
        {
            ["level_id"] = level.UID,
            ["game_type"] = "roamly",
            ["content"] = content,
            ["request_type"] = "direct",
        };
}
