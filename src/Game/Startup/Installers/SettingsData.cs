namespace Code.Installer.Data;

/// <summary>
/// A record of authored values that offers its parts to whoever reads them. Whoever has bound one of them before, in this context
/// or above it, keeps it.
/// </summary>
public abstract class SettingsData : InstallerBase
{
    protected void Bind<T>(T settings)
        where T : notnull => Container.BindInstance(settings).IfNotBound();
}
