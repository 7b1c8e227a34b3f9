using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.Daily;

/// <summary>
/// Lays the levels over the days, from the player's first one to the end of the next month, over and over in the order that the
/// configuration gives. Without a level that the content has, there is none on any day.
/// </summary>
public sealed class DailyConfig(IReadOnlyList<DailyLevelDescriptor> levels, Prefs prefs) : IInitializable
{
    /// <summary>Nobody has played before this year.</summary>
    const int FirstYear = 2020;

    readonly Dictionary<DateOnly, DailyLevelDescriptor> _idToLevel = [];

    public static DateOnly Today => DateOnly.FromDateTime(Time.Today);

    /// <summary>All levels, in the order of the content.</summary>
    public IReadOnlyList<DailyLevelDescriptor> Progression => levels;

    public IReadOnlyDictionary<DateOnly, DailyLevelDescriptor> GetLevels() => _idToLevel;

    public void Initialize()
    {
        AppHost.RemoteConfig.TryGetValue(Keys.DailyProgression, out Progression? order);
        Lay(order);
    }

    /// <summary>Lays an order of levels over the days.</summary>
    public void Lay(Progression? order)
    {
        var known = (order?.Levels ?? [])
            .Select(uid => levels.FirstOrDefault(level => level.UID == uid))
            .OfType<DailyLevelDescriptor>()
            .ToArray();
        if (known.Length == 0)
            return;
        var first = FirstDay();
        var end = Today.AddMonths(2);
        end = end.AddDays(1 - end.Day);
        for (var day = first; day < end; day = day.AddDays(1))
            _idToLevel[day] = known[(day.DayNumber - first.DayNumber) % known.Length];
    }

    public DailyLevelDescriptor? GetLevel(DateOnly date) => _idToLevel.GetValueOrDefault(date);

    /// <summary>What it takes to play the level of a day, if it has one.</summary>
    public DailyRequest? At(DateOnly date) =>
        GetLevel(date) is { } level ? new(DailyMode.Mode, level, date) { Number = GetLevelIter(level.UID) } : null;

    /// <summary>The place of a level in the content, counted from 1.</summary>
    public int GetLevelIter(string uid)
    {
        for (int i = 0; i < levels.Count; i++)
            if (levels[i].UID == uid)
                return i + 1;
        return levels.Count - 1;
    }

    /// <summary>
    /// If the clock was wrong at the first start, the player would wait for that day for ever, or find decades of days to play.
    /// </summary>
    DateOnly FirstDay()
    {
        var first = prefs.GetFirstDay();
        if (first <= Today.AddDays(1) && first.Year >= Math.Min(FirstYear, Today.Year))
            return first;
        prefs.SetFirstDay(Today);
        return Today;
    }
}
