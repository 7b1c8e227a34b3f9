using System.Globalization;
using System.IO;
using Path = System.IO.Path;

namespace Code.Utility;

/// <summary>What lies on the disk, and what is delivered.</summary>
partial class Cheats
{
    static readonly IStorageInfo Disk = new StorageInfo();

    [Command("Log Storage Info", "Storage")]
    public void LogStorageInfo()
    {
        string program = AppContext.BaseDirectory;
        Report(
            "Storage info:",
            new
            {
                persistent_data = new
                {
                    path = App.Current.DataFolder,
                    available_space = Text(Disk.GetPersistentDataAvailableSpace()),
                    size = Text(Disk.GetPersistentDataSize()),
                },
                data = new
                {
                    path = program,
                    available_space = Text(Disk.GetAvailableSpace(program)),
                    size = Text(Disk.GetSize(program)),
                },
                streaming_assets = new { path = App.Current.Content.Shipped },
                pelloq_data_and_cache = new { size = Text(Disk.GetPelloqCacheAndDataSize()) },
            }
        );
    }

    [Command("Log AssetBundles Cache Info", "AssetBundles")]
    public void LogAssetBundlesInfo()
    {
        string path = App.Current.Content.Cache.Folder;
        string? existing = path;
        while (existing != null && !Directory.Exists(existing))
            existing = Path.GetDirectoryName(existing);
        var size = Directory.Exists(path) ? Disk.GetSize(path) : ByteSize.Zero;
        var free = Disk.GetAvailableSpaceFor(path);
        Report(
            "AssetBundles Cache info:",
            new
            {
                compression_enabled = false,
                default_cache_path = path,
                current_cache_for_writing_path = path,
                caches = new[]
                {
                    new
                    {
                        path,
                        @readonly = false,
                        valid = App.Current.Content.Cache.IsReady,
                        expiration = 0,
                        max_available_space = Text(size + free),
                        occupied_space = Text(size),
                        free_space = Text(free),
                        existing_path = existing,
                        available_space_on_drive = Text(free),
                        size = Text(size),
                    },
                },
            }
        );
    }

    [Command(
        "Clear Cache",
        "AssetBundles",
        "APP WILL BE CLOSED! AUTOMATIC RESTART IS NOT SUPPORTED, SO IF YOU WANT TO CONTINUE USING THE APP, "
            + "YOU CAN START IT MANUALLY AGAIN"
    )]
    public void ClearAssetBundlesCache()
    {
        App.Current.Content.Cache.Clear();
        App.Current.End();
    }

    [Command("Write Locations Info To File", "Addressables")]
    public void WriteAddressablesLocationsInfoToFile(string fileName)
    {
        if (
            fileName.Length == 0
            || fileName.IndexOfAny(Path.GetInvalidFileNameChars()) >= 0
            || fileName != Path.GetFileName(fileName)
        )
            throw new ArgumentException($"'{fileName}' is no name for a file.");
        var locators = App.Current.Content.Sources.Select(source => new
        {
            id = source.Id,
            type = source.GetType().Name,
            keys = source.Keys.ToDictionary(key => key, key => new[] { Describe(source.Find(key)!) }),
        });
        string path = Path.Combine(App.Current.DataFolder, fileName + ".json");
        Directory.CreateDirectory(App.Current.DataFolder);
        File.WriteAllText(path, Json.Write(new { locators = locators.ToArray() }, indented: true));
        Log.Info($"Addressables locations info is written to '{path}'.");
    }

    [Command("Clean Cache Space", "Content Cache")]
    public void CleanContentCache(int targetSizeMB) =>
        Get<IContentCacheCleaner>().CleanSpace(ByteSize.FromMegaBytes((long)targetSizeMB));

    static Dictionary<string, object> Describe(ContentLocation location)
    {
        var about = new Dictionary<string, object>
        {
            ["internal_id"] = location.Key,
            ["primary_key"] = location.Key,
            ["provider_id"] = location.Type,
            ["resource_type"] = location.Type,
            ["location_type"] = nameof(ContentLocation),
        };
        if (location.BundleHash != null)
            about["data"] = new
            {
                type = ContentLocation.Bundle,
                bundle_name = location.Key,
                hash = location.BundleHash,
            };
        about["dependencies"] = location.Dependencies.Select(Describe).ToArray();
        return about;
    }

    static string Text(ByteSize size) => size.ToExpandedHumanReadableString(CultureInfo.InvariantCulture);

    static void Report(string title, object about) => Log.Info($"{title}\n{Json.Write(about, indented: true)}");
}
