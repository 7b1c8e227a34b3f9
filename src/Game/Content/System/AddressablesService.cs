using System.Globalization;
using Code.Services.LateInitializeService;

namespace Code.Services.Addressables;

/// <summary>Stands between the game and the engine's content system.</summary>
public sealed class AddressablesService : IAsyncInitializable, IAddressablesService
{
    public event Action? OnCatalogUpdated;

    public bool IsInitialized { get; private set; }

    ContentSystem Content =>
        IsInitialized ? App.Current.Content : throw new InvalidOperationException("Addressables service is not initialized.");

    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        progress?.Report(0);
        await Follow(App.Current.Content.Start(), 0, 1, ct, progress);
        IsInitialized = true;
        progress?.Report(1);
    }

    /// <summary>Reads every catalog again that has become another one.</summary>
    public async Task UpdateCatalogsIfNeededAsync(CancellationToken ct, IProgress<float>? progress)
    {
        const float check = .25f;
        progress?.Report(0);
        string[] outdated = await Follow(Content.CheckForUpdates(), 0, check, ct, progress);
        for (int i = 0; i < outdated.Length; i++)
        {
            float Share(int done) => check + (1 - check) * done / outdated.Length;
            await Follow(Content.Read(outdated[i]), Share(i), Share(i + 1), ct, progress);
        }
        if (outdated.Length > 0)
            OnCatalogUpdated?.Invoke();
        progress?.Report(1);
    }

    public IAssetLoadOperation<T> LoadAssetAsync<T>(object key, CancellationToken ct) =>
        new AssetLoadOperation<T>(Content, KeyOf(key));

    public IInstantiationOperation InstantiateAsync(object key, CancellationToken ct) => InstantiateAsync(key, null, ct);

    public IInstantiationOperation InstantiateAsync(object key, Transform? parent, CancellationToken ct) =>
        new InstantiationOperation(Content, KeyOf(key), template => template.Create(parent), ct);

    public IInstantiationOperation InstantiateAsync(object key, Vector3 position, Quaternion rotation, CancellationToken ct) =>
        new InstantiationOperation(Content, KeyOf(key), template => template.Create(position, rotation), ct);

    public ISceneLoadOperation LoadSceneAsync(object key, CancellationToken ct) => LoadSceneAsync(key, SceneMode.Single, ct);

    public ISceneLoadOperation LoadSceneAsync(object key, SceneMode mode, CancellationToken ct) =>
        new SceneLoadOperation(Content, KeyOf(key), mode);

    public IGetDownloadSizeOperation GetDownloadSizeAsync(object key, CancellationToken ct) => GetDownloadSizeAsync([key], ct);

    public IGetDownloadSizeOperation GetDownloadSizeAsync(IEnumerable<object> keys, CancellationToken ct) =>
        new GetDownloadSizeOperation(Content, keys.Select(KeyOf));

    public IDownloadDependenciesOperation DownloadDependenciesAsync(object key, CancellationToken ct) =>
        DownloadDependenciesAsync([key], ct);

    public IDownloadDependenciesOperation DownloadDependenciesAsync(IEnumerable<object> keys, CancellationToken ct) =>
        new DownloadDependenciesOperation(Content, keys.Select(KeyOf));

    public ILocationsLoadOperation LoadResourceLocationsAsync(object key, CancellationToken ct) =>
        new LocationsLoadOperation(Content, KeyOf(key));

    public IEnumerable<string> GetAllKeys() => Content.Sources.SelectMany(source => source.Keys);

    public IEnumerable<ContentLocation> GetAllLocations(object key) =>
        Content.Sources.Select(source => source.Find(KeyOf(key))).OfType<ContentLocation>();

    public IEnumerable<string> GetAllBundles(object key) =>
        GetAllLocations(key).SelectMany(location => location.Dependencies.Prepend(location)).Where(IsBundle).Select(NameOf);

    public ILookup<string, UInt128> GetReferencedBundlesVersions() =>
        Bundles.ToLookup(NameOf, bundle => Hash(bundle.BundleHash!));

    public IReadOnlySet<string> GetReplacingBundles() => Bundles.Select(NameOf).ToHashSet();

    public IReadOnlyDictionary<string, UInt128> GetLocatorsLocalHashes() =>
        Content
            .Sources.Where(source => !string.IsNullOrEmpty(source.Hash) && source.Id.Length > 0)
            .ToDictionary(source => source.Id, source => Hash(source.Hash!));

    IEnumerable<ContentLocation> Bundles =>
        from source in Content.Sources
        from location in source.Keys.Select(source.Find).OfType<ContentLocation>()
        where IsBundle(location)
        select location;

    static string KeyOf(object key) => (key as ContentReference)?.Key ?? (string)key;

    static bool IsBundle(ContentLocation location) => location.BundleHash != null;

    /// <summary>As the cache calls it.</summary>
    static string NameOf(ContentLocation bundle) => System.IO.Path.GetFileNameWithoutExtension(bundle.Key);

    static UInt128 Hash(string digits) => UInt128.Parse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture);

    /// <summary>Waits for one of the engine's own requests, which fills its part of the progress, and gives it back.</summary>
    static async Task<T> Follow<T>(ContentHandle<T> handle, float from, float to, CancellationToken ct, IProgress<float>? progress)
    {
        try
        {
            while (!handle.IsDone)
            {
                ct.ThrowIfCancellationRequested();
                progress?.Report(float.Lerp(from, to, handle.Percent));
                await Step.NextFrame();
            }
            return handle.Error == null ? handle.Result! : throw handle.Error;
        }
        finally
        {
            handle.Release();
        }
    }
}
