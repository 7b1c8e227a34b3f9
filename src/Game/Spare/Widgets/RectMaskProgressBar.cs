namespace Code.UI.Element;

/// <summary>Shows so much of what hangs below it, from the left.</summary>
public sealed class RectMaskProgressBar : Component
{
    public RectMask? Mask;

    public float Progress
    {
        get;
        set
        {
            field = value;
            Refresh();
        }
    } = .5f;

    protected override void OnEnabled() => Refresh();

    protected override void OnRectChanged() => Refresh();

    void Refresh() => Mask?.Inset = new(0, 0, Rect.Width * (1 - Math.Clamp(Progress, 0, 1)), 0);
}
