namespace Code.Services.RemoteLoaderService;

public static class ContentDownloaderPopupExtensions
{
    /// <summary>
    /// Goes on at once if the content is on the disk. If not, a window shows how it comes, and the player decides there.
    /// </summary>
    public static void DownloadContentInteractively(
        this IContentDownloader downloader,
        Content content,
        IWindowFactory windows,
        Action? onSuccess,
        Action? onCancel = null,
        LevelRequest? level = null
    )
    {
        var request = downloader.RequestContent(content, RequestPriority.Highest);
        if (request.Status == RequestStatus.Succeeded)
            onSuccess?.Invoke();
        else
            windows.CreateWindow(Window.ContentDownload, false, new ContentDownloadContext(request, onSuccess, onCancel, level));
    }
}
