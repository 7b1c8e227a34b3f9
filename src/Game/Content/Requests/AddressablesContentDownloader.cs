/*
 * Takes requests for content, queues them and works through the queue in a loop that Initialize
 * starts. RequestContent returns at once, while EnqueueRequestAsync checks the disk and the
 * connection before the request goes to the prioritizer. The loop hands each retrieved content to
 * ProcessContentAsync and waits for it before taking another. Results are written to the tracked
 * requests and to the state kept for their content, where callers read them. Before Initialize,
 * requests can queue but none is downloaded.
 */
namespace Code.Services.RemoteLoaderService;

/// <summary>
/// Downloads one content at a time. A request is first compared with what the disk holds; then it waits for its turn, and
/// completes together with all others for the same content.
/// </summary>
public sealed class AddressablesContentDownloader(
    IDownloadRequestsPrioritizer prioritizer,
    IConnectivityService connectivity,
    IStorageInfo storageSpace,
    IAddressablesService addressables
) : IContentDownloader, IInitializable, IDisposable
{
    const int ReportMilliseconds = 100;

    /// <summary>
    /// Holds the open requests by content, including those that joined a running download and never
    /// entered the queue.
    /// </summary>
    readonly DownloadRequestsTracker _requestsTracker = new();
    readonly ContentTracker _contentTracker = new();
    readonly CancellationTokenSource _cancellationSource = new();

    public event Action<Content, DownloadStatus>? OnDownloadStatusUpdated;
    public event Action<Content, RequestFailReason>? OnDownloadFailedToStart;

    public void Initialize() => ProcessRequestsAsync(_cancellationSource.Token).Forget();

    public void Dispose()
    {
        _cancellationSource.Cancel();
        _cancellationSource.Dispose();
    }

    /// <summary>
    /// The state is returned before the disk check need be over, so it may still say Unknown and
    /// change later in the caller's hands.
    /// </summary>
    public IReadOnlyContentState GetContentState(Content content)
    {
        ValidateContentStatusAsync(content, _cancellationSource.Token).Forget();
        return _contentTracker.GetState(content);
    }

    /// <summary>
    /// EnqueueRequestAsync runs up to its first real wait within this call, so the request may
    /// already be complete when it is returned.
    /// </summary>
    public IContentDownloadRequest RequestContent(Content content, RequestPriority priority)
    {
        var request = new ContentDownloadRequest(content, _contentTracker.GetState(content), priority);
        EnqueueRequestAsync(request, priority, _cancellationSource.Token).Forget();
        return request;
    }

    public void SetPriority(IContentDownloadRequest request, RequestPriority priority)
    {
        if (request.IsComplete())
            throw new InvalidOperationException("Cannot change completed request priority. Only pending requests are supported.");
        prioritizer.UpdatePriority((ContentDownloadRequest)request, priority);
        ((ContentDownloadRequest)request).SetPriority(priority);
    }

    /// <summary>
    /// Takes out this one request; others for the same content stay. A download already running
    /// goes on, as it watches the downloader's token and not the request.
    /// </summary>
    public void Cancel(IContentDownloadRequest request)
    {
        if (request.IsComplete())
            throw new InvalidOperationException("Cannot cancel a complete request.");
        var own = (ContentDownloadRequest)request;
        _requestsTracker.Remove(own);
        prioritizer.RemoveRequest(own);
        own.SetStatus(RequestStatus.Canceled);
    }

    /// <summary>
    /// Brings the state into line with the disk. Cached is final here: such content is not measured
    /// again.
    /// </summary>
    async Task ValidateContentStatusAsync(Content content, CancellationToken ct)
    {
        var state = _contentTracker.GetState(content);
        if (state.Status is ContentStatus.Downloading or ContentStatus.Cached)
            return;
        var size = await GetSizeAsync(content, ct);
        // The state is shared, and a download may have begun or ended during the wait, so it is
        // checked again before anything is written.
        if (state.Status is ContentStatus.Downloading or ContentStatus.Cached)
            return;
        // Nothing left to download means that all of it is on the disk. Otherwise Unknown alone is
        // replaced, so that PendingDownload survives a check made by a later request.
        if (size == ByteSize.Zero)
            state.SetStatus(ContentStatus.Cached);
        else if (state.Status == ContentStatus.Unknown)
            state.SetStatus(ContentStatus.NotDownloaded);
    }

    async Task<ByteSize> GetSizeAsync(Content content, CancellationToken ct)
    {
        using var query = addressables.GetDownloadSizeAsync(content, ct);
        await query.WaitForCompletionAsync(ct);
        return query.Result;
    }

    async Task EnqueueRequestAsync(ContentDownloadRequest request, RequestPriority priority, CancellationToken ct)
    {
        try
        {
            await ValidateContentStatusAsync(request.Content, ct);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Settle(request, () => request.SetException(error));
            return;
        }
        catch (OperationCanceledException)
        {
            Settle(request, () => request.SetStatus(RequestStatus.Canceled));
            return;
        }
        // It may have been cancelled while its size was being asked for.
        if (request.IsComplete())
            return;
        var state = _contentTracker.GetState(request.Content);
        // Asked before the connection, so that cached content succeeds offline too.
        if (state.Status == ContentStatus.Cached)
        {
            request.SetStatus(RequestStatus.Succeeded);
            return;
        }
        if (!connectivity.IsAnyInternetAvailable())
        {
            request.SetFailReason(RequestFailReason.NoConnection);
            return;
        }
        // Added before the next branch, because a request that joins a running download is found
        // through the tracker when that download ends.
        _requestsTracker.Add(request);
        if (state.Status == ContentStatus.Downloading)
        {
            request.SetStatus(RequestStatus.InProgress);
            return;
        }
        prioritizer.AddRequest(request, priority);
        state.SetStatus(ContentStatus.PendingDownload);
    }

    /// <summary>
    /// The wait for each content keeps downloads from overlapping. Cancelling the token ends the
    /// loop.
    /// </summary>
    async Task ProcessRequestsAsync(CancellationToken ct)
    {
        while (true)
        {
            await Step.EndOfFrame(ct);
            if (prioritizer.RetrieveRequest() is { } next)
                await ProcessContentAsync(next.Content, ct);
        }
    }

    /// <summary>Sees one content through to its end. An error settles its requests, and the next one has its turn.</summary>
    async Task ProcessContentAsync(Content content, CancellationToken ct)
    {
        try
        {
            await TryDownloadContentAsync(content, ct);
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            // Without this the state could stay at Downloading, and later requests would join a
            // download that no longer runs.
            _contentTracker.GetState(content).SetStatus(ContentStatus.NotDownloaded);
            SettleAll(content, request => request.SetException(error));
        }
        // Several requests for the same content may be queued. All are settled by now, so they
        // leave the queue too, or the content would come up again. This has to follow the
        // settling, which finds them through the tracker.
        Forget(content);
        // Once a larger set is on the disk, its parts are as well: a request waiting for key A is
        // done when A and B have been downloaded.
        if (_contentTracker.GetState(content).Status == ContentStatus.Cached)
            _contentTracker.ForEachSubset(content, CompleteSubset);
    }

    async Task TryDownloadContentAsync(Content content, CancellationToken ct)
    {
        var state = _contentTracker.GetState(content);
        // The size is asked for again, because an earlier download may have brought these keys
        // while the request was waiting.
        var size = state.Status == ContentStatus.Cached ? ByteSize.Zero : await GetSizeAsync(content, ct);
        if (size == ByteSize.Zero)
        {
            state.SetStatus(ContentStatus.Cached);
            SettleAll(content, static request => request.SetStatus(RequestStatus.Succeeded));
        }
        else if (!connectivity.IsAnyInternetAvailable())
            FailToStart(content, state, RequestFailReason.NoConnection);
        else if (size > storageSpace.GetPersistentDataAvailableSpace())
            FailToStart(content, state, RequestFailReason.NotEnoughStorage);
        else
        {
            SettleAll(content, static request => request.SetStatus(RequestStatus.InProgress));
            var (succeeded, error) = await DownloadContentAsync(content, state, ct);
            // The tracker is read anew, so requests that joined during the download get the same
            // outcome.
            SettleAll(
                content,
                request =>
                {
                    if (succeeded)
                        request.SetStatus(RequestStatus.Succeeded);
                    else if (error != null)
                        request.SetException(error);
                    else
                        request.SetStatus(RequestStatus.Failed);
                }
            );
        }
    }

    /// <summary>
    /// Brings the content down and keeps the shared state current for all its requests. The state
    /// is set before each event, so listeners find it up to date. The outcome is returned, and the
    /// caller settles the requests after the last event.
    /// </summary>
    async Task<(bool Succeeded, Exception? Error)> DownloadContentAsync(Content content, ContentState state, CancellationToken ct)
    {
        state.SetStatus(ContentStatus.Downloading);
        OnDownloadStatusUpdated?.Invoke(content, DownloadStatus.InProgress);
        using var download = addressables.DownloadDependenciesAsync((IEnumerable<object>)content, ct);
        while (!download.IsCompleted && !ct.IsCancellationRequested)
        {
            state.SetProgress(download.GetDownloadStatus());
            await Step.Delay(ReportMilliseconds);
        }
        // Read once more, since the download may have ended during the last pause.
        state.SetProgress(download.GetDownloadStatus());
        bool succeeded = download.Status == AddressableOperationStatus.Succeeded;
        state.SetStatus(succeeded ? ContentStatus.Cached : ContentStatus.NotDownloaded);
        OnDownloadStatusUpdated?.Invoke(content, succeeded ? DownloadStatus.Completed : DownloadStatus.Failed);
        return (succeeded, download.Exception);
    }

    /// <summary>
    /// The event is raised for each open request with that request's own content, as equal contents
    /// may carry different metadata.
    /// </summary>
    void FailToStart(Content content, ContentState state, RequestFailReason reason)
    {
        state.SetStatus(ContentStatus.NotDownloaded);
        SettleAll(
            content,
            request =>
            {
                request.SetFailReason(reason);
                OnDownloadFailedToStart?.Invoke(request.Content, reason);
            }
        );
    }

    void CompleteSubset(Content subset)
    {
        var state = _contentTracker.GetState(subset);
        if (state.Status == ContentStatus.Cached)
            return;
        state.SetStatus(ContentStatus.Cached);
        SettleAll(subset, static request => request.SetStatus(RequestStatus.Succeeded));
        Forget(subset);
    }

    void Forget(Content content)
    {
        foreach (var request in _requestsTracker.GetContentRequests(content))
            prioritizer.RemoveRequest(request);
        _requestsTracker.Remove(content);
    }

    void SettleAll(Content content, Action<ContentDownloadRequest> settle)
    {
        foreach (var request in _requestsTracker.GetContentRequests(content))
            Settle(request, () => settle(request));
    }

    /// <summary>A complete request never changes again.</summary>
    static void Settle(ContentDownloadRequest request, Action settle)
    {
        if (!request.IsComplete())
            settle();
    }
}
