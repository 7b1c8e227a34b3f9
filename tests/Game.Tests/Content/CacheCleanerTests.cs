using Roamly.Engine;

namespace Roamly.Game.Tests;

/// <summary>A cache of ten bytes a bundle, on a disk on which nothing else is.</summary>
public sealed class CacheCleanerTests
    : IDisposable,
        IAddressablesCache,
        IContentCacheInfoProvider,
        IPersistentData,
        IStorageAnalytics
{
    readonly HeadlessHost _host = new();
    readonly FakeContent _content = new();
    readonly List<string> _cleared = [];
    UInt128 _cleaned;

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(CleaningSteps.None, 15, "")]
    [InlineData(CleaningSteps.Bundles, 0, "")]
    [InlineData(CleaningSteps.Bundles, 15, "near far")]
    [InlineData(CleaningSteps.Groups, 5, "near far")]
    [InlineData(CleaningSteps.Groups, 25, "near far next")]
    [InlineData(CleaningSteps.Bundles, 1000, "near far next")]
    public void What_matters_least_goes_first(CleaningSteps steps, int target, string cleared)
    {
        Cleaner(steps).CleanSpace(ByteSize.FromBytes(target));
        Assert.Equal(cleared, string.Join(' ', _cleared));
    }

    [Fact]
    public void What_no_catalog_names_goes_once_after_each_change()
    {
        var cleaner = Cleaner(CleaningSteps.Bundles);
        cleaner.CleanNonReferencedBundlesIfNeededAsync(default).Wait();
        Assert.Equal(["old: ", "place: 2 3"], _cleared);
        cleaner.CleanNonReferencedBundlesIfNeededAsync(default).Wait();
        Assert.Equal(2, _cleared.Count);
    }

    AddressablesContentCacheCleaner Cleaner(CleaningSteps steps) => new(steps, _content, this, [this], this, this);

    /// <summary>Bundles are called like the content in them.</summary>
    IEnumerable<ContentCacheInfo> IContentCacheInfoProvider.GetCacheInfo() =>
        [
            new(["photo"], CacheImportance.Critical),
            new(["next", "photo"], CacheImportance.High),
            new(["far"], CacheImportance.None, 2),
            new(["near"], CacheImportance.None, 1),
            new(["next"], CacheImportance.Low),
            new([FakeContent.Replacing], CacheImportance.None),
        ];

    void IAddressablesCache.Clear(string bundle) => _cleared.Add(bundle);

    void IAddressablesCache.ClearOtherVersions(string bundle, params IReadOnlyList<UInt128> versions) =>
        _cleared.Add($"{bundle}: {string.Join(' ', versions)}");

    ByteSize IAddressablesCache.GetAvailableSpace() => ByteSize.FromBytes(10 * _cleared.Count);

    Task<IReadOnlyDictionary<string, IReadOnlyList<UInt128>>> IAddressablesCache.GetCachedBundlesAsync(CancellationToken ct) =>
        Task.FromResult<IReadOnlyDictionary<string, IReadOnlyList<UInt128>>>(
            new Dictionary<string, IReadOnlyList<UInt128>> { ["old"] = [1], ["place"] = [1, 2, 3] }
        );

    UInt128 IPersistentData.GetCacheDeepCleanVersion() => _cleaned;

    void IPersistentData.SetCacheDeepCleanVersion(UInt128 version) => _cleaned = version;

    void IStorageAnalytics.LogStorageInfo(string placement) { }

    void IAddressablesCache.Clear() => throw new NotSupportedException();

    void IAddressablesCache.Clear(string bundle, UInt128 version) => throw new NotSupportedException();

    ByteSize IAddressablesCache.GetSize() => throw new NotSupportedException();
}
