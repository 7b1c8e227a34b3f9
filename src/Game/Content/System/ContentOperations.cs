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

public sealed class DownloadDependenciesOperation : AddressableOperation<bool>, IDownloadDependenciesOperation
{
    readonly ContentDownload _download;

    public DownloadDependenciesOperation(ContentSystem content, IEnumerable<string> keys)
    {
        _download = content.Download(keys);
        Follow(_download.Handle);
    }

    public bool IsCompleted => !IsValid() || Status != AddressableOperationStatus.None;

    public DownloadProgress GetDownloadStatus() => new(_download.TotalBytes, _download.DownloadedBytes, IsCompleted);
}

public sealed class LocationsLoadOperation : AddressableOperation<ContentLocation[]>, ILocationsLoadOperation
{
    public LocationsLoadOperation(ContentSystem content, string key) => Follow(content.FindAll(key));

    public IReadOnlyList<ContentLocation>? Result => Loaded;
}
