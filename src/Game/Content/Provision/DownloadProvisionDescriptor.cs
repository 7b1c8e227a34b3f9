/*
 * Collects what a caller wants of an asset and then hands itself to a provider. Each With method
 * stores its value and returns the same object under an interface that offers the steps still
 * allowed, so the order is checked by the compiler and nothing is copied. Provide, written by the
 * two sealed classes, passes the object to the matching provider method, which reads the handlers
 * from it while it works.
 */
namespace Code.Services.Addressables;

/// <summary>Keeps the words of a wish; the interfaces see to their order.</summary>
public abstract class DownloadProvisionDescriptor<T>(object key) : IDownloadProvisionDescriptor<T>
{
    readonly Dictionary<string, object> _metadata = [];

    public object AssetKey => key;
    public Action<DownloadInfo>? DownloadHandler { get; private set; }
    public IReadOnlyDictionary<string, object> Metadata => _metadata;
    /// <summary>
    /// Stands when the caller leaves the priority out.
    /// </summary>
    public RequestPriority DownloadPriority { get; private set; } = RequestPriority.High;
    public Action? CancellationHandler { get; private set; }
    public Action? FailHandler { get; private set; }
    public Action<T>? SuccessHandler { get; private set; }

    /// <summary>
    /// Returns the same interface, so it can be repeated; a second value for a key replaces the
    /// first. Content copies the words when the request is made, so later changes do not reach it.
    /// </summary>
    public IDownloadProvisionDescriptor<T> WithMetadataValue(string key, object value)
    {
        _metadata[key] = value;
        return this;
    }

    public IDownloadPriorityDescriptor<T> WithDownloadHandler(Action<DownloadInfo> handler)
    {
        DownloadHandler = handler;
        return this;
    }

    public ICancelledProvisionDescriptor<T> WithDownloadPriority(RequestPriority priority)
    {
        DownloadPriority = priority;
        return this;
    }

    public IFailedProvisionDescriptor<T> WithCancellationCallback(Action handler)
    {
        CancellationHandler = handler;
        return this;
    }

    public ISuccessfulProvisionDescriptor<T> WithFailCallback(Action handler)
    {
        FailHandler = handler;
        return this;
    }

    public IAssetProvisionDescriptor<T> WithSuccessCallback(Action<T> handler)
    {
        SuccessHandler = handler;
        return this;
    }

    public abstract IProvisionOpHandle Provide();
}

public sealed class AssetLoadDescriptor<T>(object key, IAssetsProvider provider)
    : DownloadProvisionDescriptor<T>(key),
        IAssetLoadDescriptor<T>
{
    public override IProvisionOpHandle Provide() => provider.LoadAssetAsync(this);
}

public sealed class TemplateInstantiationDescriptor(object key, IAssetsProvider provider)
    : DownloadProvisionDescriptor<SceneObject>(key),
        ITemplateInstantiationDescriptor
{
    public Transform? Parent { get; private set; }

    /// <summary>
    /// Comes first in the chain, because the interface it returns no longer offers ToParent. If
    /// left out, the provider gets a null parent.
    /// </summary>
    public IDownloadProvisionDescriptor<SceneObject> ToParent(Transform parent)
    {
        Parent = parent;
        return this;
    }

    public override IProvisionOpHandle Provide() => provider.InstantiateTemplateAsync(this);
}
