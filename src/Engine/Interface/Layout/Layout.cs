using System.Numerics;

namespace Roamly.Engine;

/// <summary>
/// Lays out the trees of canvases. An object without a component that says how large it wants to be keeps the size that it has,
/// and layouts only give it a place.
/// </summary>
static class Layout
{
    /// <summary>
    /// Sizes may follow from each other across several levels; those that never come to rest wait for the next frame.
    /// </summary>
    const int MostPasses = 4;

    public static void Arrange(RectTransform root)
    {
        var world = root.Object.World;
        for (int pass = 0; pass < MostPasses; pass++)
        {
            int before = world.Changes;
            Walk(root, Axis.Horizontal);
            Walk(root, Axis.Vertical);
            TellSizes(root);
            if (world.Changes == before)
                break;
        }
    }

    /// <summary>What the object's components say together, or nothing.</summary>
    public static LayoutSize? Wish(RectTransform rect, Axis axis)
    {
        LayoutSize? wish = null;
        LayoutElement? byHand = null;
        var components = rect.Object.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is LayoutElement { IsLive: true } element)
                byHand = element;
            else if (components[i] is { IsLive: true } and ILayoutElement speaker)
            {
                var size = speaker.Measure(axis);
                wish = wish is { } other ? Larger(size, other) : size;
            }
        return byHand != null && byHand.Speaks(axis) ? byHand.Over(wish ?? default, axis) : wish;
    }

    public static LayoutSize Measure(RectTransform rect, Axis axis) => Wish(rect, axis) ?? LayoutSize.Fixed(rect.Size[(int)axis]);

    /// <summary>The children that a group lays out: active, and not left out by hand.</summary>
    public static void Members(RectTransform group, List<RectTransform> members)
    {
        members.Clear();
        for (int i = 0; i < group.Children.Count; i++)
            if (
                group.Children[i] is RectTransform { Object.IsActiveInScene: true } child
                && child.Object.Get<LayoutElement>() is not { IsIgnored: true, Enabled: true }
            )
                members.Add(child);
    }

    /// <summary>Puts a child at a distance from its parent's left or upper edge.</summary>
    public static void Place(RectTransform child, Axis axis, float start, float size)
    {
        int i = (int)axis;
        Vector2 low = child.AnchorMin,
            high = child.AnchorMax,
            delta = child.SizeDelta,
            place = child.AnchoredPosition;
        float pivot = child.Pivot[i];
        low[i] = high[i] = i;
        delta[i] = size;
        place[i] = axis == Axis.Horizontal ? start + size * pivot : -start - size * (1 - pivot);
        (child.AnchorMin, child.AnchorMax, child.SizeDelta, child.AnchoredPosition) = (low, high, delta, place);
    }

    static LayoutSize Larger(LayoutSize a, LayoutSize b) =>
        new(MathF.Max(a.Least, b.Least), MathF.Max(a.Preferred, b.Preferred), MathF.Max(a.Flexible, b.Flexible));

    /// <summary>From the top down: a group finds its own size settled before it shares it out.</summary>
    static void Walk(RectTransform rect, Axis axis)
    {
        var components = rect.Object.Components;
        for (int i = 0; i < components.Count; i++)
            if (components[i] is { IsLive: true } and ILayoutFitter fitter)
                fitter.Fit(axis);
        for (int i = 0; i < components.Count; i++)
            if (components[i] is { IsLive: true } and ILayoutGroup group)
                group.Arrange(axis);
        for (int i = 0; i < rect.Children.Count; i++)
            if (rect.Children[i] is RectTransform { Object.IsActiveInScene: true } child)
                Walk(child, axis);
    }

    static void TellSizes(RectTransform rect)
    {
        rect.TellSize();
        for (int i = 0; i < rect.Children.Count; i++)
            if (rect.Children[i] is RectTransform { Object.IsActiveInScene: true } child)
                TellSizes(child);
    }
}
