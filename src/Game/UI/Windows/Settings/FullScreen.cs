namespace Code.UI.Windows;

/// <summary>The switch between a window and the whole display.</summary>
public sealed class FullScreen : IToggleEditor
{
    public bool GetState() => App.Current.Computer.IsFullScreen;

    public void SetState(bool state) => App.Current.Computer.IsFullScreen = state;
}
