namespace Roamly.Engine;

/// <summary>
/// Says what a container offers: one step of composing the game. Its constructor and its members marked with
/// <see cref="InjectAttribute"/> are filled before it installs, from what is bound by then.
/// </summary>
public abstract class InstallerBase
{
    protected Container Container { get; private set; } = null!;

    public abstract void InstallBindings();

    internal void Enter(Container container) => Container = container;
}
