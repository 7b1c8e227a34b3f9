using Code.Airplane;
using Code.Tutorial;
using Code.UI.Event.Popup;
using Roamly.Engine;
using Art = Roamly.Illustration.Interface;
using EventButton = Code.Airplane.EventButton;

namespace Code.Tests;

/// <summary>
/// Three days of somebody who likes to come back. Every visit at home brings exactly the window that is due, and all coins are
/// counted from the first to the last.
/// </summary>
public sealed class ThreeDaysTests : IDisposable
{
    const int Win = 25;

    readonly string _folder = Directory.CreateTempSubdirectory("three-days").FullName;
    DateTime _now = new(2026, 12, 23, 17, 0, 0);
    PlayedGame _game = null!;
    Traveller _player = null!;
    int _coins;

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();

    int Stock(HintType type) => _game.Get<IReadOnlyConsumables>().GetHintCount(type);

    [Fact]
    public void A_traveller_comes_back_day_after_day()
    {
        FirstDay();
        Sleep();
        SecondDay();
        Sleep();
        ThirdDay();
    }

    void FirstDay()
    {
        Start();
        Meet("");
        Assert.Null(_game.Find<EventButton>());
        WinPlace("Harbour Town");
        Meet("gifts");
        Claim(coins: 15);
        WinPlace("Night Market");
        Meet("wheel");
        Spin();
        ChooseFaceAndName();
        Buy(HintType.Magnifier, price: 20);
        BeRefused(price: 220);
        LookIntoTheNextPlace();
        Meet("");
    }

    void SecondDay()
    {
        Start();
        Meet("gifts");
        int before = Stock(HintType.Magnifier);
        Claim(coins: 0);
        Assert.Equal(before + 1, Stock(HintType.Magnifier));
        Assert.Equal(("Mira", "05"), (_game.Get<IProfileNameView>().GetName(), _game.Get<IPrefs>().GetProfilePicture()));

        OpenDoor();
        for (int i = 0; i < 4; i++)
            _game.Tap(Hidden[0]);
        BeKilled();
        Meet("wheel");
        _player.Press(_game.Find<SpinFacade>()!.Close);
        OpenDoor();
        Assert.Equal(26, Hidden.Count);
        FindAll();
        Meet("");
        WinPlace("Desert Oasis");
        Meet("duels explained");
    }

    void ThirdDay()
    {
        Start();
        Meet("gifts");
        BeKilledWhileClaiming(coins: 25);
        Meet("wheel");
        Spin();
        WinPlace("Blossom Garden");
        Meet("passport explained");
        Buy(HintType.Magnet, price: 40);
        Assert.Equal((4, _coins), (_game.Get<IProgress>().GetIter(), Stock(HintType.Coin)));
    }

    void Start()
    {
        _game = new(_folder, clock: _now);
        _player = new(_game);
    }

    void Sleep()
    {
        _game.Host.RunUntil(() => _game.Host.App.Store.IsSaved);
        _game.Dispose();
        _now = _now.AddDays(1);
    }

    void BeKilled()
    {
        _game.Host.RunUntil(() => _game.Host.App.Store.IsSaved);
        _game.Kill();
        Start();
    }

    /// <summary>Comes to rest at home, and sees what has opened by itself.</summary>
    void Meet(string due)
    {
        _player.Wait(() => _game.Find<PlayHomePhotoFacade>() != null, "nobody comes home");
        _player.Wait(() => !_game.Get<MetaConfig>().IsCompleteAnimation(), "the show after the win does not end");
        _game.Host.Run(150);
        (string Name, bool IsOpen)[] windows =
        [
            ("gifts", _game.Find<DailyRewardFacade>() != null),
            ("wheel", _game.Find<SpinFacade>() != null),
            ("duels explained", _game.Find<PvPIntroWindow>() != null),
            ("duel", _game.Find<GameRequestFacade>() != null),
            ("passport explained", _game.Find<PointerFacade>() != null),
        ];
        Assert.Equal(due, string.Join(", ", windows.Where(window => window.IsOpen).Select(window => window.Name)));
        Assert.True(due != "" || _game.Find<PopUp>() == null, "a window has opened that nobody expects");
        Count();
    }

