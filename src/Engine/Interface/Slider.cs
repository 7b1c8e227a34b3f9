namespace Roamly.Engine;

/// <summary>A knob that is drawn along a line to choose a value.</summary>
public sealed class Slider : Component, IPointerDown, IDrag
{
    /// <summary>Raised with the new value, also when code sets it.</summary>
    public event Action<float>? Changed;

    /// <summary>Moves from the left to the right edge of this object; it hangs below it.</summary>
    public RectTransform Knob { get; set; } = null!;

    public float Least { get; set; }

    public float Most { get; set; } = 1;

    public float Value
    {
        get;
        set
        {
            value = Math.Clamp(value, Least, Most);
            bool isNew = field != value;
            field = value;
            Place();
            if (isNew)
                Changed?.Invoke(value);
        }
    }

    public void OnPointerDown(PointerData pointer) => Follow(pointer);

    public void OnDrag(PointerData pointer) => Follow(pointer);

    protected internal override void OnEnabled() => Place();

    void Follow(PointerData pointer)
    {
        var area = Rect.Area;
        float share = (Rect.ToLocal(pointer.Position).X - area.Min.X) / MathF.Max(1, area.Width);
        Value = float.Lerp(Least, Most, Math.Clamp(share, 0, 1));
    }

    void Place()
    {
        float share = Most > Least ? (Value - Least) / (Most - Least) : 0;
        Knob.AnchorMin = Knob.AnchorMax = new(share, .5f);
        Knob.AnchoredPosition = default;
    }
}
