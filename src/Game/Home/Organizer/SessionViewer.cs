namespace Code.Airplane;

/// <summary>Answers the single questions that decide whether a window may open by itself.</summary>
public interface ISessionViewer
{
    /// <summary>Whether this start of the game is one of those: every so many, at this one of them.</summary>
    bool IsSessionEnabled(int frequency, int offset);

    /// <summary>The same for this visit of the home screen.</summary>
    bool IsMetaEnabled(int frequency, int offset);

    bool IsEnabled(int count, int frequency, int offset);

    bool IsUnlocked(int level);

    bool IsOnce(int enable, OfferRequestPrefs offerPrefs);

    bool IsShowToday(int count, OfferRequestPrefs offerPrefs);

    bool IsWaitDuration(int duration, OfferRequestPrefs offerPrefs);

    bool IsAvailableTime(int days, OfferRequestPrefs offerPrefs);

    bool IsCorrectTabs(string tabs);
}

/// <inheritdoc cref="ISessionViewer"/>
public sealed class SessionViewer(INavigator navigator, IProgress progress, MetaConfig config, Prefs prefs) : ISessionViewer
{
    public bool IsSessionEnabled(int frequency, int offset) => IsEnabled(prefs.GetAppLaunchCount(), frequency, offset);

    public bool IsMetaEnabled(int frequency, int offset) => IsEnabled(config.GetLoadCount(), frequency, offset);

    public bool IsEnabled(int count, int frequency, int offset) => frequency != 0 && count % frequency == offset;

    public bool IsUnlocked(int level) => progress.GetIter() >= level;

    public bool IsOnce(int enable, OfferRequestPrefs offerPrefs) => enable == 0 || offerPrefs.FirstOpenTime == default;

    public bool IsShowToday(int count, OfferRequestPrefs offerPrefs) => count == 0 || offerPrefs.OpenToday < count;

    public bool IsWaitDuration(int duration, OfferRequestPrefs offerPrefs) =>
        duration == 0 || Since(offerPrefs.LastOpenTime).TotalMinutes >= duration;

    public bool IsAvailableTime(int days, OfferRequestPrefs offerPrefs) =>
        days == 0 || offerPrefs.FirstOpenTime == default || (Time.Today - offerPrefs.FirstOpenTime).TotalDays < days;

    public bool IsCorrectTabs(string tabs) =>
        string.IsNullOrEmpty(tabs) || navigator.OpenedID is { } tab && tabs.Contains(tab, StringComparison.Ordinal);

    /// <summary>Where the clock was set ahead once, that day may be far away. It counts as long past.</summary>
    static TimeSpan Since(DateTime time) => Time.Today >= time ? Time.Today - time : TimeSpan.MaxValue;
}
