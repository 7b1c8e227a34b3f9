using System.Globalization;

namespace Code.Daily;

/// <inheritdoc cref="IDailyProgress"/>
public sealed class DailyProgress : IDailyProgress
{
    const string Key = "daily_progress",
        Form = "yyyy-MM-dd",
        Midnight = "T00:00:00";

    readonly Prefs _prefs;
    readonly DailyConfig _config;
    readonly Dictionary<DateOnly, DailyProgressData> _progress = [];

    public DailyProgress(Prefs prefs, DailyConfig config)
    {
        (_prefs, _config) = (prefs, config);
        string saved = prefs.GetDailyProgress();
        foreach (var (text, record) in SavedRecord.Read<Dictionary<string, DailyProgressData?>>(Key, saved) ?? [])
            if (record != null && TryRead(text, out var day))
                _progress[day] = record;
    }

    public DailyProgressData GetLevel(DateOnly date)
    {
        if (!_progress.TryGetValue(date, out var record))
            _progress[date] = record = new() { ID = _config.GetLevel(date)?.ID ?? "error" };
        return record;
    }

    public int GetCompleteCount() => _progress.Values.Count(static record => record.Complete);

    public void SaveProgress() =>
        _prefs.SetDailyProgress(
            Json.Write(
                _progress.ToDictionary(day => day.Key.ToString(Form, CultureInfo.InvariantCulture) + Midnight, day => day.Value)
            )
        );

    /// <summary>Whatever stands behind the day means nothing, not even a time zone: a day is a day.</summary>
    static bool TryRead(string text, out DateOnly day) =>
        DateOnly.TryParseExact(
            text.AsSpan(0, Math.Min(text.Length, Form.Length)),
            Form,
            CultureInfo.InvariantCulture,
            DateTimeStyles.None,
            out day
        );
}
