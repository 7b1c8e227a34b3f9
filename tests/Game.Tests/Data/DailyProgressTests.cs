using Roamly.Engine;

namespace Code.Daily.Tests;

public sealed class DailyProgressTests : IDisposable
{
    readonly HeadlessHost _host = new(64, 64);
    readonly Prefs _prefs = new(new());

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("2026-12-18", "2026-12-18", "2027-02-01", "a b a b")]
    [InlineData("2026-10-05", "2026-12-31", "2027-02-01", "a b a b")]
    // The clock was wrong at the first start.
    [InlineData("2031-01-01", "2026-12-18", "2027-02-01", "a b a b")]
    [InlineData("1970-01-01", "2026-12-18", "2027-02-01", "a b a b")]
    public void Levels_follow_each_other_from_the_first_day_on(string first, string today, string end, string levels)
    {
        var config = Start(first, today, """{"Levels":["a","unknown","b"]}""");
        var begin = config.GetLevels().Keys.Min();
        Assert.Equal(begin, _prefs.GetFirstDay());
        Assert.InRange(begin, new(2026, 10, 5), DateOnly.Parse(today));
        Assert.Equal(levels, string.Join(' ', Enumerable.Range(0, 4).Select(day => config.GetLevel(begin.AddDays(day))!.UID)));
        Assert.NotNull(config.GetLevel(DateOnly.Parse(end).AddDays(-1)));
        Assert.Null(config.GetLevel(DateOnly.Parse(end)));
    }

    [Theory]
    [InlineData("""{"Levels":["unknown"]}""")]
    [InlineData("{}")]
    [InlineData("")]
    public void Without_known_levels_the_calendar_is_empty(string order) =>
        Assert.Empty(Start("2026-12-18", "2026-12-18", order).GetLevels());

    [Fact]
    public void A_finished_day_is_the_same_day_everywhere()
    {
        _prefs.SetDailyProgress(
            """{"2026-12-18T00:00:00+03:00":{"ID":"a","Complete":true},"2026-12-19T00:00:00":{"ID":"b","ErrorCount":2},"soon":{"Complete":true}}"""
        );
        var config = Start("2026-12-01", "2026-12-20", """{"Levels":["a","b"]}""");
        var progress = new DailyProgress(_prefs, config);
        Assert.Equal((true, 1), (progress.GetLevel(new(2026, 12, 18)).Complete, progress.GetCompleteCount()));

        progress.GetLevel(new(2026, 12, 19)).Complete = true;
        progress.SaveProgress();
        Assert.Contains("\"2026-12-18T00:00:00\":{", _prefs.GetDailyProgress());
        Assert.Equal(2, new DailyProgress(_prefs, config).GetCompleteCount());
    }

    [Fact]
    public void Unreadable_progress_is_kept_aside()
    {
        _prefs.SetDailyProgress("no json");
        Assert.Equal(0, new DailyProgress(_prefs, Start("2026-12-18", "2026-12-18", "")).GetCompleteCount());
        Assert.Equal("no json", _host.App.Store.GetText("daily_progress_damaged"));
    }

    DailyConfig Start(string first, string today, string order)
    {
        _host.App.Clock.Today = () => DateTime.Parse(today).AddHours(13);
        _prefs.SetFirstDay(DateOnly.Parse(first));
        var config = new DailyConfig([new() { UID = "a", ID = "a" }, new() { UID = "b", ID = "b" }], _prefs);
        config.Lay(Json.Read<Core.Progression>(order));
        return config;
    }
}
