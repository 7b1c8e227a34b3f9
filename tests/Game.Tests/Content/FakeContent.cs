using Roamly.Engine;

namespace Roamly.Game.Tests;

/// <summary>A network and a disk that do as they are told.</summary>
sealed class FakeContent : IAddressablesService, IConnectivityService, IStorageInfo
{
    /// <summary>A newer version of something that came with the program.</summary>
    public const string Replacing = "replacing";

    readonly List<Download> _downloads = [];

    public event Action OnCatalogUpdated
    {
        add { }
        remove { }
    }

    /// <summary>Bytes to download by key; what is not here is on the disk.</summary>
    public Dictionary<string, long> Sizes { get; } = new() { ["a"] = 10 };
    public long Free { get; set; } = 1000;
    public InternetStatus Internet { get; set; } = InternetStatus.Available;
    public bool IsInitialized => true;

    InternetStatus IConnectivityService.InternetStatus => Internet;

    public void Finish(Exception? error = null) => _downloads[^1].Finish(error);

    public IGetDownloadSizeOperation GetDownloadSizeAsync(IEnumerable<object> keys, CancellationToken ct) =>
        keys.Contains("broken")
            ? new Size(0, new InvalidDataException("no such content"))
            : new Size(keys.Sum(key => Sizes.GetValueOrDefault((string)key)), null);

    public IDownloadDependenciesOperation DownloadDependenciesAsync(IEnumerable<object> keys, CancellationToken ct)
    {
        _downloads.Add(new());
        return _downloads[^1];
    }

    public ByteSize GetAvailableSpace(string path) => ByteSize.FromBytes(Free);

    public ByteSize GetSize(string path) => throw new NotSupportedException();

    public ByteSize GetTotalSize(string dirPath, SearchOption search, Func<FileInfo, bool>? filter = null) =>
        throw new NotSupportedException();

    public IAssetLoadOperation<T> LoadAssetAsync<T>(object key, CancellationToken ct) => throw new NotSupportedException();

    public IInstantiationOperation InstantiateAsync(object key, CancellationToken ct) => throw new NotSupportedException();

    public IInstantiationOperation InstantiateAsync(object key, Transform? parent, CancellationToken ct) =>
        throw new NotSupportedException();

    public IInstantiationOperation InstantiateAsync(
        object key,
        System.Numerics.Vector3 position,
        System.Numerics.Quaternion rotation,
        CancellationToken ct
    ) => throw new NotSupportedException();

    public ISceneLoadOperation LoadSceneAsync(object key, CancellationToken ct) => throw new NotSupportedException();

    public ISceneLoadOperation LoadSceneAsync(object key, SceneMode mode, CancellationToken ct) =>
        throw new NotSupportedException();

    public IGetDownloadSizeOperation GetDownloadSizeAsync(object key, CancellationToken ct) => GetDownloadSizeAsync([key], ct);

    public IDownloadDependenciesOperation DownloadDependenciesAsync(object key, CancellationToken ct) =>
        DownloadDependenciesAsync([key], ct);

    public ILocationsLoadOperation LoadResourceLocationsAsync(object key, CancellationToken ct) =>
        throw new NotSupportedException();

    public IEnumerable<string> GetAllKeys() => throw new NotSupportedException();

    public IEnumerable<ContentLocation> GetAllLocations(object key) => throw new NotSupportedException();

    /// <summary>Each piece lies in a bundle with its own name.</summary>
    public IEnumerable<string> GetAllBundles(object key) => [(string)key];

    /// <summary>One that is in use, and one that is on its way.</summary>
    public ILookup<string, UInt128> GetReferencedBundlesVersions() => new[] { 2, 3 }.ToLookup(_ => "place", i => (UInt128)i);

    public IReadOnlySet<string> GetReplacingBundles() => new HashSet<string> { Replacing };

    public IReadOnlyDictionary<string, UInt128> GetLocatorsLocalHashes() => new Dictionary<string, UInt128> { ["catalog"] = 7 };

    class Operation : IAddressableOperation
    {
        public AddressableOperationStatus Status { get; private set; }
        public Exception? Exception { get; private set; }
        public float Progress => 0;

        public bool IsValid() => true;

        public void WaitForCompletion() { }

        public void Dispose() { }

        public void Finish(Exception? error)
        {
            Exception = error;
            Status = error == null ? AddressableOperationStatus.Succeeded : AddressableOperationStatus.Failed;
        }
    }

    sealed class Size : Operation, IGetDownloadSizeOperation
    {
        public Size(long bytes, Exception? error)
        {
            Result = ByteSize.FromBytes(bytes);
            Finish(error);
        }

        public ByteSize Result { get; }
    }

    sealed class Download : Operation, IDownloadDependenciesOperation
    {
        public bool IsCompleted => Status != AddressableOperationStatus.None;

        public DownloadProgress GetDownloadStatus() => new(10, IsCompleted ? 10 : 5, IsCompleted);
    }
}
