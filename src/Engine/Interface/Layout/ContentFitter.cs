namespace Roamly.Engine;

/// <summary>Makes the object as large as its content wants to be.</summary>
public sealed class ContentFitter : Component, ILayoutFitter
{
    public bool Width { get; set; }

    public bool Height { get; set; }

    /// <summary>Content that would be wider has to shrink.</summary>
    public float MostWidth { get; set; } = float.PositiveInfinity;

    public void Fit(Axis axis)
    {
        if (!(axis == Axis.Horizontal ? Width : Height) || Layout.Wish(Rect, axis) is not { } wish)
            return;
        var size = Rect.Size;
        size[(int)axis] = axis == Axis.Horizontal ? MathF.Min(wish.Preferred, MostWidth) : wish.Preferred;
        Rect.Size = size;
    }
}
