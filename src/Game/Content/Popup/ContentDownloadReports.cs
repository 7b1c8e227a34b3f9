namespace Code.Services.RemoteLoaderService;

/// <summary>Counts how often players see the download window, and how they leave it.</summary>
static class ContentDownloadReports
{
    public static void Opened(IContentDownloadRequest request) => Send(Path.Analytic.Event.DownloadShowProgress, request, []);

    public static void Closed(IContentDownloadRequest request)
    {
        Dictionary<string, object> end = new() { [Path.Analytic.Parameter.RequestStatus] = $"{request.Status}".ToSnakeCase() };
        if (request is { Status: RequestStatus.Failed, FailReason: { } reason })
            end[Path.Analytic.Parameter.FailReason] = $"{reason}".ToSnakeCase();
        if (request is { FailReason: RequestFailReason.Exception, Exception: { } error })
            end[Path.Analytic.Parameter.Exception] = error.Message;
        Send(Path.Analytic.Event.DownloadCloseProgress, request, end);
    }

    static void Send(string name, IContentDownloadRequest request, Dictionary<string, object> more)
    {
        if (request.Content.Metadata.Count > 0)
            PelloqManager.Instance.Tracking.Track(name, Json.Write(request.Content.Metadata.Concat(more).ToDictionary()));
    }
}
