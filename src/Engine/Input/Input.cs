using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// Makes pointers of what the devices report, and from them what a game likes to read: a list of touches, or maps of actions. The
/// interface follows <see cref="PointerEvents"/>.
/// </summary>
public sealed class Input
{
    /// <summary>More fingers at once are not followed.</summary>
    const int MostFingers = 10;

    /// <summary>What one notch of the wheel adds to its control.</summary>
    const float Notch = 120;

    readonly RawInput _raw;
    readonly Dictionary<string, InputControl> _controls = [];
    readonly InputControl _wheel;
    readonly Pointer[] _pointers = new Pointer[1 + MostFingers];
    readonly List<PointerEvent> _events = [];
    readonly List<ActionMap> _maps = [];

    public Input(RawInput raw)
    {
        _raw = raw;
        _wheel = Have("<Mouse>/scroll/y");
        _pointers[Pointer.Mouse] = new(Pointer.Mouse, Have("<Mouse>/leftButton"), Have("<Mouse>/position"));
        for (int i = 0; i < MostFingers; i++)
            _pointers[1 + i] = new(1 + i, Have($"<Touchscreen>/touch{i}/press"), Have($"<Touchscreen>/touch{i}/position"));
        // A pen reports itself as a mouse, so its own controls stay at rest.
        Have("<Pen>/press");
        Have("<Pen>/position");
    }

    /// <summary>Raised in every frame before its reports are worked through.</summary>
    public event Action? BeforeUpdate;

    /// <summary>What the pointers have done since the last frame, in the order in which it happened.</summary>
    public IReadOnlyList<PointerEvent> PointerEvents => _events;

    /// <summary>The mouse and all fingers there can be; the place in the list is the number of the pointer.</summary>
    public IReadOnlyList<Pointer> Pointers => _pointers;

    public Touches Touches { get; } = new();

    /// <summary>How many notches the wheel has turned since the last frame; over the interface it doesn't count.</summary>
    public float Wheel { get; private set; }

    /// <summary>Whether the player touches the screen: what was used last counts, and before that what there is.</summary>
    public bool UsesFingers { get; set; }

    /// <summary>The interface, once there is one.</summary>
    public IInputCover? Cover { get; set; }

    /// <summary>Whether the interface lies over the world at this point of the canvas.</summary>
    public bool IsCovered(Vector2 point) => Cover?.Covers(point) ?? false;

    internal void Update()
    {
        BeforeUpdate?.Invoke();
        _events.Clear();
        Touches.NextFrame();
        Wheel = 0;
        Set(_wheel, Vector2.Zero);
        for (int i = 0; i < _raw.Events.Count; i++)
            Handle(_raw.Events[i]);
    }

    internal void Add(ActionMap map) => _maps.Add(map);

    internal void Remove(ActionMap map) => _maps.Remove(map);

    internal InputControl Control(string path) =>
        _controls.TryGetValue(path, out var control) ? control : throw new FormatException($"No device has '{path}'.");

    void Handle(in RawEvent report)
    {
        var mouse = _pointers[Pointer.Mouse];
        if (report.Kind is RawKind.FingerPressed)
            UsesFingers = true;
        else if (
            report.Kind is RawKind.MousePressed or RawKind.Wheel
            || report.Kind is RawKind.MouseMoved && report.Point != mouse.Point
        )
            UsesFingers = false;
        switch (report.Kind)
        {
            case RawKind.MouseMoved:
                Move(mouse, report.Point);
                break;
            case RawKind.MousePressed when report.Number == 0:
                Press(mouse, report.Point);
                break;
            case RawKind.MouseReleased when report.Number == 0:
                Lift(mouse, report.Point, PointerChange.Released);
                break;
            case RawKind.Wheel:
                Move(mouse, report.Point);
                Scroll(mouse, report.Steps);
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
            case RawKind.FingerLost when Finger(report.Number) is { } finger:
                Lift(finger, finger.Point, PointerChange.Cancelled);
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
        Tell(new(pointer.Id, PointerChange.Moved, point));
        Set(pointer.PositionControl, point);
    }

    void Press(Pointer pointer, Vector2 point)
    {
        if (pointer.IsDown)
            return;
        pointer.Point = point;
        pointer.IsDown = true;
        Tell(new(pointer.Id, PointerChange.Pressed, point));
        // First the place, then the press: an action starts where the pointer went down.
        Set(pointer.PositionControl, point);
        Set(pointer.PressControl, Vector2.UnitX);
    }

    void Lift(Pointer pointer, Vector2 point, PointerChange change)
    {
        if (!pointer.IsDown)
            return;
        Move(pointer, point);
        pointer.IsDown = false;
        Tell(new(pointer.Id, change, point));
        Set(pointer.PressControl, Vector2.Zero, isInterrupted: change == PointerChange.Cancelled);
    }

    void Scroll(Pointer mouse, Vector2 steps)
    {
        Tell(new(mouse.Id, PointerChange.Scrolled, mouse.Point, steps));
        if (!IsCovered(mouse.Point))
            Wheel += steps.Y;
        Set(_wheel, new(_wheel.Value.X + steps.Y * Notch, 0));
    }

    void Tell(in PointerEvent change)
    {
        _events.Add(change);
        Touches.Follow(change);
    }

    void Set(InputControl control, Vector2 value, bool isInterrupted = false)
    {
        if (control.Value == value)
            return;
        control.Value = value;
        for (int i = _maps.Count - 1; i >= 0; i--)
            _maps[i].Refresh(isInterrupted);
    }

    InputControl Have(string path) => _controls[path] = new();

    Pointer? FreeFinger() => Array.Find(_pointers, static pointer => pointer is { Id: > Pointer.Mouse, IsDown: false });

    Pointer? Finger(long finger)
    {
        foreach (var pointer in _pointers)
            if (pointer.Id != Pointer.Mouse && pointer.IsDown && pointer.Finger == finger)
                return pointer;
        return null;
    }
}
