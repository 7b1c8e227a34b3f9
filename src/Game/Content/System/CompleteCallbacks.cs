namespace Code.Services.Addressables;

/// <summary>The handlers of something that completes once. Whoever comes later is told at once.</summary>
public sealed class CompleteCallbacks<T> : IDisposable
{
    List<Action<T>>? _deferredCallbacks;
    T? _value;
    bool _isComplete,
        _isDisposed;

    public void RegisterCallback(Action<T> handler)
    {
        ThrowIfDisposed();
        if (_isComplete)
            handler(_value!);
        else
            (_deferredCallbacks ??= []).Add(handler);
    }

    public void UnregisterCallback(Action<T> handler) => _deferredCallbacks?.Remove(handler);

    public void Invoke(T value)
    {
        ThrowIfDisposed();
        if (_isComplete)
            throw new InvalidOperationException("Cannot invoke a complete callback after it has been completed.");
        (_value, _isComplete) = (value, true);
        var callbacks = _deferredCallbacks;
        _deferredCallbacks = null;
        foreach (var callback in callbacks ?? [])
            callback(value);
    }

    public void Dispose()
    {
        ThrowIfDisposed();
        _deferredCallbacks = null;
        _value = default;
        _isDisposed = true;
    }

    void ThrowIfDisposed()
    {
        if (_isDisposed)
            throw new ObjectDisposedException("CompleteCallbacks");
    }
}
