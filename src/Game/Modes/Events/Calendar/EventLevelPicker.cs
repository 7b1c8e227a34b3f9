namespace Code.UI.Event.Popup;

/// <inheritdoc cref="IEventLevelPicker"/>
public sealed class EventLevelPicker : IEventLevelPickerEditor
{
    string? _selected;

    public event Action<string>? ChangeLevel;

    public string? GetSelectUID() => _selected;

    public void SetSelectUID(string uid)
    {
        _selected = uid;
        ChangeLevel?.Invoke(uid);
    }
}
