/*
 * Holds waiting requests in one first-in, first-out list per priority, next to a dictionary that
 * knows which list each request is in. The two change together: adding fills both, removal clears
 * both, and a change of priority is a removal followed by an addition. Nothing here locks, so
 * calls must not overlap.
 */
namespace Code.Services.RemoteLoaderService;

/// <summary>The waiting requests: the most urgent first, and among equals the one that came first.</summary>
public interface IDownloadRequestsPrioritizer
{
    void AddRequest(ContentDownloadRequest request, RequestPriority priority);

    void UpdatePriority(ContentDownloadRequest request, RequestPriority priority);

    /// <summary>Takes the next one out, if there is any.</summary>
    ContentDownloadRequest? RetrieveRequest();

    void RemoveRequest(ContentDownloadRequest request);
}

public sealed class DownloadRequestsPrioritizer : IDownloadRequestsPrioritizer
{
    readonly Dictionary<ContentDownloadRequest, RequestPriority> _priorities = [];
    /// <summary>
    /// Indexed by the number of the RequestPriority, from Low at 0 to Highest at 3, so a new
    /// priority needs another list here.
    /// </summary>
    readonly List<ContentDownloadRequest>[] _queues =
    [
        [],
        [],
        [],
        [],
    ];

    public void AddRequest(ContentDownloadRequest request, RequestPriority priority)
    {
        if (!_priorities.TryAdd(request, priority))
            throw new InvalidOperationException("Request already added.");
        _queues[(int)priority].Add(request);
    }

    public void UpdatePriority(ContentDownloadRequest request, RequestPriority priority)
    {
        if (!_priorities.TryGetValue(request, out var before))
            throw new InvalidOperationException("Cannot update priority for unregistered request.");
        // Without this, setting the same priority again would send the request to the back of its
        // list.
        if (before == priority)
            return;
        RemoveRequest(request);
        AddRequest(request, priority);
    }

    public ContentDownloadRequest? RetrieveRequest()
    {
        // Asked in every frame, so it makes no garbage.
        for (int i = _queues.Length - 1; i >= 0; i--)
            if (_queues[i].Count > 0)
            {
                var next = _queues[i][0];
                RemoveRequest(next);
                return next;
            }
        return null;
    }

    public void RemoveRequest(ContentDownloadRequest request)
    {
        // A request that is not waiting is ignored.
        if (_priorities.Remove(request, out var priority))
            _queues[(int)priority].Remove(request);
    }
}
