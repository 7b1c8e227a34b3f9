namespace Mirvane.Foundation;

/// <summary>A registration under construction.</summary>
public sealed class ServiceDescriptor(IServiceContainer container, object implementation)
{
    readonly Dictionary<Type, ServiceBindingOptions> _bindings = [];

    public object Implementation { get; } = implementation;
    public IReadOnlyDictionary<Type, ServiceBindingOptions> Bindings => _bindings;

    public ServiceDescriptor BindTo<TAbstraction>(ServiceBindingOptions option = ServiceBindingOptions.Default)
    {
        if (_bindings.GetValueOrDefault(typeof(TAbstraction)) == ServiceBindingOptions.Exclusive)
            throw new InvalidOperationException("Trying to override exlusive binding");
        _bindings[typeof(TAbstraction)] = option;
        return this;
    }

    public void Add() => container.AddService(this);

    public void Remove() => container.RemoveService(this);
}

public static class ServiceContainerExtensions
{
    public static ServiceDescriptor CreateServiceDescriptor(this IServiceContainer container, object implementation) =>
        new(container, implementation);
}
