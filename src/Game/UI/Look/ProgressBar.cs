namespace Code.UI.Look;

/// <summary>A bar that is full from the left as far as its value says.</summary>
public sealed class ProgressBar : Component
{
    public Image Fill { get; set; } = null!;

    public Label? Label { get; set; }

    /// <summary>From 0 to 1. Nothing shows at 0; above it, the full part is never shorter than round.</summary>
    public float Value
    {
        get;
        set
        {
            field = Math.Clamp(value, 0, 1);
            Show();
        }
    }

    protected override void OnRectChanged() => Show();

    void Show()
    {
        Fill.Enabled = Value > 0;
        var size = Rect.Size;
        Place full = Art.ProgressBar.FillAt(new Place(0, 0, size.X, size.Y), Value);
        Fill.Rect.Pivot = Fill.Rect.AnchorMin = Fill.Rect.AnchorMax = new(0, .5f);
        Fill.Rect.AnchoredPosition = default;
        Fill.Rect.Size = new(full.Width, full.Height);
    }
}
