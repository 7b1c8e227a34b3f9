namespace Code.Logic;

/// <summary>Remembers the player's choice.</summary>
public sealed class BigScaleMode(IPrefs prefs) : IBigScale
{
    public event Action<bool>? OnStateChanged;

    public bool IsActive { get; private set; } = prefs.IsBigItemsModeActive();

    public float Scale => IsActive ? AppHost.RemoteConfig.Get<int>(Path.RemoteConfig.Keys.ItemScale) / 100f : 1;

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
