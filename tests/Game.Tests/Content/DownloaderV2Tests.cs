using Code.Services.RemoteLoaderService.V2;
using Roamly.Engine;
using AddressablesContentDownloader = Code.Services.RemoteLoaderService.V2.AddressablesContentDownloader;

namespace Roamly.Game.Tests;

/// <summary>What the player wants comes at once; the rest comes in quiet times, as long as there is room.</summary>
public sealed class DownloaderV2Tests : IDisposable, IContentCacheCleaner
{
    readonly HeadlessHost _host = new();
    readonly FakeContent _content = new() { Free = 600_000_000 };
    readonly Journal _journal = new();
    readonly AddressablesContentDownloader _downloader;

    public DownloaderV2Tests()
    {
        var limits = new StorageLimits
        {
            MainLimitMB = -5,
            BackgroundLimitMB = 500,
            CacheCleaningTargetMB = 700,
        };
        IContentDownloadInfoProvider[] modes =
        [
            new Mode(1, _content, ("b", ContentDownloadPriority.High), ("c", ContentDownloadPriority.Low)),
            new Mode(2, _content, ("d", ContentDownloadPriority.High)),
        ];
        _downloader = new(_content, _content, _content, limits, _journal, this, modes);
    }

    public void Dispose()
    {
        _downloader.Dispose();
        _host.Dispose();
    }

    [Fact]
    public void Equal_wishes_share_a_request_as_long_as_it_runs()
    {
        var first = _downloader.DownloadContent(new("a"));
        Assert.Same(first, _downloader.DownloadContent(new("a", new Dictionary<string, object> { ["x"] = 1 })));
        Run();
        Assert.Equal((RequestStatus.InProgress, 5, 10), (first.Status, first.DownloadedSize, first.TotalSize));
        _content.Finish();
        Run();
        _content.Sizes.Clear();
        var again = _downloader.DownloadContent(new("a"));
        Assert.Equal((RequestStatus.Succeeded, null), (again.Status, again.TotalSize));
        Assert.NotSame(first, again);
        Assert.Equal(["started a", "completed a"], _journal);
    }

    [Fact]
    public void A_wish_that_cannot_be_fulfilled_ends_and_hurts_no_later_one()
    {
        Assert.Equal(RequestFailReason.Exception, _downloader.DownloadContent(new("broken")).FailReason);
        _content.Internet = InternetStatus.NotAvailable;
        Assert.Equal(RequestFailReason.NoConnection, _downloader.DownloadContent(new("a")).FailReason);
        _content.Internet = InternetStatus.Limited;
        _content.Sizes["a"] = _content.Free + 1;
        Assert.Equal(RequestFailReason.NotEnoughStorage, _downloader.DownloadContent(new("a")).FailReason);
        _content.Sizes["a"] = _content.Free;
        var request = _downloader.DownloadContent(new("a"));
        _content.Finish(new DownloadException(DownloadTrouble.Storage, "full", new IOException("by others")));
        Run();
        Assert.Equal((RequestFailReason.NotEnoughStorage, "by others"), (request.FailReason, request.Exception!.Message));
    }

    [Fact]
    public void In_quiet_times_the_most_urgent_comes_first_and_then_the_rest()
    {
        foreach (string key in new[] { "b", "c", "d" })
            _content.Sizes[key] = 10;
        var wanted = _downloader.DownloadContent(new("a"));
        _downloader.TryStartBackgroundDownload();
        Run();
        Assert.Equal(["started a"], _journal);
        for (int i = 0; i < 4; i++)
        {
            _content.Sizes.Remove(_journal[^1][^1..]);
            _content.Finish();
            Run();
        }
        Assert.Equal(RequestStatus.Succeeded, wanted.Status);
        Assert.Equal(["a", "d", "b", "c"], _journal.Where(line => line.StartsWith("completed")).Select(line => line[^1..]));

        _content.Sizes["c"] = 100_000_001;
        _downloader.TryStartBackgroundDownload();
        Run();
        Assert.Equal(["failed to start c", "cleaned up to 700 MB"], _journal[^2..]);
        Run();
        Assert.Equal("cleaned up to 700 MB", _journal[^1]);
    }

    void Run()
    {
        for (int i = 0; i < 12; i++)
        {
            _downloader.Tick();
            _host.Run();
        }
    }

    void IContentCacheCleaner.CleanSpace(ByteSize targetSpace) => _journal.Add($"cleaned up to {targetSpace.MegaBytes} MB");

    Task IContentCacheCleaner.CleanNonReferencedBundlesIfNeededAsync(CancellationToken ct) => throw new NotSupportedException();

    /// <summary>Wants the first of some keys that is missing.</summary>
    sealed class Mode(int priority, FakeContent content, params (string Key, ContentDownloadPriority Priority)[] wishes)
        : IContentDownloadInfoProvider
    {
        public int Priority => priority;

        public async Task<ContentDownloadInfo?> GetNextContentToPreDownload(ContentCachedCheckFunc isCached, CancellationToken ct)
        {
            foreach (var (key, urgency) in wishes)
                if (content.Sizes.ContainsKey(key) && !await isCached([key]))
                    return new(new(key), urgency);
            return null;
        }
    }

    sealed class Journal : List<string>, IContentDownloadAnalytics
    {
        public void LogDownloadFailedToStart(IContentDownloadRequest request) => Note("failed to start", request);

        public void LogDownloadStarted(IContentDownloadRequest request) => Note("started", request);

        public void LogDownloadCompleted(IContentDownloadRequest request) => Note("completed", request);

        public void LogDownloadCanceled(IContentDownloadRequest request) => Note("cancelled", request);

        public void LogDownloadFailed(IContentDownloadRequest request) => Note("failed", request);

        void Note(string what, IContentDownloadRequest request) => Add($"{what} {string.Concat(request.Content)}");
    }
}
