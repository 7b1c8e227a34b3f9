namespace Code.Main.RemoteContent;

/// <summary>How the content of levels is asked for, in every mode.</summary>
public static class RemoteContentExtensions
{
    /// <summary>The photo of a level. The caller says how urgent it is, and takes it.</summary>
    public static IDownloadProvisionDescriptor<Sprite> LoadLevelPreview(this IAssetsProvider provider, LevelDescriptor level) =>
        provider.LoadPicture(level.Preview!, Path.Analytic.Parameter.Level, level.UID, "roamly", "preview");

    /// <summary>A picture that is shown outside of levels, with what statistics want to know of it.</summary>
    /// <param name="parameter">Under which name they hear to whom it belongs.</param>
    /// <param name="type">The mode.</param>
    public static IDownloadProvisionDescriptor<Sprite> LoadPicture(
        this IAssetsProvider provider,
        ContentReference picture,
        string parameter,
        string id,
        string type,
        string content
    )
    {
        IDownloadProvisionDescriptor<Sprite> wish = provider.LoadAssetAsync<Sprite>(picture);
        foreach (var (key, value) in Describe(parameter, id, type, content, false))
            wish = wish.WithMetadataValue(key, value);
        return wish;
    }

    /// <summary>The same for a level of any mode.</summary>
    public static IDownloadProvisionDescriptor<Sprite> LoadPreview(this IAssetsProvider provider, LevelRequest request)
    {
        IDownloadProvisionDescriptor<Sprite> preview = provider.LoadAssetAsync<Sprite>(request.Photo!);
        foreach (var (key, value) in request.Describe("preview", false))
            preview = preview.WithMetadataValue(key, value);
        return preview;
    }

    /// <summary>Everything that a level needs.</summary>
    /// <param name="isAhead">Whether nobody waits for it yet.</param>
    public static Content GetContent(this LevelRequest request, LevelQuality quality, bool isAhead = false)
    {
        var keys = request.Level.GetContentReferences(quality);
        return new(request.Collection == null ? keys : keys.Append(request.Collection), request.Describe("full", isAhead));
    }

    /// <summary>The photo of a level that has one.</summary>
    /// <inheritdoc cref="GetContent"/>
    public static Content GetPreview(this LevelRequest request, bool isAhead = false) =>
        new(request.Photo!, request.Describe("preview", isAhead));

    /// <summary>Gets everything that a level needs, and lets the player watch if that takes its time.</summary>
    public static void DownloadLevelInteractively(
        this IContentDownloader downloader,
        LevelRequest request,
        IWindowFactory windows,
        LevelQuality quality,
        Action onSuccess,
        Action? onCancel
    ) => downloader.DownloadContentInteractively(request.GetContent(quality), windows, onSuccess, onCancel, request);

    static Dictionary<string, object> Describe(this LevelRequest request, string content, bool isAhead) =>
        Describe(request.Mode.LevelParameter, request.Level.GetUID(), request.Mode.Type, content, isAhead);

    /// <summary>What reports of a download say about it.</summary>
    public static Dictionary<string, object> Describe(string parameter, string uid, string type, string content, bool isAhead) =>
        new()
        {
            [parameter] = uid,
            [Path.Analytic.Parameter.Game] = type,
            [Path.Analytic.Parameter.Content] = content,
            [Path.Analytic.Parameter.ContentDownloadRequestType] = isAhead ? "background" : "direct",
        };
}
