namespace Code.UI.Element;

/// <summary>Shows how much the player has of a hint, or how many coins.</summary>
public sealed class StockCounter : Component
{
    IReadOnlyConsumables? _stock;
    ILocalizationCulture _culture = null!;

    public HintType Type;

    public Label Amount = null!;

    public void Construct(IReadOnlyConsumables stock, ILocalizationCulture culture)
    {
        (_stock, _culture) = (stock, culture);
        stock.OnHintCountChanged += Change;
        Show(stock.GetHintCount(Type));
    }

    protected override void OnDestroyed() => _stock?.OnHintCountChanged -= Change;

    void Change(HintType type, int count, int before)
    {
        if (type == Type)
            Show(count);
    }

    void Show(int count) => Amount.Text = count.ToString("N0", _culture.GetCulture());
}
