using Code.Core;
using Code.Data;
using Code.Logic;
using Code.UI;
using Code.UI.Element;
using Roamly.Engine;
using Path = System.IO.Path;

namespace Code.Tests;

/// <summary>All places one after the other, in whatever form they come, and the first one once more in the next round.</summary>
public sealed class JourneyTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("journey").FullName;
    PlayedGame _game = null!;
    Traveller _player = null!;

    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();

    public void Dispose()
    {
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
            Finish();
            _player.Press("Collect");
            _player.Wait(() => _game.Get<IProgress>().GetData((iter + 1) % places)!.Unlock, $"place {iter + 1} stays locked");
            if (iter == 9)
            {
                // In a wide window from now on.
                _game.Dispose();
                Start(_folder, 3413);
            }
        }
        Assert.Equal(2, _game.Get<IProgress>().GetData("it_harbour").Loop);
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

    void Start(string folder, int width = 1080, params string[] arguments)
    {
        _game = new(folder, width, arguments: arguments);
        _player = new(_game);
    }

    void Play()
    {
        _player.Press("Play");
        _player.Wait(() => _game.Find<GameUI>() != null && _game.Get<ICameraReader>().IsInitialize(), "the level does not start");
    }

    /// <summary>In the middle of a pair: what was collected before is there, and the half is not.</summary>
    void ComeBackAfterTheProgramWasKilled()
    {
        Find();
        _game.Tap(Hidden[0]);
        int left = Hidden.Count;
        for (int i = 0; i < 20; i++, Thread.Sleep(50))
            _game.Host.Run();
        string rescued = Directory.CreateDirectory(Path.Combine(_folder, "rescued")).FullName;
        foreach (string file in Directory.GetFiles(_folder, "saved*"))
            File.Copy(file, Path.Combine(rescued, Path.GetFileName(file)));
        _game.Dispose();
        foreach (string file in Directory.GetFiles(rescued))
            File.Copy(file, Path.Combine(_folder, Path.GetFileName(file)), overwrite: true);
        Start(_folder);
        _player.Read($"2/{left + 2}");
        Play();
        Assert.Equal(left, Hidden.Count);
    }

    /// <summary>Taps the first things, as players do, and finds the others in no time.</summary>
    void Finish()
    {
        for (int i = 0; i < 3; i++)
            Find();
        while (Hidden.Count > 0)
            _game.Get<IPickObserverUser>().PickObject(Next());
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
