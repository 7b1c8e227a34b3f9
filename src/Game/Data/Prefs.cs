namespace Code.Logic;

/// <inheritdoc cref="IPrefs"/>
public sealed partial class Prefs : IPrefs
{
    /// <summary>What the switches are before the player touches them.</summary>
    public sealed class Settings
    {
        public bool Sound = true,
            Music = true,
            Vibro = true;
    }

    /// <summary>What stands under a step of the tutorial that is done; only that something stands there counts.</summary>
    const string CompleteKey = "complete";

    readonly Settings _settings;
    readonly Store _store = App.Current.Store;

    public Prefs(Settings settings)
    {
        _settings = settings;
        Migrate();
    }

    public bool Sound
    {
        get => Switch("sound", _settings.Sound);
        set => _store.Set("sound", value.ToString());
    }

    public bool Music
    {
        get => Switch("music", _settings.Music);
        set => _store.Set("music", value.ToString());
    }

    public bool Vibro
    {
        get => Switch("vibro", _settings.Vibro);
        set => _store.Set("vibro", value.ToString());
    }

    public int? GetSetupVersion() => _store.Has("setup_version") ? _store.GetInt("setup_version") : null;

    public void SetSetupVersion(int version) => _store.Set("setup_version", version);

    public int GetAppLaunchCount() => _store.GetInt("app_launch_count");

    public void SetAppLaunchCount(int value) => _store.Set("app_launch_count", value);

    public DateOnly GetFirstDay() => DateOnly.FromDateTime(Date("first_day", Time.Today.Date));

    public void SetFirstDay(DateOnly date) => SetDate("first_day", date.ToDateTime(default));

    /// <summary>0 until the player has chosen one.</summary>
    public int GetLanguage() => _store.GetInt("language_iter");

    public void SetLanguage(int language) => _store.Set("language_iter", language);

    public string GetAddressablesCachedVersion() => _store.GetText("addressables_cached_version");

    public void SetAddressablesCachedVersion(string version) => _store.Set("addressables_cached_version", version);

    public bool GetDailyNotification() => _store.GetInt("daily_notification", 1) == 1;

    public void SetDailyNotification(bool flag) => Set("daily_notification", flag);

    /// <summary>Old releases marked a store that they had set up with a key of its own.</summary>
    void Migrate()
    {
        if (!_store.Has("initialize"))
            return;
        SetSetupVersion(0);
        _store.Delete("initialize");
    }

    bool Switch(string key, bool fallback) => bool.TryParse(_store.GetText(key), out bool on) ? on : fallback;

    void Set(string key, bool flag) => _store.Set(key, flag ? 1 : 0);

    /// <summary>Reads a date that is kept in parts. Parts that make no date count as absent.</summary>
    DateTime Date(string key, DateTime fallback)
    {
        int year = _store.GetInt(key + "_year", fallback.Year),
            month = _store.GetInt(key + "_month", fallback.Month),
            day = _store.GetInt(key + "_day", fallback.Day);
        return year is >= 1 and <= 9999 && month is >= 1 and <= 12 && day >= 1 && day <= DateTime.DaysInMonth(year, month)
            ? new(year, month, day)
            : fallback;
    }

    void SetDate(string key, DateTime date)
    {
        _store.Set(key + "_year", date.Year);
        _store.Set(key + "_month", date.Month);
        _store.Set(key + "_day", date.Day);
    }
}
