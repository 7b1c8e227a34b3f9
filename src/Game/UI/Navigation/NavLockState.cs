using System.Globalization;

namespace Code.UI.Element;

/// <summary>The tab is locked, and says when it opens.</summary>
/// <param name="level">After how many won levels, or 0 for the end of the tutorial.</param>
public sealed class NavLockState(INavigator navigator, ILocalization texts, int level) : INavButtonState
{
    public bool HasPadlock => true;

    public bool Select(NavigationButton button)
    {
        string when =
            level == 0
                ? Text(Path.Localization.NavTabTutorUnlock, "unlock after Tutorial")
                : Text(Path.Localization.NavTabLevelUnlock, "unlock at Level {0}");
        when = string.Format(CultureInfo.InvariantCulture, when, level);
        navigator.OpenNavLockTab(Text(button.Tab.Name, "Event"), when, button.X);
        return false;
    }

    string Text(string id, string fallback) => texts.GetLocalizedString(id) ?? fallback;
}
