namespace Code.UI.Element;

/// <summary>The tray with the cells, which scrolls when it is too short for them.</summary>
public sealed class ScrollBarFacade : Component
{
    public const float Spacing = 16,
        Margin = 24;

    const float Noticeable = .5f;

    int _cells;

    public Tray Tray = null!;
    public ScrollRect Scroll = null!;
    public LineLayout Layout = null!;

    /// <summary>What flies to a cell hangs here, in front of everything.</summary>
    public RectTransform Plane = null!;

    public RectTransform Content => Scroll.Content;

    /// <summary>How long it would have to be to show all cells.</summary>
    public float Wanted => (ItemUI.Width + Spacing) * _cells - Spacing + 2 * Margin;

    float Room => Scroll.Viewport.Width;

    /// <summary>Makes room for so many cells, as far as there is any.</summary>
    public void FitSpacing(int cells)
    {
        _cells = cells;
        Tray.Fit();
    }

    /// <summary>
    /// Few cells stand in the middle. Others are spread so that half of one shows at the right edge: a sign that there are more.
    /// </summary>
    internal void Spread()
    {
        const float step = ItemUI.Width + Spacing;
        float room = Room - Margin,
            free = Room - step * _cells + Spacing;
        Layout.Spacing = Spacing;
        Layout.Padding = new(Math.Max(Margin, free / 2), 0, Margin, 0);
        if (free >= 2 * Margin)
            return;
        int whole = Math.Min((int)(room / step), _cells - 1);
        if (whole > 0)
            Layout.Spacing += (room - step * whole - ItemUI.Width / 2) / whole;
    }

    /// <summary>Scrolls until a cell can be seen whole. Returns how far.</summary>
    public float ScrollTo(RectTransform cell, float duration)
    {
        float left = -Content.AnchoredPosition.X,
            middle = cell.AnchoredPosition.X,
            half = cell.Width / 2,
            first = left + Margin + half,
            last = left + Room - Margin - half;
        float way = Math.Clamp(middle, first, last) - middle;
        if (MathF.Abs(way) < Noticeable)
            return 0;
        Scroll.Velocity = Vector2.Zero;
        Content.MoveAnchoredXTo(Content.AnchoredPosition.X + way, duration).With(Ease.Soft);
        return way;
    }
}
