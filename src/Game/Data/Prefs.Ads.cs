namespace Code.Logic;

/// <summary>What the pauses for ads remember.</summary>
partial class Prefs
{
    public bool GetAdActive() => _store.GetInt("ad_active", 1) == 1;

    public void SetAdActive(bool flag) => Set("ad_active", flag);

    public int GetStaminaLevelState() => _store.GetInt("stamina_level_state");

    public void SetStaminaLevelState(int level) => _store.Set("stamina_level_state", level);

    public int GetStaminaTimer() => _store.GetInt("stamina_timer");

    public void SetStaminaTimer(int timer) => _store.Set("stamina_timer", timer);

    public int GetStaminaRewardCount() => _store.GetInt("stamina_reward_count");

    public void SetStaminaRewardCount(int count) => _store.Set("stamina_reward_count", count);

    public DateTime GetStaminaRewardTime() =>
        Date("stamina_reward", new(2000, 1, 1))
            .AddHours(Math.Clamp(_store.GetInt("stamina_reward_hours"), 0, 23))
            .AddMinutes(Math.Clamp(_store.GetInt("stamina_reward_minutes"), 0, 59));

    public void SetStaminaRewardTime(DateTime time)
    {
        SetDate("stamina_reward", time);
        _store.Set("stamina_reward_hours", time.Hour);
        _store.Set("stamina_reward_minutes", time.Minute);
    }
}
