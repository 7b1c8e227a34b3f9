namespace Code.Shop;

/// <summary>Marks the tab of the calendar while a day is left to play and the player looks elsewhere.</summary>
public sealed class DailyTabNotification(
    DailyConfig config,
    INavigator navigator,
    Prefs prefs,
    IProgress progress,
    IDailyProgress dailyProgress
) : ILateInitializable, IDisposable
{
    /// <summary>The first tab may be open already.</summary>
    public void LateInitialize()
    {
        navigator.OnOpened += Refresh;
        Refresh(navigator.OpenedID);
    }

    public void Dispose() => navigator.OnOpened -= Refresh;

    void Refresh(string? tabID) =>
        navigator.DailyNotification?.IsActive = IsEnableDaily() && tabID != Path.UI.Tabs.Daily && !IsCompleteAllDailyLevel();

    bool IsEnableDaily()
    {
        var remote = AppHost.RemoteConfig;
        if (!remote.TryGetValue(Path.RemoteConfig.Keys.IsNewVersionLogicLockNavTab, out bool isLocked) || isLocked)
        {
            remote.TryGetValue(Path.RemoteConfig.Keys.DailyNavOpen, out int level);
            if (level != 0)
                return level < 0 || progress.GetCompleteCount() > level;
        }
        return !prefs.IsCompletePickItemStateTutor();
    }

    bool IsCompleteAllDailyLevel() =>
        config.GetLevels().Keys.All(day => day > DailyConfig.Today || dailyProgress.GetLevel(day).Complete);
}
