namespace Code.Services.RemoteLoaderService;

/// <summary>The requests that are not complete, by what they ask for.</summary>
sealed class DownloadRequestsTracker
{
    readonly Dictionary<Content, List<ContentDownloadRequest>> _contentToRequests = [];

    public void Add(ContentDownloadRequest request)
    {
        if (!_contentToRequests.TryGetValue(request.Content, out var requests))
            _contentToRequests[request.Content] = requests = [];
        if (!requests.Contains(request))
            requests.Add(request);
    }

    public void Remove(ContentDownloadRequest request)
    {
        if (_contentToRequests.TryGetValue(request.Content, out var requests))
            requests.Remove(request);
    }

    public void Remove(Content content) => _contentToRequests.Remove(content);

    /// <summary>In the order in which they came. Handlers may add and remove requests meanwhile.</summary>
    public IReadOnlyList<ContentDownloadRequest> GetContentRequests(Content content) =>
        _contentToRequests.TryGetValue(content, out var requests) ? [.. requests] : [];
}
