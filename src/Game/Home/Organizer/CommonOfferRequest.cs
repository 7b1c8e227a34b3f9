namespace Code.Airplane;

/// <summary>A window that needs nothing but its turn.</summary>
public class CommonOfferRequest(ISessionViewer rules, OfferData data, Window window) : IStartOfferRequest
{
    /// <summary>Whether the open tab is one over which it may open.</summary>
    protected bool IsInPlace => rules.IsCorrectTabs(data.AllowedTabs);

    public Window GetWindow() => window;

    public OfferData GetOfferData() => data;

    public virtual Task<bool> IsEnabledAsync(OfferRequestPrefs prefs, CancellationToken ct) =>
        Task.FromResult(
            rules.IsSessionEnabled(data.SessionFrequency, data.SessionShift)
                && rules.IsAvailableTime(data.AvailableDays, prefs)
                && rules.IsUnlocked(data.ShowFromLevel)
                && rules.IsMetaEnabled(data.MetaFrequency, data.MetaShift)
        );

    public virtual Task<bool> CanShowAsync(OfferRequestPrefs prefs, CancellationToken ct) =>
        Task.FromResult(
            rules.IsUnlocked(data.ShowFromLevel)
                && rules.IsOnce(data.ShowOnce, prefs)
                && IsDueToday(prefs)
                && rules.IsWaitDuration(data.ShowDelay, prefs)
                && rules.IsMetaEnabled(data.MetaFrequency, data.MetaShift)
                && rules.IsAvailableTime(data.AvailableDays, prefs)
                && IsInPlace
        );

    /// <summary>Whether it may come again today.</summary>
    protected virtual bool IsDueToday(OfferRequestPrefs prefs) => rules.IsShowToday(data.ShowToday, prefs);
}
