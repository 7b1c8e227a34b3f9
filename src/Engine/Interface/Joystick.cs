using System.Numerics;

namespace Roamly.Engine;

/// <summary>A knob that is pulled out of its middle to steer something, and springs back when it is let go.</summary>
public sealed class Joystick : Component, IPointerDown, IPointerUp, IDrag
{
    Vector2 _middle;

    /// <summary>Hangs below this object, in whose circle it moves. It rests where it is now.</summary>
    public RectTransform Knob
    {
        get;
        set
        {
            field = value;
            _middle = value.AnchoredPosition;
        }
    } = null!;

    /// <summary>Where it is pulled to: at most 1 long, and zero while it rests.</summary>
    public Vector2 Value { get; private set; }

    public void OnPointerDown(PointerData pointer) => Follow(pointer);

    public void OnDrag(PointerData pointer) => Follow(pointer);

    public void OnPointerUp(PointerData pointer) => Pull(Vector2.Zero);

    protected internal override void OnDisabled() => Pull(Vector2.Zero);

    void Follow(PointerData pointer)
    {
        var way = (Rect.ToLocal(pointer.Position) - Rect.Area.Centre) / (Rect.Width / 2);
        Pull(way.Length() > 1 ? Vector2.Normalize(way) : way);
    }

    void Pull(Vector2 way)
    {
        Value = way;
        Knob.AnchoredPosition = _middle + way * Rect.Width / 2;
    }
}
