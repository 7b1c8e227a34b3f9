namespace Code.UI.DailyReward;

/// <summary>Remembers what was claimed.</summary>
public interface IDailyRewardSave
{
    /// <summary>The day of the player's first start: everything is counted from there.</summary>
    DateOnly GetFirstDay();

    bool IsCollectGift(int id);

    /// <summary>Whether the reward of a day was claimed. The first day is 0.</summary>
    bool IsCollectElements(int id);

    void SaveGift(int id);

    void SaveElement(int id);
}

/// <inheritdoc cref="IDailyRewardSave"/>
public sealed class DailyRewardSave(Prefs prefs) : IDailyRewardSave
{
    readonly Record _record = SavedRecord.Read<Record>("daily_reward_data", prefs.GetDailyRewardData()) ?? new();

    public DateOnly GetFirstDay() => prefs.GetFirstDay();

    public bool IsCollectGift(int id) => _record._save.Gifts.Contains(id);

    public bool IsCollectElements(int id) => _record._save.Elements.Contains(id);

    public void SaveGift(int id) => Save(_record._save.Gifts, id);

    public void SaveElement(int id) => Save(_record._save.Elements, id);

    void Save(List<int> list, int id)
    {
        list.Add(id);
        prefs.SetDailyRewardData(Json.Write(_record));
    }

    /// <summary>As it is saved.</summary>
    sealed class Record
    {
        public Lists _save = new();
    }

    sealed class Lists
    {
        public List<int> Gifts = [],
            Elements = [];
    }
}

static class DailyRewardDays
{
    public const int Week = 7;

    /// <summary>How many days have passed since the first; never below 0, wherever the clock stands.</summary>
    public static int Count(this IDailyRewardSave save) =>
        Math.Max(0, DateOnly.FromDateTime(Time.Today).DayNumber - save.GetFirstDay().DayNumber);
}
