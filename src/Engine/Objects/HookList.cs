namespace Roamly.Engine;

/// <summary>
/// Components that want a hook in every frame, in the order in which they became live. They come and go while it is walked, by
/// the thousand, so each one remembers its place.
/// </summary>
sealed class HookList(Func<Component, int> slot, Action<Component, int> setSlot)
{
    readonly List<Component?> _all = [];
    int _gaps;

    public void Add(Component component)
    {
        setSlot(component, _all.Count);
        _all.Add(component);
    }

    public void Remove(Component component)
    {
        int at = slot(component);
        if (at < 0)
            return;
        _all[at] = null;
        setSlot(component, -1);
        _gaps++;
    }

    /// <summary>Calls all that are there now; those added meanwhile wait for the next frame.</summary>
    public void Call(Action<Component> hook)
    {
        for (int i = 0, count = _all.Count; i < count; i++)
            if (_all[i] is { } component)
                World.Guarded(component, hook);
        if (_gaps > 0)
            CloseGaps();
    }

    void CloseGaps()
    {
        int next = 0;
        for (int i = 0; i < _all.Count; i++)
            if (_all[i] is { } component)
            {
                setSlot(component, next);
                _all[next++] = component;
            }
        _all.RemoveRange(next, _all.Count - next);
        _gaps = 0;
    }
}
