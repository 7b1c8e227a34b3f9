namespace Roamly.Engine;

/// <summary>How a scene is loaded: in place of all others, or beside them.</summary>
public enum SceneMode
{
    Single,
    Additive,
}

/// <summary>The loaded scenes, and one for objects that survive every load.</summary>
public sealed class Scenes
{
    readonly List<Scene> _loaded = [];

    public Scenes()
    {
        Persistent = new("persistent");
        Active = Persistent;
    }

    /// <summary>Raised when a scene and all its objects are gone.</summary>
    public event Action<Scene>? Unloaded;

    /// <summary>Where new objects without a parent go.</summary>
    public Scene Active { get; private set; }

    /// <summary>Never unloaded.</summary>
    public Scene Persistent { get; }

    /// <summary>Without the persistent one.</summary>
    public IReadOnlyList<Scene> Loaded => _loaded;

    /// <summary>A new empty scene that becomes the active one.</summary>
    public Scene Create(string name, SceneMode mode = SceneMode.Single)
    {
        if (mode == SceneMode.Single)
            UnloadAll();
        var scene = new Scene(name);
        _loaded.Add(scene);
        Active = scene;
        return scene;
    }

    /// <summary>Destroys all objects of the scene at once. A scene that is gone already is no mistake.</summary>
    public void Unload(Scene scene)
    {
        if (!_loaded.Remove(scene))
            return;
        scene.IsLoaded = false;
        if (Active == scene)
            Active = _loaded.LastOrDefault() ?? Persistent;
        foreach (var root in scene.Roots.ToArray())
            root.World.DestroyNow(root);
        Unloaded?.Invoke(scene);
    }

    /// <summary>Unloads every scene. Nothing goes on moving, not even on objects that stay.</summary>
    public void UnloadAll()
    {
        App.Current.Motion.Tweens.KillAll();
        foreach (var scene in _loaded.ToArray())
            Unload(scene);
    }

    /// <summary>Takes an object out of its scene, so that it survives all loads.</summary>
    public void Keep(SceneObject thing)
    {
        thing.Transform.SetParent(null);
        Persistent.Take(thing);
    }

    /// <summary>All components of this class or interface in every scene.</summary>
    public IEnumerable<T> FindAll<T>(bool includeInactive = true)
        where T : class => _loaded.Prepend(Persistent).SelectMany(scene => scene.FindAll<T>(includeInactive));
}
