using Roamly.Engine;
using Art = Roamly.Illustration.Interface;

namespace Code.Tests;

/// <summary>The way of a new player, from the first start to the fourth place of the journey.</summary>
public sealed class RoadTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("traveller").FullName;
    PlayedGame _game;
    Traveller _player;

    public RoadTests() => Start();

    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();
    GameUI Hud => _game.Get<GameUI>();

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    [Fact]
    public void A_new_player_travels_to_the_fourth_place()
    {
        LookAround();
        PlayFirstPlace();
        ComeBackAfterTheProgramWasKilled();
        Finish("Night Market", coins: 25);
        Travel("Night Market", "Desert Oasis", coins: 50);
        Travel("Desert Oasis", "Blossom Garden", coins: 75);
    }

    [System.Diagnostics.CodeAnalysis.MemberNotNull(nameof(_game), nameof(_player))]
    void Start()
    {
        _game = new(_folder);
        _player = new(_game);
    }

    /// <summary>The next place is locked and says why; a setting is still there after the next start.</summary>
    void LookAround()
    {
        _player.Read("Harbour Town");
        _player.Press(new Art.RoundButton { Colour = Art.Palette.Sun, Sign = Art.Signs.Right });
        _player.Read("Finish Harbour Town first");
        _player.Press("Locked");
        _player.Press("OK");

        _player.Press(Art.RoundButton.Settings);
        _player.Read("Touch sounds");
        _player.Press(_game.Find<Code.UI.Windows.SettingUI>()!.Music);
        _player.Press(Art.RoundButton.Close);
        _player.SeeGone("Touch sounds");
        _game.Dispose();
        Start();
        Assert.False(_game.Get<IMusicEditor>().GetState());
    }

    /// <summary>A miss costs a life; each hint finds something, also those that must be earned first.</summary>
    void PlayFirstPlace()
    {
        _player.Press("Play");
        _player.WaitForLevel();
        float zoom = _game.Get<ICameraReader>().GetZoom();
        _game.Host.Scroll(new(540, 960), 4);
        _game.Host.Run(30);
        Assert.True(_game.Get<ICameraReader>().GetZoom() < zoom);
        _game.Tap(new System.Numerics.Vector3(-17, -8, 0));
        Assert.Equal("9", _game.Get<LifeFacade>().Count.Text);

        UseMagnifier();
        int before = Hidden.Count;
        Earn(Hud.MagnetHint!);
        _player.Press(Hud.MagnetHint!);
        _player.Wait(() => Hidden.Count == before - 4, "the magnet does not pull four things");
        Earn(Hud.CompassHint!);
        _player.Press(Hud.CompassHint!);
        _game.Host.Run(60);
        _game.Tap(Hidden[0]);
        Assert.Equal(before - 5, Hidden.Count);
    }

    void UseMagnifier()
    {
        int before = Hidden.Count;
        _player.Press(Hud.Hint!);
        _player.Wait(() => _game.Find<HintFacade>() != null, "the magnifier does not show anything");
        _game.Host.Run(90);
        _game.Host.Tap(new(540, 960));
        _player.Wait(() => Hidden.Count == before - 1, "what the magnifier shows cannot be tapped");
        _game.Host.Run(120);
    }

    /// <summary>An empty stock leads to the small shop, where a puppet show pays.</summary>
    void Earn(Button hint)
    {
        _player.Press(hint);
        _player.Press("Free");
        _player.Read("Puppet show");
        _player.SeeGone("Puppet show");
        _game.Host.Run(200);
    }

    /// <summary>What was found is on the disk a moment later, and nothing else is needed to go on.</summary>
    void ComeBackAfterTheProgramWasKilled()
    {
        int left = Hidden.Count;
        _game.Host.RunUntil(() => _game.Host.App.Store.IsSaved);
        _game.Kill();
        Start();
        _player.Read($"{30 - left}/30");
        _player.Press("Play");
        _player.WaitForLevel();
        Assert.Equal(left, Hidden.Count);
        _player.Press(Hud.Close);
        _player.Press("Play");
        _player.WaitForLevel();
        Assert.Equal(left, Hidden.Count);
    }

    void Travel(string place, string next, int coins)
    {
        _player.Read(place);
        _player.Press("Play");
        _player.WaitForLevel();
        Finish(next, coins);
    }

    /// <summary>Finds all that is left, takes the coins, and sees the next place open.</summary>
    void Finish(string next, int coins)
    {
        while (Hidden.Count > 0)
        {
            var item = Hidden[0];
            _game.Tap(item);
            _player.Wait(() => !Hidden.Contains(item), $"{item.Type} cannot be found");
        }
        _player.Press("Collect");
        _player.Read(next);
        _player.Read($"{coins}");
        _player.Wait(() => _game.Get<IProgress>().GetData(_game.Get<IProgress>().GetIter())!.Unlock, $"{next} stays locked");
    }
}
