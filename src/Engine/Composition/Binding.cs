namespace Roamly.Engine;

/// <summary>How long an object serves that a binding has made.</summary>
public enum Scope
{
    /// <summary>Not said yet.</summary>
    None,

    /// <summary>One per container, for all bindings to its class.</summary>
    Single,

    /// <summary>One per binding.</summary>
    Cached,

    /// <summary>A new one each time.</summary>
    Transient,
}

/// <summary>
/// What a container gives for some contracts. Read as a sentence:
/// <c>Container.Bind&lt;IFoo&gt;().To&lt;Foo&gt;().AsSingle().WithArguments(3)</c>.
/// </summary>
public sealed class Binding
{
    readonly List<Type> _contracts;
    Func<Type, object>? _elsewhere;
    Func<object>? _source;
    object?[] _arguments = [];
    object? _instance;
    bool _isMade,
        _isBeingMade;

    internal Binding(Container container, IEnumerable<Type> contracts, Type? type)
    {
        Container = container;
        _contracts = [.. contracts];
        Type = type;
    }

    internal Container Container { get; }

    /// <summary>The class that stands for the contracts, as far as it is known.</summary>
    internal Type? Type { get; private set; }

    internal IReadOnlyList<Type> Contracts => _contracts;
    internal Scope Scope { get; private set; }
    internal string? Id { get; private set; }
    internal bool IsEager { get; private set; }

    /// <summary>The installer that made it.</summary>
    internal Type? Installer { get; init; }

    /// <summary>What it has made so far.</summary>
    internal object? Instance => _instance;

    /// <summary>The class that is built for the contracts.</summary>
    public Binding To<T>() => To(typeof(T));

    public Binding To(Type type)
    {
        foreach (var contract in _contracts)
            if (!contract.IsAssignableFrom(type))
                throw new CompositionException($"{type.Spell()} is no {contract.Spell()}.");
        Type = type;
        return this;
    }

    /// <summary>Leaves out one of the contracts.</summary>
    public Binding Except<T>()
    {
        Drop(typeof(T));
        return this;
    }

    /// <summary>An object that exists already.</summary>
    public Binding FromInstance(object instance)
    {
        ArgumentNullException.ThrowIfNull(instance);
        To(instance.GetType());
        _instance = instance;
        _isMade = true;
        return this;
    }

    /// <summary>A component that is added to this object when it is first asked for.</summary>
    public Binding FromComponentOn(SceneObject thing)
    {
        _source = () =>
        {
            var component = (Component)Activator.CreateInstance(Built)!;
            thing.Put(component, one => Container.Inject(one, _arguments));
            return component;
        };
        return this;
    }

    /// <summary>What another container gives for this type; how long that lives is decided there.</summary>
    public Binding FromResolve<T>(Container container)
        where T : notnull
    {
        _elsewhere = _ => container.Resolve<T>();
        return this;
    }

    /// <summary>What another container gives for each of the contracts; how long that lives is decided there.</summary>
    public Binding FromResolve(Container container)
    {
        _elsewhere = container.Resolve;
        return this;
    }

    /// <summary>One per container, shared by all bindings to its class.</summary>
    public Binding AsSingle() => As(Scope.Single);

    /// <summary>One for this binding.</summary>
    public Binding AsCached() => As(Scope.Cached);

    /// <summary>A new one each time.</summary>
    public Binding AsTransient() => As(Scope.Transient);

    /// <summary>Values for its constructor that do not come from the container, found by their type.</summary>
    public Binding WithArguments(params object?[] arguments)
    {
        _arguments = arguments;
        return this;
    }

    /// <summary>Is found only by those who ask for this identifier.</summary>
    public Binding WithId(string id)
    {
        Id = id;
        return this;
    }

    /// <summary>Is made with the container's roots, right after installation, and not only when somebody asks for it.</summary>
    public Binding Eager()
    {
        IsEager = true;
        return this;
    }

    /// <summary>Gives way if one of its contracts was bound before, here or in a parent.</summary>
    public Binding IfNotBound()
    {
        if (_contracts.Exists(contract => Container.IsBoundBesides(this, contract)))
            while (_contracts.Count > 0)
                Drop(_contracts[^1]);
        return this;
    }

    internal void Drop(Type contract)
    {
        _contracts.Remove(contract);
        Container.Forget(this, contract);
    }

    internal object Get(Type contract)
    {
        if (_isMade)
            return _instance!;
        if (_isBeingMade)
            throw new CompositionException($"{Name} is needed to make itself.");
        _isBeingMade = true;
        try
        {
            return _elsewhere?.Invoke(contract) ?? Make();
        }
        finally
        {
            _isBeingMade = false;
        }
    }

    /// <summary>How it is called in messages.</summary>
    internal string Name => (Type ?? _contracts.FirstOrDefault())?.Spell() ?? "a binding";

    Type Built => Type ?? throw new CompositionException($"{Name} does not say which class is built.");

    Binding As(Scope scope)
    {
        Scope = scope;
        return this;
    }

    object Make()
    {
        if (Scope == Scope.None)
            throw new CompositionException(
                $"The binding of {Name} lacks a scope: end it with AsSingle(), AsCached() or AsTransient()."
            );
        bool isShared = Scope == Scope.Single && Type != null;
        if (isShared && Container.Singles.TryGetValue(Type!, out object? made))
            return Keep(made);
        made = _source?.Invoke() ?? Container.Build(Built, _arguments);
        if (isShared)
            Container.Singles[Type!] = made;
        return Scope == Scope.Transient ? made : Keep(made);
    }

    object Keep(object made)
    {
        _isMade = true;
        return _instance = made;
    }
}
