namespace Code.UI.Windows;

/// <summary>How a win is celebrated, unless the scene says otherwise.</summary>
public sealed class WinData : InstallerBase
{
    public Win.Settings Win = new();

    public override void InstallBindings() => Container.BindInstance(Win).IfNotBound();
}
