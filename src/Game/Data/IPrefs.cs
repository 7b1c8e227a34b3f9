namespace Code.Logic;

/// <summary>
/// Everything that the game remembers from run to run, one question at a time. Texts that hold records belong to whoever asks for
/// them; an absent one is empty.
/// </summary>
public interface IPrefs
{
    bool Sound { get; set; }
    bool Music { get; set; }
    bool Vibro { get; set; }

    int? GetSetupVersion();
    void SetSetupVersion(int version);
    int GetAppLaunchCount();
    void SetAppLaunchCount(int value);

    /// <summary>The day of the first launch; today until it is set.</summary>
    DateOnly GetFirstDay();
    void SetFirstDay(DateOnly date);

    string GetProgress();
    void SetProgress(string text);

    /// <summary>The same, put together no oftener than it is saved.</summary>
    void SetProgress(Func<string> text);
    int GetProgressVersion();
    void SetProgressVersion(int version);
    int GetProgressIter();
    bool HasProgressIter();
    void SetProgressIter(int iter);
    string GetProgression();
    bool HasProgression();
    void SetProgression(string text);
    void SetMetaIter(int value);
    void ClearMetaIter();
    string GetConsumables();
    void SetConsumables(string text);
    string GetDailyRewardData();
    void SetDailyRewardData(string text);

    bool GetAdActive();
    void SetAdActive(bool flag);
    bool GetDailyNotification();
    void SetDailyNotification(bool flag);
    string GetRoamlyAnalyticsData();
    void SetRoamlyAnalyticsData(string text);
    int GetStaminaLevelState();
    void SetStaminaLevelState(int level);
    int GetStaminaTimer();
    void SetStaminaTimer(int timer);
    int GetStaminaRewardCount();
    void SetStaminaRewardCount(int count);
    DateTime GetStaminaRewardTime();
    void SetStaminaRewardTime(DateTime time);
    string GetAddressablesCachedVersion();
    void SetAddressablesCachedVersion(string version);

    bool IsBigItemsModeActive();
    void SetBigItemsModeActive(bool isActive);
    string GetBWProgress();
    void SetBWProgress(string text);
    bool WasRateUsShown();
    void SetRateUsShown(bool isShown);
    string GetPlayerName();
    void SetPlayerName(string name);
    string? GetProfilePicture();
    bool HasProfilePicture();
    void SetProfilePicture(string id);
    string? GetProfileFrame();
    bool HasProfileFrame();
    void SetProfileFrame(string id);

    string GetDoubleProgress();
    void SetDoubleProgress(string text);
    string GetDailyProgress();
    void SetDailyProgress(string text);
    string GetDailyAnalyticsData();
    void SetDailyAnalyticsData(string text);
    string GetDifferenceProgress();
    void SetDifferenceProgress(string text);
    string GetChallengesProgress();
    bool HasChallengesProgress();
    void SetChallengesProgress(string text);
    int GetChallengesProgressVersion();
    void SetChallengesProgressVersion(int value);
    string GetChallengesAnalyticsData();
    void SetChallengesAnalyticsData(string text);

    /// <summary>Where the player has scrolled the challenges to; -1 for nowhere.</summary>
    int GetChallengeScrollPositionY();
    void SetChallengeScrollPositionY(int position);
    void ClearChallengeScrollPositionY();
    PvPProgressData GetPvPProgress();
    void SetPvPProgress(PvPProgressData progress);
    PvPStatsData GetPvPGameStats();
    void SetPvPGameStats(PvPStatsData stats);
    int GetPvPBotWin();
    void IncreasePvPBotWin();
    string GetCountryCodeData();
    bool HasCountryCodeData();
    void SetCountryCodeData(string data);
    bool WasShopTabOpened();
    void SetShopTabOpened(bool isOpened);

    // Steps of the tutorial: the questions answer whether a step is still to do.
    bool GetTriggerTutor();
    void CompleteTriggerTutor();
    bool GetCompleteZoom();
    void CompleteZoom();
    bool GetBottomBarTutor();
    void CompleteBottomBarTutor();
    bool IsCompletePickItemStateTutor();
    void CompleteCollectTutor();
    bool GetDailyCollectTutor();
    void CompleteDailyCollectTutor();
    bool GetHintTutor();
    void CompleteHintTutor();
    bool GetPlayTutor();
    void CompletePlayTutor();
    bool GetDailyTutor();
    void SetDailyTutor();

    /// <summary>Unlike the steps, true when the whole tutorial is done.</summary>
    bool IsCompletedAllTutorial();
    void MarkAsCompleteAllTutor();
}
