namespace Code.Services.Addressables;

// A wish for an asset is said in one sentence, which only goes forward: words about it, who hears of the download, its priority,
// who hears of its end, and last of all Provide. Every step may be left out.

public interface IAssetProvisionDescriptor<T>
{
    object AssetKey { get; }

    /// <summary>Starts. What it gives stays valid until the handle is disposed.</summary>
    IProvisionOpHandle Provide();
}

public interface ISuccessfulProvisionDescriptor<T> : IAssetProvisionDescriptor<T>
{
    Action<T>? SuccessHandler { get; }

    IAssetProvisionDescriptor<T> WithSuccessCallback(Action<T> handler);
}

public interface IFailedProvisionDescriptor<T> : ISuccessfulProvisionDescriptor<T>
{
    Action? FailHandler { get; }

    ISuccessfulProvisionDescriptor<T> WithFailCallback(Action handler);
}

public interface ICancelledProvisionDescriptor<T> : IFailedProvisionDescriptor<T>
{
    Action? CancellationHandler { get; }

    IFailedProvisionDescriptor<T> WithCancellationCallback(Action handler);
}

public interface IDownloadPriorityDescriptor<T> : ICancelledProvisionDescriptor<T>
{
    RequestPriority DownloadPriority { get; }

    ICancelledProvisionDescriptor<T> WithDownloadPriority(RequestPriority priority);
}

public interface IDownloadProvisionDescriptor<T> : IDownloadPriorityDescriptor<T>
{
    Action<DownloadInfo>? DownloadHandler { get; }
    IReadOnlyDictionary<string, object> Metadata { get; }

    IDownloadProvisionDescriptor<T> WithMetadataValue(string key, object value);

    IDownloadPriorityDescriptor<T> WithDownloadHandler(Action<DownloadInfo> handler);
}

/// <summary>A wish for an asset.</summary>
public interface IAssetLoadDescriptor<T> : IDownloadProvisionDescriptor<T>;

/// <summary>A wish for a copy of a template.</summary>
public interface ITemplateInstantiationDescriptor : IDownloadProvisionDescriptor<SceneObject>
{
    Transform? Parent { get; }

    IDownloadProvisionDescriptor<SceneObject> ToParent(Transform parent);
}
