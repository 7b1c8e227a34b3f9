using Roamly.Engine;

namespace Code.Tests;

public sealed class DownloadWindowTests : IDisposable, IContentDownloader
{
    readonly WindowStage _stage = new();
    readonly ContentState _state = new();
    readonly List<string> _heard = [];
    ContentDownloadRequest? _request;

    public DownloadWindowTests() => _stage.Container.BindInstance<IContentDownloader>(this);

    event Action<Content, DownloadStatus> IContentDownloader.OnDownloadStatusUpdated
    {
        add { }
        remove { }
    }

    event Action<Content, RequestFailReason> IContentDownloader.OnDownloadFailedToStart
    {
        add { }
        remove { }
    }

    public void Dispose() => _stage.Dispose();

    [Fact]
    public void It_follows_the_download_to_its_end_through_a_failure()
    {
        PelloqManager.Instance.Tracking.Sink = _heard.Add;
        var window = Open();
        Assert.Equal(("Night Market", "Waiting"), (window.Name.Text, window.State.Text));
        _state.SetDownloadedSize(1_500_000);
        _state.SetTotalSize(3_000_000);
        _request!.SetStatus(RequestStatus.InProgress);
        _stage.Host.Run(10);
        Assert.Equal(("Loading", "1.50/3.00 MB", .5f), (window.State.Text, window.Bar.Label!.Text, window.Bar.Value));
        _request.SetFailReason(RequestFailReason.NoConnection);
        _stage.Host.Run(10);
        Assert.Equal("Loading failed. No connection", window.State.Text);
        _stage.Tap(window.Retry);
        Assert.Equal("Waiting", window.State.Text);
        _request.SetStatus(RequestStatus.Succeeded);
        _stage.Host.Run(10);
        Assert.False(window.Cancel.Object.IsActive);
        _stage.Tap(window.Continue);
        _stage.Host.Run(20);
        Assert.False(window.Exists());
        Assert.Equal(
            [
                """[Tracking] | download_show_progress | {"level_id":"no_market"}""",
                "go on",
                """[Tracking] | download_close_progress | {"level_id":"no_market","request_status":"succeeded"}""",
            ],
            _heard
        );
    }

    [Fact]
    public void Who_gives_up_leaves_the_download_alone()
    {
        var window = Open();
        _stage.Tap(window.Cancel);
        _stage.Host.Run(20);
        Assert.Equal(["give up"], _heard);
        Assert.Equal((0, RequestStatus.Pending), (_stage.Windows.ActiveWindowsCount, _request!.Status));
    }

    IReadOnlyContentState IContentDownloader.GetContentState(Content content) => _state;

    /// <summary>The photo is here; the place is not.</summary>
    IContentDownloadRequest IContentDownloader.RequestContent(Content content, RequestPriority priority)
    {
        var request = new ContentDownloadRequest(content, _state, priority);
        if (priority == RequestPriority.Highest)
            _request = request;
        else
            request.SetStatus(RequestStatus.Succeeded);
        return request;
    }

    void IContentDownloader.SetPriority(IContentDownloadRequest request, RequestPriority priority) =>
        throw new NotSupportedException();

    void IContentDownloader.Cancel(IContentDownloadRequest request) => throw new NotSupportedException();

    ContentDownloadPopup Open()
    {
        var content = new Content("picture", new Dictionary<string, object> { ["level_id"] = "no_market" });
        var place = _stage.Get<CoreConfig>().At(1, new(default, "roamly"));
        this.DownloadContentInteractively(content, _stage.Windows, () => _heard.Add("go on"), () => _heard.Add("give up"), place);
        _stage.Host.Run(40);
        return _stage.Windows.GetRoot().Object.GetBelow<ContentDownloadPopup>()!;
    }
}
