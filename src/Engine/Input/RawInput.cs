namespace Roamly.Engine;

/// <summary>
/// What mouse, fingers and keys have done since the last frame, in the order in which it happened. The window reports it here, or
/// a test does; everything else about input is built on it.
/// </summary>
public sealed class RawInput
{
    readonly List<RawEvent> _events = [];

    /// <summary>The reports for the running frame.</summary>
    public IReadOnlyList<RawEvent> Events => _events;

    /// <summary>Set while a text is being edited: only then the system is asked for letters.</summary>
    public bool WantsText { get; set; }

    public void Report(RawEvent happened)
    {
        // A mouse can move a thousand times a second: only where it has come to matters.
        if (_events.Count > 0 && happened.Kind is RawKind.MouseMoved or RawKind.FingerMoved)
            if (_events[^1] is var last && last.Kind == happened.Kind && last.Number == happened.Number)
                _events.RemoveAt(_events.Count - 1);
        _events.Add(happened);
    }

    internal void Clear() => _events.Clear();
}
