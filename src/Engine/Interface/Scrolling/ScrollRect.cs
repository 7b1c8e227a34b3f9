using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// A window onto content that is larger than it. The content is pulled by pointers, goes on by itself when it is thrown, and
/// springs back at its ends. The wheel moves it as well.
/// </summary>
public sealed class ScrollRect : Component, IDrag, IWheel
{
    /// <summary>Share of its speed that is left of a thrown content after a second.</summary>
    const float Deceleration = .12f;

    /// <summary>How fast it comes to where it belongs: shares of the way in a second.</summary>
    const float Spring = 14;

    /// <summary>Units that one notch of the wheel moves it.</summary>
    const float Notch = 220;

    /// <summary>Slower than this, in units a second, it stands.</summary>
    const float Slowest = 8;

    Vector2 _held,
        _start,
        _velocity,
        _wheel,
        _last,
        _told = new(float.NaN);
    bool _isDragged;

    /// <summary>Raised once a frame when the content has moved, with its <see cref="NormalizedPosition"/>.</summary>
    public event Action<Vector2>? Moved;

    public RectTransform Content { get; set; } = null!;

    /// <summary>What can be seen of the content; the object itself if nothing else is set.</summary>
    public RectTransform Viewport
    {
        get => field ?? Rect;
        set;
    } = null!;

    public bool IsHorizontal { get; set; }

    public bool IsVertical { get; set; } = true;

    /// <summary>Whether it goes on by itself when it is let go.</summary>
    public bool HasInertia { get; set; } = true;

    /// <summary>Whether the wheel moves it.</summary>
    public bool FollowsWheel { get; set; } = true;

    /// <summary>Units a second.</summary>
    public Vector2 Velocity
    {
        get => _velocity;
        set => _velocity = value;
    }

    /// <summary>0 to 1 from left to right and from the bottom to the top. Content that fits stands at its beginning.</summary>
    public Vector2 NormalizedPosition
    {
        get => new(HorizontalPosition, VerticalPosition);
        set => (HorizontalPosition, VerticalPosition) = (value.X, value.Y);
    }

    public float HorizontalPosition
    {
        get => Share(0);
        set => MoveTo(0, value);
    }

    public float VerticalPosition
    {
        get => Share(1);
        set => MoveTo(1, value);
    }

    /// <summary>How much longer the content is than what can be seen of it.</summary>
    public Vector2 Hidden => Content.Size - Viewport.Size;

    /// <summary>
    /// Only pulls in a direction in which it can move, so that a list inside a pager leaves the other one alone.
    /// </summary>
    public bool WantsDrag(Vector2 direction) =>
        Enabled && (MathF.Abs(direction.X) > MathF.Abs(direction.Y) ? IsHorizontal : IsVertical);

    public void OnBeginDrag(PointerData pointer)
    {
        _isDragged = true;
        _velocity = _wheel = Vector2.Zero;
        (_held, _start) = (Viewport.ToLocal(pointer.DraggedFrom), Corner);
    }

    public void OnDrag(PointerData pointer)
    {
        var way = Free(Viewport.ToLocal(pointer.Position) - _held);
        Corner = _start + way;
        // Beyond its ends it follows ever more slowly.
        var beyond = Beyond();
        var room = Viewport.Size;
        for (int i = 0; i < 2; i++)
            if (beyond[i] != 0)
                beyond[i] -= beyond[i] / (1 + MathF.Abs(beyond[i]) * 1.8f / MathF.Max(1, room[i]));
        Corner -= beyond;
    }

    public void OnEndDrag(PointerData pointer) => _isDragged = false;

    public void OnWheel(PointerData pointer)
    {
        if (!FollowsWheel)
            return;
        // Up shows what is further up; where there is no up and down, what is further to the left.
        var steps = pointer.Wheel * Notch;
        _wheel += IsVertical ? Free(-steps) : Free(new(steps.Y - steps.X, 0));
        _velocity = Vector2.Zero;
    }

    /// <summary>Content begins at the left and at the top, and grows from there.</summary>
    protected internal override void OnCreated()
    {
        Vector2 anchorMin = Content.AnchorMin,
            anchorMax = Content.AnchorMax,
            pivot = Content.Pivot,
            place = Content.AnchoredPosition;
        for (int i = 0; i < 2; i++)
            if (i == 0 ? IsHorizontal : IsVertical)
                (anchorMin[i], anchorMax[i], pivot[i], place[i]) = (i, i, i, 0);
        var size = Content.Size;
        (Content.AnchorMin, Content.AnchorMax, Content.Pivot, Content.AnchoredPosition) = (anchorMin, anchorMax, pivot, place);
        Content.Size = size;
    }

    protected internal override void OnDisabled()
    {
        _isDragged = false;
        _velocity = _wheel = Vector2.Zero;
    }

    protected internal override void OnLateUpdate()
    {
        // The interface moves while the game stands still.
        float seconds = App.Current.Clock.RealDelta;
        if (_isDragged)
            Measure(seconds);
        else
            Glide(seconds);
        _last = Corner;
        var now = NormalizedPosition;
        if (now == _told)
            return;
        bool first = float.IsNaN(_told.X);
        _told = now;
        if (!first)
            Moved?.Invoke(now);
    }

    /// <summary>The lower left corner of the content, seen from that of the viewport.</summary>
    Vector2 Corner
    {
        get
        {
            var place = Content.LocalPosition;
            return new Vector2(place.X, place.Y) + Content.Area.Min - Viewport.Area.Min;
        }
        set => Content.AnchoredPosition += value - Corner;
    }

    Vector2 Free(Vector2 way) => new(IsHorizontal ? way.X : 0, IsVertical ? way.Y : 0);

    float Share(int axis)
    {
        float hidden = Hidden[axis];
        return hidden > .01f ? -Corner[axis] / hidden : axis;
    }

    void MoveTo(int axis, float share)
    {
        var corner = Corner;
        float hidden = Hidden[axis];
        // Short content lies at the left, or at the top.
        corner[axis] = -(hidden > 0 ? share : axis) * hidden;
        Corner = corner;
        _velocity[axis] = _wheel[axis] = 0;
    }

    void Measure(float seconds)
    {
        if (seconds > 0)
            _velocity = Vector2.Lerp(_velocity, (Corner - _last) / seconds, .4f);
    }

    void Glide(float seconds)
    {
        float share = 1 - MathF.Exp(-Spring * seconds);
        if (_wheel != Vector2.Zero)
        {
            Corner += _wheel * share;
            _wheel = _wheel.Length() < 1 || Beyond() != Vector2.Zero ? Vector2.Zero : _wheel * (1 - share);
        }
        if (!HasInertia || _velocity.Length() < Slowest)
            _velocity = Vector2.Zero;
        Corner += Free(_velocity * seconds);
        _velocity *= MathF.Pow(Deceleration, seconds);
        var beyond = Beyond();
        for (int i = 0; i < 2; i++)
            if (beyond[i] != 0)
            {
                _velocity[i] *= 1 - share;
                beyond[i] = MathF.Abs(beyond[i]) < .5f ? beyond[i] : beyond[i] * share;
            }
        Corner -= beyond;
    }

    /// <summary>How far the content has been pulled away from where it may stand.</summary>
    Vector2 Beyond()
    {
        Vector2 corner = Corner,
            hidden = Hidden,
            beyond = default;
        for (int i = 0; i < 2; i++)
            beyond[i] = hidden[i] > 0 ? corner[i] - Math.Clamp(corner[i], -hidden[i], 0) : corner[i] + i * hidden[i];
        return Free(beyond);
    }
}
