using Roamly.Engine;
using Path = System.IO.Path;

namespace Code.Tests;

public sealed class CatalogQueryTests
{
    [Fact]
    public void Catalogs_and_the_cache_call_a_bundle_by_the_same_name()
    {
        using var host = new HeadlessHost();
        using var files = new ShippedFiles(host.App, ("places/quay", "..."));
        var content = new AddressablesService();
        Assert.Throws<InvalidOperationException>(() => content.GetAllKeys());
        var start = content.InitializeAsync(default, null);
        host.RunUntil(() => start.IsCompleted);
        var bundle = content.GetReferencedBundlesVersions().Single();
        var (name, version) = (bundle.Key, bundle.Single());
        Assert.Equal([name], content.GetAllBundles("places/quay"));
        Assert.Empty(content.GetAllBundles("places/nowhere"));

        var cache = new AddressablesCache(new StorageInfo());
        Assert.Equal(ByteSize.Zero, cache.GetSize());
        string folder = Directory.CreateDirectory(Path.Combine(host.App.Content.Cache.Folder, name)).FullName;
        foreach (var cached in new[] { version, version + 1 })
            File.WriteAllText(Path.Combine(folder, $"{cached:x32}.bundle"), "12");
        Assert.Equal(4, cache.GetSize().Bytes);
        cache.ClearOtherVersions(name, version);
        var left = cache.GetCachedBundlesAsync(default).Result;
        Assert.Equal([version], left[name]);
        cache.Clear();
        Assert.Empty(cache.GetCachedBundlesAsync(default).Result);
        Directory.Delete(host.App.DataFolder, recursive: true);
    }
}
