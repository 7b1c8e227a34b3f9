namespace Code.Difference;

/// <summary>
/// Lays out the two views: one below the other, or side by side where that makes them larger.
/// </summary>
public sealed class DifferenceGameLayout : Component, ILayoutElement, ILayoutGroup
{
    /// <summary>From this width of the canvas on they lie side by side.</summary>
    const float SideBySide = 2200;

    /// <summary>Frames side by side: beside them, at most so wide, between them, and around the view in each.</summary>
    const float Margin = 60,
        WidestFrame = 2150,
        Gap = 32,
        Border = 12;

    static readonly Vector2 TopCentre = new(.5f, 1);

    public RectTransform? TopView,
        BottomView;

    /// <summary>What is there only when they lie side by side.</summary>
    public SceneObject[] OnTheLine = [];

    /// <summary>Width by height of one view.</summary>
    public float Aspect = 16 / 9f;

    /// <summary>The share of the canvas's height that both may take together.</summary>
    public float MaxHeightScreenPrecent = .3f;

    /// <summary>Between one and the other below it.</summary>
    public float Spacing;

    RectTransform? RootCanvas => Object.GetAbove<Canvas>()?.Root.Rect;

    public LayoutSize Measure(Axis axis) =>
        axis == Axis.Horizontal ? new(0, 0, 1) : new(Spacing, Limited(Spacing + 2 * Rect.Width / Aspect), 0);

    public void Arrange(Axis axis)
    {
        if (axis == Axis.Horizontal)
            return;
        bool isWide = RootCanvas is { Width: > SideBySide };
        foreach (var thing in OnTheLine)
            if (thing.IsActive != isWide)
                thing.IsActive = isWide;
        if (isWide)
            PutSideBySide(RootCanvas!.Width);
        else
            PutBelowEachOther();
    }

    void PutBelowEachOther()
    {
        float both = Limited(MathF.Min(Rect.Height, Spacing + 2 * Rect.Width / Aspect)),
            height = (both - Spacing) * .5f;
        Vector2 size = new(Aspect * height, height),
            own = new(size.X, both);
        if (Vector2.Distance(Rect.Size, own) > .01f)
            Rect.Size = own;
        float top = -.5f * (Rect.Height - (2 * height + Spacing));
        Put(TopView, size, new(0, top));
        Put(BottomView, size, new(0, top - (height + Spacing)));
    }

    void PutSideBySide(float canvas)
    {
        float frame = MathF.Min(canvas / 2 - Margin, WidestFrame),
            width = frame - 2 * Border,
            height = width / Aspect,
            top = -.5f * (Rect.Height - height),
            aside = (frame + Gap) / 2;
        Put(TopView, new(width, height), new(-aside, top));
        Put(BottomView, new(width, height), new(aside, top));
    }

    float Limited(float height) => RootCanvas is { } root ? MathF.Min(height, root.Height * MaxHeightScreenPrecent) : height;

    static void Put(RectTransform? view, Vector2 size, Vector2 place)
    {
        if (view == null)
            return;
        view.AnchorMin = view.AnchorMax = view.Pivot = TopCentre;
        (view.SizeDelta, view.AnchoredPosition) = (size, place);
    }
}
