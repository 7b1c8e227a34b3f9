namespace Code.UI.Element;

/// <summary>Decides what becomes of a press on a tab.</summary>
public interface INavButtonState
{
    /// <summary>Whether a padlock stands in the place of the tab's icon.</summary>
    bool HasPadlock { get; }

    /// <returns>Whether the tab may open. If not, the player has been told why.</returns>
    bool Select(NavigationButton button);
}
