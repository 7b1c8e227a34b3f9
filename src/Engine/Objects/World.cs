namespace Roamly.Engine;

/// <summary>All scenes of the running app, and the life of everything in them.</summary>
public sealed class World
{
    static readonly Action<Component> Created = component => component.OnCreated(),
        EnabledHook = component => component.OnEnabled(),
        DisabledHook = component => component.OnDisabled(),
        FirstFrame = component => component.OnFirstFrame(),
        UpdateHook = component => component.OnUpdate(),
        LateHook = component => component.OnLateUpdate(),
        DestroyedHook = component => component.OnDestroyed();

    readonly HookList _updates = new(component => component.UpdateSlot, (component, slot) => component.UpdateSlot = slot),
        _lates = new(component => component.LateSlot, (component, slot) => component.LateSlot = slot);

    readonly List<SceneObject> _doomed = [];
    List<Component> _newcomers = [],
        _starting = [];

    public Scenes Scenes { get; } = new();

    /// <summary>Whether anything that can be seen has changed since the last drawing.</summary>
    public bool IsChanged { get; set; } = true;

    /// <summary>Whether things have done more than move and fade since then.</summary>
    internal bool IsAnew { get; set; } = true;

    /// <summary>Grows with every change: who works something out from the world can tell whether it still holds.</summary>
    internal int Changes { get; private set; }

    /// <summary>Says that the next frame must be drawn.</summary>
    public void Changed()
    {
        IsAnew = true;
        Moved();
    }

    /// <summary>The same where things look as before, only at another place or paler.</summary>
    internal void Moved()
    {
        IsChanged = true;
        Changes++;
    }

    internal void StartNewcomers()
    {
        (_newcomers, _starting) = (_starting, _newcomers);
        foreach (var component in _starting)
        {
            if (component.Life != Life.Created)
                continue;
            // One that is off at the moment keeps waiting for its first frame.
            if (!component.IsLive)
            {
                _newcomers.Add(component);
                continue;
            }
            component.Life = Life.Started;
            Guarded(component, FirstFrame);
        }
        _starting.Clear();
    }

    internal void Update() => _updates.Call(UpdateHook);

    internal void LateUpdate() => _lates.Call(LateHook);

    /// <summary>Removes what was destroyed during the frame.</summary>
    internal void Sweep()
    {
        for (int i = 0; i < _doomed.Count; i++)
            DestroyNow(_doomed[i]);
        _doomed.Clear();
    }

    internal void Doom(SceneObject thing)
    {
        if (!thing.IsDestroyed)
            _doomed.Add(thing);
    }

    internal void DestroyNow(SceneObject thing)
    {
        if (thing.IsDestroyed)
            return;
        foreach (var child in thing.Transform.Children.ToArray())
            DestroyNow(child.Object);
        foreach (var component in thing.Components.ToArray())
            End(component);
        thing.Bury();
        Changed();
    }

    /// <summary>Creates a component on an active object, and makes it live if it is enabled.</summary>
    internal void Wake(Component component)
    {
        Create(component);
        SetLive(component, component.Enabled);
    }

    /// <summary>Calls the hooks that follow from a change of an object's own flag or of its parent.</summary>
    internal void RefreshActive(SceneObject thing)
    {
        bool active = thing.IsActive && (thing.Transform.Parent?.Object.IsActiveInScene ?? true);
        if (active == thing.IsActiveInScene)
            return;
        var touched = new List<SceneObject>();
        Mark(thing, active, touched);
        // First everything exists, then it starts to work: an enabled hook may use its neighbours.
        if (active)
            foreach (var one in touched)
                for (int i = 0; i < one.Components.Count; i++)
                    Create(one.Components[i]);
        foreach (var one in touched)
            for (int i = 0; i < one.Components.Count; i++)
                SetLive(one.Components[i], one.IsActiveInScene && one.Components[i].Enabled);
        Changed();
    }

    internal void SetLive(Component component, bool live)
    {
        if (component.IsLive == live || component.Life is Life.Unborn or Life.Destroyed)
            return;
        component.IsLive = live;
        var hooks = HookTable.Of(component.GetType());
        if (hooks.HasFlag(Hooks.Update))
            Enlist(_updates, component, live);
        if (hooks.HasFlag(Hooks.LateUpdate))
            Enlist(_lates, component, live);
        Changed();
        Guarded(component, live ? EnabledHook : DisabledHook);
    }

    /// <summary>An error in one component's hook is reported and hurts no other.</summary>
    internal static void Guarded(Component component, Action<Component> hook)
    {
        try
        {
            hook(component);
        }
        catch (Exception error)
        {
            Log.Unhandled(error);
        }
    }

    static void Enlist(HookList list, Component component, bool live)
    {
        if (live)
            list.Add(component);
        else
            list.Remove(component);
    }

    static void Mark(SceneObject thing, bool active, List<SceneObject> touched)
    {
        thing.IsActiveInScene = active;
        touched.Add(thing);
        foreach (var child in thing.Transform.Children)
            if (child.Object.IsActive)
                Mark(child.Object, active, touched);
    }

    internal void Create(Component component)
    {
        if (component.Life != Life.Unborn)
            return;
        component.Life = Life.Created;
        if (HookTable.Of(component.GetType()).HasFlag(Hooks.FirstFrame))
            _newcomers.Add(component);
        Guarded(component, Created);
    }

    void End(Component component)
    {
        bool lived = component.IsFilled || component.Life is Life.Created or Life.Started;
        SetLive(component, false);
        component.Life = Life.Destroyed;
        if (lived)
            Guarded(component, DestroyedHook);
    }
}
