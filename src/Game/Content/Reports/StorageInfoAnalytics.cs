using System.Globalization;
using System.IO;

namespace Code.Services.Addressables;

/// <summary>Reports the room on the disk at the start, every few minutes, and whenever somebody asks.</summary>
public sealed class StorageInfoAnalytics(IStorageInfo storageInfo) : IStorageAnalytics, ILateInitializable, IDisposable
{
    static readonly TimeSpan Pause = TimeSpan.FromMinutes(5);

    readonly CancellationTokenSource _lifetimeCts = new();

    public void LateInitialize() => ReportFromTimeToTimeAsync(_lifetimeCts.Token).Forget();

    public void Dispose() => _lifetimeCts.CancelAndDispose();

    public void LogStorageInfo(string placement) => ReportAsync(placement).Forget();

    async Task ReportFromTimeToTimeAsync(CancellationToken ct)
    {
        LogStorageInfo("start");
        while (true)
        {
            await Step.RealDelay((int)Pause.TotalMilliseconds, ct);
            LogStorageInfo("background_periodic");
        }
    }

    /// <summary>Folders are measured on another thread: the player may be in the middle of a level.</summary>
    async Task ReportAsync(string placement)
    {
        string data = App.Current.DataFolder,
            cache = App.Current.Content.Cache.Folder;
        var report = await Task.Run(() =>
            new Dictionary<string, string>
            {
                ["placement"] = placement,
                ["bundles_cache_size"] = Measure(() => Directory.Exists(cache) ? storageInfo.GetSize(cache) : ByteSize.Zero),
                ["persistent_data_size"] = Measure(() => storageInfo.GetSize(data)),
                ["pl_cache_data_size"] = Measure(() => storageInfo.GetPelloqCacheAndDataSize(data)),
                ["available_space"] = Measure(() => storageInfo.GetAvailableSpace(data)),
            }
        );
        PelloqManager.Instance.Tracking.Track(Data.Path.Analytic.Event.StorageInfo, Json.Write(report));
    }

    /// <summary>A folder that cannot be measured must not end anything.</summary>
    static string Measure(Func<ByteSize> size)
    {
        try
        {
            return size().ToHumanReadableString(CultureInfo.InvariantCulture);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            return "unknown";
        }
    }
}
