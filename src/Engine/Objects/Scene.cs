namespace Roamly.Engine;

/// <summary>A tree of objects that comes and goes as one.</summary>
public sealed class Scene(string name)
{
    readonly List<SceneObject> _roots = [];

    public string Name { get; } = name;
    public bool IsLoaded { get; internal set; } = true;

    /// <summary>The objects at the top, in order.</summary>
    public IReadOnlyList<SceneObject> Roots => _roots;

    /// <summary>All components of this class or interface, in the order of the tree.</summary>
    public IEnumerable<T> FindAll<T>(bool includeInactive = true)
        where T : class => _roots.ToArray().SelectMany(root => root.GetAllBelow<T>(includeInactive));

    internal void Take(SceneObject root)
    {
        root.OwnScene?.Drop(root);
        root.OwnScene = this;
        _roots.Add(root);
    }

    internal void Drop(SceneObject root)
    {
        _roots.Remove(root);
        root.OwnScene = null;
    }
}
