using Roamly.Engine;

namespace Roamly.Game.Tests;

public sealed class DownloaderTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly FakeContent _content = new();
    readonly AddressablesContentDownloader _downloader;
    readonly List<string> _events = [];

    public DownloaderTests()
    {
        _downloader = new(new DownloadRequestsPrioritizer(), _content, _content, _content);
        _downloader.OnDownloadStatusUpdated += (content, status) => _events.Add($"{string.Concat(content)} {status}");
        _downloader.OnDownloadFailedToStart += (content, reason) => _events.Add($"{string.Concat(content)} {reason}");
        _downloader.Initialize();
    }

    public void Dispose()
    {
        _downloader.Dispose();
        _host.Dispose();
    }

    [Fact]
    public void What_is_on_the_disk_succeeds_at_once_even_offline()
    {
        _content.Internet = InternetStatus.NotAvailable;
        Assert.Equal(RequestStatus.Succeeded, Ask("ready", RequestPriority.Low).Status);
        var missing = Ask("a", RequestPriority.Low);
        Assert.Equal((RequestStatus.Failed, RequestFailReason.NoConnection), (missing.Status, missing.FailReason));
        Assert.Empty(_events);
    }

    [Fact]
    public void Equal_requests_share_the_download_of_the_most_urgent()
    {
        _content.Sizes["a"] = _content.Sizes["b"] = 10;
        var low = Ask("b", RequestPriority.Low);
        var twin = Ask("a", RequestPriority.Low);
        var first = Ask("a", RequestPriority.High);
        _host.Run(2);
        Assert.Equal(RequestStatus.InProgress, first.Status);
        Assert.Equal(RequestStatus.Pending, low.Status);
        Assert.Throws<InvalidOperationException>(() => _downloader.SetPriority(first, RequestPriority.Low));

        _content.Finish();
        _host.Run(10);
        Assert.Equal((RequestStatus.Succeeded, RequestStatus.Succeeded), (first.Status, twin.Status));
        _content.Finish(new InvalidOperationException("outer", new TimeoutException("inner")));
        _host.Run(10);
        Assert.Equal("inner", low.Exception!.Message);
        Assert.Equal(["a InProgress", "a Completed", "b InProgress", "b Failed"], _events);
    }

    [Fact]
    public void A_part_of_what_has_come_is_there_as_well()
    {
        _content.Sizes["a"] = _content.Sizes["b"] = _content.Sizes["c"] = 10;
        var both = _downloader.RequestContent(new(["a", "b"]), RequestPriority.High);
        var part = Ask("a", RequestPriority.Low);
        var other = _downloader.RequestContent(new(["a", "c"]), RequestPriority.Low);
        _host.Run(2);
        _content.Finish();
        _host.Run(8);
        Assert.Equal((RequestStatus.Succeeded, RequestStatus.Succeeded), (both.Status, part.Status));
        Assert.False(other.IsComplete());
    }

    [Fact]
    public void Trouble_settles_a_request_and_the_next_one_has_its_turn()
    {
        _content.Sizes["a"] = 10;
        var broken = Ask("broken", RequestPriority.High);
        Assert.Equal(RequestFailReason.Exception, broken.FailReason);
        _content.Free = 5;
        var large = Ask("a", RequestPriority.High);
        var cancelled = Ask("a", RequestPriority.High);
        _downloader.Cancel(cancelled);
        _host.Run(2);
        Assert.Equal(RequestFailReason.NotEnoughStorage, large.FailReason);
        Assert.Equal(RequestStatus.Canceled, cancelled.Status);
        Assert.Throws<InvalidOperationException>(() => _downloader.Cancel(cancelled));

        _content.Free = 50;
        var again = Ask("a", RequestPriority.High);
        _host.Run(2);
        _content.Finish();
        _host.Run(8);
        Assert.Equal(RequestStatus.Succeeded, again.Status);
        Assert.Equal(["a NotEnoughStorage", "a InProgress", "a Completed"], _events);
    }

    IContentDownloadRequest Ask(string key, RequestPriority priority) => _downloader.RequestContent(new(key), priority);
}
