/*
 * Lets callers await an operation by polling its status once per frame.
 */
namespace Code.Services.Addressables;

public static class AddressableOperationExtensions
{
    public static bool IsDone(this IAddressableOperation operation) => operation.Status != AddressableOperationStatus.None;

    /// <summary>Waits frame by frame. Ends with the operation's error; a cancelled operation ends it normally.</summary>
    public static async Task WaitForCompletionAsync(
        this IAddressableOperation operation,
        CancellationToken ct,
        IProgress<float>? progress = null
    )
    {
        // Cancelling ends only this wait; the operation itself is neither cancelled nor disposed.
        // If it is done already, the token is not looked at.
        while (!operation.IsDone())
        {
            ct.ThrowIfCancellationRequested();
            progress?.Report(operation.Progress);
            await Step.NextFrame();
        }
        // Rethrows with the original stack trace kept.
        if (operation.Exception is { } error)
            System.Runtime.ExceptionServices.ExceptionDispatchInfo.Throw(error);
        progress?.Report(operation.Progress);
    }
}
