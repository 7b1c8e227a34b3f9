namespace Code.UI.Event.Popup;

/// <summary>Knows which level of a calendar is chosen.</summary>
public interface IEventLevelPicker
{
    event Action<string>? ChangeLevel;

    string? GetSelectUID();
}

public interface IEventLevelPickerEditor : IEventLevelPicker
{
    void SetSelectUID(string uid);
}
