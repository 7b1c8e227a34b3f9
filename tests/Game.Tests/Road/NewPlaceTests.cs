using Roamly.Engine;
using Roamly.Tests;
using Path = System.IO.Path;

namespace Code.Tests;

/// <summary>A player with an older program, and a place that is newer.</summary>
public sealed class NewPlaceTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("new-place").FullName;
    FileServer _server;
    PlayedGame? _game;

    public NewPlaceTests()
    {
        ProgramContent.Ship(At("program"), "it_harbour", "no_market");
        ProgramContent.Publish(At("web"), ["jp_garden", "it_harbour", "no_market"]);
        // Photos and lists are shorter, so that only the place itself is held up.
        _server = new(At("web")) { SlowAfter = 300_000 };
    }

    public void Dispose()
    {
        _game?.Dispose();
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData("v1")]
    [InlineData("v2")]
    public void It_hangs_on_the_line_comes_through_a_cut_connection_and_stays(string strategy)
    {
        var player = Start(strategy);
        while (_game.Get<CoreConfig>().GetLevel("jp_garden") == null)
        {
            // A start waits for it two seconds at most. On a busy machine one of a new player's next ones has it.
            var update = _game.Host.App.Content.FetchUpdate();
            _game.Host.RunUntil(() => update.IsDone);
            _game.Dispose();
            File.Delete(At("data/saved.json"));
            player = Start(strategy);
        }
        player.Read("Blossom Garden");
        Assert.Equal(ProgramContent.PriceAmong(3), _game.Get<ICoinsHandler>().GetPrice("magnifier"));
        player.Press("Play");
        // The photo alone is less than that.
        player.Wait(() => _game.Find<ContentDownloadPopup>() is { Bar.Value: > .1f }, "the bar does not move");
        int port = _server.Port;
        _server.Dispose();
        player.Read("Loading failed. No connection");
        _server = new(At("web"), port);
        // A busy machine may need more than one attempt.
        do player.Press("Try again");
        while (!player.ReadsFirst("Ready", "Loading failed. No connection"));
        Assert.Contains(_server.Asked, path => path.Contains(" from "));
        player.Press(_game.Find<ContentDownloadPopup>()!.Continue);
        player.WaitForLevel();
        var hidden = _game.Get<ILevel>().GetHiddenItems();
        while (hidden.Count > 0)
            _game.Tap(hidden[0]);
        player.Press("Collect");
        player.Read("Harbour Town");

        _server.Dispose();
        Start(strategy);
        _game.Play(0);
        Assert.Equal("jp_garden", _game.Get<ILevel>().GetID());
    }

    [Fact]
    public void A_place_that_changes_while_it_is_played_is_another_one_from_the_next_start_on()
    {
        ProgramContent.Publish(At("web"), ["it_harbour", "no_market"], changed: "it_harbour");
        _server.SlowAfter = 100_000;
        var player = Start("v2");
        string before = Version();
        player.Press("Play");
        player.WaitForLevel();
        var hidden = _game.Get<ILevel>().GetHiddenItems();
        _game.Tap(hidden[0]);
        _server.SlowAfter = null;
        var update = _game.Host.App.Content.FetchUpdate();
        // On a busy computer there may be too little to find.
        while (!update.IsDone && hidden.Count > 1)
            _game.Tap(hidden[0]);
        _game.Host.RunUntil(() => update.IsDone);
        Assert.Null(update.Error);
        Assert.Equal(before, Version());

        player = Start("v2");
        Assert.NotEqual(before, Version());
        player.Press("Play");
        player.WaitForLevel();
        Assert.Equal(hidden.Count, _game.Get<ILevel>().GetHiddenItems().Count);

        string Version() => _game!.Host.App.Content.Find("levels/it_harbour")!.Dependencies[0].BundleHash!;
    }

    [System.Diagnostics.CodeAnalysis.MemberNotNull(nameof(_game))]
    Traveller Start(string strategy)
    {
        string configuration = At("configuration.json");
        File.WriteAllText(
            configuration,
            $$"""{ "download_strategy": "{{strategy}}", "content_data": { "Url": "{{_server.Address}}" } }"""
        );
        _game?.Dispose();
        _game = new(At("data"), content: At("program"), server: _server, arguments: $"config={configuration}");
        return new(_game);
    }

    string At(string name) => Path.Combine(_folder, name);
}
