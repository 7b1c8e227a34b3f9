using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// Makes pointers of what the devices report. The interface follows <see cref="PointerEvents"/>; a game that wants touches or
/// gestures finds them here as well.
/// </summary>
public sealed class Input(RawInput raw)
{
    /// <summary>More fingers at once are not followed.</summary>
    const int MostFingers = 10;

    readonly Pointer[] _pointers = [.. Enumerable.Range(0, 1 + MostFingers).Select(static id => new Pointer(id))];
    readonly List<PointerEvent> _events = [];

    /// <summary>Raised in every frame before its reports are worked through.</summary>
    public event Action? BeforeUpdate;

    /// <summary>What the pointers have done since the last frame, in the order in which it happened.</summary>
    public IReadOnlyList<PointerEvent> PointerEvents => _events;

    /// <summary>The mouse and all fingers there can be; the place in the list is the number of the pointer.</summary>
    public IReadOnlyList<Pointer> Pointers => _pointers;

    /// <summary>The interface, once there is one.</summary>
    public IInputCover? Cover { get; set; }

    /// <summary>Whether the interface lies over the world at this point of the canvas.</summary>
    public bool IsCovered(Vector2 point) => Cover?.Covers(point) ?? false;

    internal void Update()
    {
        _events.Clear();
        BeforeUpdate?.Invoke();
        foreach (var report in raw.Events)
            Handle(report);
    }

    void Handle(in RawEvent report)
    {
        switch (report.Kind)
        {
            case RawKind.MouseMoved:
                Move(_pointers[Pointer.Mouse], report.Point);
                break;
            case RawKind.MousePressed when report.Number == 0:
                Press(_pointers[Pointer.Mouse], report.Point);
                break;
            case RawKind.MouseReleased when report.Number == 0:
                Lift(_pointers[Pointer.Mouse], report.Point, PointerChange.Released);
                break;
            case RawKind.Wheel:
                _events.Add(new(Pointer.Mouse, PointerChange.Scrolled, report.Point, report.Steps));
                break;
            case RawKind.FingerPressed when FreeFinger() is { } free:
                free.Finger = report.Number;
                Press(free, report.Point);
                break;
            case RawKind.FingerMoved when Finger(report.Number) is { } finger:
                Move(finger, report.Point);
                break;
            case RawKind.FingerReleased when Finger(report.Number) is { } finger:
                Lift(finger, report.Point, PointerChange.Released);
                break;
            case RawKind.FocusLost:
                foreach (var pointer in _pointers)
                    Lift(pointer, pointer.Point, PointerChange.Cancelled);
                break;
        }
    }

    void Move(Pointer pointer, Vector2 point)
    {
        if (pointer.Point == point)
            return;
        pointer.Point = point;
        _events.Add(new(pointer.Id, PointerChange.Moved, point));
    }

    void Press(Pointer pointer, Vector2 point)
    {
        if (pointer.IsDown)
            return;
        pointer.Point = point;
        pointer.IsDown = true;
        _events.Add(new(pointer.Id, PointerChange.Pressed, point));
    }

    void Lift(Pointer pointer, Vector2 point, PointerChange change)
    {
        if (!pointer.IsDown)
            return;
        pointer.Point = point;
        pointer.IsDown = false;
        _events.Add(new(pointer.Id, change, point));
    }

    Pointer? FreeFinger() => Array.Find(_pointers, static pointer => pointer is { Id: > Pointer.Mouse, IsDown: false });

    Pointer? Finger(long finger)
    {
        foreach (var pointer in _pointers)
            if (pointer.Id != Pointer.Mouse && pointer.IsDown && pointer.Finger == finger)
                return pointer;
        return null;
    }
}
