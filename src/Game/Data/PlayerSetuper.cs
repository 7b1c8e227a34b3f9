namespace Code.Bootstrap;

/// <summary>Gives a new player what they start with, and counts the launches of all others.</summary>
public sealed class PlayerSetuper(IConsumables consumables, Prefs prefs, IProgress progress) : IInitializable
{
    const int SetupVersion = 1,
        FirstHints = 3;

    static IAnalytics Analytics => AppHost.Analytics;

    public void Initialize()
    {
        int? version = prefs.GetSetupVersion();
        if (version == null)
        {
            Welcome();
        }
        else
        {
            if (version < SetupVersion)
                SetFirstVersionProperties();
            prefs.SetAppLaunchCount(prefs.GetAppLaunchCount() + 1);
        }
        var config = PelloqManager.Instance.Config;
        Analytics.SetUserProperty(
            Path.Analytic.UserProperty.PQConfigVersion,
            config.Segment == 0 ? config.Version : $"{config.Version}.{config.Segment}"
        );
        prefs.ClearChallengeScrollPositionY();
        prefs.SetSetupVersion(SetupVersion);
    }

    void Welcome()
    {
        prefs.SetFirstDay(DateOnly.FromDateTime(Time.Today));
        if (progress.GetData(0) is { } first)
            first.Unlock = true;
        progress.SaveProgress();
        consumables.AddHints(HintType.Magnifier, FirstHints, HintPrice.Free);
        Analytics.SetUserProperty(Path.Analytic.UserProperty.RoamlyLevel, 0);
        Analytics.SetUserProperty(Path.Analytic.UserProperty.DailyLevel, 0);
        Analytics.SetUserProperty(Path.Analytic.UserProperty.Sound, prefs.Sound);
        Analytics.SetUserProperty(Path.Analytic.UserProperty.Music, prefs.Music);
        Analytics.SetUserProperty(Path.Analytic.UserProperty.Vibro, prefs.Vibro);
        SetFirstVersionProperties();
        Analytics.CreateEvent(Path.Analytic.Event.AppInstall).Send();
    }

    void SetFirstVersionProperties()
    {
        Analytics.SetUserProperty(Path.Analytic.UserProperty.BigItems, prefs.IsBigItemsModeActive());
        Analytics.SetUserProperty(Path.Analytic.UserProperty.RewardAdsCount, 0);
        Analytics.SetUserProperty(Path.Analytic.UserProperty.InterAdsCount, 0);
    }
}
