namespace Mirvane.Foundation;

/// <inheritdoc cref="IServiceContainer"/>
public sealed class ServiceContainer : IServiceContainer
{
    readonly Dictionary<Type, List<object>> _abstractions = [];
    readonly Dictionary<object, Dictionary<Type, ServiceBindingOptions>> _implementations = [];

    public void AddService(ServiceDescriptor descriptor)
    {
        if (!_implementations.TryGetValue(descriptor.Implementation, out var known))
            _implementations[descriptor.Implementation] = known = [];
        foreach (var (type, option) in descriptor.Bindings)
            Merge(known, type, option);
        foreach (var type in descriptor.Bindings.Keys)
        {
            if (!_abstractions.TryGetValue(type, out var services))
                _abstractions[type] = services = [];
            if (!services.Contains(descriptor.Implementation))
                services.Add(descriptor.Implementation);
        }
    }

    public void RemoveService(ServiceDescriptor descriptor) => Remove(descriptor.Implementation, descriptor.Bindings.Keys);

    public void RemoveService<TImplementation>(TImplementation implementation)
        where TImplementation : class => Remove(implementation, null);

    public TAbstraction? GetService<TAbstraction>()
        where TAbstraction : class => _abstractions.GetValueOrDefault(typeof(TAbstraction))?.LastOrDefault() as TAbstraction;

    public IReadOnlyList<TAbstraction?>? GetServices<TAbstraction>()
        where TAbstraction : class =>
        _abstractions.GetValueOrDefault(typeof(TAbstraction))?.ConvertAll(service => service as TAbstraction);

    static void Merge(Dictionary<Type, ServiceBindingOptions> known, Type type, ServiceBindingOptions option)
    {
        if (known.TryAdd(type, option))
            return;
        if (option == ServiceBindingOptions.Exclusive)
            throw new InvalidOperationException("Trying to override existing binding with exlusive binding");
        if (known[type] == ServiceBindingOptions.Exclusive)
            throw new InvalidOperationException("Trying to override exlusive binding");
    }

    /// <param name="types">Which bindings go; all without it.</param>
    void Remove(object implementation, IEnumerable<Type>? types)
    {
        if (!_implementations.TryGetValue(implementation, out var known))
            return;
        foreach (var type in (types ?? known.Keys).ToArray())
        {
            known.Remove(type);
            _abstractions.GetValueOrDefault(type)?.Remove(implementation);
        }
        if (known.Count == 0)
            _implementations.Remove(implementation);
    }
}
