namespace Code.Airplane;

/// <summary>Wants a window to open by itself when the player comes home.</summary>
public interface IStartOfferRequest
{
    Window GetWindow();

    OfferData GetOfferData();

    /// <summary>Whether it comes into question in this visit at all.</summary>
    Task<bool> IsEnabledAsync(OfferRequestPrefs prefs, CancellationToken ct);

    /// <summary>Whether it may open now.</summary>
    Task<bool> CanShowAsync(OfferRequestPrefs prefs, CancellationToken ct);
}
