using System.Collections;

namespace Roamly.Engine;

// How things are found and built.
public sealed partial class Container
{
    /// <summary>What is bound for the contract here or above.</summary>
    public T Resolve<T>(string? id = null) => (T)(Find(typeof(T), id) ?? throw Missing(typeof(T), id));

    public object Resolve(Type contract) => Find(contract, null) ?? throw Missing(contract, null);

    /// <summary>The same, or nothing if it is not bound.</summary>
    public T? TryResolve<T>(string? id = null)
        where T : class => (T?)Find(typeof(T), id);

    /// <summary>Everything that is bound for the contract here and above, in binding order; this one's own comes first.</summary>
    public List<T> ResolveAll<T>() => FindAll(typeof(T), null, own: false).ConvertAll(static found => (T)found);

    /// <summary>Everything that is bound for the contract in this very container, in binding order.</summary>
    public List<T> ResolveOwn<T>() => FindAll(typeof(T), null, own: true).ConvertAll(static found => (T)found);

    /// <summary>Whether the contract is bound here or above.</summary>
    public bool Has<T>() => _line.Any(container => container.BindingsOf(typeof(T)).Count > 0);

    /// <summary>Builds a class that need not be bound. Arguments that do not come from the container are found by type.</summary>
    public T Create<T>(params object?[] arguments) => (T)Build(typeof(T), arguments);

    /// <summary>Builds a class that need not be bound.</summary>
    public object Create(Type type, params object?[] arguments) => Build(type, arguments);

    /// <summary>
    /// Fills an object that exists already: the marked members of an installer, elsewhere what <c>Construct</c> asks for.
    /// </summary>
    public void Inject(object thing, params object?[] arguments) =>
        Recipe.Of(thing.GetType()).Fill(thing, this, Arguments.Of(arguments));

    /// <summary>
    /// Fills all components of an object and of everything below it. A <see cref="TemplateContext"/> on the way builds its own
    /// container, from which its part of the tree is filled; their hooks start when all are filled.
    /// </summary>
    public void InjectTree(SceneObject root)
    {
        var contexts = new List<TemplateContext>();
        InjectTree(root, contexts);
        foreach (var context in contexts)
            context.Start();
    }

    /// <summary>Makes everything that is bound to be made at once.</summary>
    public void ResolveRoots()
    {
        foreach (var binding in _bindings.ToArray())
            if (binding.IsEager)
                binding.Get(binding.Contracts[0]);
    }

    internal void InjectTree(SceneObject thing, List<TemplateContext> contexts)
    {
        if (thing.Get<TemplateContext>() is { } context)
            context.Build(this, contexts);
        else
            InjectInside(thing, contexts);
    }

    /// <summary>The same for a tree whose own context is this container's.</summary>
    internal void InjectInside(SceneObject thing, List<TemplateContext> contexts)
    {
        for (int i = 0; i < thing.Components.Count; i++)
            Inject(thing.Components[i]);
        for (int i = 0; i < thing.Transform.Children.Count; i++)
            InjectTree(thing.Transform.Children[i].Object, contexts);
    }

    internal object Build(Type type, object?[] arguments) => Recipe.Of(type).Build(this, Arguments.Of(arguments));

    /// <summary>Finds everything that a constructor, method or member asks for.</summary>
    internal object?[] Collect(Dependency[] wanted, Arguments? arguments)
    {
        object?[] values = new object?[wanted.Length];
        for (int i = 0; i < wanted.Length; i++)
            if (arguments?.TryTake(wanted[i].Type, out values[i]) != true)
                values[i] = Find(wanted[i]);
        return values;
    }

    object? Find(Dependency wanted)
    {
        if (Find(wanted.Type, wanted.Id, wanted.IsOwn) is { } found)
            return found;
        if (wanted.Element is { } element)
        {
            var all = FindAll(element, wanted.Id, wanted.IsOwn);
            if (all.Count > 0 || wanted.IsOwn || wanted.IsOptional)
                return ListOf(wanted.Type, element, all);
        }
        return wanted.IsOptional ? wanted.Absent : throw Missing(wanted.Type, wanted.Id);
    }

    object? Find(Type contract, string? id, bool own = false)
    {
        if (contract == typeof(Container))
            return this;
        foreach (var container in _line)
        {
            if (container.FindOwn(contract, id) is { } binding)
                return binding.Get(contract);
            if (own)
                break;
        }
        return null;
    }

    Binding? FindOwn(Type contract, string? id)
    {
        if (!_byContract.TryGetValue(contract, out var bindings))
            return null;
        Binding? found = null;
        foreach (var binding in bindings)
        {
            if (binding.Id != id)
                continue;
            if (found != null)
                throw Ambiguous(contract, bindings);
            found = binding;
        }
        return found;
    }

    List<object> FindAll(Type contract, string? id, bool own)
    {
        var found = new List<object>();
        foreach (var container in _line)
        {
            if (container._byContract.TryGetValue(contract, out var bindings))
                foreach (var binding in bindings)
                    if (binding.Id == id)
                        found.Add(binding.Get(contract));
            if (own)
                break;
        }
        return found;
    }

    static object ListOf(Type type, Type element, List<object> all)
    {
        if (type.IsClass && !type.IsArray)
        {
            var list = (IList)Activator.CreateInstance(type)!;
            foreach (object one in all)
                list.Add(one);
            return list;
        }
        var array = Array.CreateInstance(element, all.Count);
        for (int i = 0; i < all.Count; i++)
            array.SetValue(all[i], i);
        return array;
    }
}
