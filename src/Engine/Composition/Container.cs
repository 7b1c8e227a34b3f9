namespace Roamly.Engine;

/// <summary>
/// Knows who stands for what, and builds objects with all that they ask for. A child sees what its parents offer; the nearest
/// container that has a contract wins.
/// </summary>
public sealed partial class Container
{
    readonly Container[] _parents;

    // This one and all above, nearest first.
    readonly Container[] _line;
    readonly List<Binding> _bindings = [];
    readonly Dictionary<Type, List<Binding>> _byContract = [];
    readonly List<Type> _installers = [];
    Type? _installing;

    public Container(params IEnumerable<Container> parents)
    {
        _parents = [.. parents];
        var line = new List<Container> { this };
        for (int i = 0; i < line.Count; i++)
            line.AddRange(line[i]._parents.Except(line));
        _line = [.. line];
    }

    /// <summary>In the order in which they were made.</summary>
    internal IReadOnlyList<Binding> Bindings => _bindings;

    /// <summary>The objects that all bindings to their class share.</summary>
    internal Dictionary<Type, object> Singles { get; } = [];

    public Container CreateChild() => new(this);

    /// <summary>Begins a binding of one contract. If it is a class, the class itself is built unless told otherwise.</summary>
    public Binding Bind<T>() => Add([typeof(T)], typeof(T).IsAbstract ? null : typeof(T));

    /// <summary>Begins a binding of two contracts that one object fulfils.</summary>
    public Binding Bind<T1, T2>() => Bind(typeof(T1), typeof(T2));

    /// <summary>Begins a binding of several contracts that one object fulfils.</summary>
    public Binding Bind(params Type[] contracts) =>
        Add(contracts, contracts.Length == 1 && !contracts[0].IsAbstract ? contracts[0] : null);

    /// <summary>Binds a class to all its interfaces, the hooks of the container included.</summary>
    public Binding BindInterfaces<T>() => Add(typeof(T).GetInterfaces(), typeof(T));

    /// <summary>Binds a class to all its interfaces and to itself.</summary>
    public Binding BindInterfacesAndSelf<T>() => Add([typeof(T), .. typeof(T).GetInterfaces()], typeof(T));

    /// <summary>Binds an object that exists already.</summary>
    public Binding BindInstance<T>(T instance)
        where T : notnull => Bind<T>().FromInstance(instance);

    /// <summary>Forgets what is bound here for the contract, and begins its binding anew.</summary>
    public Binding Rebind<T>()
    {
        Unbind<T>();
        return Bind<T>();
    }

    /// <summary>Forgets what is bound here for the contract.</summary>
    public void Unbind<T>()
    {
        foreach (var binding in BindingsOf(typeof(T)).ToArray())
            binding.Drop(typeof(T));
    }

    /// <summary>Forgets everything. Hooks that run already go on, and objects end with whoever runs them.</summary>
    public void UnbindAll()
    {
        _bindings.Clear();
        _byContract.Clear();
        Singles.Clear();
    }

    /// <summary>Fills an installer and lets it bind what it has to offer.</summary>
    public void Install(InstallerBase installer)
    {
        var before = _installing;
        _installing = installer.GetType();
        _installers.Add(_installing);
        installer.Enter(this);
        Inject(installer);
        installer.InstallBindings();
        _installing = before;
    }

    /// <summary>Builds an installer, with arguments that do not come from the container, and installs it.</summary>
    public void Install<T>(params object?[] arguments)
        where T : InstallerBase => Install(Create<T>(arguments));

    /// <summary>Runs the hooks of an inner container together with those of this one, at this place in their order.</summary>
    public void RunHooksOf(Container inner) => BindInterfaces<HookRunner>().FromInstance(new HookRunner(inner));

    internal void Forget(Binding binding, Type contract)
    {
        if (_byContract.TryGetValue(contract, out var bindings))
            bindings.Remove(binding);
        if (binding.Contracts.Count == 0)
            _bindings.Remove(binding);
    }

    internal bool IsBoundBesides(Binding binding, Type contract) =>
        _line.Any(container => container.BindingsOf(contract).Any(other => other != binding && other.Id == binding.Id));

    Binding Add(Type[] contracts, Type? type)
    {
        var binding = new Binding(this, contracts, type) { Installer = _installing };
        _bindings.Add(binding);
        foreach (var contract in contracts)
        {
            if (!_byContract.TryGetValue(contract, out var bindings))
                _byContract[contract] = bindings = [];
            bindings.Add(binding);
        }
        return binding;
    }

    List<Binding> BindingsOf(Type contract) => _byContract.GetValueOrDefault(contract) ?? [];
}
