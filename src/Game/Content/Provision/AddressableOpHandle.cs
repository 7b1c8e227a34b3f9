/*
 * Lets the owner of a provision end it: Dispose cancels the token that the provider watches, then
 * disposes the load if one has begun.
 */
namespace Code.Services.Addressables;

public sealed class AddressableOpHandle : IProvisionOpHandle
{
    readonly CancellationTokenSource _cancellationSource = new();

    /// <summary>
    /// The token is read once and kept, because a disposed source throws when asked for it, and the
    /// provider reads it later.
    /// </summary>
    public AddressableOpHandle() => CancellationToken = _cancellationSource.Token;

    public CancellationToken CancellationToken { get; }

    /// <summary>The load, as soon as it has begun.</summary>
    public IAddressableOperation? Operation { get; set; }

    public void Dispose()
    {
        _cancellationSource.Cancel();
        _cancellationSource.Dispose();
        Operation?.Dispose();
    }
}
