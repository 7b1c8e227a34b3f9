namespace Code.Bootstrap;

/// <summary>Lets the cache be tidied at each start, if that is due. The start goes on meanwhile.</summary>
public sealed class AddressablesCacheCleaner(IContentCacheCleaner cacheCleaner) : IInitializable, IDisposable
{
    readonly CancellationTokenSource _lifetimeCts = new();

    public void Initialize() => cacheCleaner.CleanNonReferencedBundlesIfNeededAsync(_lifetimeCts.Token).Forget();

    public void Dispose() => _lifetimeCts.CancelAndDispose();
}
