using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.Challenges;

/// <summary>
/// How long a challenge takes, by its difficulty. The configuration is asked at each use. Where it says nothing, the times of the
/// daily pictures hold.
/// </summary>
public static class ChallengeTimes
{
    /// <summary>One switch for all levels against the clock.</summary>
    public static bool AreLimited => AppHost.RemoteConfig.Get<int>(Keys.DailyTimeLimit) > 0;

    /// <summary>Seconds that a level has.</summary>
    public static int LimitOf(Difficulty difficulty) => Read(Keys.ChallengesTimeLimits, difficulty, Keys.DailyTimeLimit);

    /// <summary>Seconds that a clip or a timer adds.</summary>
    public static int BonusOf(Difficulty difficulty) => Read(Keys.ChallengesTimeBonuses, difficulty, Keys.DailyBonusTime);

    static int Read(string key, Difficulty difficulty, string otherwise) =>
        AppHost.RemoteConfig.Get<Dictionary<Difficulty, int>>(key) is { } times && times.TryGetValue(difficulty, out int seconds)
            ? seconds
            : AppHost.RemoteConfig.Get<int>(otherwise);
}
