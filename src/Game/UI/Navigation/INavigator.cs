namespace Code.UI.Element;

/// <summary>Goes from one tab of the home screen to another.</summary>
public interface INavigator
{
    /// <summary>Raised with the tab that has been opened.</summary>
    event Action<string>? OnOpened;

    /// <summary>None before the first one is opened.</summary>
    string? OpenedID { get; }

    /// <summary>The badges that call the player to these tabs; none if there is no such tab.</summary>
    SceneObject? DailyNotification { get; }

    SceneObject? ShopNotification { get; }

    /// <summary>False if it is open already, or still locked: then the player is told when it opens.</summary>
    bool Open(string id);

    /// <summary>Says above a tab that it is locked, and why.</summary>
    /// <param name="positionX">The tab's middle, in the design.</param>
    void OpenNavLockTab(string name, string description, float positionX);
}

/// <summary>Gives the buttons of the tabs to those who begin together with the home screen.</summary>
public interface INavigatorProvider
{
    /// <summary>None if there is no such tab.</summary>
    Task<NavigationButton?> GetTab(string id, CancellationToken token);
}
