namespace Code.Installer;

/// <summary>Keeps a rectangle of its scene or template within the safe area.</summary>
public sealed class SafeAreaInstaller : InstallerBase
{
    public ScreenEdge Edges = ScreenEdge.Bottom | ScreenEdge.Left | ScreenEdge.Top | ScreenEdge.Right;
    public RectTransform Facade = null!;

    public override void InstallBindings() => Container.BindInterfaces<SafeAreaHandler>().AsCached().WithArguments(Edges, Facade);
}
