namespace Code.UI.Passport;

/// <summary>Opens the passport.</summary>
public sealed class ProfileMenuButton : Component
{
    public Button Button = null!;

    Container _container = null!;
    IWindowFactory _windows = null!;

    public void Construct(Container container, IWindowFactory windows) => (_container, _windows) = (container, windows);

    protected override void OnEnabled() => Button.Clicked += Open;

    protected override void OnDisabled() => Button.Clicked -= Open;

    void Open() => _windows.CreateWindow(Window.Passport, _container, includeSafeArea: true);
}
