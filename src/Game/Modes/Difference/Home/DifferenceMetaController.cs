namespace Code.Difference;

/// <summary>Opens the list of levels when its window does. The cards start levels by themselves.</summary>
public sealed class DifferenceMetaController(Container container, PooledScrollRectGridController controller) : IInitializable
{
    public void Initialize() => controller.Open(container);
}

/// <summary>Composes the tab with the list.</summary>
sealed class DifferenceMetaInstaller(PooledScrollRectGridController controller) : InstallerBase
{
    public override void InstallBindings() =>
        Container.BindInterfaces<DifferenceMetaController>().AsSingle().WithArguments(controller);
}
