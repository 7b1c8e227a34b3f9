using Code.Airplane;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>A player who wins the third place and from then on races against others, with what is shipped.</summary>
public sealed class VersusRoadTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("racer").FullName;
    PlayedGame _game = null!;
    Traveller _player = null!;

    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();

    PvPProgressData Saved => _game.Get<Prefs>().GetPvPProgress();

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void Whoever_has_won_three_places_can_race_against_others()
    {
        WinThirdPlace();
        Open("Versus");
        _player.Press("Find a rival");
        _player.Read("Searching…");
        _player.Press("Cancel");
        Assert.Equal(0, Saved.Loop);

        WinMatch("Find a rival");
        _player.Press("Collect");
        _player.Read("40");
        Open("Versus");
        LoseMatch();
        Open("Differences");
        _game.Host.App.Computer.Internet = static () => Internet.None;
        Open("Versus");
        WinMatch("Play the computer");
        _player.Press("Collect");
        _game.Host.App.Computer.Internet = static () => Internet.LocalNetwork;
        ComeBackAfterTheProgramWasKilled();
        AcceptDuel();
    }

    void Start()
    {
        _game = new(_folder);
        _game.Host.App.Computer.Internet = static () => Internet.LocalNetwork;
        _player = new(_game);
    }

    void Open(string tab)
    {
        _player.Press(tab);
        _game.Host.Run(30);
    }

    /// <summary>The first two are won already. The tab waits behind its padlock, and then is introduced once.</summary>
    void WinThirdPlace()
    {
        Start();
        var progress = _game.Get<IProgress>();
        progress.GetData(0)!.Complete = progress.GetData(1)!.Complete = progress.GetData(2)!.Unlock = true;
        progress.SetIter(2);
        progress.SaveProgress();
        // The gifts of this day are taken.
        new OfferRequestData().UpdatePrefData(Window.DailyReward, new());
        new OfferRequestData().UpdatePrefData(Window.Spin, new());
        _game.Dispose();
        Start();
        _player.Press("Versus");
        _player.Read("Opens after place 3");
        _player.Press("Play");
        _player.WaitForLevel();
        while (Hidden.Count > 0)
            _game.Get<IPickObserverUser>().PickObject(Hidden[0]);
        _player.Press("Collect");
        _player.Read("Race a rival!");
        _player.Press(_game.Find<PvPIntroWindow>()!.PopUp.Window.Close!);
        _player.SeeGone("Race a rival!");
    }

    void WinMatch(string way)
    {
        int wins = Saved.Win;
        _player.Press(way);
        WaitForRace();
        while (Hidden.Count > 0)
        {
            var item = Hidden[0];
            _game.Tap(item);
            _player.Wait(() => !Hidden.Contains(item), $"{item.Type} cannot be found");
        }
        Assert.Equal(wins + 1, Saved.Win);
    }

    void LoseMatch()
    {
        _player.Press("Find a rival");
        WaitForRace();
        for (int i = 0; i < 15 && Saved.Lose == 0; i++)
            _game.Host.Run(3600);
        Assert.Equal(1, Saved.Lose);
        _player.Press("Go home");
    }

    /// <summary>A match that nobody has finished is neither won nor lost.</summary>
    void ComeBackAfterTheProgramWasKilled()
    {
        Open("Versus");
        _player.Press("Find a rival");
        WaitForRace();
        _game.Tap(Hidden[0]);
        // No frame passes meanwhile, or the rival might win.
        _game.Host.App.Store.Save();
        _game.Kill();
        Start();
        Assert.Equal((4, 2, 1), (Saved.Loop, Saved.Win, Saved.Lose));
    }

    /// <summary>Whoever asks at home is the one who comes. Had the introduction come again, nobody would ask.</summary>
    void AcceptDuel()
    {
        _player.Read("A duel!");
        string words = _game.Find<OpponentMessageRequest>()!.Description.Text;
        _player.Press("Accept");
        WaitForRace();
        Assert.Contains(_game.Get<PvPCoreConfig>().GetOpponentData().NickName, words);
        Assert.Equal(20, Hidden.Count);
    }

    void WaitForRace()
    {
        _player.Wait(
            () => _game.Get<IScene>().Active == SceneLoader.Name.PvP && _game.Find<SearchWindowFacade>() == null,
            "the race does not begin"
        );
        Assert.Equal(20, Hidden.Count);
    }
}
