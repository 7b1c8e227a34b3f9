namespace Code.Services.Addressables;

public sealed class AssetLoadOperation<T> : AddressableOperation<T>, IAssetLoadOperation<T>
{
    readonly CompleteCallbacks<IAssetLoadOperation<T>> _completeCallbacks = new();

    public AssetLoadOperation(ContentSystem content, string key) => Follow(content.Load<T>(key));

    public event Action<IAssetLoadOperation<T>> OnComplete
    {
        add => _completeCallbacks.RegisterCallback(value);
        remove => _completeCallbacks.UnregisterCallback(value);
    }

    public T? Result => Loaded;

    public override void Dispose()
    {
        _completeCallbacks.Dispose();
        base.Dispose();
    }

    protected override void Complete()
    {
        base.Complete();
        _completeCallbacks.Invoke(this);
    }
}
