using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.Services.Advertising;

/// <summary>When levels have breaks, as the configuration says.</summary>
public sealed record BreakRules
{
    /// <summary>
    /// "random", "collect_group" and "old" have them after finds, "stamina" and "local_timer" by the clock. Anything else has
    /// none between two finds.
    /// </summary>
    public string Mode { get; init; } = "";

    /// <summary>Seconds from one to the next, where they come by the clock.</summary>
    public int QuietTime { get; init; }

    /// <summary>Whether each level begins with all of the quiet time.</summary>
    public bool ForgetsRest { get; init; }

    /// <summary>Finds from one to the next.</summary>
    public int LeastFinds { get; init; }

    /// <summary>Levels that the player must have won before.</summary>
    public int LeastWins { get; init; }

    /// <summary>Whether players who still learn the game are left alone at first, and for how many seconds.</summary>
    public bool SparesBeginners { get; init; }

    public int SparedTime { get; init; }

    /// <summary>
    /// Names of windows that may announce a break; one is drawn each time. What no window is called stands for none.
    /// </summary>
    public IReadOnlyList<string> Announcements { get; init; } = [];

    public static BreakRules Read()
    {
        var config = AppHost.RemoteConfig;
        return new()
        {
            Mode = config.Get<string>(Keys.AdsShowMode) ?? "",
            QuietTime = config.Get<int>(Keys.AdsTimeout),
            ForgetsRest = config.Get<bool>(Keys.ResetAdsTimer),
            LeastFinds = config.Get<int>(Keys.CollectItemForShowingAds),
            LeastWins = config.Get<int>(Keys.ShowAdsAfterCompleteLevelCount),
            SparesBeginners = config.Get<bool>(Keys.IgnoreAdsAfterTutorialComplete),
            SparedTime = config.Get<int>(Keys.DurationAdsIgnoreAfterCompleteTutorial),
            Announcements = config.Get<AdsPlayer.Settings>(Keys.WindowTypeBeforeAds)?.popup_ids ?? [],
        };
    }
}
