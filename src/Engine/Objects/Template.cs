using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// How one kind of object tree is built: a window, a cell, an effect, a scene. The method creates children and components and
/// sets their fields; the hooks run when it has returned, so that every reference is set by then.
/// </summary>
/// <param name="key">The content key under which game code asks for it.</param>
/// <param name="build">Gets the empty root.</param>
/// <param name="rectangle">Whether the root has a rectangle; below a rectangle it always does.</param>
public sealed class Template(string key, Action<SceneObject> build, bool rectangle = false)
{
    public string Key { get; } = key;

    /// <summary>Builds one under a parent, or at the top of the active scene.</summary>
    public SceneObject Create(Transform? parent = null) => Build(parent, null);

    /// <summary>Builds one without parent at this place in the world.</summary>
    public SceneObject Create(Vector3 position, Quaternion rotation) =>
        Build(
            null,
            place =>
            {
                place.Position = position;
                place.Rotation = rotation;
            }
        );

    SceneObject Build(Transform? parent, Action<Transform>? put)
    {
        var root = new SceneObject(Key[(Key.LastIndexOf('/') + 1)..], parent, rectangle, active: false);
        build(root);
        put?.Invoke(root.Transform);
        root.IsActive = true;
        return root;
    }
}
