/*
 * Turns a descriptor into a loaded asset or an instantiated template. Both public methods return a
 * handle at once and leave the work to ProvideAsync, which waits for DownloadAsync, then starts
 * the load and at last calls one of the descriptor's end handlers. The handle links the caller to
 * the running work: its token is checked at each stage, and the load is stored in it so that
 * disposing the handle also disposes the load.
 */
namespace Code.Services.Addressables;

/// <param name="downloader">May be absent: then only what is on the disk can be given.</param>
public sealed class AddressableAssetsProvider(IAddressablesService addressables, [Optional] IContentDownloader? downloader)
    : IAssetsProvider
{
    const int ReportMilliseconds = 100;

    public IProvisionOpHandle LoadAssetAsync<T>(IAssetLoadDescriptor<T> descriptor)
    {
        var handle = new AddressableOpHandle();
        // The load is passed as a delegate, so nothing is asked of the addressables before the
        // download has succeeded.
        Start(descriptor, () => addressables.LoadAssetAsync<T>(descriptor.AssetKey, handle.CancellationToken), handle);
        return handle;
    }

    public IProvisionOpHandle InstantiateTemplateAsync(ITemplateInstantiationDescriptor descriptor)
    {
        var handle = new AddressableOpHandle();
        Start(
            descriptor,
            () => addressables.InstantiateAsync(descriptor.AssetKey, descriptor.Parent, handle.CancellationToken),
            handle
        );
        return handle;
    }

    void Start<T>(IDownloadProvisionDescriptor<T> descriptor, Func<IAddressableOperation<T>> load, AddressableOpHandle handle) =>
        ProvideAsync(descriptor, load, handle).Forget();

    /// <summary>Exactly one of the three handlers hears of the end, also when a wait ends with an error.</summary>
    async Task ProvideAsync<T>(
        IDownloadProvisionDescriptor<T> descriptor,
        Func<IAddressableOperation<T>> load,
        AddressableOpHandle handle
    )
    {
        var ct = handle.CancellationToken;
        IAddressableOperation<T>? operation = null;
        var status = RequestStatus.Failed;
        try
        {
            status = await DownloadAsync(descriptor, ct);
            // A handle disposed during the download had no operation to dispose yet. Starting the
            // load now would leave one that the handle's Dispose has already missed, so the token
            // is checked first.
            if (status == RequestStatus.Succeeded && !ct.IsCancellationRequested)
            {
                // Stored before the wait, so that Dispose can reach a load that is still running.
                handle.Operation = operation = load();
                await operation.WaitForCompletionAsync(ct);
            }
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Log.Warning($"'{descriptor.AssetKey}' could not be provided: {error.Message}");
            status = RequestStatus.Failed;
        }
        catch (OperationCanceledException)
        {
            status = RequestStatus.Canceled;
        }
        // Cancellation is asked about first: a load may have succeeded although the handle was
        // disposed meanwhile, and its result must not reach the success handler. The status tells
        // of the download alone, so the operation's own status counts too: a finished download
        // followed by a failed load ends in FailHandler. The handlers run outside the try, so one
        // that throws does not set off a second.
        if (ct.IsCancellationRequested || status == RequestStatus.Canceled)
            descriptor.CancellationHandler?.Invoke();
        else if (status == RequestStatus.Succeeded && operation is { Status: AddressableOperationStatus.Succeeded })
            descriptor.SuccessHandler?.Invoke(operation.Result!);
        else
            descriptor.FailHandler?.Invoke();
    }

    async Task<RequestStatus> DownloadAsync<T>(IDownloadProvisionDescriptor<T> descriptor, CancellationToken ct)
    {
        // With no downloader this step counts as done, and the load itself shows whether the asset
        // is there.
        if (downloader == null)
            return RequestStatus.Succeeded;
        var content = new Content(descriptor.AssetKey, descriptor.Metadata);
        var request = downloader.RequestContent(content, descriptor.DownloadPriority);
        // Content already known as cached completes within RequestContent, so the loop is skipped
        // and the download handler hears nothing. PictureExtensions relies on this to tell a
        // picture from the disk from one that has to fade in.
        while (!request.IsComplete() && !ct.IsCancellationRequested)
        {
            descriptor.DownloadHandler?.Invoke(DownloadInfo.Of(request));
            // Without a listener the request is checked each frame, so the load follows quickly.
            // With one, the wait also spaces out the reports, and the end may be noticed up to
            // about 100 ms late.
            if (descriptor.DownloadHandler == null)
                await Step.NextFrame();
            else
                await Step.Delay(ReportMilliseconds);
        }
        var end =
            ct.IsCancellationRequested ? RequestStatus.Canceled
            : request.Status == RequestStatus.Succeeded ? RequestStatus.Succeeded
            : RequestStatus.Failed;
        // Success is not reported here, as the success handler follows after the load. The status
        // is passed in because a cancelled handle can leave the request itself still in progress.
        if (end != RequestStatus.Succeeded)
            descriptor.DownloadHandler?.Invoke(DownloadInfo.Of(request, end));
        return end;
    }
}
