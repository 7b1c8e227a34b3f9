namespace Mirvane.Foundation;

/// <summary>
/// The back ends that the framework's facades ask, by the interfaces they serve. One implementation can serve several.
/// </summary>
public interface IServiceContainer
{
    void AddService(ServiceDescriptor descriptor);

    /// <summary>Takes back the bindings of this descriptor; those of others stay.</summary>
    void RemoveService(ServiceDescriptor descriptor);

    void RemoveService<TImplementation>(TImplementation implementation)
        where TImplementation : class;

    /// <summary>The service that was registered last, or none.</summary>
    TAbstraction? GetService<TAbstraction>()
        where TAbstraction : class;

    /// <summary>All services in the order of their registration, or nothing if there never was one.</summary>
    IReadOnlyList<TAbstraction?>? GetServices<TAbstraction>()
        where TAbstraction : class;
}
