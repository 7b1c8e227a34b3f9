namespace Code.Services.LateInitializeService;

/// <summary>For every context that has something to start in phases, or whose scene is loaded silently.</summary>
public sealed class LateInitializeInstaller : InstallerBase
{
    public override void InstallBindings() => Container.BindInterfacesAndSelf<Initializer>().AsSingle();
}
