namespace Roamly.Engine;

/// <summary>Ends a conversation in which the other side says nothing any more, and tells all its troubles alike.</summary>
sealed class Silence(TimeSpan patience, CancellationToken stop) : IDisposable
{
    readonly CancellationTokenSource _end = CancellationTokenSource.CreateLinkedTokenSource(stop);

    public async Task<T> Limit<T>(Func<CancellationToken, Task<T>> wait)
    {
        _end.CancelAfter(patience);
        try
        {
            return await wait(_end.Token);
        }
        catch (OperationCanceledException error) when (!stop.IsCancellationRequested)
        {
            throw new DownloadException(DownloadTrouble.Connection, "The content server has fallen silent.", error);
        }
        catch (Exception error) when (error is HttpRequestException or IOException and not DownloadException)
        {
            throw new DownloadException(DownloadTrouble.Connection, error.Message, error);
        }
    }

    public void Dispose() => _end.Dispose();
}
