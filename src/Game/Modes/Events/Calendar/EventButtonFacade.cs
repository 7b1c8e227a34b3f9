namespace Code.UI.Event.Popup;

/// <summary>How a door of a calendar looks. Of its faces the one that lies on top can be seen.</summary>
public sealed class EventButtonFacade : Component
{
    /// <summary>The day of the first December on which it opened.</summary>
    public int OpenDay;

    public string LevelUID = "";

    public Button Button = null!;

    public SceneObject Enable = null!,
        Disable = null!,
        Select = null!,
        Complete = null!;

    /// <summary>What can be seen through the open door.</summary>
    public Image Picture = null!;

    /// <summary>On a level that was left half done.</summary>
    public Label Found = null!;

    /// <summary>Plays when it is chosen.</summary>
    public ClipPlayer Animation = null!;
}
