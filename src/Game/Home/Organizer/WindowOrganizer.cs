namespace Code.Airplane;

/// <summary>
/// Opens the windows that wait for the player at home, one after the other. The next one comes when the last and everything that
/// was opened from it is closed.
/// </summary>
/// <param name="isTaught">Whether the player knows how to play: nobody is disturbed before.</param>
public sealed class WindowOrganizer(
    Container container,
    IMenuOpenObserver menu,
    IWindowFactory windows,
    IOfferRequestData history,
    [Optional] IReadOnlyList<IStartOfferRequest> requests,
    StartWindows order,
    bool isTaught
) : IAsyncInitializable, IDisposable
{
    readonly CancellationTokenSource _lifetime = new();
    readonly List<IStartOfferRequest> _waiting = [];

    /// <summary>The window that was shown, and what has opened since.</summary>
    readonly List<Window> _open = [];

    public async Task InitializeAsync(CancellationToken ct, IProgress<float>? progress)
    {
        progress?.Report(0);
        menu.Open += OnMenuOpen;
        foreach (var request in requests.OrderBy(request => order.PlaceOf(request.GetWindow())))
            if (await request.IsEnabledAsync(history.GetOfferPrefs(request.GetWindow()), ct))
                _waiting.Add(request);
        progress?.Report(1);
    }

    public void Dispose()
    {
        _lifetime.CancelAndDispose();
        menu.Open -= OnMenuOpen;
        Unfollow();
    }

    void OnMenuOpen()
    {
        menu.Open -= OnMenuOpen;
        if (isTaught)
            ShowNextAsync(_lifetime.Token).Forget();
    }

    async Task ShowNextAsync(CancellationToken ct)
    {
        while (_waiting.Count > 0)
        {
            var request = _waiting[0];
            var prefs = history.GetOfferPrefs(request.GetWindow());
            if (await request.CanShowAsync(prefs, ct))
            {
                Show(request, prefs);
                return;
            }
            _waiting.RemoveAt(0);
        }
    }

    void Show(IStartOfferRequest request, OfferRequestPrefs prefs)
    {
        windows.OnWindowCreated += _open.Add;
        windows.OnWindowClosed += OnClosed;
        var first = prefs.FirstOpenTime == default ? Time.Today : prefs.FirstOpenTime;
        windows.CreateWindow(
            request.GetWindow(),
            container,
            includeSafeArea: true,
            first.AddDays(request.GetOfferData().AvailableDays)
        );
        history.UpdatePrefData(request.GetWindow(), prefs);
    }

    void OnClosed(Window window)
    {
        if (!_open.Remove(window) || _open.Count > 0)
            return;
        Unfollow();
        bool isLast = _waiting[0].GetOfferData().DisableOthers == 1;
        _waiting.RemoveRange(0, isLast ? _waiting.Count : 1);
        ShowNextAsync(_lifetime.Token).Forget();
    }

    void Unfollow()
    {
        windows.OnWindowCreated -= _open.Add;
        windows.OnWindowClosed -= OnClosed;
        _open.Clear();
    }
}
