namespace Code.Services.Addressables;

/// <summary>
/// All content of the game by key: templates, scenes, pictures, sounds, records. A key is a text or a reference.
/// </summary>
public interface IAddressablesService
{
    /// <summary>Raised when a newer catalog is in use.</summary>
    event Action OnCatalogUpdated;

    bool IsInitialized { get; }

    IAssetLoadOperation<T> LoadAssetAsync<T>(object key, CancellationToken ct);

    IInstantiationOperation InstantiateAsync(object key, CancellationToken ct);

    IInstantiationOperation InstantiateAsync(object key, Transform? parent, CancellationToken ct);

    IInstantiationOperation InstantiateAsync(object key, Vector3 position, Quaternion rotation, CancellationToken ct);

    ISceneLoadOperation LoadSceneAsync(object key, CancellationToken ct);

    ISceneLoadOperation LoadSceneAsync(object key, SceneMode mode, CancellationToken ct);

    IGetDownloadSizeOperation GetDownloadSizeAsync(object key, CancellationToken ct);

    IGetDownloadSizeOperation GetDownloadSizeAsync(IEnumerable<object> keys, CancellationToken ct);

    IDownloadDependenciesOperation DownloadDependenciesAsync(object key, CancellationToken ct);

    /// <summary>Downloads what any of the keys needs, each bundle once.</summary>
    IDownloadDependenciesOperation DownloadDependenciesAsync(IEnumerable<object> keys, CancellationToken ct);

    ILocationsLoadOperation LoadResourceLocationsAsync(object key, CancellationToken ct);

    IEnumerable<string> GetAllKeys();

    IEnumerable<ContentLocation> GetAllLocations(object key);

    /// <summary>The bundles that a key needs, as often as it needs them.</summary>
    IEnumerable<string> GetAllBundles(object key);

    /// <summary>The versions of every bundle that a catalog names.</summary>
    ILookup<string, UInt128> GetReferencedBundlesVersions();

    /// <summary>The bundles with all that came with the program, in whatever version: it must stay playable offline.</summary>
    IReadOnlySet<string> GetReplacingBundles();

    /// <summary>The version of every catalog that has one.</summary>
    IReadOnlyDictionary<string, UInt128> GetLocatorsLocalHashes();
}
