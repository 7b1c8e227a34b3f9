namespace Code.Services.RemoteLoaderService;

/// <summary>In which steps room is made, until there is enough.</summary>
public enum CleaningSteps
{
    /// <summary>Nothing is taken away.</summary>
    None,

    /// <summary>All that matters equally goes together.</summary>
    Groups,

    /// <summary>One bundle after the other.</summary>
    Bundles,
}

/// <summary>Tidies the cache after each change of the catalog, and makes room when the disk is full.</summary>
/// <param name="steps">How it makes room.</param>
public sealed class AddressablesContentCacheCleaner(
    CleaningSteps steps,
    IAddressablesService addressables,
    IAddressablesCache cache,
    [Optional] IReadOnlyList<IContentCacheInfoProvider> infoProviders,
    IPersistentData persistentData,
    IStorageAnalytics storageAnalytics
) : IContentCacheCleaner, IInitializable, IDisposable
{
    readonly CancellationTokenSource _lifetimeCts = new();

    public void Initialize() => addressables.OnCatalogUpdated += OnAddressablesCatalogUpdated;

    public void Dispose()
    {
        addressables.OnCatalogUpdated -= OnAddressablesCatalogUpdated;
        _lifetimeCts.CancelAndDispose();
    }

    public void CleanSpace(ByteSize targetSpace)
    {
        if (steps == CleaningSteps.None || IsEnoughSpace(targetSpace))
            return;
        storageAnalytics.LogStorageInfo("content_cache_clean_space_start");
        var bundles = GetBundlesImportance();
        for (int i = 0; i < bundles.Count; i++)
        {
            cache.Clear(bundles[i].Key);
            bool isStepDone =
                steps == CleaningSteps.Bundles
                || i == bundles.Count - 1
                || bundles[i].Value.Importance != bundles[i + 1].Value.Importance;
            if (isStepDone && IsEnoughSpace(targetSpace))
                break;
        }
        storageAnalytics.LogStorageInfo("content_cache_clean_space_end");
    }

    public Task CleanNonReferencedBundlesIfNeededAsync(CancellationToken ct) =>
        persistentData.GetCacheDeepCleanVersion() == addressables.GetCombinedLocalHash()
            ? Task.CompletedTask
            : CleanNonReferencedBundlesAsync(ct);

    bool IsEnoughSpace(ByteSize target) => cache.GetAvailableSpace() >= target;

    /// <summary>All bundles that may go, in the order in which they go.</summary>
    List<KeyValuePair<string, CacheImportanceInfo>> GetBundlesImportance()
    {
        var keys = new OrderedDictionary<object, CacheImportanceInfo>();
        foreach (var info in infoProviders.SelectMany(provider => provider.GetCacheInfo()))
        foreach (object key in info.ContentReferences)
            Raise(keys, key, info.ImportanceInfo);
        var bundles = new OrderedDictionary<string, CacheImportanceInfo>();
        foreach (var (key, importance) in keys)
        foreach (string bundle in addressables.GetAllBundles(key))
            Raise(bundles, bundle, importance);
        // Without these, what came with the program could not be played offline any more.
        foreach (string bundle in addressables.GetReplacingBundles())
            bundles.Remove(bundle);
        return
        [
            .. bundles
                .Where(bundle => bundle.Value.Importance != CacheImportance.Critical)
                .OrderBy(bundle => bundle.Value.Importance)
                .ThenBy(bundle => bundle.Value.SubImportance),
        ];
    }

    static void Raise<T>(OrderedDictionary<T, CacheImportanceInfo> all, T key, CacheImportanceInfo importance)
        where T : notnull =>
        all[key] = all.TryGetValue(key, out var known) ? CacheImportanceInfo.Max(known, importance) : importance;

    async Task CleanNonReferencedBundlesAsync(CancellationToken ct)
    {
        storageAnalytics.LogStorageInfo("content_cache_clean_non_referenced_start");
        var cached = await cache.GetCachedBundlesAsync(ct);
        var needed = addressables.GetReferencedBundlesVersions();
        foreach (string bundle in cached.Keys)
            cache.ClearOtherVersions(bundle, [.. needed[bundle]]);
        if (addressables.GetCombinedLocalHash() is { } version)
            persistentData.SetCacheDeepCleanVersion(version);
        storageAnalytics.LogStorageInfo("content_cache_clean_non_referenced_end");
    }

    void OnAddressablesCatalogUpdated() => CleanNonReferencedBundlesAsync(_lifetimeCts.Token).Forget();
}
