namespace Code.UI.Element;

/// <summary>Goes from one tab of the home screen to another.</summary>
public interface INavigator
{
    /// <summary>Raised with the tab that has been opened.</summary>
    event Action<string>? OnOpened;

    /// <summary>None before the first one is opened.</summary>
    string? OpenedID { get; }

    /// <summary>False if it is open already, or still locked: then the player is told when it opens.</summary>
    bool Open(string id);
}
