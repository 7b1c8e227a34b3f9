namespace Code.UI.Windows;

/// <summary>How a win is celebrated, unless the scene says otherwise.</summary>
public sealed class WinData : SettingsData
{
    public Win.Settings Win = new();

    public override void InstallBindings() => Bind(Win);
}
