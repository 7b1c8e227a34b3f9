using System.Globalization;
using Roamly.Engine;

namespace Code.Tests;

public sealed class PublisherTests : IDisposable
{
    readonly HeadlessHost _host = new();
    readonly List<string> _tracked = [];

    public PublisherTests() => Publisher.Tracking.Sink = _tracked.Add;

    static PelloqManager Publisher => PelloqManager.Instance;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_shipped_configuration_names_every_value_and_all_fit()
    {
        string text = File.ReadAllText("default-game-config.json");
        var keys = Json.Parse(text).EnumerateObject().Select(member => member.Name).Order();
        Assert.Equal(typeof(GameConfigRecord).GetFields().Select(field => field.Name).Order(), keys);
        Json.Fill(new GameConfigRecord(), text);
    }

    [Fact]
    public void A_value_that_does_not_fit_hurts_no_other()
    {
        using var files = new ShippedFiles(
            _host.App,
            (
                "default-game-config",
                """{"item_scale":"big","game_mode":7,"daily_time_limit":90,"coins_data":{"IsEnable":true},"new":1}"""
            )
        );

        var record = Publisher.Config.Record;

        Assert.Equal((100, "", 90), (record.item_scale, record.game_mode, record.daily_time_limit));
        Assert.Equal("""{"IsEnable":true}""", record.coins_data);
    }

    [Fact]
    public void Texts_follow_the_language_and_fall_back_to_English()
    {
        using var files = new ShippedFiles(
            _host.App,
            ShippedFiles.Texts("en", ("play", "Play"), ("two", "a\\nb")),
            ShippedFiles.Texts("de", ("play", "Spielen"))
        );
        AppHost.InitializeAsync();
        var german = CultureInfo.GetCultureInfo("de-AT");

        Assert.True(AppHost.Localization.TryGetValue(german, "play", true, out string? text, out var font));
        Assert.Equal("Spielen", text);
        Assert.NotNull(font);
        Assert.Equal(Language.German, Publisher.Texts.CurrentLanguage);
        AppHost.Localization.TryGetValue(german, "two", true, out text, out _);
        Assert.Equal("a\nb", text);
        Assert.False(AppHost.Localization.TryGetValue(CultureInfo.GetCultureInfo("vi"), "three", true, out _, out _));
        Assert.Equal((Language.English, "three"), (Publisher.Texts.CurrentLanguage, Publisher.Texts.GetText("three")));
    }

    [Theory]
    [InlineData("level_started", "id=harbour,number=12", "level_started | harbour | 12 | 0 | ")]
    [InlineData("level_completed", "id=harbour,number=x,score=3", "level_completed | harbour | 0 | 3 |  | 0 | ")]
    [InlineData("roamly_start", "roamly_id=harbour", "roamly_start | 0 | 0 |  | ")]
    [InlineData("app_install", "", "app_install")]
    public void The_publisher_counts_its_part_of_an_event(string key, string parameters, string tracked)
    {
        AppHost.InitializeAsync();
        var message = AppHost.Analytics.CreateEvent(key);
        foreach (string[] parameter in parameters.Split(',', StringSplitOptions.RemoveEmptyEntries).Select(one => one.Split('=')))
            message.AddParameter(parameter[0], parameter[1]);
        message.Send();
        Assert.Equal(["[Tracking] | " + tracked], _tracked);
    }

    [Fact]
    public void A_clip_pays_once_even_if_it_ends_at_once_or_fails()
    {
        var results = new List<bool>();
        foreach (
            var clip in new Func<string, Task<bool>>[] { _ => Task.FromResult(true), _ => throw new NotSupportedException() }
        )
        {
            Publisher.Ads.Clip = clip;
            Publisher.Ads.ShowRewarded("place", results.Add);
            Assert.False(Publisher.Ads.IsRewardedAvailable("place"));
            int before = results.Count;
            _host.RunUntil(() => results.Count > before);
            Assert.True(Publisher.Ads.IsRewardedAvailable("place"));
        }
        _host.Run(5);
        Assert.Equal([true, false], results);
    }

    [Fact]
    public void The_start_waits_for_the_publisher()
    {
        Publisher.IsInitialized = false;
        var start = AppHost.InitializeAsync();
        _host.Run(10);
        Assert.False(start.IsCompleted);
        Publisher.IsInitialized = true;
        _host.RunUntil(() => start.IsCompleted);
        Assert.Equal(AppHostState.Initialized, AppHost.State);
    }

    [Fact]
    public void Pages_for_the_browser_are_there()
    {
        foreach (string page in (string[])[Publisher.Pages.Support, Publisher.Pages.PrivacyPolicy])
            Assert.Contains("Roamly", File.ReadAllText(new Uri(page).LocalPath));
    }
}
