namespace Code.UI.Windows;

/// <summary>A window with one button, which closes it.</summary>
public sealed class Popup : Component
{
    /// <summary>Raised when it has gone.</summary>
    public event Action? DestroyPopup;

    public Button Close = null!;

    public void Hide() => Object.Get<PopUp>()!.Close(() => DestroyPopup?.Invoke());

    protected override void OnEnabled() => Close.Clicked += Hide;

    protected override void OnDisabled() => Close.Clicked -= Hide;
}
