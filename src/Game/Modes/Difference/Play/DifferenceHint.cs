namespace Code.Difference;

public interface IDifferenceHint
{
    /// <summary>Raised with what the magnifier had cost.</summary>
    event Action<HintPrice>? Using;

    void Use();
}

/// <summary>Takes a magnifier from the player's stock for a hint, or opens the shop if there is none.</summary>
public sealed class DifferenceHint(
    IWindowFactory windows,
    IConsumables stock,
    IDifferenceItemsProvider items,
    DifferenceFocusHint focus
) : IDifferenceHint
{
    const string Placement = "min_store";

    public event Action<HintPrice>? Using;

    public void Use()
    {
        if (focus.IsActive || items.GetActiveItem().Count == 0)
            return;
        if (!stock.TryConsumeHint(HintType.Magnifier, out var price))
        {
            windows.CreateWindow(
                Window.Shop,
                includeSafeArea: true,
                new ShopPopupContext(OfferType.Item, Placement, HintType.Magnifier.ToOffer(), DifferenceMode.Mode.Type)
            );
            return;
        }
        focus.Use();
        AppHost.Analytics.AddUserProperty(Path.Analytic.UserProperty.HintMagnifier, 1);
        Using?.Invoke(price);
    }
}
