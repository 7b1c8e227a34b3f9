namespace Code.UI;

/// <summary>The button on the home screen that opens the settings.</summary>
public sealed class MenuUI(IWindowFactory windowFactory, Button settings) : IInitializable
{
    public void Initialize() => settings.Clicked += () => windowFactory.CreateWindow(Window.Settings, false);
}
