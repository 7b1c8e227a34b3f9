using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// Where an object is: its place in the tree, and position, rotation and scale relative to its parent. y points up, angles count
/// counter-clockwise in degrees.
/// </summary>
public class Transform : Component
{
    readonly List<Transform> _children = [];
    Vector3 _position;
    Quaternion _rotation = Quaternion.Identity;
    Vector3 _scale = Vector3.One;
    Matrix4x4 _world = Matrix4x4.Identity;
    bool _stale;

    public Transform? Parent { get; private set; }

    /// <summary>In drawing order: later ones stand in front.</summary>
    public IReadOnlyList<Transform> Children => _children;

    public Transform Root => Parent?.Root ?? this;

    /// <summary>
    /// Grows with every change of where it is in the world: what is worked out from a place can be kept until then.
    /// </summary>
    public int Version { get; private set; }

    public virtual Vector3 LocalPosition
    {
        get => _position;
        set
        {
            if (_position == value)
                return;
            _position = value;
            Moved();
        }
    }

    public Quaternion LocalRotation
    {
        get => _rotation;
        set
        {
            if (_rotation == value)
                return;
            _rotation = value;
            Moved();
        }
    }

    public Vector3 LocalScale
    {
        get => _scale;
        set
        {
            if (_scale == value)
                return;
            _scale = value;
            Moved();
        }
    }

    /// <summary>The turn around z, in degrees from -180 to 180.</summary>
    public float LocalAngle
    {
        get => Angles.AroundZ(_rotation);
        set => LocalRotation = Angles.Turn(value);
    }

    public Vector3 Position
    {
        get => ToWorld.Translation;
        set => LocalPosition = Parent == null ? value : Vector3.Transform(value, Parent.ToLocal);
    }

    public Quaternion Rotation
    {
        get => Parent == null ? _rotation : Quaternion.Normalize(Parent.Rotation * _rotation);
        set => LocalRotation = Parent == null ? value : Quaternion.Normalize(Quaternion.Inverse(Parent.Rotation) * value);
    }

    /// <summary>The scale as it comes out in the world.</summary>
    public Vector3 Scale => Parent == null ? _scale : Parent.Scale * _scale;

    /// <summary>From here to the world.</summary>
    public Matrix4x4 ToWorld
    {
        get
        {
            if (_stale)
            {
                _stale = false;
                var local =
                    Matrix4x4.CreateScale(_scale)
                    * Matrix4x4.CreateFromQuaternion(_rotation)
                    * Matrix4x4.CreateTranslation(LocalPosition);
                _world = Parent == null ? local : local * Parent.ToWorld;
            }
            return _world;
        }
    }

    /// <summary>From the world to here. A flat scale of 0 has no way back and answers with the middle.</summary>
    public Matrix4x4 ToLocal => Matrix4x4.Invert(ToWorld, out var back) ? back : default;

    /// <summary>Its place among its parent's children.</summary>
    public int Index
    {
        get => Parent?._children.IndexOf(this) ?? Math.Max(0, Object.Scene.Roots.ToList().IndexOf(Object));
        set
        {
            if (Parent == null || Index == value)
                return;
            Parent._children.Remove(this);
            Parent._children.Insert(Math.Clamp(value, 0, Parent._children.Count), this);
            Parent.ChildrenChanged();
        }
    }

    /// <summary>Moves it to the end of another parent's children, or to the top of the scene.</summary>
    /// <param name="keepWorld">Whether it stays where it is in the world, or keeps its place relative to the parent.</param>
    public void SetParent(Transform? parent, bool keepWorld = false)
    {
        if (parent == Parent && parent != null)
            return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this)
                throw new InvalidOperationException($"'{Object.Name}' cannot hang below itself.");
        var (position, rotation, scale) = (Position, Rotation, Scale);
        var scene = parent == null && Parent != null ? Object.Scene : null;
        Object.OwnScene?.Drop(Object);
        Leave();
        Parent = parent;
        if (parent != null)
        {
            parent._children.Add(this);
            parent.ChildrenChanged();
        }
        else
            scene?.Take(Object);
        if (keepWorld)
        {
            Rotation = rotation;
            LocalScale = parent == null ? scale : Angles.Share(scale, parent.Scale);
            Moved();
            Position = position;
        }
        Moved();
        Object.World.RefreshActive(Object);
        Tell(static component => component.OnParentChanged());
    }

    public void MoveToFront() => Index = int.MaxValue;

    public void MoveToBack() => Index = 0;

    /// <summary>From a point relative to this to the world.</summary>
    public Vector3 PointToWorld(Vector3 point) => Vector3.Transform(point, ToWorld);

    /// <summary>From a point in the world to the same one relative to this.</summary>
    public Vector3 PointToLocal(Vector3 point) => Vector3.Transform(point, ToLocal);

    /// <summary>The child of this name; names with "/" go deeper.</summary>
    public Transform? Find(string path)
    {
        var at = this;
        foreach (string name in path.Split('/'))
            if ((at = at._children.Find(child => child.Object.Name == name)) == null)
                return null;
        return at;
    }

    internal void Leave()
    {
        Parent?._children.Remove(this);
        Parent?.ChildrenChanged();
        Parent = null;
    }

    /// <summary>Its place has changed, and with it that of everything below.</summary>
    protected void Moved()
    {
        Object.World.Moved();
        Spoil();
    }

    /// <summary>Children came, went or changed their order.</summary>
    protected virtual void ChildrenChanged() => Object.World.Changed();

    private protected virtual void Spoil()
    {
        _stale = true;
        Version++;
        foreach (var child in _children)
            child.Spoil();
    }

    void Tell(Action<Component> hook)
    {
        foreach (var component in Object.Components.ToArray())
            if (component.Life is Life.Created or Life.Started)
                World.Guarded(component, hook);
    }
}
