using Roamly.Engine;

namespace Code.Data.Tests;

public sealed class PrefsTests : IDisposable
{
    readonly HeadlessHost _host = new();

    Store Store => _host.App.Store;

    public void Dispose() => _host.Dispose();

    static Prefs Prefs() => new(new() { Vibro = false });

    [Fact]
    public void A_new_player_starts_from_the_defaults()
    {
        _host.App.Clock.Today = () => new(2026, 5, 31, 23, 0, 0);
        var prefs = Prefs();

        Assert.Equal((true, true, false), (prefs.Sound, prefs.Music, prefs.Vibro));
        Assert.True(prefs.GetAdActive() && prefs.GetDailyNotification());
        Assert.Null(prefs.GetSetupVersion());
        Assert.Null(prefs.GetProfilePicture());
        Assert.Equal("", prefs.GetPlayerName());
        Assert.Equal(-1, prefs.GetChallengeScrollPositionY());
        Assert.Equal(new(2026, 5, 31), prefs.GetFirstDay());
        Assert.Equal(new(2000, 1, 1), prefs.GetStaminaRewardTime());
        Assert.True(prefs.GetHintTutor());
        Assert.False(prefs.IsCompletedAllTutorial());
    }

    [Fact]
    public void What_old_releases_wrote_keeps_its_meaning()
    {
        Store.Set("initialize", 1);
        Store.Set("sound", "FALSE");
        Store.Set("ad_active", 2);
        Store.Set("big_items", 2);
        Store.Set("hint_tutor", "complete");
        Store.Set("zoom_tutor", "");
        var prefs = Prefs();

        Assert.Equal(0, prefs.GetSetupVersion());
        Assert.False(Store.Has("initialize"));
        Assert.False(prefs.Sound);
        Assert.False(prefs.GetAdActive());
        Assert.True(prefs.IsBigItemsModeActive());
        Assert.True(prefs.IsCompletedAllTutorial());
        Assert.False(prefs.GetCompleteZoom());
    }

    [Fact]
    public void Dates_come_back_and_damaged_ones_count_as_absent()
    {
        var prefs = Prefs();
        prefs.SetFirstDay(new(2024, 2, 29));
        prefs.SetStaminaRewardTime(new(2026, 12, 24, 18, 5, 59));
        Assert.Equal(new(2024, 2, 29), prefs.GetFirstDay());
        Assert.Equal(new(2026, 12, 24, 18, 5, 0), prefs.GetStaminaRewardTime());

        Store.Set("first_day_year", 2023);
        Store.Set("sound", "maybe");
        Assert.Equal(DateOnly.FromDateTime(DateTime.Today), prefs.GetFirstDay());
        Assert.True(prefs.Sound);
    }
}
