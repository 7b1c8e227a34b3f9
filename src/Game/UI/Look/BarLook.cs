namespace Code.UI.Look;

/// <summary>A bar that is full from the left as far as its value says.</summary>
public sealed class BarLook : Component
{
    public const float GrowTime = .4f;

    Tween? _growth;
    float _shown;

    public Image Fill = null!;

    public Label? Label;

    /// <summary>From 0 to 1. Nothing shows at 0; above it, the full part is never shorter than round.</summary>
    public float Value
    {
        get;
        set
        {
            _growth?.Kill();
            field = Math.Clamp(value, 0, 1);
            Rest();
        }
    }

    /// <summary>Grows or shrinks to a value instead of jumping there.</summary>
    public Tween GrowTo(float value)
    {
        // It may still be on its way to the value before.
        float from = _shown;
        Value = value;
        _growth = Tween.Value(from, Value, GrowTime, Show).With(Ease.Out).Of(this).Then(Rest);
        Show(from);
        return _growth;
    }

    protected override void OnRectChanged() => Rest();

    protected override void OnDisabled() => _growth?.Complete();

    /// <summary>Standing still, the full part has its own round end.</summary>
    void Rest()
    {
        _shown = Value;
        Lay(Art.ProgressBar.FillAt(new Place(0, 0, Rect.Width, Rect.Height), Value).Width, 1);
    }

    /// <summary>On the move it is one long part that is cut off round, so that it need not be drawn anew all the time.</summary>
    void Show(float value)
    {
        _shown = value;
        Lay(Rect.Width, Math.Max(value, Rect.Height / Math.Max(1, Rect.Width)));
    }

    void Lay(float width, float shown)
    {
        Fill.Enabled = Value > 0 || shown < 1;
        (Fill.FillAmount, Fill.EndsRound) = (shown, true);
        Fill.Rect.Pivot = Fill.Rect.AnchorMin = Fill.Rect.AnchorMax = new(0, .5f);
        Fill.Rect.AnchoredPosition = default;
        Fill.Rect.Size = new(width, Rect.Height);
    }
}
