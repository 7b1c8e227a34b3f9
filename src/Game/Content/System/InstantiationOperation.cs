namespace Code.Services.Addressables;

/// <summary>Loads a template and makes one copy of it, unless it is cancelled before.</summary>
public sealed class InstantiationOperation : AddressableOperation<Template>, IInstantiationOperation
{
    readonly CompleteCallbacks<IInstantiationOperation> _completeCallbacks = new();
    readonly Func<Template, SceneObject> _instantiationFunc;
    readonly CancellationTokenSource _cancellationSource;

    /// <param name="copy">Makes the copy at its place.</param>
    public InstantiationOperation(ContentSystem content, string key, Func<Template, SceneObject> copy, CancellationToken ct)
    {
        _instantiationFunc = copy;
        _cancellationSource = CancellationTokenSource.CreateLinkedTokenSource(ct);
        Follow(content.Load<Template>(key));
    }

    public event Action<IInstantiationOperation> OnComplete
    {
        add => _completeCallbacks.RegisterCallback(value);
        remove => _completeCallbacks.UnregisterCallback(value);
    }

    public SceneObject? Result { get; private set; }

    public override void Dispose()
    {
        _completeCallbacks.Dispose();
        _cancellationSource.Cancel();
        _cancellationSource.Dispose();
        if (Result.Exists())
            Result.Destroy();
        Result = null;
        base.Dispose();
    }

    protected override void Complete()
    {
        if (_cancellationSource.IsCancellationRequested)
            Status = AddressableOperationStatus.Canceled;
        else
        {
            if (Loaded != null)
                Result = _instantiationFunc(Loaded);
            base.Complete();
        }
        _completeCallbacks.Invoke(this);
    }
}
