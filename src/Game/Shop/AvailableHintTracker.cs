namespace Code.Shop;

/// <inheritdoc cref="IAvailableHintTracker"/>
/// <param name="offers">What the shop sells.</param>
public sealed class AvailableHintTracker(OfferDescriptor[] offers) : IAvailableHintTracker
{
    readonly HintType _hints = offers
        .SelectMany(offer => offer.Items)
        .Aggregate(default(HintType), (hints, item) => hints | item.Type.ToHint());

    public HintType GetAvailableHints() => _hints;
}
