namespace Code.Services.Addressables;

/// <summary>What all operations share: they follow one handle of the engine's content system.</summary>
public abstract class AddressableOperation<T> : IAddressableOperation
{
    ContentHandle<T> _handle = null!;

    public AddressableOperationStatus Status { get; protected set; }
    public Exception? Exception { get; protected set; }
    public float Progress => IsValid() ? _handle.Percent : 0;

    protected T? Loaded => _handle.Result;

    public bool IsValid() => _handle.IsValid;

    public void WaitForCompletion() => _handle.Wait();

    /// <summary>A request in flight is finished first; the engine sees to that.</summary>
    public virtual void Dispose()
    {
        _handle.Completed -= OnHandleCompleted;
        _handle.Release();
    }

    /// <summary>The last step of every constructor: a handle that is done completes the operation at once.</summary>
    protected void Follow(ContentHandle<T> handle)
    {
        _handle = handle;
        handle.Completed += OnHandleCompleted;
    }

    protected virtual void Complete()
    {
        Exception = _handle.Error;
        Status = _handle.Succeeded ? AddressableOperationStatus.Succeeded : AddressableOperationStatus.Failed;
    }

    void OnHandleCompleted(ContentHandle handle)
    {
        if (Status == AddressableOperationStatus.None)
            Complete();
    }
}
