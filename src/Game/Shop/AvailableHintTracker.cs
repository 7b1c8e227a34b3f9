using Code.Core;
using Code.Data;
using Mirvane.Foundation;

namespace Code.Shop;

/// <inheritdoc cref="IAvailableHintTracker"/>
public sealed class AvailableHintTracker : IAvailableHintTracker, IInitializable
{
    HintType _hints;

    public HintType GetAvailableHints() => _hints;

    public void Initialize()
    {
        AppHost.RemoteConfig.TryGetValue(Path.RemoteConfig.Keys.ShopOffers, out OfferDescriptor[]? offers);
        foreach (var offer in offers ?? [])
            foreach (var item in offer.Items)
                _hints |= item.Type.ToHint();
    }
}
