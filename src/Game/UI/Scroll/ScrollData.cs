namespace Code.UI.Scroll;

/// <summary>How scrolls move.</summary>
public sealed class ScrollData : SettingsData
{
    public ScrollInput.Settings ScrollInput { get; init; } = new();
    public ScrollMover.Settings ScrollMover { get; init; } = new();
    public VerticalScrollInput.Settings VerticalScrollInput { get; init; } = new();
    public VerticalScrollMover.Settings VerticalScrollMover { get; init; } = new();
    public ElementFocus.Settings CardFocus { get; init; } = new();

    public override void InstallBindings()
    {
        Bind(ScrollInput);
        Bind(ScrollMover);
        Bind(VerticalScrollInput);
        Bind(VerticalScrollMover);
        Bind(CardFocus);
    }
}
