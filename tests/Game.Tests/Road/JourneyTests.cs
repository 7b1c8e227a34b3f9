using Code.Airplane;
using Code.Challenges;
using Code.UI.Event.Popup;
using Roamly.Engine;
using EventButton = Code.Airplane.EventButton;
using Path = System.IO.Path;

namespace Code.Tests;

/// <summary>
/// All places one after the other, in whatever form they come, the first one once more in the next round, and then everything else
/// that can be played. Nobody complains on the way, every coin is counted, and no place stays in memory.
/// </summary>
public sealed class JourneyTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("journey").FullName;
    readonly int _thread = Environment.CurrentManagedThreadId;
    readonly List<string> _complaints = [];
    readonly List<WeakReference> _seen = [];
    PlayedGame _game = null!;
    Traveller _player = null!;
    int _coins;

    public JourneyTests() => Log.Written += Hear;

    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();

    public void Dispose()
    {
        Log.Written -= Hear;
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_player_travels_through_all_places_and_begins_anew()
    {
        Start(_folder);
        int places = _game.Get<CoreConfig>().Progression.Count;
        Assert.InRange(places, 10, int.MaxValue);
        for (int iter = 0; iter <= places; iter++)
        {
            Play();
            if (iter == 5)
                ComeBackAfterTheProgramWasKilled();
            Finish("Collect", coins: 25);
            _player.Wait(() => _game.Get<IProgress>().GetData((iter + 1) % places)!.Unlock, $"place {iter + 1} stays locked");
            if (iter == 9)
            {
                // In a wide window from now on.
                _game.Dispose();
                Start(_folder, 3413);
            }
        }
        Assert.Equal(2, _game.Get<IProgress>().GetData("it_harbour").Loop);
        PlayAllElse();
        Assert.Empty(_complaints);
        // Pictures wait for the first drawing to be handed to the graphics card.
        _game.Host.Picture().Dispose();
        _game.Host.Run();
        GC.Collect();
        Assert.InRange(_seen.Count(place => place.IsAlive), 0, 1);
    }

    [Fact]
    public void Who_is_in_the_middle_of_an_older_order_keeps_the_place_and_all_wins()
    {
        string[] old = ["it_harbour", "no_market", "ma_oasis", "jp_garden", "fr_square", "mx_fiesta", "ch_station"];
        string file = Path.Combine(_folder, "old.json");
        File.WriteAllText(file, $$"""{ "progression": { "ID":"old","Levels":["{{string.Join("\",\"", old)}}"] } }""");
        Start(_folder, arguments: $"config={file}");
        var progress = _game.Get<IProgress>();
        foreach (string won in old[..5])
            (progress.GetData(won).Complete, progress.GetData(won).Loop) = (true, 1);
        progress.SetIter(5);
        progress.GetData("mx_fiesta").FindItem.Add("a thing");
        progress.SaveProgress();
        _game.Dispose();
        Start(_folder);
        var order = _game.Get<CoreConfig>().Progression.Select(level => level.ID).ToArray();
        Assert.Equal(5, _game.Get<IProgress>().GetIter());
        Assert.Equal([.. old[..6], "it_harbour_Double"], order[..7]);
        Assert.All(old[..5], won => Assert.True(_game.Get<IProgress>().GetData(won).Complete));
        Assert.Single(_game.Get<IProgress>().GetData("mx_fiesta").FindItem);
    }

    /// <summary>Other tests run beside this one.</summary>
    void Hear(LogLevel level, string line)
    {
        if (level != LogLevel.Information && Environment.CurrentManagedThreadId == _thread)
            _complaints.Add(line);
    }

    void Start(string folder, int width = 1080, params string[] arguments)
    {
        _game = new(folder, width, clock: new(2026, 12, 23, 17, 0, 0), arguments: arguments);
        _player = new(_game);
    }

    void Play()
    {
        _player.Press("Play");
        _player.WaitForLevel();
    }

    void PlayAllElse()
    {
        Open("Daily", "Play", "Start");
        Finish("Collect", coins: 25);
        Open("Challenges", "Lost Luggage");
        _player.Press(_game.Find<ChallengeCard>()!.Button);
        Open("Start");
        Finish("Collect", coins: 25);
        Open("Versus", "Play the computer");
        _player.WaitForLevel();
        _player.Wait(() => _game.Find<SearchWindowFacade>() == null, "the race does not begin");
        Finish("Collect", coins: 15);
        var observer = new DifferencePlayer(_game);
        observer.OpenTab();
        observer.Start(1);
        observer.Solve();
        Leave("Continue", coins: 0);
        Open("Home");
        _player.Press(_game.Find<EventButton>()!.Button);
        _player.Read("Advent calendar");
        _player.Press(_game.Find<EventWindowFacade>()!.Play);
        _player.WaitForLevel();
        Finish("Collect", coins: 25);
    }

    void Open(params string[] buttons)
    {
        foreach (string button in buttons)
            _player.Press(button);
        if (buttons[^1] != "Start")
            return;
        _player.SeeGone("Start");
    }

    /// <summary>In the middle of a pair: what was collected before is there, and the half is not.</summary>
    void ComeBackAfterTheProgramWasKilled()
    {
        Find();
        _game.Tap(Hidden[0]);
        int left = Hidden.Count;
        _game.Host.RunUntil(() => _game.Host.App.Store.IsSaved);
        _game.Kill();
        Start(_folder);
        _player.Read($"2/{left + 2}");
        Play();
        Assert.Equal(left, Hidden.Count);
    }

    /// <summary>Taps the first things, as players do, and finds the others in no time.</summary>
    void Finish(string button, int coins)
    {
        if (_game.Get<ILevel>().GetInstance() is Level level)
            _seen.Add(new(level.Backgrounds[0].Sprite!.Texture));
        for (int i = 0; i < 3; i++)
            Find();
        while (Hidden.Count > 0)
            _game.Get<IPickObserverUser>().PickObject(Next());
        Leave(button, coins);
    }

    void Leave(string button, int coins)
    {
        _player.Press(button);
        _coins += coins;
        Assert.Equal(_coins, _game.Get<IReadOnlyConsumables>().GetHintCount(HintType.Coin));
    }

    void Find()
    {
        int left = Hidden.Count;
        var item = Next();
        for (; Hidden.Count == left; item = Next())
        {
            _game.Tap(item);
            Assert.True(Hidden.Count < left || Next() != item, $"{item.Type} cannot be found");
        }
    }

    /// <summary>Anything, or the twin of what is chosen already.</summary>
    IPickableItem Next() =>
        _game.Find<SceneContext>()!.Container.TryResolve<IDoubleItemCollectReader>()?.FindTwin(_game.Get<ILevel>()) ?? Hidden[0];
}
