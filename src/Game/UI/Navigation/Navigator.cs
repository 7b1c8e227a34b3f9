/*
 * Brings the bar, the tab windows and the stored tab into step through one method, Open, which
 * clicks, the start and outside callers share. Initialize hooks up the buttons and sets the locks,
 * and LateInitialize then opens the first tab. Open reports a refusal by returning false, which
 * LateInitialize uses to fall back to the home tab.
 */
namespace Code.UI.Element;

/// <inheritdoc cref="INavigator"/>
public sealed class Navigator(
    NavigationRouter router,
    NavigationBar bar,
    IProgress progress,
    IWindowFactory factory,
    ILocalization texts,
    MetaConfig config,
    Prefs prefs
) : INavigator, INavigatorProvider, IInitializable, ILateInitializable
{
    Func<string, bool> _filter = static _ => true;
    /// <summary>
    /// The tip on display, or null. Close compares with it to tell the current tip from one already
    /// replaced.
    /// </summary>
    NavLockBarFacade? _tip;

    public event Action<string>? OnOpened;

    public string? OpenedID => router.OpenedID;

    public SceneObject? DailyNotification => GetButton(Path.UI.Tabs.Daily)?.Notification;

    public SceneObject? ShopNotification => GetButton(Path.UI.Tabs.Shop)?.Notification;

    public void Initialize()
    {
        foreach (var button in bar.Buttons)
            button.OnClicked += id => Open(id);
        // A missing key counts as true, so only an explicit false leads to LockUntilTaught.
        if (!AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.IsNewVersionLogicLockNavTab, out bool locks) || locks)
            LockUntilLevels();
        else
            LockUntilTaught();
    }

    /// <summary>Begins with the tab that was open when the player left the home screen, if it is still there.</summary>
    public void LateInitialize()
    {
        if (!Open(config.GetTab()))
            Open(Path.UI.Tabs.Home);
    }

    public bool Open(string id)
    {
        // The filter comes first, so that an id it refuses never reaches the bar. After a refusal
        // nothing is switched, stored or raised.
        if (!_filter(id) || !bar.Select(id))
            return false;
        // The router returns at once for the tab already open, yet the lines below still run, so
        // listeners can hear the same id twice.
        router.Open(id);
        config.SetTab(id);
        OnOpened?.Invoke(id);
        return true;
    }

    public NavigationButton? GetButton(string id) => bar.GetButton(id);

    public Task<NavigationButton?> GetTab(string id, CancellationToken token)
    {
        // The method is not async, so a cancelled token throws at the call itself and not from the
        // returned task.
        token.ThrowIfCancellationRequested();
        return Task.FromResult(GetButton(id));
    }

    /// <summary>Shows or hides the bar.</summary>
    public void SetActive(bool isActive) => bar.Object.IsActive = isActive;

    /// <summary>Lets only these tabs be opened.</summary>
    public void SetFilter(Func<string, bool> filter) => _filter = filter;

    public void OpenNavLockTab(string name, string description, float positionX)
    {
        Close(_tip);
        // The local keeps this very tip for the continuation, since the field may hold a newer one
        // by then.
        var tip = _tip = factory.CreateWindow<NavLockBarFacade>(Window.NavLockPopup, true);
        tip.Show(name, description, positionX).Then(() => Close(tip));
    }

    void LockUntilLevels()
    {
        // The step counts as done from the first thing that was found under guidance.
        bool isTutorialLeft = prefs.IsCompletePickItemStateTutor();
        int won = progress.GetCompleteCount();
        // A tab without a key, or whose key the configuration lacks, stays as it is. At level 5,
        // four won levels lock it and five do not.
        foreach (var button in bar.Buttons)
            if (
                button.Tab.OpenFrom is { } key
                && AppHost.RemoteConfig.TryGetValue(key, out int level)
                && (level == 0 ? isTutorialLeft : won < level)
            )
                button.SetState(new NavLockState(this, texts, level));
    }

    void LockUntilTaught()
    {
        if (!prefs.IsCompletePickItemStateTutor())
            return;
        foreach (string id in new[] { Path.UI.Tabs.Daily, Path.UI.Tabs.Shop })
            GetButton(id)?.SetState(new LockState(Window.ProgressLockPopup, factory));
    }

    void Close(NavLockBarFacade? tip)
    {
        if (tip == null || tip != _tip)
            return;
        // Cleared before the window closes, so that a second Close for the same tip stops at the
        // check above.
        _tip = null;
        factory.CloseWindow(tip);
    }
}
