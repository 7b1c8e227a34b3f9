namespace Code.UI.Event.Popup;

/// <summary>A door of a calendar. In a list the last one comes first.</summary>
public interface IEventButton : IComparable<IEventButton>
{
    int GetOpenDay();

    /// <summary>Whether it can be opened, and its level is not won yet.</summary>
    bool IsEnable();

    void ChangeState(EventButton.State state);
}
