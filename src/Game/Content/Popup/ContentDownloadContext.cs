namespace Code.Services.RemoteLoaderService;

/// <summary>What the download window is about, and what follows when the player goes on or gives up.</summary>
/// <param name="Level">Whose photo and name are shown, if it is about a level.</param>
public sealed record ContentDownloadContext(
    IContentDownloadRequest Request,
    Action? OnContinue,
    Action? OnCancel,
    LevelRequest? Level = null
);
