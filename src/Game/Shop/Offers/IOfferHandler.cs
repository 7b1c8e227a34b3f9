namespace Code.Shop;

/// <summary>Sells offers: takes the payment and gives the player what was bought.</summary>
public interface IOfferHandler
{
    event Action<OfferDescriptor> OnRequest;

    /// <summary>Raised when all that was bought is in the player's stock.</summary>
    event Action<OfferDescriptor, OfferRequestResult> OnRequestResult;

    Task<OfferRequestResult> RequestAsync(OfferDescriptor offer);
}
