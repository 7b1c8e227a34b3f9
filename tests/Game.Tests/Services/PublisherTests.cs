using System.Globalization;
using System.Text;
using Mirvane.Foundation;
using Mirvane.PelloqSDK;
using Roamly.Engine;
using Roamly.Game.Content.Files;

namespace Code.Tests;

public sealed class PublisherTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("publisher").FullName;
    readonly HeadlessHost _host = new();
    readonly List<string> _tracked = [];

    public PublisherTests() => Publisher.Tracking.Sink = _tracked.Add;

    static PelloqManager Publisher => PelloqManager.Instance;

    public void Dispose()
    {
        _host.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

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
        Ship(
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
        Ship(Texts("en", ("play", "Play"), ("two", "a\\nb")), Texts("de", ("play", "Spielen")));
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

    static (string, string) Texts(string language, params (string Key, string Text)[] texts) =>
        (
            "texts/" + language,
            Encoding.UTF8.GetString(DataFile.Write(new TextFile(language, texts.ToDictionary(one => one.Key, one => one.Text))))
        );

    /// <summary>Puts these files into the game's content.</summary>
    void Ship(params (string Key, string Text)[] files)
    {
        string hash = Bundle.Write(
            System.IO.Path.Combine(_folder, "shipped.bundle"),
            files.Select(file => new BundleFile(file.Key, "Text", Encoding.UTF8.GetBytes(file.Text)))
        );
        var catalog = Catalog.Write(
            [new("shipped", hash, 0, [])],
            files.Select(file => new CatalogEntry(file.Key, "Text", "shipped")).ToArray()
        );
        File.WriteAllBytes(System.IO.Path.Combine(_folder, Catalog.File), catalog);
        _host.App.Content.Shipped = _folder;
    }
}
