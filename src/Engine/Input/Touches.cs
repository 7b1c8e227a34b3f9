using System.Numerics;

namespace Roamly.Engine;

/// <summary>The touches of the running frame, the oldest first, for code that looks once a frame.</summary>
public sealed class Touches
{
    readonly List<Touch> _all = [];

    /// <summary>Pressed and released within one frame: they end in the next one, or nobody would see them begin.</summary>
    readonly List<PointerEvent> _late = [];

    public int Count => _all.Count;

    /// <summary>A touch by its place in the list; one that isn't there does nothing.</summary>
    public Touch this[int index] => index < _all.Count ? _all[index] : Touch.None;

    internal void NextFrame()
    {
        _all.RemoveAll(static touch => touch.IsOver);
        for (int i = 0; i < _all.Count; i++)
            _all[i] = _all[i] with { Phase = TouchPhase.Stationary, Delta = default };
        foreach (var end in _late)
            Follow(end);
        _late.Clear();
    }

    internal void Follow(in PointerEvent change)
    {
        if (change.Change == PointerChange.Pressed)
        {
            _all.Add(new(change.Pointer, change.Point, default, change.Point, TouchPhase.Began));
            return;
        }
        int at = Find(change.Pointer);
        if (at < 0)
            return;
        var touch = _all[at];
        bool isNew = touch.Phase == TouchPhase.Began;
        switch (change.Change)
        {
            case PointerChange.Moved:
                _all[at] = Moved(touch, change.Point, isNew ? TouchPhase.Began : TouchPhase.Moved);
                break;
            case PointerChange.Released or PointerChange.Cancelled when isNew:
                _late.Add(change);
                break;
            case PointerChange.Released:
                _all[at] = Moved(touch, change.Point, TouchPhase.Ended);
                break;
            case PointerChange.Cancelled:
                _all[at] = Moved(touch, change.Point, TouchPhase.Cancelled);
                break;
        }
    }

    static Touch Moved(Touch touch, Vector2 to, TouchPhase phase) =>
        touch with
        {
            Position = to,
            Delta = touch.Delta + to - touch.Position,
            Phase = phase,
        };

    /// <summary>The living touch of a pointer: a quick second press may have begun while the first one is still ending.</summary>
    int Find(int pointer)
    {
        for (int i = _all.Count - 1; i >= 0; i--)
            if (_all[i].Finger == pointer && !_all[i].IsOver)
                return i;
        return -1;
    }
}
