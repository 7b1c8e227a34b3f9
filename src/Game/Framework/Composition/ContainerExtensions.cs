namespace Code.Utility;

public static class ContainerExtensions
{
    /// <summary>Begins a container of its own for a part that shows only some of its services.</summary>
    public static InstantSubContainer FromInstantSubContainer(this Container container) => new(container);
}
