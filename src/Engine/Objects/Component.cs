namespace Roamly.Engine;

/// <summary>
/// One ability of a scene object. The hooks below are called by the world; one that a class does not override costs nothing.
/// </summary>
public abstract class Component
{
    bool _enabled = true;

    /// <summary>The object that it belongs to.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public Transform Transform => Object.Transform;

    /// <summary>The object's rectangle. Only objects inside a canvas have one.</summary>
    public RectTransform Rect =>
        Object.Transform as RectTransform ?? throw new InvalidOperationException($"'{Object.Name}' has no rectangle.");

    /// <summary>Whether it may work. It does so while its object is active in the scene as well.</summary>
    public bool Enabled
    {
        get => _enabled;
        set
        {
            if (_enabled == value)
                return;
            _enabled = value;
            if (Life != Life.Unborn)
                World.SetLive(this, value && Object.IsActiveInScene);
        }
    }

    /// <summary>Enabled, and its object active in the scene.</summary>
    public bool IsLive { get; internal set; }

    public bool IsDestroyed => Life == Life.Destroyed;

    internal World World => Object.World;
    internal Life Life { get; set; }

    /// <summary>Whether its <c>Construct</c> was called, and so may have begun what its end must finish.</summary>
    internal bool IsFilled { get; set; }
    internal int UpdateSlot { get; set; } = -1;
    internal int LateSlot { get; set; } = -1;

    /// <summary>Once, when its object is active for the first time; all fields are set by then.</summary>
    protected internal virtual void OnCreated() { }

    /// <summary>Each time it becomes live.</summary>
    protected internal virtual void OnEnabled() { }

    /// <summary>Each time it stops being live.</summary>
    protected internal virtual void OnDisabled() { }

    /// <summary>Once, in the frame after its creation, before the updates.</summary>
    protected internal virtual void OnFirstFrame() { }

    /// <summary>In every frame.</summary>
    protected internal virtual void OnUpdate() { }

    /// <summary>In every frame, when everything else has moved.</summary>
    protected internal virtual void OnLateUpdate() { }

    /// <summary>Once, when it goes; never without <see cref="OnCreated"/> or <c>Construct</c> before.</summary>
    protected internal virtual void OnDestroyed() { }

    /// <summary>When the object's own rectangle has another size than before.</summary>
    protected internal virtual void OnRectChanged() { }

    /// <summary>When the object has another parent than before.</summary>
    protected internal virtual void OnParentChanged() { }
}

/// <summary>How far a component's life has come.</summary>
enum Life : byte
{
    Unborn,
    Created,
    Started,
    Destroyed,
}
