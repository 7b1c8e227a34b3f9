namespace Code.Tests;

/// <summary>A daily picture that is begun in the last minute of its day.</summary>
public sealed class MidnightTests : IDisposable
{
    static readonly DateTime Evening = new(2026, 6, 1, 23, 59, 30),
        Morning = new(2026, 6, 2, 0, 0, 30);

    readonly string _folder = Directory.CreateTempSubdirectory("midnight").FullName;
    PlayedGame _game;
    Traveller _player;

    public MidnightTests()
    {
        _game = new(_folder, clock: Evening);
        _player = new(_game);
    }

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void It_belongs_to_its_day_even_if_the_program_is_killed_before_the_win_has_been_seen()
    {
        _game.Get<ISceneLoader>().Load(_game.Get<DailyConfig>().At(DailyConfig.Today)!);
        _player.Press("Start");
        _player.SeeGone("Start");
        _game.Host.App.Clock.Today = static () => Morning;
        var hidden = _game.Get<ILevel>().GetHiddenItems();
        while (hidden.Count > 0)
        {
            var item = hidden[0];
            _game.Tap(item);
            _player.Wait(() => !hidden.Contains(item), "nothing is found");
        }
        _player.Read("Collect");
        _game.Host.RunUntil(() => _game.Host.App.Store.IsSaved);
        byte[] saved = File.ReadAllBytes($"{_folder}/saved.json");
        _game.Dispose();
        File.WriteAllBytes($"{_folder}/saved.json", saved);

        _game = new(_folder, clock: Morning);
        var progress = _game.Get<IDailyProgress>();
        Assert.Equal((true, false), (progress.GetLevel(new(2026, 6, 1)).Complete, progress.GetLevel(new(2026, 6, 2)).Complete));
        // The new day waits in the calendar.
        Assert.True(_game.Host.App.World.Scenes.FindAll<CalendarFacade>().Single().Play.IsInteractable);
    }
}
