using Roamly.Engine;

namespace Code.Tests;

public sealed class ConsoleTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("console").FullName;
    readonly PlayedGame _game;
    readonly List<string> _log = [];
    readonly int _thread = Environment.CurrentManagedThreadId;

    public ConsoleTests()
    {
        _game = new(_folder, arguments: ["console"]);
        Log.Written += Note;
    }

    DeveloperConsole Console => _game.Find<DeveloperConsole>()!;

    public void Dispose()
    {
        Log.Written -= Note;
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_developer_opens_it_with_its_key_and_presses_what_is_wanted()
    {
        var player = new Traveller(_game);
        _game.Host.App.RawInput.Report(new(RawKind.KeyPressed, Key: Key.Console));
        player.Read("load level");
        var row = _game
            .Host.App.World.Scenes.Persistent.FindAll<Label>()
            .First(label => label.Text == "load level")
            .Transform.Parent!;
        row.Object.GetBelow<TextInput>()!.Text = "no_market";
        player.Press(row.Object.GetAllBelow<Button>()[^1]);
        player.Wait(() => _game.Get<IScene>().Active == SceneLoader.Name.Game, "the level does not start");
        Assert.Equal("no_market", _game.Get<ILevel>().GetID());
        _game.Host.App.RawInput.Report(new(RawKind.KeyPressed, Key: Key.Console));
        player.SeeGone("load level");
        Run("load level", "daily_01");
        player.Wait(() => _game.Get<IScene>().Active == SceneLoader.Name.Daily, "the picture does not start");
        Run("load double", "it_harbour");
        player.Wait(() => _game.Get<IScene>().Active == SceneLoader.Name.Double, "the level does not start");
        Run("Part Game Mode");
        player.Wait(() => _game.Get<IScene>().Active == SceneLoader.Name.GamePart, "the level does not start");
    }

    [Fact]
    public void Every_command_works_in_a_level()
    {
        _game.Play(0);
        Run("UI Toggle", "False");
        Assert.Equal(0, _game.Get<GameUI>().Group.Alpha);
        Run("UI Toggle", "True");
        Assert.Equal(1, _game.Get<GameUI>().Group.Alpha);
        // Modes begin levels, and say so if there is none of that name. One needs no name, and one ends the game.
        foreach (var command in Console.Commands.OrderBy(one => Array.IndexOf(["Part Game Mode", "Clear Cache"], one.About.Name)))
        {
            Run(command.About.Name, [.. command.Parameters.Select(parameter => Any(parameter.ParameterType))]);
            _game.Host.Run(3);
        }
        Assert.DoesNotContain(_log, line => line.StartsWith("Error"));
        foreach (string kind in new[] { "place", "challenge", "daily picture", "level with differences" })
            Assert.Contains($"Warning There is no {kind} '1'.", _log);
        Assert.True(_game.Host.App.IsEnding);
        Assert.Contains(
            _log,
            line => line.StartsWith("Information Level info:\nUID - it_harbour\nID - it_harbour\nType - roamly")
        );
        Assert.Contains("\"levels/it_harbour\"", File.ReadAllText($"{_folder}/1.json"));

        static string Any(Type type) => ConsoleCommand.Choices(type).FirstOrDefault("1");
    }

    [Fact]
    public void Whole_kinds_are_found_and_levels_before_another_count_as_won()
    {
        _game.Play(0);
        var hidden = _game.Get<ILevel>().GetHiddenItems();
        Run("collect all items", "7");
        Assert.Equal(7, hidden.Count);
        Run("Mark Complete Before", "ma_oasis");
        var progress = _game.Get<IProgress>();
        Assert.Equal(
            [(true, true), (true, true), (true, false), (false, false)],
            _game
                .Get<CoreConfig>()
                .Progression.Take(4)
                .Select(level => progress.GetData(level.ID))
                .Select(one => (one.Unlock, one.Complete))
        );
    }

    [Theory]
    [InlineData("../outside")]
    [InlineData("")]
    public void A_file_gets_a_plain_name_or_none(string name)
    {
        Run("Write Locations Info To File", name);
        Assert.Contains(_log, line => line.StartsWith("Error 'Write Locations Info To File'"));
        Assert.Empty(Directory.GetFiles($"{_folder}/..", "outside*"));
    }

    /// <summary>Other tests write as well.</summary>
    void Note(LogLevel level, string line)
    {
        if (Environment.CurrentManagedThreadId == _thread)
            _log.Add($"{level} {line}");
    }

    void Run(string name, params string[] words) =>
        Console.Run(
            Console.Commands.First(command => command.About.Name == name && command.Parameters.Count == words.Length),
            words
        );
}
