/*
 * Finds by reflection what a type needs and hands it over, with the values drawn from a container.
 * `Of` keeps one recipe per type for all containers, so a recipe holds no container and takes it
 * with each call. `Build` calls the constructor and `Fill` works on an object that exists already;
 * each reads its part of the type on first use and keeps it. A CompositionException gains a line
 * about the asking type at each level it passes.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Roamly.Engine;

/// <summary>What a type asks for when it is built or filled, read from it once.</summary>
sealed class Recipe
{
    const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    static readonly ConcurrentDictionary<Type, Recipe> Known = new();

    readonly Type _type;
    ConstructorInfo? _constructor;
    Dependency[]? _arguments;
    Filling[]? _fillings;

    Recipe(Type type) => _type = type;

    public static Recipe Of(Type type) => Known.GetOrAdd(type, static type => new(type));

    public object Build(Container container, Arguments? arguments)
    {
        try
        {
            // Tested by the arguments, which are stored last: if reading the constructor throws,
            // the next call starts over.
            if (_arguments == null)
            {
                _constructor = FindConstructor();
                _arguments = Array.ConvertAll(_constructor.GetParameters(), Read);
            }
            var values = container.Collect(_arguments, arguments);
            arguments?.CheckTaken(_type);
            // Without wrapping, an error thrown by the constructor arrives as itself, so a
            // CompositionException from within still reaches the catch below.
            return _constructor!.Invoke(BindingFlags.DoNotWrapExceptions, null, values, null);
        }
        catch (CompositionException error)
        {
            error.AskedBy(container.Describe(_type));
            throw;
        }
    }

    /// <summary>Sets the marked members of an installer, or calls the <c>Construct</c> of anything else.</summary>
    public void Fill(object thing, Container container, Arguments? arguments)
    {
        try
        {
            _fillings ??= [.. FindFillings()];
            // Values are collected just before each step, so what a base class did in its
            // `Construct` has happened before the derived class's values are looked up.
            foreach (var filling in _fillings)
                filling.Set(thing, container.Collect(filling.Dependencies, arguments));
            if (thing is Component filled)
                filled.IsFilled |= _fillings.Length > 0;
            // Only after the last step, since any of them may take an argument.
            arguments?.CheckTaken(_type);
        }
        catch (CompositionException error)
        {
            error.AskedBy(thing is Component component ? $"{_type.Spell()} on '{component.Object.Name}'" : _type.Spell());
            throw;
        }
    }

    static Dependency Read(ParameterInfo parameter) => new(parameter.ParameterType, parameter);

    ConstructorInfo FindConstructor()
    {
        if (_type.IsAbstract)
            throw new CompositionException($"{_type.Spell()} cannot be built: say which class stands for it with To<...>().");
        // Non-public constructors count only when there is no public one: one public beside two
        // private is no conflict.
        var all = _type.GetConstructors();
        if (all.Length == 0)
            all = _type.GetConstructors(BindingFlags.Instance | BindingFlags.NonPublic);
        return all.Length == 1 ? all[0]
            : all.Length == 0 ? throw new CompositionException($"{_type.Spell()} has no constructor.")
            : throw new CompositionException($"{_type.Spell()} has {all.Length} constructors; one is needed.");
    }

    /// <summary>Base classes first, so that a derived class finds them ready.</summary>
    IEnumerable<Filling> FindFillings()
    {
        bool isInstaller = _type.IsSubclassOf(typeof(InstallerBase));
        var line = new Stack<Type>();
        for (var type = _type; type != null && type != typeof(Component); type = type.BaseType)
            line.Push(type);
        // A stack yields the last pushed first: for C : B : Component it gives B, then C.
        return line.SelectMany(type => isInstaller ? MarkedMembers(type) : ConstructMethod(type));
    }

    static IEnumerable<Filling> MarkedMembers(Type type)
    {
        foreach (var field in type.GetFields(Declared))
            if (field.IsDefined(typeof(InjectAttribute)))
                yield return new([new(field.FieldType, field)], (thing, values) => field.SetValue(thing, values[0]));
        foreach (var property in type.GetProperties(Declared))
            if (property.IsDefined(typeof(InjectAttribute)))
                yield return new([new(property.PropertyType, property)], (thing, values) => property.SetValue(thing, values[0]));
    }

    static IEnumerable<Filling> ConstructMethod(Type type)
    {
        // An override is reached through the method that it overrides.
        if (type.GetMethod("Construct", Declared) is { } method && method.GetBaseDefinition() == method)
            yield return new(
                Array.ConvertAll(method.GetParameters(), Read),
                (thing, values) => method.Invoke(thing, BindingFlags.DoNotWrapExceptions, null, values, null)
            );
    }

    sealed record Filling(Dependency[] Dependencies, Action<object, object?[]> Set);
}
