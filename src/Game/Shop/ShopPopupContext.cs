namespace Code.Shop;

/// <summary>Why the small shop is opened.</summary>
/// <param name="OfferType">What is asked for.</param>
/// <param name="Placement">From where, for the reports.</param>
/// <param name="ItemType">For single things: which.</param>
/// <param name="LevelType">"difference" in levels of that mode.</param>
public readonly record struct ShopPopupContext(
    OfferType OfferType,
    string Placement,
    OfferItemType? ItemType = null,
    string? LevelType = null
);
