using Roamly.Engine;

namespace Code.Tests;

/// <summary>What the game says about itself in its log.</summary>
public sealed class DiagnosticsTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("diagnostics").FullName;
    readonly HeadlessHost _host;
    readonly List<string> _tracked = [];

    public DiagnosticsTests()
    {
        _host = new(dataFolder: _folder);
        PelloqManager.Instance.Tracking.Sink = line => _tracked.Add(line["[Tracking] | ".Length..]);
    }

    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void The_room_on_the_disk_is_reported_every_five_minutes_even_if_something_cannot_be_measured()
    {
        File.WriteAllBytes($"{_folder}/pelloq.dat", new byte[1500]);
        using var report = new StorageInfoAnalytics(new NoFreeSpace());
        report.LateInitialize();
        _host.WaitUntil(() => _tracked.Count == 1);
        Assert.Equal(
            """storage_info | {"placement":"start","bundles_cache_size":"0 B","persistent_data_size":"1.5 KB","pl_cache_data_size":"1.5 KB","available_space":"unknown"}""",
            _tracked[0]
        );
        _host.App.Frame(299);
        report.LogStorageInfo("asked");
        _host.WaitUntil(() => _tracked.Count == 2);
        Assert.Contains("asked", _tracked[1]);
        _host.App.Frame(2);
        _host.WaitUntil(() => _tracked.Count == 3);
        Assert.Contains("background_periodic", _tracked[2]);
    }

    [Fact]
    public void A_download_is_reported_by_its_description_or_by_its_keys()
    {
        var reports = new ContentDownloadAnalyticsV2();
        reports.LogDownloadStarted(new Request(new("level", new Dictionary<string, object> { ["level_id"] = "it_harbour" })));
        var failed = new Request(new("level"))
        {
            FailReason = RequestFailReason.NotEnoughStorage,
            Exception = new IOException("full"),
        };
        reports.LogDownloadFailed(failed);
        reports.LogDownloadCanceled(failed);
        reports.LogDownloadFailedToStart(new Request(new("level")));
        Assert.Equal(
            [
                """download_start | {"metadata":{"level_id":"it_harbour"}}""",
                """download_failed | {"keys":["level"],"fail_reason":"not_enough_storage","exception":"full"}""",
                """download_cancel | {"keys":["level"]}""",
                """download_failed_to_start | {"keys":["level"]}""",
            ],
            _tracked.Select(line => line.Replace("\r", "").Replace("\n", "").Replace("  ", "").Replace("\": ", "\":"))
        );
    }

    [Theory]
    [InlineData(0, "Config: 7")]
    [InlineData(3, "Config: 7.3")]
    public void The_log_names_the_configuration(int segment, string expected)
    {
        (PelloqManager.Instance.Config.Version, PelloqManager.Instance.Config.Segment) = ("7", segment);
        var lines = new List<string>();
        var thread = Environment.CurrentManagedThreadId;
        void Note(LogLevel level, string line)
        {
            if (Environment.CurrentManagedThreadId == thread)
                lines.Add(line);
        }
        Log.Written += Note;
        new CrashMetaDataConfigurator().Initialize();
        Log.Written -= Note;
        Assert.Equal(["IDFA: ", expected], lines);
    }

    [Fact]
    public void The_parts_of_the_start_are_timed()
    {
        var start = new DateTime(2026, 5, 1, 12, 0, 0, DateTimeKind.Utc);
        _host.App.Clock.Today = () => start;
        var statistics = new AppStartupStatistics();
        Assert.Throws<InvalidOperationException>(() =>
            statistics.TrackModuleInitializationComplete("sound", InitializationResult.Failed)
        );
        statistics.TrackModuleInitializationStarted("sound");
        Assert.Throws<InvalidOperationException>(() => statistics.TrackModuleInitializationStarted("sound"));
        _host.App.Clock.Today = () => start.AddSeconds(2);
        statistics.TrackModuleInitializationComplete("sound", InitializationResult.Timeout);
        Assert.Equal(
            [new InitializationStats(start, TimeSpan.FromSeconds(2), InitializationResult.Timeout)],
            statistics.GetModuleStatistics("sound")
        );
        _host.App.Frame(1.5);
        statistics.TrackStartupComplete();
        Assert.Equal(1.5, statistics.StartupDuration.TotalSeconds);
    }

    sealed class NoFreeSpace : IStorageInfo
    {
        readonly StorageInfo _real = new();

        public ByteSize GetAvailableSpace(string path) => throw new IOException("No answer.");

        public ByteSize GetSize(string path) => _real.GetSize(path);

        public ByteSize GetTotalSize(string dirPath, SearchOption search, Func<FileInfo, bool>? filter = null) =>
            _real.GetTotalSize(dirPath, search, filter);
    }

    sealed record Request(Content Content) : IContentDownloadRequest
    {
        public RequestStatus Status => RequestStatus.Failed;
        public RequestFailReason? FailReason { get; init; }
        public RequestPriority Priority => RequestPriority.High;
        public Exception? Exception { get; init; }
        public long? DownloadedSize => null;
        public long? TotalSize => null;
    }
}
