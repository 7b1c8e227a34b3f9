namespace Code.Services.Addressables;

public sealed class SceneLoadOperation : AddressableOperation<Scene>, ISceneLoadOperation
{
    public SceneLoadOperation(ContentSystem content, string key, SceneMode mode) => Follow(content.LoadScene(key, mode));

    public Scene? Result => Loaded;
}

public sealed class GetDownloadSizeOperation : AddressableOperation<long>, IGetDownloadSizeOperation
{
    public GetDownloadSizeOperation(ContentSystem content, IEnumerable<string> keys) => Follow(content.SizeToDownload(keys));

    public ByteSize Result => ByteSize.FromBytes(Loaded);
}

/// <summary>All content ships with the game, so a download is over as soon as its size is known.</summary>
public sealed class DownloadDependenciesOperation : AddressableOperation<long>, IDownloadDependenciesOperation
{
    public DownloadDependenciesOperation(ContentSystem content, IEnumerable<string> keys) => Follow(content.SizeToDownload(keys));

    public bool IsCompleted => !IsValid() || Status != AddressableOperationStatus.None;

    public DownloadProgress GetDownloadStatus() => new(Loaded, Loaded, IsCompleted);
}

public sealed class LocationsLoadOperation : AddressableOperation<ContentLocation[]>, ILocationsLoadOperation
{
    public LocationsLoadOperation(ContentSystem content, string key) => Follow(content.FindAll(key));

    public IReadOnlyList<ContentLocation>? Result => Loaded;
}
