namespace Code.UI.Windows;

/// <summary>A switch of the settings window together with what it switches.</summary>
public sealed class SettingToggle(IToggleEditor editor, Toggle view) : IInitializable
{
    public void Initialize()
    {
        view.IsOn = editor.GetState();
        view.Changed += editor.SetState;
    }
}
