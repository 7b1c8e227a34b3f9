namespace Code.Services.RemoteLoaderService.V2;

/// <summary>
/// What the player wants is downloaded at once. While he wants nothing, the modes are asked what they will need next, and that is
/// fetched piece by piece. Both leave others some room on the disk.
/// </summary>
public sealed class AddressablesContentDownloader(
    IAddressablesService addressables,
    IConnectivityService connectivity,
    IStorageInfo storageInfo,
    IStorageLimits storageLimits,
    IContentDownloadAnalytics analytics,
    IContentCacheCleaner cacheCleaner,
    [Optional] IReadOnlyList<IContentDownloadInfoProvider> downloadInfoProviders
) : IContentDownloader, ITickable, IDisposable
{
    const int ReportMilliseconds = 100;

    readonly List<ContentDownloadRequest> _activeMainRequests = [];
    readonly CancellationTokenSource _lifetimeCts = new();
    bool _isBackgroundDownloadRequested,
        _isBackgroundDownloadInProgress;

    public IContentDownloadRequest DownloadContent(Content content)
    {
        if (_activeMainRequests.Find(active => active.Content.Equals(content)) is { } same)
            return same;
        var request = Request(content);
        _activeMainRequests.Add(request);
        RunMainRequestAsync(request).Forget();
        return request;
    }

    public void TryStartBackgroundDownload() => _isBackgroundDownloadRequested = true;

    public bool IsContentDownloaded(Content content)
    {
        using var query = addressables.GetDownloadSizeAsync(content, _lifetimeCts.Token);
        query.WaitForCompletion();
        return query.Result == ByteSize.Zero;
    }

    public void Tick()
    {
        if (!_isBackgroundDownloadRequested)
            return;
        _isBackgroundDownloadRequested = false;
        if (!_isBackgroundDownloadInProgress && _activeMainRequests.Count == 0)
            RunBackgroundPassAsync(_lifetimeCts.Token).Forget();
    }

    public void Dispose() => _lifetimeCts.CancelAndDispose();

    static ContentDownloadRequest Request(Content content) => new(content, new(), RequestPriority.Highest);

    async Task RunMainRequestAsync(ContentDownloadRequest request)
    {
        await StartRequestAsync(request, storageLimits.GetMainLimit(), _lifetimeCts.Token);
        _activeMainRequests.Remove(request);
        // What was on the disk already has kept nobody waiting.
        _isBackgroundDownloadRequested |= request.Status != RequestStatus.Succeeded || request.TotalSize != null;
    }

    /// <summary>Leads a request to its end, whatever happens on the way.</summary>
    async Task StartRequestAsync(ContentDownloadRequest request, ByteSize limit, CancellationToken ct)
    {
        try
        {
            var size = await GetDownloadSizeAsync(request.Content, ct);
            if (size == ByteSize.Zero)
                request.SetStatus(RequestStatus.Succeeded);
            else if (!connectivity.IsAnyInternetAvailable())
                FailToStart(request, RequestFailReason.NoConnection);
            else if (storageInfo.GetPersistentDataAvailableSpace() < limit + size)
                FailToStart(request, RequestFailReason.NotEnoughStorage);
            else
                await DownloadAsync(request, ct);
        }
        catch (OperationCanceledException)
        {
            bool hasStarted = request.Status == RequestStatus.InProgress;
            request.SetStatus(RequestStatus.Canceled);
            if (hasStarted)
                analytics.LogDownloadCanceled(request);
            else
                analytics.LogDownloadFailedToStart(request);
        }
        catch (Exception error)
        {
            request.SetException(error);
            analytics.LogDownloadFailed(request);
        }
    }

    async Task<ByteSize> GetDownloadSizeAsync(IEnumerable<object> keys, CancellationToken ct)
    {
        ct.ThrowIfCancellationRequested();
        using var query = addressables.GetDownloadSizeAsync(keys, ct);
        await query.WaitForCompletionAsync(ct);
        return query.Result;
    }

    void FailToStart(ContentDownloadRequest request, RequestFailReason reason)
    {
        request.SetFailReason(reason);
        analytics.LogDownloadFailedToStart(request);
    }

    async Task DownloadAsync(ContentDownloadRequest request, CancellationToken ct)
    {
        request.SetStatus(RequestStatus.InProgress);
        analytics.LogDownloadStarted(request);
        using var download = addressables.DownloadDependenciesAsync((IEnumerable<object>)request.Content, ct);
        for (; !download.IsCompleted; await Step.Delay(ReportMilliseconds, ct))
            request.SetProgress(download.GetDownloadStatus());
        request.SetProgress(download.GetDownloadStatus());
        if (download.Status == AddressableOperationStatus.Succeeded)
        {
            request.SetStatus(RequestStatus.Succeeded);
            analytics.LogDownloadCompleted(request);
            return;
        }
        if (download.Exception != null)
            request.SetException(download.Exception);
        else
            request.SetStatus(RequestStatus.Failed);
        analytics.LogDownloadFailed(request);
    }

    /// <summary>Fetches the most urgent wish that can be fulfilled. If that works, another pass follows.</summary>
    async Task RunBackgroundPassAsync(CancellationToken ct)
    {
        _isBackgroundDownloadInProgress = true;
        try
        {
            var wishes = await CollectWishesAsync(ct);
            // The player may have asked for something meanwhile.
            if (_activeMainRequests.Count > 0)
                return;
            foreach (var wish in wishes)
            {
                var request = Request(wish.Content);
                await StartRequestAsync(request, storageLimits.GetBackgroundLimit(), ct);
                _isBackgroundDownloadRequested |= request.Status == RequestStatus.Succeeded;
                if (request.FailReason == RequestFailReason.NotEnoughStorage)
                    cacheCleaner.CleanSpace(storageLimits.GetCacheCleaningTarget());
                if (request.Status == RequestStatus.Succeeded || request.FailReason == RequestFailReason.NotEnoughStorage)
                    return;
            }
        }
        finally
        {
            _isBackgroundDownloadInProgress = false;
        }
    }

    /// <summary>One wish of each mode at most, the most urgent first.</summary>
    async Task<IEnumerable<ContentDownloadInfo>> CollectWishesAsync(CancellationToken ct)
    {
        var wishes = new List<(ContentDownloadInfo Wish, int Rank)>();
        foreach (var provider in downloadInfoProviders)
            if (await provider.GetNextContentToPreDownload(IsCachedAsync, ct) is { } wish)
                wishes.Add((wish, provider.Priority));
        return wishes
            .OrderByDescending(entry => entry.Wish.DownloadPriority)
            .ThenByDescending(entry => entry.Rank)
            .Select(entry => entry.Wish);

        async Task<bool> IsCachedAsync(IEnumerable<object> keys) => await GetDownloadSizeAsync(keys, ct) == ByteSize.Zero;
    }
}
