namespace Code.Services.RemoteLoaderService;

/// <summary>What the download window is about, and what follows when the player goes on or gives up.</summary>
public sealed record ContentDownloadContext(IContentDownloadRequest Request, Action? OnContinue, Action? OnCancel);
