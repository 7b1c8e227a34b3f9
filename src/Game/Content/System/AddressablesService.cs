/*
 * Loads assets, scenes and bundles by key through the engine's content system, and updates its
 * catalogs. InitializeAsync comes first: until it has set IsInitialized, the Content property
 * throws, and with it the members that use it. Load, size and download calls turn keys into
 * strings and return a new operation object, while the service's own waits go through Follow. The
 * bundle queries walk the content sources and give names and UInt128 versions, the types that
 * AddressablesCache works with.
 */
using System.Globalization;

namespace Code.Services.Addressables;

/// <summary>Stands between the game and the engine's content system.</summary>
public sealed class AddressablesService(IStorageAnalytics? storageAnalytics = null) : IAsyncInitializable, IAddressablesService
{
    public event Action? OnCatalogUpdated;

    public bool IsInitialized { get; private set; }

    ContentSystem Content =>
        IsInitialized ? App.Current.Content : throw new InvalidOperationException("Addressables service is not initialized.");

    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        var app = App.Current;
        progress?.Report(0);
        storageAnalytics?.LogStorageInfo("addressables_init_start");
        await Follow(app.Content.Start(), ct, progress);
        // Set only after the start has succeeded, so a failed or cancelled start leaves Content
        // throwing.
        IsInitialized = true;
        // The fetch started below is let go without a wait, and its outcome is not looked at here;
        // UpdateCatalogsIfNeededAsync calls FetchUpdate again and waits for that.
        app.Content.Server = ContentServer.At(RemoteContent.CdnUrl, app.Computer);
        // The server has until the game needs its lists.
        if (RemoteContent.MayBeNewerThan(this.GetCombinedLocalHash()))
            app.Content.FetchUpdate().Release();
        progress?.Report(1);
        storageAnalytics?.LogStorageInfo("addressables_init_end");
    }

    /// <summary>Waits until all has come that a newer catalog takes, and lets it hold.</summary>
    public async Task UpdateCatalogsIfNeededAsync(CancellationToken ct, IProgress<float>? progress)
    {
        progress?.Report(0);
        // If the wait fails or is cancelled, the exception leaves before ApplyUpdate is reached.
        // The event comes after ApplyUpdate, so that handlers such as the reset in
        // AddressablesCatalogsUpdater run once the update holds.
        if (await Follow(Content.FetchUpdate(), ct, progress))
        {
            storageAnalytics?.LogStorageInfo("addressables_catalogs_update_start");
            Content.ApplyUpdate();
            storageAnalytics?.LogStorageInfo("addressables_catalogs_update_end");
            OnCatalogUpdated?.Invoke();
        }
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

    /// <summary>
    /// A collection expression does not convert to object, so this picks the overload for several
    /// keys and does not call itself.
    /// </summary>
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

    /// <summary>
    /// The location itself is put in front of its dependencies, as a key may name a bundle
    /// directly. Names can repeat.
    /// </summary>
    public IEnumerable<string> GetAllBundles(object key) =>
        GetAllLocations(key).SelectMany(location => location.Dependencies.Prepend(location)).Where(IsBundle).Select(NameOf);

    /// <summary>
    /// A name may have several versions: one that a source holds with hash 1 and Content.Coming
    /// with hash 2 gives both. An unknown name gives an empty sequence, not an error.
    /// </summary>
    public ILookup<string, UInt128> GetReferencedBundlesVersions() =>
        Content
            .Sources.SelectMany(source => source.Keys.Select(source.Find).OfType<ContentLocation>())
            .Where(IsBundle)
            .Select(bundle => (Name: NameOf(bundle), Version: bundle.BundleHash!))
            .Concat(Content.Coming.Select(bundle => (bundle.Name, Version: bundle.Hash)))
            .ToLookup(bundle => bundle.Name, bundle => Hash(bundle.Version));

    public IReadOnlySet<string> GetReplacingBundles() => Content.Replacing.Select(bundle => bundle.Name).ToHashSet();

    /// <summary>
    /// An empty hash would make the parse throw, so such sources are left out, as are those with an
    /// empty id. Two sources with the same id make ToDictionary throw.
    /// </summary>
    public IReadOnlyDictionary<string, UInt128> GetLocatorsLocalHashes() =>
        Content
            .Sources.Where(source => !string.IsNullOrEmpty(source.Hash) && source.Id.Length > 0)
            .ToDictionary(source => source.Id, source => Hash(source.Hash!));

    /// <summary>
    /// Accepts a ContentReference or a string; other types fail in the cast.
    /// </summary>
    static string KeyOf(object key) => (key as ContentReference)?.Key ?? (string)key;

    static bool IsBundle(ContentLocation location) => location.BundleHash != null;

    /// <summary>As the cache calls it.</summary>
    static string NameOf(ContentLocation bundle) => System.IO.Path.GetFileNameWithoutExtension(bundle.Key);

    static UInt128 Hash(string digits) => UInt128.Parse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture);

    /// <summary>Waits for one of the engine's own requests, and gives it back.</summary>
    static async Task<T> Follow<T>(ContentHandle<T> handle, CancellationToken ct, IProgress<float>? progress)
    {
        // The handle is released however the wait ends, and the result is read before that. The
        // token is checked only while the handle is not done, so a finished request still returns
        // its result after a cancellation.
        try
        {
            while (!handle.IsDone)
            {
                ct.ThrowIfCancellationRequested();
                progress?.Report(handle.Percent);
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
