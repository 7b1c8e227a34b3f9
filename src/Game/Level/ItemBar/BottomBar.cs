namespace Code.Logic;

/// <summary>The bar with the items to find. The player can fold it away to see more of the picture.</summary>
public sealed class BottomBar(
    RectTransform transform,
    RectTransform scrollBar,
    RectTransform buttonTransform,
    CanvasGroup[] bottomGroups,
    ISafeArea safeArea,
    BottomBar.Settings settings
) : IBottomBarSize, IBottomBarEditor
{
    const float Flip = 180;

    Sequence? _sequence;
    bool _isOpen = true;

    public float GetHeight() => BarHeight + settings.Buttons;

    public Vector2 Follow(Vector2 point) =>
        point.Y > settings.Active ? point - new Vector2(0, settings.Active - transform.Height) : point;

    float BarHeight => _isOpen ? settings.Active : settings.Hide;

    public void Toggle()
    {
        _isOpen = !_isOpen;
        _sequence?.Complete();
        float itemsAt = _isOpen ? 0 : safeArea.Bounds.Max.Y - Screen.Height;
        _sequence = new Sequence()
            .Append(transform.HeightTo(BarHeight, settings.Duration).With(Ease.Soft))
            .Join(scrollBar.MoveAnchoredYTo(itemsAt, settings.Duration).With(Ease.Soft));
        foreach (var group in bottomGroups)
            _sequence.Join(group.FadeTo(_isOpen ? 1 : 0, settings.Duration));
        _sequence.Join(buttonTransform.SpinTo(buttonTransform.LocalAngle + Flip, settings.Duration).With(Ease.Soft));
    }

    /// <summary>Heights of the bar, and the seconds it takes to fold.</summary>
    public sealed class Settings
    {
        public float Active = 280,
            Hide = 42,
            Duration = .3f;

        /// <summary>How high the hint buttons stand above it: what they hide can be drawn out as well.</summary>
        public float Buttons = 170;
    }
}
