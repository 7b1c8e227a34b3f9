namespace Code.Logic;

/// <summary>What each way of playing remembers.</summary>
partial class Prefs
{
    public bool IsBigItemsModeActive() => _store.GetInt("big_items") != 0;

    public void SetBigItemsModeActive(bool isActive) => Set("big_items", isActive);

    public string GetGeneralAnalyticsData() => _store.GetText("general_analytics_data");

    public void SetGeneralAnalyticsData(string text) => _store.Set("general_analytics_data", text);

    public string GetRoamlyAnalyticsData() => _store.GetText("roamly_analytics_data");

    public void SetRoamlyAnalyticsData(string text) => _store.Set("roamly_analytics_data", text);

    public string GetBWProgress() => _store.GetText("black_and_white_progress");

    public void SetBWProgress(string text) => _store.Set("black_and_white_progress", text);

    public string GetDoubleProgress() => _store.GetText("double_progress");

    public void SetDoubleProgress(string text) => _store.Set("double_progress", text);

    public string GetEventProgress() => _store.GetText("event_progress");

    public void SetEventProgress(string text) => _store.Set("event_progress", text);

    public string GetDailyProgress() => _store.GetText("daily_progress");

    public void SetDailyProgress(string text) => _store.Set("daily_progress", text);

    public string GetDailyAnalyticsData() => _store.GetText("daily_analytics_data");

    public void SetDailyAnalyticsData(string text) => _store.Set("daily_analytics_data", text);

    public string GetDifferenceProgress() => _store.GetText("difference_progress");

    public void SetDifferenceProgress(string text) => _store.Set("difference_progress", text);

    public string GetChallengesProgress() => _store.GetText("challenges_progress");

    public bool HasChallengesProgress() => _store.Has("challenges_progress");

    public void SetChallengesProgress(string text) => _store.Set("challenges_progress", text);

    public int GetChallengesProgressVersion() => _store.GetInt("challenges_progress_version");

    public void SetChallengesProgressVersion(int value) => _store.Set("challenges_progress_version", value);

    public string GetChallengesAnalyticsData() => _store.GetText("challenges_analytics_data");

    public void SetChallengesAnalyticsData(string text) => _store.Set("challenges_analytics_data", text);

    public int GetChallengeScrollPositionY() => _store.GetInt("challenge_scroll_position_y", -1);

    public void SetChallengeScrollPositionY(int position) => _store.Set("challenge_scroll_position_y", position);

    public void ClearChallengeScrollPositionY() => _store.Delete("challenge_scroll_position_y");

    public string GetPvPAnalyticsData() => _store.GetText("pvp_analytics_data");

    public void SetPvPAnalyticsData(string text) => _store.Set("pvp_analytics_data", text);

    public PvPProgressData GetPvPProgress() =>
        SavedRecord.Read<PvPProgressData>("generate_progress", _store.GetText("generate_progress")) ?? new();

    public void SetPvPProgress(PvPProgressData progress) => _store.Set("generate_progress", Json.Write(progress));

    public PvPStatsData GetPvPGameStats() => SavedRecord.Read<PvPStatsData>("pvp_stats", _store.GetText("pvp_stats")) ?? new();

    public void SetPvPGameStats(PvPStatsData stats) => _store.Set("pvp_stats", Json.Write(stats));

    public int GetPvPBotWin() => _store.GetInt("bot_win_stats");

    public void IncreasePvPBotWin() => _store.Set("bot_win_stats", GetPvPBotWin() + 1);

    public string GetCountryCodeData() => _store.GetText("country_code");

    public bool HasCountryCodeData() => _store.Has("country_code");

    public void SetCountryCodeData(string data) => _store.Set("country_code", data);
}
