namespace Roamly.Engine;

/// <summary>
/// A container that travels with a template: a window, a cell. It is built when its object is filled from another container,
/// which becomes its parent, and it ends with its object.
/// </summary>
public sealed class TemplateContext : Context
{
    /// <summary>Raised with the new container before the installers, to bind what this one copy is about.</summary>
    public event Action<Container>? Installing;

    internal void Build(Container parent, List<TemplateContext> built)
    {
        if (IsBuilt)
            return;
        built.Add(this);
        Build([parent], Installing, null, built);
    }
}
