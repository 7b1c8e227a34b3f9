using System.Text.Json.Nodes;
using Roamly.Engine;
using Path = System.IO.Path;

namespace Code.Tests;

/// <summary>Files that are missing, cut off or full of nonsense, met by a player who only wants to play.</summary>
public sealed class BadDayTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("bad-day").FullName;
    PlayedGame? _game;

    public void Dispose()
    {
        _game?.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Theory]
    [InlineData("texts")]
    [InlineData("configuration")]
    public void Without_words_or_rules_the_game_says_that_it_is_not_complete(string file)
    {
        foreach (string whole in Directory.GetFiles(Path.Combine(AppContext.BaseDirectory, "content")))
            File.CreateSymbolicLink(Path.Combine(_folder, Path.GetFileName(whole)), whole);
        File.Delete(Path.Combine(_folder, $"{file}.bundle"));
        File.WriteAllText(Path.Combine(_folder, $"{file}.bundle"), "no bundle");
        using var host = new HeadlessHost();
        host.App.Content.Shipped = _folder;
        Code.Bootstrap.RoamlyGame.Start();
        host.RunUntil(() => host.App.World.Scenes.FindAll<Label>().Any(label => label.Text.Contains("install it again")));
    }

    [Theory]
    [InlineData("it_harbour", null)]
    [InlineData("it_harbour", 20_000)]
    [InlineData("picture_harbour", 20_000)]
    public void A_level_with_a_broken_file_says_so_and_starts_once_it_is_mended(string file, int? rest)
    {
        string shipped = Path.Combine(AppContext.BaseDirectory, "content");
        foreach (string whole in Directory.GetFiles(shipped))
            File.CreateSymbolicLink(Path.Combine(_folder, Path.GetFileName(whole)), whole);
        string good = Path.Combine(shipped, $"{file}.bundle"),
            broken = Path.Combine(_folder, $"{file}.bundle");
        File.Delete(broken);
        if (rest is { } length)
            File.WriteAllBytes(broken, File.ReadAllBytes(good)[..length]);

        _game = new(content: _folder);
        var player = new Traveller(_game);
        player.Press("Play");
        player.Read("Something went wrong. Try once more, or later.");
        player.Read("Harbour Town");

        File.Copy(good, broken, overwrite: true);
        player.Press("Try again");
        player.WaitForLevel();
    }

    /// <summary>Whatever a match is made of, home is there, and so is the way to try again.</summary>
    [Theory]
    [InlineData("versus")]
    [InlineData("half_*")]
    [InlineData("pack_*")]
    [InlineData("picture_*")]
    [InlineData("opponents")]
    public void A_match_with_a_broken_file_ends_at_home_with_a_question(string files)
    {
        string shipped = Path.Combine(AppContext.BaseDirectory, "content");
        foreach (string whole in Directory.GetFiles(shipped))
            File.CreateSymbolicLink(Path.Combine(_folder, Path.GetFileName(whole)), whole);
        foreach (string broken in Directory.GetFiles(_folder, $"{files}.bundle"))
        {
            File.Delete(broken);
            File.WriteAllText(broken, "no bundle");
        }
        File.WriteAllText(Path.Combine(_folder, "saved.json"), """{ "play_tutor": "complete" }""");
        _game = new(_folder, content: _folder);
        _game.Host.App.Computer.Internet = static () => Internet.LocalNetwork;
        var player = new Traveller(_game);
        player.Read("Harbour Town");
        _game.Get<IPvPLevelLoader>().StartLevel(null, skipSearch: false, withAI: false, onBeforeLoad: null);
        player.Press("Try again");
        player.Press("Later");
        player.SeeGone("Later");
        player.Press("Play");
    }

    [Theory]
    [InlineData("progress", "[{\"ID\":\"it_har")]
    [InlineData("progress", "[{\"ID\":7,\"Complete\":\"often\"},null]")]
    [InlineData("progression", "{\"Progression\":[null,\"atlantis\"]}")]
    [InlineData("progression", "no json")]
    public void Nonsense_in_one_place_of_the_save_costs_nothing_else(string key, string nonsense)
    {
        var saved = new JsonObject
        {
            ["consumables"] = """{"Version":1,"Hints":{"Coin":{"Count":75,"Free":75}}}""",
            [key] = nonsense,
        };
        File.WriteAllText(Path.Combine(_folder, "saved.json"), saved.ToJsonString());
        _game = new(_folder);
        var player = new Traveller(_game);
        player.Read("75");
        player.Read("Harbour Town");
        player.Press("Play");
        player.WaitForLevel();
        Assert.Equal(30, _game.Get<ILevel>().GetHiddenItems().Count);
    }
}
