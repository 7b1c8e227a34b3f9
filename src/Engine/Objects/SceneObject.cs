using System.Diagnostics.CodeAnalysis;

namespace Roamly.Engine;

/// <summary>
/// A thing in a scene: a name, a place in the tree, and components that make it what it is. Created under an inactive parent, or
/// by a <see cref="Template"/>, it gets its hooks only when it becomes active, with all fields set.
/// </summary>
public sealed class SceneObject
{
    readonly List<Component> _components = [];
    bool _active = true;

    /// <summary>An empty object at the end of the parent's children, or at the top of the active scene.</summary>
    /// <param name="rectangle">Whether it has a rectangle; children of rectangles always do.</param>
    public SceneObject(string name, Transform? parent = null, bool rectangle = false)
        : this(name, parent, rectangle, active: true) { }

    internal SceneObject(string name, Transform? parent, bool rectangle, bool active)
    {
        Name = name;
        World = parent?.Object.World ?? App.Current.World;
        _active = active;
        Transform = rectangle || parent is RectTransform ? new RectTransform() : new Transform();
        Attach(Transform);
        if (parent == null)
            World.Scenes.Active.Take(this);
        else
            Transform.SetParent(parent);
        World.RefreshActive(this);
    }

    public string Name { get; set; }
    public Transform Transform { get; }

    /// <summary>The object's rectangle. Only objects inside a canvas have one.</summary>
    public RectTransform Rect => Transform as RectTransform ?? throw new InvalidOperationException($"'{Name}' has no rectangle.");

    /// <summary>The scene whose tree it stands in.</summary>
    public Scene Scene => Transform.Root.Object.OwnScene!;

    /// <summary>Which cameras and queries see it: one of <see cref="Layers"/>.</summary>
    public int Layer
    {
        get;
        set
        {
            field = value;
            World.Changed();
        }
    }

    public bool IsDestroyed { get; private set; }

    /// <summary>Active itself and under active parents only.</summary>
    public bool IsActiveInScene { get; internal set; }

    /// <summary>
    /// Its own flag. An inactive object draws nothing, takes no clicks and no hits, and neither do its children.
    /// </summary>
    public bool IsActive
    {
        get => _active;
        set
        {
            if (_active == value || IsDestroyed)
                return;
            _active = value;
            World.RefreshActive(this);
        }
    }

    /// <summary>The frame in which it was made.</summary>
    internal int Born { get; } = Time.Frame;

    internal World World { get; }
    internal Scene? OwnScene { get; set; }
    internal IReadOnlyList<Component> Components => _components;

    /// <summary>Adds a component. If the object is active, the component is created before this returns.</summary>
    public T Add<T>(Action<T>? set = null)
        where T : Component, new()
    {
        var component = new T();
        Put(component, set);
        return component;
    }

    /// <summary>The first component of this class or interface, or none.</summary>
    public T? Get<T>()
        where T : class
    {
        foreach (var component in _components)
            if (component is T found)
                return found;
        return null;
    }

    public bool TryGet<T>([NotNullWhen(true)] out T? found)
        where T : class => (found = Get<T>()) != null;

    /// <summary>The first one on this object or below it, depth first.</summary>
    public T? GetBelow<T>(bool includeInactive = true)
        where T : class
    {
        if (!includeInactive && !IsActiveInScene)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in Transform.Children)
            if (child.Object.GetBelow<T>(includeInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>The first one on this object or its parents.</summary>
    public T? GetAbove<T>()
        where T : class
    {
        for (Transform? at = Transform; at != null; at = at.Parent)
            if (at.Object.Get<T>() is { } found)
                return found;
        return null;
    }

    /// <summary>All on this object and below it, depth first.</summary>
    public List<T> GetAllBelow<T>(bool includeInactive = true)
        where T : class
    {
        var found = new List<T>();
        Collect(found, includeInactive);
        return found;
    }

    /// <summary>Sets the layer of this object and of everything below it.</summary>
    public void SetLayerBelow(int layer)
    {
        Layer = layer;
        foreach (var child in Transform.Children)
            child.Object.SetLayerBelow(layer);
    }

    /// <summary>Removes it with all its children at the end of the frame. Twice is harmless.</summary>
    public void Destroy() => World.Doom(this);

    public override string ToString() => Name;

    /// <summary>Adds a component of a class that is known only at run time.</summary>
    internal void Put<T>(T component, Action<T>? set)
        where T : Component
    {
        Attach(component);
        set?.Invoke(component);
        if (IsActiveInScene)
            World.Wake(component);
    }

    internal void Bury()
    {
        IsDestroyed = true;
        IsActiveInScene = false;
        OwnScene?.Drop(this);
        Transform.Leave();
    }

    void Attach(Component component)
    {
        if (IsDestroyed)
            throw new DestroyedException(Name);
        component.Object = this;
        _components.Add(component);
    }

    void Collect<T>(List<T> found, bool includeInactive)
        where T : class
    {
        if (!includeInactive && !IsActiveInScene)
            return;
        foreach (var component in _components)
            if (component is T match)
                found.Add(match);
        foreach (var child in Transform.Children)
            child.Object.Collect(found, includeInactive);
    }
}
