/*
 * Gives each stage of a request its own tracking event. The public methods choose the event name
 * and say whether it is a failure, and Send builds the details from the request as it stands at
 * that moment, so a failure has to be logged after its reason and exception are set.
 */
using Code.Services.RemoteLoaderService.V2;
using static Code.Data.Path.Analytic;

namespace Code.Services.RemoteLoaderService;

/// <summary>Reports what becomes of every download: by its description, or else by its keys.</summary>
public sealed class ContentDownloadAnalyticsV2 : IContentDownloadAnalytics
{
    public void LogDownloadFailedToStart(IContentDownloadRequest request) =>
        Send(Event.DownloadFailedToStart, request, isFailure: true);

    public void LogDownloadStarted(IContentDownloadRequest request) => Send(Event.DownloadStarted, request);

    public void LogDownloadCompleted(IContentDownloadRequest request) => Send(Event.DownloadCompleted, request);

    public void LogDownloadCanceled(IContentDownloadRequest request) => Send(Event.DownloadCanceled, request);

    public void LogDownloadFailed(IContentDownloadRequest request) => Send(Event.DownloadFailed, request, isFailure: true);

    static void Send(string name, IContentDownloadRequest request, bool isFailure = false)
    {
        var content = request.Content;
        var details = new Dictionary<string, object>();
        // Exactly one of the two entries is written. Keys may be objects of any type, so they are
        // turned into text.
        if (content.Metadata.Count > 0)
            details["metadata"] = content.Metadata;
        else
            details["keys"] = content.Select(key => $"{key}").ToArray();
        // The reason and the error message are added for the two failure events alone, and each
        // may be missing. A lost connection goes out as no_connection.
        if (isFailure && request.FailReason is { } reason)
            details[Parameter.FailReason] = $"{reason}".ToSnakeCase();
        if (isFailure && request.Exception is { } error)
            details[Parameter.Exception] = error.Message;
        PelloqManager.Instance.Tracking.Track(name, Json.Write(details, indented: true));
    }
}