    void Count() => Assert.Equal(_coins, Stock(HintType.Coin));

    void WinPlace(string name)
    {
        _player.Read(name);
        _player.Press("Play");
        FindAll();
    }

    /// <summary>Taps the first things, as players do, and finds the others in no time.</summary>
    void FindAll()
    {
        _player.WaitForLevel();
        for (int i = 0; i < 3; i++)
            _game.Tap(Hidden[0]);
        while (Hidden.Count > 0)
            _game.Get<IPickObserverUser>().PickObject(Hidden[0]);
        _coins += Win;
        Count();
        _player.Press("Collect");
    }

    void Claim(int coins)
    {
        _player.Press("Claim");
        _coins += coins;
        Count();
        _player.Press(_game.Find<DailyRewardFacade>()!.PopUp.Window.Close!);
    }

    /// <summary>The gift is either paid and ticked off, or still to be had.</summary>
    void BeKilledWhileClaiming(int coins)
    {
        _game.Host.RunUntil(() => _game.Host.App.Store.IsSaved);
        _player.Press("Claim");
        _game.Kill();
        Start();
        bool isTicked = new DailyRewardSave(_game.Get<Prefs>()).IsCollectElements(2);
        _coins += isTicked ? coins : 0;
    }

    /// <summary>Takes the prize twice, for a clip.</summary>
    void Spin()
    {
        _player.Press("Spin");
        _player.Wait(() => _game.Find<SpinRewardGiverFacade>() != null, "the wheel does not stop");
        var prize = _game.Find<SpinRewardGiverFacade>()!;
        int count = int.Parse(prize.Count.Text);
        if (prize.Item.Art is Drawn { Drawing: Art.Supply { Thing: var thing } } && thing == Art.Icons.Coin)
            _coins += 2 * count;
        _player.Press("Double it");
        _player.Read("Puppet show");
        _player.SeeGone("Puppet show");
        _player.Wait(() => _game.Find<SpinRewardGiverFacade>() == null, "the prize is not taken");
        Count();
    }

    void ChooseFaceAndName()
    {
        _player.Press(_game.Find<ProfileMenuButton>()!.Button);
        _player.Wait(() => _game.Find<ProfileElement>() != null, "there are no faces");
        _player.Press(_game.Host.App.World.Scenes.FindAll<ProfileElement>().Single(face => face.ID == "05").Button);
        var name = _game.Find<ProfileWindowFacade>()!.ChangeName;
        name.Edit();
        name.Text = "Mira";
        name.End();
        _player.Press("Done");
    }

    OfferFacade Offer(int price)
    {
        _player.Press("Shop");
        var offers = _game.Host.App.World.Scenes.FindAll<OfferFacade>();
        return offers.First(offer => offer.Coins.Object.Get<ButtonLook>()!.Label!.Text == $"{price}");
    }

    void Buy(HintType hint, int price)
    {
        int before = Stock(hint);
        _player.Press(Offer(price).Coins);
        _coins -= price;
        _player.Wait(() => Stock(hint) == before + 1, $"nobody gets a {hint}");
        Count();
        _player.Wait(() => _game.Find<OfferInfoPopup>() == null, "what was bought stays before the shop");
    }

    /// <summary>No wheel pays enough for the last offer of the shop, down to which one has to scroll.</summary>
    void BeRefused(int price)
    {
        var offer = Offer(price);
        _game.Host.Scroll(new(540, 960), -10);
        _game.Host.Run(60);
        _player.Press(offer.Coins);
        _game.Host.Run(30);
        Count();
        Assert.Null(_game.Find<OfferInfoPopup>());
        _player.Press("Home");
    }

    void OpenDoor()
    {
        _player.Press(_game.Find<EventButton>()!.Button);
        _player.Read("Advent calendar");
        _player.Press(_game.Find<EventWindowFacade>()!.Play);
        _player.WaitForLevel();
    }

    void LookIntoTheNextPlace()
    {
        _player.Press("Play");
        _player.WaitForLevel();
        _player.Press(_game.Get<GameUI>().Close);
    }
}
