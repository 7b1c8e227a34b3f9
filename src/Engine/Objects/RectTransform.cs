using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// A rectangle inside its parent's rectangle. The anchors are two corners in shares of the parent; the rectangle keeps its
/// distance from them: with both on one point it has a size of its own, apart it grows with the parent.
/// </summary>
public sealed class RectTransform : Transform
{
    static readonly Vector2 Middle = new(.5f);

    Vector2 _anchorMin = Middle,
        _anchorMax = Middle,
        _pivot = Middle,
        _anchored,
        _sizeDelta;

    Vector2 _toldSize = new(float.NaN);
    float _depth;

    /// <summary>The lower left anchor, in shares of the parent.</summary>
    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => Set(ref _anchorMin, value);
    }

    /// <summary>The upper right anchor, in shares of the parent.</summary>
    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => Set(ref _anchorMax, value);
    }

    /// <summary>The point of the rectangle that its position means, and around which it turns and grows.</summary>
    public Vector2 Pivot
    {
        get => _pivot;
        set => Set(ref _pivot, value);
    }

    /// <summary>Where the pivot is, from the anchors.</summary>
    public Vector2 AnchoredPosition
    {
        get => _anchored;
        set => Set(ref _anchored, value);
    }

    /// <summary>The size, less the distance between the anchors.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => Set(ref _sizeDelta, value);
    }

    /// <summary>From the lower left anchor to the lower left corner.</summary>
    public Vector2 OffsetMin
    {
        get => _anchored - _sizeDelta * _pivot;
        set
        {
            var more = value - OffsetMin;
            SizeDelta -= more;
            AnchoredPosition += more * (Vector2.One - _pivot);
        }
    }

    /// <summary>From the upper right anchor to the upper right corner.</summary>
    public Vector2 OffsetMax
    {
        get => _anchored + _sizeDelta * (Vector2.One - _pivot);
        set
        {
            var more = value - OffsetMax;
            SizeDelta += more;
            AnchoredPosition += more * _pivot;
        }
    }

    public Vector2 Size
    {
        get => ParentSize * (_anchorMax - _anchorMin) + _sizeDelta;
        set => SizeDelta = value - ParentSize * (_anchorMax - _anchorMin);
    }

    public float Width
    {
        get => Size.X;
        set => Size = new(value, Size.Y);
    }

    public float Height
    {
        get => Size.Y;
        set => Size = new(Size.X, value);
    }

    /// <summary>The own rectangle, seen from the pivot.</summary>
    public Box Area
    {
        get
        {
            var size = Size;
            return new(-_pivot * size, size);
        }
    }

    public override Vector3 LocalPosition
    {
        get => new(AnchorPoint + _anchored, _depth);
        set
        {
            if (_depth != value.Z)
            {
                _depth = value.Z;
                Moved();
            }
            AnchoredPosition = new Vector2(value.X, value.Y) - AnchorPoint;
        }
    }

    /// <summary>The point between the anchors to which the pivot belongs, seen from the parent's pivot.</summary>
    Vector2 AnchorPoint =>
        Parent is RectTransform parent
            ? parent.Size * (_anchorMin + (_anchorMax - _anchorMin) * _pivot - parent._pivot)
            : Vector2.Zero;

    Vector2 ParentSize => Parent is RectTransform parent ? parent.Size : Vector2.Zero;

    /// <summary>Fills the parent, up to these distances from its edges.</summary>
    public RectTransform Stretch(float left = 0, float bottom = 0, float right = 0, float top = 0)
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        OffsetMin = new(left, bottom);
        OffsetMax = new(-right, -top);
        return this;
    }

    /// <summary>Calls the hook of components that want to know of a new size. Part of the layout of a frame.</summary>
    internal void TellSize()
    {
        var size = Size;
        if (size == _toldSize)
            return;
        _toldSize = size;
        for (int i = 0; i < Object.Components.Count; i++)
            if (HookTable.Of(Object.Components[i].GetType()).HasFlag(Hooks.RectChanged) && Object.Components[i].IsLive)
                World.Guarded(Object.Components[i], static component => component.OnRectChanged());
    }

    void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value)
            return;
        field = value;
        Moved();
    }
}
