using System.Globalization;

namespace Code.Services.RemoteLoaderService;

/// <summary>
/// Shows how a place comes onto the disk. When it is there the player sets off; until then he may give up, and the download
/// goes on without him.
/// </summary>
public sealed class ContentDownloadPopup : Component
{
    /// <summary>Milliseconds between two looks.</summary>
    const int Pause = 100;

    const float Megabyte = 1_000_000;

    readonly CancellationTokenSource _life = new();
    ContentDownloadContext _context = null!;
    IContentDownloader _downloader = null!;
    ILocalization _texts = null!;
    IContentDownloadRequest _request = null!;

    public PopUp PopUp = null!;
    public PlacePhoto Photo = null!;
    public Label Name = null!;
    public BarLook Bar = null!;
    public Label State = null!;
    public Button Cancel = null!;
    public Button Retry = null!;
    public Button Continue = null!;

    protected override void OnCreated()
    {
        Cancel.Clicked += () => PopUp.Answer(_context.OnCancel);
        PopUp.Window.Close!.Clicked += () => PopUp.Answer(_context.OnCancel);
        Continue.Clicked += () => PopUp.Answer(_context.OnContinue);
        Retry.Clicked += () => Track(_downloader.RequestContent(_request.Content, _request.Priority));
    }

    protected override void OnDestroyed()
    {
        _life.CancelAndDispose();
        _texts.OnChangeLanguage -= Show;
        ContentDownloadReports.Closed(_request);
    }

    void Construct(ContentDownloadContext context, IContentDownloader downloader, ILocalization texts, IAssetsProvider assets)
    {
        (_context, _downloader, _texts) = (context, downloader, texts);
        if (context.Level is { } level)
        {
            texts.Write(Name, level.Name ?? "");
            Photo.Show(level, assets);
        }
        Track(context.Request);
        texts.OnChangeLanguage += Show;
        ContentDownloadReports.Opened(_request);
    }

    void Track(IContentDownloadRequest request)
    {
        _request = request;
        FollowAsync().Forget();
    }

    async Task FollowAsync()
    {
        Show();
        while (!_request.IsComplete())
        {
            await Step.Delay(Pause, _life.Token);
            Show();
        }
    }

    void Show()
    {
        Cancel.Object.IsActive = _request.Status != RequestStatus.Succeeded;
        Continue.Object.IsActive = _request.Status == RequestStatus.Succeeded;
        Retry.Object.IsActive = _request.Status is RequestStatus.Failed or RequestStatus.Canceled;
        float all = (_request.TotalSize ?? 0) / Megabyte,
            here = (_request.DownloadedSize ?? 0) / Megabyte;
        bool isFull = _request.Status == RequestStatus.Succeeded || _request.TotalSize <= 0;
        Bar.GrowTo(
            isFull ? 1
            : all > 0 ? here / all
            : 0
        );
        Bar.Label!.Text =
            _request.Status == RequestStatus.InProgress && all > 0 ? _texts.Get("ui_megabytes", here, all) ?? "" : "";
        State.Text = _request.Status switch
        {
            RequestStatus.Pending => Text("pending"),
            RequestStatus.InProgress => Text("downloading"),
            RequestStatus.Succeeded => Text("downloaded"),
            _ => Failure(),
        };
    }

    string Failure() =>
        _request.FailReason switch
        {
            RequestFailReason.NoConnection => $"{Text("failed")}. {Text("fail_reason_no_connection")}",
            RequestFailReason.NotEnoughStorage => $"{Text("failed")}. {Text("fail_reason_no_storage")}",
            _ => Text("failed"),
        };

    string Text(string state) => _texts.GetLocalizedString("download_dialog_" + state) ?? "";
}
