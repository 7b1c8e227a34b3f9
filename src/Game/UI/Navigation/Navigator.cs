using System.Globalization;
using Code.Data;
using Code.Logic;
using Code.Menu;
using Code.Services.LateInitializeService;
using Code.Services.Localization;
using Code.UI.Windows;
using Mirvane.Foundation;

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
) : INavigator, IInitializable, ILateInitializable
{
    NavLockBarFacade? _tip;

    public event Action<string>? OnOpened;

    public string? OpenedID { get; private set; }

    public void Initialize()
    {
        foreach (var button in bar.Buttons)
            button.Clicked += id => Open(id);
        if (!AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.IsNewVersionLogicLockNavTab, out bool locks) || locks)
            LockTabs();
    }

    /// <summary>Begins with the tab that was open when the player left the home screen, if it is still there.</summary>
    public void LateInitialize()
    {
        if (!Open(config.GetTab()))
            Open(Path.UI.Tabs.Home);
    }

    public bool Open(string id)
    {
        if (id == OpenedID || bar.GetButton(id) is not { } button)
            return false;
        if (button.LockLevel is { } level)
        {
            TellWhenItOpens(button, level);
            return false;
        }
        bar.Select(button);
        router.Open(id);
        OpenedID = id;
        config.SetTab(id);
        OnOpened?.Invoke(id);
        return true;
    }

    void LockTabs()
    {
        // The step counts as done from the first thing that was found under guidance.
        bool isTutorialLeft = prefs.IsCompletePickItemStateTutor();
        int won = progress.GetCompleteCount();
        foreach (var button in bar.Buttons)
            if (
                button.Tab.OpenFrom is { } key
                && AppHost.RemoteConfig.TryGetValue(key, out int level)
                && (level == 0 ? isTutorialLeft : won < level)
            )
                button.LockLevel = level;
    }

    void TellWhenItOpens(NavigationButton button, int level)
    {
        Close(_tip);
        var tip = _tip = factory.CreateWindow<NavLockBarFacade>(Window.NavLockPopup, true);
        string when =
            level == 0
                ? Text(Path.Localization.NavTabTutorUnlock, "unlock after Tutorial")
                : Text(Path.Localization.NavTabLevelUnlock, "unlock at Level {0}");
        when = string.Format(CultureInfo.InvariantCulture, when, level);
        tip.Show(Text(button.Tab.Name, "Event"), when, button.X).Then(() => Close(tip));
    }

    void Close(NavLockBarFacade? tip)
    {
        if (tip == null || tip != _tip)
            return;
        _tip = null;
        factory.CloseWindow(tip);
    }

    string Text(string id, string fallback) => texts.GetLocalizedString(id) ?? fallback;
}
