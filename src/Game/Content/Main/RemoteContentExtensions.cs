using Code.Core;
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
        foreach (var (key, value) in Describe(level.UID, "roamly", "preview"))
            preview = preview.WithMetadataValue(key, value);
        return preview;
    }

    /// <summary>Gets everything that a level needs, and lets the player watch if that takes its time.</summary>
    public static void DownloadLevelInteractively(
        this IContentDownloader downloader,
        LevelRequest request,
        IWindowFactory windows,
        LevelQuality quality,
        Action onSuccess,
        Action? onCancel
    )
    {
        var keys = request.Level.GetContentReferences(quality);
        if (request.Collection != null)
            keys = keys.Append(request.Collection);
        var about = Describe(request.Level.GetUID(), request.Mode.Type, "full");
        downloader.DownloadContentInteractively(new(keys, about), windows, onSuccess, onCancel);
    }

    static Dictionary<string, object> Describe(string uid, string type, string content) =>
        new()
        {
            ["level_id"] = uid,
            ["game_type"] = type,
            ["content"] = content,
            ["request_type"] = "direct",
        };
}
