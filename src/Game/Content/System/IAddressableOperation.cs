namespace Code.Services.Addressables;

public enum AddressableOperationStatus
{
    /// <summary>Still running.</summary>
    None,
    Succeeded,
    Failed,
    Canceled,
}

/// <summary>A request for content. Disposing it gives back what it has loaded.</summary>
public interface IAddressableOperation : IDisposable
{
    AddressableOperationStatus Status { get; }

    /// <summary>Why it has failed, if somebody has said so.</summary>
    Exception? Exception { get; }

    /// <summary>From 0 to 1.</summary>
    float Progress { get; }

    /// <summary>Until what it has loaded is given back.</summary>
    bool IsValid();

    /// <summary>Blocks until status, error and result are final.</summary>
    void WaitForCompletion();
}

public interface IAddressableOperation<out T> : IAddressableOperation
{
    T? Result { get; }
}

/// <summary>Makes a copy of a template. The copy goes when the operation is disposed.</summary>
public interface IInstantiationOperation : IAddressableOperation<SceneObject>
{
    /// <summary>A handler that comes late is called at once.</summary>
    event Action<IInstantiationOperation> OnComplete;
}

/// <summary>Loads an asset.</summary>
public interface IAssetLoadOperation<T> : IAddressableOperation<T>
{
    /// <summary>A handler that comes late is called at once.</summary>
    event Action<IAssetLoadOperation<T>> OnComplete;
}

/// <summary>Loads a scene; disposing it unloads the scene.</summary>
public interface ISceneLoadOperation : IAddressableOperation<Scene>;

/// <summary>Finds out how much has to be downloaded.</summary>
public interface IGetDownloadSizeOperation : IAddressableOperation<ByteSize>;

/// <summary>Downloads all that some content needs.</summary>
public interface IDownloadDependenciesOperation : IAddressableOperation
{
    bool IsCompleted { get; }

    DownloadProgress GetDownloadStatus();
}

/// <summary>Finds where some content comes from.</summary>
public interface ILocationsLoadOperation : IAddressableOperation<IReadOnlyList<ContentLocation>>;

/// <summary>How far a download has come.</summary>
public readonly record struct DownloadProgress(long TotalBytes, long DownloadedBytes, bool IsDone);
