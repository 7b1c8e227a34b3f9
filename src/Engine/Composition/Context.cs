namespace Roamly.Engine;

/// <summary>Builds the container of an object tree from its installers, fills the tree from it and runs its hooks.</summary>
public abstract class Context : Kernel
{
    /// <summary>In the order in which they install.</summary>
    public IReadOnlyList<InstallerBase> Installers { get; set; } = [];

    private protected void Build(
        IEnumerable<Container> parents,
        Action<Container>? before,
        Action<Container>? after,
        List<TemplateContext> inside
    )
    {
        Container = new(parents);
        before?.Invoke(Container);
        foreach (var installer in Installers)
            Container.Install(installer);
        after?.Invoke(Container);
        Container.InjectInside(Object, inside);
        Container.ResolveRoots();
        Prepare();
    }
}
