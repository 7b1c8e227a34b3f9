namespace Code.Airplane;

/// <summary>Remembers when windows have opened by themselves.</summary>
public interface IOfferRequestData
{
    OfferRequestPrefs GetOfferPrefs(Window window);

    /// <summary>The window opens now.</summary>
    void UpdatePrefData(Window window, OfferRequestPrefs prefs);
}

/// <inheritdoc cref="IOfferRequestData"/>
public sealed class OfferRequestData : IOfferRequestData
{
    const string Key = "start_offer_date";

    readonly Store _store = App.Current.Store;

    public OfferRequestPrefs GetOfferPrefs(Window window)
    {
        var prefs = SavedRecord.Read<OfferRequestPrefs>(Key + window, _store.GetText(Key + window)) ?? new();
        if (prefs.LastOpenTime.Date != Time.Today.Date)
            prefs.OpenToday = 0;
        return prefs;
    }

    public void UpdatePrefData(Window window, OfferRequestPrefs prefs)
    {
        var now = Time.Today;
        if (prefs.FirstOpenTime == default)
            prefs.FirstOpenTime = now;
        prefs.LastOpenTime = now;
        prefs.OpenToday++;
        prefs.LastVersion = Computer.Version;
        _store.Set(Key + window, Json.Write(prefs));
    }
}
