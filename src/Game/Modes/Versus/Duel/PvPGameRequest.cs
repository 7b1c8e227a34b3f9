using Code.Airplane;
using Code.Main.RemoteContent;

namespace Code.Core.PvP;

/// <summary>
/// Lets a rival ask for a duel a while after the player has come home. Nobody asks while something else is open, or when the
/// match could not begin at once.
/// </summary>
public sealed class PvPGameRequest(
    ISessionViewer rules,
    OfferData data,
    IGenerateLevelAssetProvider levels,
    IContentDownloader downloader,
    IElementFactoryWithTracker elements,
    IWindowFactory windows,
    IConnectivityService connectivity,
    INavigatorProvider navigator,
    PvPGameRequest.Settings settings
) : CommonOfferRequest(rules, data, Window.PvPGameRequest), ILateInitializable, IDisposable
{
    /// <summary>Asking for the internet takes longer than a frame should.</summary>
    const int Patience = 1000;

    /// <summary>What is in the way now. Whatever is no window of its own counts as none.</summary>
    readonly List<Window> _open = [];

    /// <summary>The tabs are there by now. Everything that opens from here on is in the way as long as it is open.</summary>
    public void LateInitialize()
    {
        elements.OpenWindow += OnOpened;
        elements.CloseWindow += OnClosed;
        windows.OnWindowCreated += OnWindowCreated;
        windows.OnWindowClosed += OnWindowClosed;
    }

    public void Dispose()
    {
        elements.OpenWindow -= OnOpened;
        elements.CloseWindow -= OnClosed;
        windows.OnWindowCreated -= OnWindowCreated;
        windows.OnWindowClosed -= OnWindowClosed;
    }

    public override async Task<bool> IsEnabledAsync(OfferRequestPrefs prefs, CancellationToken ct) =>
        levels.Count > 0 && await base.IsEnabledAsync(prefs, ct) && await navigator.GetTab(Path.UI.Tabs.PvP, ct) != null;

    public override async Task<bool> CanShowAsync(OfferRequestPrefs prefs, CancellationToken ct)
    {
        if (!await base.CanShowAsync(prefs, ct))
            return false;
        if (await navigator.GetTab(Path.UI.Tabs.PvP, ct) is not { State: not NavLockState })
            return false;
        await WaitOpenAsync(ct);
        return true;
    }

    async Task WaitOpenAsync(CancellationToken ct)
    {
        var content = downloader.GetContentState(new VersusRequest(levels.GetLevelData(0)).GetContent(default));
        await Step.Delay((int)(Chance.Range(settings.MinDelay, settings.MaxDelay) * 1000), ct);
        while (true)
        {
            await Step.Until(() => _open.Count == 0 && IsInPlace && content.Status == ContentStatus.Cached, ct);
            if (connectivity.IsAnyInternetAvailable())
                return;
            await Step.RealDelay(Patience, ct);
        }
    }

    void OnOpened() => _open.Add(Window.None);

    void OnClosed() => _open.Remove(Window.None);

    /// <summary>The groups of challenges come and go within their tab.</summary>
    void OnWindowCreated(Window window)
    {
        if (window != Window.ChallengeGroupTab)
            _open.Add(window);
    }

    /// <summary>Some were there before, such as the one that holds the player back while a won place is celebrated.</summary>
    void OnWindowClosed(Window window) => _open.Remove(window);

    public sealed class Settings
    {
        /// <summary>Seconds.</summary>
        public float MinDelay = 2,
            MaxDelay = 6;
    }
}
