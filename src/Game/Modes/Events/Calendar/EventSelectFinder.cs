namespace Code.UI.Event.Popup;

/// <summary>Opens a calendar at the last door that can be opened and is not done yet.</summary>
public sealed class EventSelectFinder(IReadOnlyList<IEventButton> buttons) : IInitializable
{
    public void Initialize() =>
        buttons.Order().FirstOrDefault(static button => button.IsEnable())?.ChangeState(EventButton.State.Selected);
}
