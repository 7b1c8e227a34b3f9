namespace Roamly.Engine;

/// <summary>Lays its children out in a row or a column.</summary>
public sealed class LineLayout : Component, ILayoutElement, ILayoutGroup
{
    readonly List<RectTransform> _members = [];

    /// <summary>A row or a column.</summary>
    public Axis Axis
    {
        get;
        set => Set(ref field, value);
    }

    public Insets Padding
    {
        get;
        set => Set(ref field, value);
    }

    public float Spacing
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Where the children stand if there is room left over.</summary>
    public Alignment Alignment
    {
        get;
        set => Set(ref field, value);
    } = Alignment.Centre;

    /// <summary>
    /// Whether children that say how large they want to be fill the whole width of a column, or height of a row.
    /// </summary>
    public bool Fills
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Whether the last child comes first.</summary>
    public bool IsReversed
    {
        get;
        set => Set(ref field, value);
    }

    public LayoutSize Measure(Axis axis)
    {
        Layout.Members(Rect, _members);
        float least = 0,
            preferred = 0,
            flexible = 0;
        foreach (var child in _members)
        {
            var size = Layout.Measure(child, axis);
            if (axis == Axis)
                (least, preferred, flexible) = (least + size.Least, preferred + size.Preferred, flexible + size.Flexible);
            else
                (least, preferred, flexible) = (
                    MathF.Max(least, size.Least),
                    MathF.Max(preferred, size.Preferred),
                    MathF.Max(flexible, size.Flexible)
                );
        }
        float around = Padding.Along(axis) + (axis == Axis ? Gaps : 0);
        return new(least + around, preferred + around, flexible);
    }

    public void Arrange(Axis axis)
    {
        Layout.Members(Rect, _members);
        if (IsReversed)
            _members.Reverse();
        float room = Rect.Size[(int)axis] - Padding.Along(axis);
        if (axis == Axis)
            ShareOut(axis, room);
        else
            foreach (var child in _members)
            {
                float size = Across(child, axis, room);
                Layout.Place(child, axis, Padding.Before(axis) + Alignment.Along(axis) * (room - size), size);
            }
    }

    float Gaps => Spacing * Math.Max(0, _members.Count - 1);

    float Across(RectTransform child, Axis axis, float room) =>
        Layout.Wish(child, axis) is not { } wish ? child.Size[(int)axis]
        : Fills || wish.Flexible > 0 ? MathF.Max(wish.Least, room)
        : Math.Clamp(wish.Preferred, MathF.Min(wish.Least, room), MathF.Max(wish.Least, room));

    /// <summary>
    /// Along the line, what there is goes to the least sizes first, then to the preferred ones, then to flexible children.
    /// </summary>
    void ShareOut(Axis axis, float room)
    {
        room -= Gaps;
        float least = 0,
            preferred = 0,
            flexible = 0;
        foreach (var child in _members)
        {
            var size = Layout.Measure(child, axis);
            (least, preferred, flexible) = (least + size.Least, preferred + size.Preferred, flexible + size.Flexible);
        }
        float grown = preferred > least ? Math.Clamp((room - least) / (preferred - least), 0, 1) : 1,
            extra = flexible > 0 ? MathF.Max(0, room - preferred) / flexible : 0,
            used = float.Lerp(least, preferred, grown) + extra * flexible,
            at = Padding.Before(axis) + Alignment.Along(axis) * (room - used);
        foreach (var child in _members)
        {
            var size = Layout.Measure(child, axis);
            float length = float.Lerp(size.Least, size.Preferred, grown) + extra * size.Flexible;
            Layout.Place(child, axis, at, length);
            at += length + Spacing;
        }
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Object?.World.Changed();
    }
}
