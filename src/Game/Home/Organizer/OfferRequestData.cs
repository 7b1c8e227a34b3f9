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

    const int KeptDays = 60;

    readonly Store _store = App.Current.Store;

    public OfferRequestPrefs GetOfferPrefs(Window window)
    {
        var prefs = SavedRecord.Read<OfferRequestPrefs>(Key + window, _store.GetText(Key + window)) ?? new();
        var today = Time.Today.Date;
        // Older saves know the last day alone.
        if (prefs.Days.Count > 0 || prefs.LastOpenTime.Date != today)
            prefs.OpenToday = prefs.Days.Count(day => day == today);
        return prefs;
    }

    public void UpdatePrefData(Window window, OfferRequestPrefs prefs)
    {
        var now = Time.Today;
        if (prefs.FirstOpenTime == default)
            prefs.FirstOpenTime = now;
        prefs.LastOpenTime = now;
        prefs.OpenToday++;
        prefs.Days = [.. prefs.Days.Append(now.Date).TakeLast(KeptDays)];
        prefs.LastVersion = Computer.Version;
        _store.Set(Key + window, Json.Write(prefs));
    }
}
