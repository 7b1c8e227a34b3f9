namespace Roamly.Engine;

/// <summary>
/// Says by hand what a layout should know of an object. What is not set is left to the object's other components.
/// </summary>
public sealed class LayoutElement : Component
{
    /// <summary>Whether layouts leave it alone.</summary>
    public bool IsIgnored
    {
        get;
        set => Set(ref field, value);
    }

    public float? LeastWidth
    {
        get;
        set => Set(ref field, value);
    }

    public float? LeastHeight
    {
        get;
        set => Set(ref field, value);
    }

    public float? PreferredWidth
    {
        get;
        set => Set(ref field, value);
    }

    public float? PreferredHeight
    {
        get;
        set => Set(ref field, value);
    }

    public float? FlexibleWidth
    {
        get;
        set => Set(ref field, value);
    }

    public float? FlexibleHeight
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Whether it says anything about this axis.</summary>
    internal bool Speaks(Axis axis) =>
        axis == Axis.Horizontal
            ? (LeastWidth ?? PreferredWidth ?? FlexibleWidth) != null
            : (LeastHeight ?? PreferredHeight ?? FlexibleHeight) != null;

    /// <summary>Puts what is set here in the place of what others say.</summary>
    internal LayoutSize Over(LayoutSize others, Axis axis)
    {
        var (least, preferred, flexible) =
            axis == Axis.Horizontal
                ? (LeastWidth, PreferredWidth, FlexibleWidth)
                : (LeastHeight, PreferredHeight, FlexibleHeight);
        float atLeast = least ?? others.Least;
        return new(atLeast, MathF.Max(atLeast, preferred ?? others.Preferred), flexible ?? others.Flexible);
    }

    void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Object?.World.Changed();
    }
}
