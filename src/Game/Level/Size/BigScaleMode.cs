namespace Code.Logic;

/// <summary>Remembers the player's choice.</summary>
/// <param name="percent">How large things are for those who want them large.</param>
public sealed class BigScaleMode(IPrefs prefs, int percent) : IBigScale
{
    public event Action<bool>? OnStateChanged;

    public bool IsActive { get; private set; } = prefs.IsBigItemsModeActive();

    public float Scale => IsActive ? percent / 100f : 1;

    public void SetActive(bool isActive)
    {
        if (isActive == IsActive)
            return;
        IsActive = isActive;
        prefs.SetBigItemsModeActive(isActive);
        AppHost.Analytics.SetUserProperty(Path.Analytic.UserProperty.BigItems, isActive);
        OnStateChanged?.Invoke(isActive);
    }
}
