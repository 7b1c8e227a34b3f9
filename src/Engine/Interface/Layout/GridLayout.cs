using System.Numerics;

namespace Roamly.Engine;

/// <summary>Lays its children out in cells of one size, line by line.</summary>
public sealed class GridLayout : Component, ILayoutElement, ILayoutGroup
{
    readonly List<RectTransform> _members = [];

    public Vector2 CellSize
    {
        get;
        set => Set(ref field, value);
    } = new(100);

    public Vector2 Spacing
    {
        get;
        set => Set(ref field, value);
    }

    public Insets Padding
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Where the cells stand if there is room left over.</summary>
    public Alignment Alignment
    {
        get;
        set => Set(ref field, value);
    } = Alignment.Top;

    /// <summary>How many cells stand beside each other, or, if <see cref="FillsColumns"/>, one above the other.</summary>
    public int ConstraintCount
    {
        get;
        set => Set(ref field, Math.Max(1, value));
    } = 1;

    /// <summary>Whether it goes from top to bottom first, for grids that are scrolled sideways.</summary>
    public bool FillsColumns
    {
        get;
        set => Set(ref field, value);
    }

    public LayoutSize Measure(Axis axis)
    {
        Layout.Members(Rect, _members);
        return LayoutSize.Fixed(Length(axis) + Padding.Along(axis));
    }

    public void Arrange(Axis axis)
    {
        Layout.Members(Rect, _members);
        float room = Rect.Size[(int)axis] - Padding.Along(axis),
            start = Padding.Before(axis) + Alignment.Along(axis) * (room - Length(axis));
        bool runs = axis == Axis.Horizontal != FillsColumns;
        for (int i = 0; i < _members.Count; i++)
        {
            int place = runs ? i % ConstraintCount : i / ConstraintCount;
            Layout.Place(_members[i], axis, start + place * (CellSize + Spacing)[(int)axis], CellSize[(int)axis]);
        }
    }

    /// <summary>All cells together, without the padding.</summary>
    float Length(Axis axis)
    {
        int lines = (_members.Count + ConstraintCount - 1) / ConstraintCount,
            count = axis == Axis.Horizontal != FillsColumns ? Math.Min(ConstraintCount, _members.Count) : lines;
        return MathF.Max(0, count * (CellSize + Spacing)[(int)axis] - Spacing[(int)axis]);
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Object?.World.Changed();
    }
}
