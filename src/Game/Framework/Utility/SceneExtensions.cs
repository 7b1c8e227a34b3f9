namespace Code.Utility;

/// <summary>Finds components that stand on the root objects of a scene, without looking below them.</summary>
public static class SceneExtensions
{
    public static T? FindFirstObjectInRoots<T>(this Scene scene)
        where T : class => scene.Roots.Select(static root => root.Get<T>()).FirstOrDefault(static found => found != null);

    /// <summary>The first one on each root, or null if there is none at all.</summary>
    public static List<T>? FindObjectsInRoots<T>(this Scene scene)
        where T : class
    {
        var found = scene.Roots.Select(static root => root.Get<T>()).OfType<T>().ToList();
        return found.Count > 0 ? found : null;
    }
}
