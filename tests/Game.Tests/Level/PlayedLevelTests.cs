using System.Numerics;
using System.Runtime.CompilerServices;
using Code.Airplane;
using Roamly.Engine;

namespace Code.Tests;

public sealed class PlayedLevelTests : IDisposable
{
    readonly string _folder = Directory.CreateTempSubdirectory("player").FullName;
    PlayedGame _game;

    public PlayedLevelTests() => _game = new(_folder);

    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();
    string Lives => _game.Get<LifeFacade>().Count.Text;

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    /// <summary>Taps on the water, where nothing is, and waits so long that the next tap is no double click.</summary>
    void Miss()
    {
        _game.Tap(new Vector3(-17, -8, 0));
        _game.Host.Run(24);
    }

    void FindAll()
    {
        while (Hidden.Count > 0)
        {
            int left = Hidden.Count;
            _game.Tap(Hidden[0]);
            Assert.Equal(left - 1, Hidden.Count);
        }
    }

    [Fact]
    public void The_last_find_wins_the_level_and_opens_the_next_one()
    {
        _game.Play(0);
        Assert.Equal(30, Hidden.Count);
        FindAll();
        Assert.True(_game.Get<IWinObserver>().IsCompleted);
        // Whoever ends the game now has the coins already, since one save holds them and the win.
        Assert.Equal(25, _game.Get<IConsumables>().GetHintCount(HintType.Coin));
        // The last find is still on its way.
        Assert.Empty(_game.Windows);
        _game.Host.RunUntil(() => _game.Windows.Count > 0);
        Assert.Equal([Window.WinWithCoin], _game.Windows);
        Assert.Equal(1, _game.Get<IProgress>().GetIter());
        Assert.True(_game.Get<IProgress>().GetData(1)!.Unlock);
    }

    [Theory]
    [InlineData("v1", "New", "magnifier", "")]
    [InlineData("v1", "Old", "all", "Life")]
    [InlineData("", "", "", "")]
    public void Levels_can_be_won_whatever_the_configuration_says(string input, string places, string hints, string mode)
    {
        var config = PelloqManager.Instance.Config.Record;
        (config.input_version, config.level_item_place, config.hint_types_available, config.roamly_mode) = (
            input,
            places,
            hints,
            mode
        );
        config.camera_zoom = """{"Game":{"ZoomMin":2,"ZoomMax":9,"DefaultZoom":5}}""";
        _game.Play(0);
        Assert.Equal(5, _game.Get<ICameraReader>().GetZoom());
        FindAll();
        _game.Host.RunUntil(() => _game.Windows.Contains(Window.WinWithCoin));
    }

    /// <summary>Such as that of a full disk: it belongs to no scene, but covers the level all the same.</summary>
    [Fact]
    public void Clocks_stand_still_behind_a_question_of_the_whole_game()
    {
        var config = PelloqManager.Instance.Config.Record;
        (config.roamly_mode, config.roamly_ingame_ads_mode) = ("Time", "stamina");
        PelloqManager.Instance.Config.Record = config;
        _game.Play(0);
        (double, float) Clocks() => (_game.Get<Code.Core.Timer.ITimer>().GetTotalSeconds(), _game.Get<IAdsTimer>().GetCurrent());
        var before = Clocks();
        _game.Host.RunUntil(() => Clocks() is var (level, quiet) && level < before.Item1 && quiet < before.Item2);
        _game
            .Get<IGlobalWindowFactory>()
            .CreateWindow(
                new AddressablesWindowReference(new("windows/disk_full")),
                _game.Get<Container>(),
                includeSafeArea: false
            );
        before = Clocks();
        _game.Host.Run(60);
        Assert.Equal(before, Clocks());
    }

    [Fact]
    public void An_animal_that_is_tapped_runs_away_and_costs_no_life()
    {
        _game.Play(0);
        Assert.NotNull(_game.Find<Positioner>());
        var animal = _game.Find<BugMover>()!;
        var start = animal.Transform.Position;
        _game.Tap(start);
        _game.Host.RunUntil(() => Vector3.Distance(animal.Transform.Position, start) > 1);
        // What never rests only hops.
        var gull = _game.Find<AnimationOnClick>()!;
        _game.Tap(gull.Transform.Position);
        Assert.True(gull.Animation.IsPlaying);
        Assert.Equal(("10", 30), (Lives, Hidden.Count));
        _game.Tap(Hidden.MinBy(item => Vector3.Distance(item.Transform.Position, start))!);
        Assert.Equal(29, Hidden.Count);
    }

    /// <summary>A cover stays a moment longer than its item, and nobody may notice.</summary>
    [Fact]
    public void Covers_alone_change_nothing_in_the_picture()
    {
        _game.Play(0);
        _game.Host.RunUntil(() =>
            _game.Find<LoaderCurtainAnimator>() is not { State: not LoaderCurtainAnimator.AnimatorState.Wait }
        );
        var covers = _game
            .Host.App.World.Scenes.FindAll<SpriteRenderer>(includeInactive: false)
            .Where(part => part.Object.Name == "cover");
        var item = Hidden.First(item => covers.Any(cover => cover.SortingOrder == item.Icon.SortingOrder + 1));
        _game.Get<ICameraMover>().Move(item.Transform.Position - _game.Get<EnvironmentData>().GameplayCamera.Transform.Position);
        foreach (var wanderer in _game.Host.App.World.Scenes.FindAll<Positioner>())
            wanderer.Object.Destroy();
        byte[] Picture()
        {
            _game.Host.Run(60);
            using var picture = _game.Host.Picture();
            return picture.Bytes;
        }
        byte[] whole = Picture();
        item.Icon.Sprite = null;
        ((PickableItem)item).Cast(null, Colour.White);
        byte[] covered = Picture();
        item.Deactivate();
        byte[] bare = Picture();
        int Difference(byte[] one, byte[] other) => one.Zip(other, (a, b) => Math.Abs(a - b)).Max();
        Assert.InRange(Difference(whole, bare), 100, 255);
        // Seen from afar, both are softened a little differently.
        Assert.InRange(Difference(covered, bare), 0, 50);
    }

    [Fact]
    public void Finds_are_saved_while_the_level_goes_on()
    {
        string saved = $"{_folder}/saved.json",
            killed = Directory.CreateDirectory($"{_folder}/killed").FullName;
        _game.Play(0);
        string last = Hidden[2].UniqueId.Id;
        for (int i = 0; i < 3; i++)
            _game.Tap(Hidden[0]);
        string[] left = [.. Hidden.Select(item => item.UniqueId.Id)];
        _game.Host.RunUntil(() => File.Exists(saved) && File.ReadAllText(saved).Contains(last));
        File.Copy(saved, $"{killed}/saved.json");
        _game.Dispose();

        _game = new(killed);
        _game.Play(0);
        Assert.Equal(left, Hidden.Select(item => item.UniqueId.Id));
        Assert.Equal("3/30", _game.Get<GameUI>().Object.GetBelow<ProgressBarFacade>()!.Bar.Label!.Text);
    }

    [Fact]
    public void Without_lives_beginners_get_endless_ones_and_others_a_choice()
    {
        _game.Play(0);
        Assert.Equal("10", Lives);
        for (int i = 0; i < 10; i++)
            Miss();
        Assert.Equal([Window.NoLifeOnFirstLevelCore], _game.Windows);
        _game.Tap(_game.Find<DialogFacade>()!.Close!);
        _game.Host.RunUntil(() => Lives == "∞" && _game.Find<DialogFacade>() == null);

        _game.Get<IProgress>().SetIter(1);
        _game.Play(1);
        _game.Tap(Hidden[0]);
        for (int i = 0; i < 10; i++)
            Miss();
        Assert.Equal([Window.NoLifeCore], _game.Windows);
        // Who still taps on the picture gives nothing up.
        var exit = _game.Get<EnvironmentData>().UICamera.WorldToScreen(_game.Find<CoreNoLifeView>()!.Exit.Transform.Position);
        for (int i = 0; i < 8; i++, _game.Host.Run(14))
            _game.Host.Tap(new(exit.X, exit.Y));
        _game.Host.Run(30);
        _game.Tap(_game.Find<CoreNoLifeView>()!.MoreLife);
        _game.Host.RunUntil(() => Lives == "5" && _game.Find<CoreNoLifeView>() == null);
        for (int i = 0; i < 4; i++)
            Miss();
        // Nor does who taps on and on at one spot.
        for (int i = 0; i < 3; i++)
        {
            _game.Host.Tap(new(exit.X, exit.Y));
            _game.Host.Run(50);
        }
        Assert.Equal("0", Lives);
        _game.Host.Run(60);
        _game.Tap(_game.Find<CoreNoLifeView>()!.Exit);
        _game.Host.RunUntil(() => _game.Find<GameUI>() == null);
        _game.Host.Run(120);
        _game.Play(1);
        Assert.Equal(("10", 45), (Lives, Hidden.Count));
    }

    [Fact]
    public void Hints_can_hold_back_what_a_miss_costs_until_the_level_is_won()
    {
        _game.Play(0);
        var lives = _game.Get<ILifeEditor>();
        lives.Stop();
        Miss();
        Assert.Equal("10", Lives);
        lives.Start();
        lives.Start();
        Miss();
        Assert.Equal("9", Lives);
        FindAll();
        lives.Start();
        Miss();
        Assert.Equal("9", Lives);
    }

    [Fact]
    public void A_tap_on_the_ring_or_bubble_of_a_find_costs_no_life_and_goes_through_it()
    {
        _game.Play(0);
        // Nothing else must lie where the bubble comes.
        _game.Tap(Hidden.MaxBy(item => Hidden.Where(other => other != item).Min(other => Distance(item, other)))!);
        _game.Host.Run(30);
        var bubble = _game.Find<InfoPanelFacade>()!.Bubble.Transform.Position;
        int left = Hidden.Count;
        _game.Tap(bubble);
        _game.Host.Run(60);
        Assert.Equal(("10", left), (Lives, Hidden.Count));
        Assert.Null(_game.Find<InfoPanelFacade>());

        _game.Tap(Hidden[0]);
        _game.Host.Run(30);
        var ring = _game.Find<InfoPanelFacade>()!.Transform.Position;
        for (int i = 0; i < 3; i++, _game.Host.Run(30))
            _game.Tap(ring);
        Assert.Equal(("10", --left), (Lives, Hidden.Count));

        _game.Tap(Hidden[0]);
        _game.Host.Run(30);
        var panel = _game.Find<InfoPanelFacade>()!;
        panel.Transform.Position += ((PickableItem)Hidden[0]).Collider.Transform.Position - panel.Bubble.Transform.Position;
        _game.Tap(Hidden[0]);
        Assert.Equal(left - 2, Hidden.Count);
    }

    static float Distance(IPickableItem one, IPickableItem other) =>
        Vector3.Distance(one.Transform.Position, other.Transform.Position);

    [Fact]
    public void One_press_leads_through_the_show_after_a_win()
    {
        _game.Play(0);
        FindAll();
        _game.Host.RunUntil(() => _game.Find<WinUIFacade>() != null);
        _game.Host.Run(150);
        _game.Find<WinUIFacade>()!.Complete.Click();
        _game.Host.Run(5);
        _game.Host.Tap(new(100, 100));
        int frames = 0;
        for (; _game.Find<PlayHomePhotoFacade>() is not { Button.IsLive: true } || Time.Scale != 1; frames++)
        {
            Thread.Sleep(1);
            _game.Host.Run();
            Assert.InRange(frames, 0, 600);
        }
        Assert.InRange(frames, 0, 150);
    }

    [Fact]
    public void A_magnet_and_what_it_finds_are_saved_together()
    {
        _game.Play(0);
        _game.Get<IConsumables>().AddHints(HintType.Magnet, 1, HintPrice.Ad);
        _game.Get<IHintTrigger>().UseMagnet();
        _game.Host.RunUntil(() => Hidden.Count == 28);
        Assert.Equal((1, 0), Saved());
        _game.Host.RunUntil(() => Hidden.Count == 26 && _game.Get<IHintObserver>().IsAllHintDisable());
        _game.Host.Run(2);
        Assert.Equal((0, 4), Saved());

        // What it wins is safe while it still shows what it has found.
        while (Hidden.Count > 2)
            _game.Tap(Hidden[0]);
        _game.Get<IConsumables>().AddHints(HintType.Magnet, 1, HintPrice.Ad);
        _game.Get<IHintTrigger>().UseMagnet();
        _game.Host.RunUntil(() => _game.Get<IProgress>().GetIter() == 1);
        _game.Host.Run(2);
        Assert.Equal((0, 0), Saved());
        Assert.False(_game.Get<IHintObserver>().IsAllHintDisable());

        (int Magnets, int Finds) Saved()
        {
            _game.Host.App.Store.Save();
            var disk = new Store(System.IO.Path.Combine(_folder, "saved.json"));
            var stock = Json.Read<Consumables.Data>(disk.GetText("consumables"))!;
            var places = Json.Read<List<ProgressData>>(disk.GetText("progress"))!;
            return (stock.Hints[HintType.Magnet].Count, places.Sum(place => place.FindItem.Count));
        }
    }

    [Fact]
    public void A_level_in_which_everything_was_found_is_won_at_once()
    {
        _game.Play(0);
        _game.Get<IProgress>().GetData("it_harbour").FindItem = [.. Hidden.Select(item => item.UniqueId.Id)];
        _game.Play(0);
        Assert.Empty(Hidden);
        _game.Host.RunUntil(() => _game.Windows.Contains(Window.WinWithCoin));
    }

    [Fact]
    public void Who_leaves_during_the_celebration_sees_no_window_and_hears_everything_as_before()
    {
        _game.Play(0);
        FindAll();
        var sound = _game.Get<ISoundEditor>();
        _game.Host.RunUntil(() => sound.GetVolume() < 1);
        _game.Play(1);
        _game.Host.Run(120);
        Assert.Equal(1, sound.GetVolume());
        Assert.Empty(_game.Windows);
    }

    /// <summary>What it has drawn from near takes as much memory as the next level.</summary>
    [Fact]
    public void Nothing_of_a_level_is_kept_when_home_opens()
    {
        _game.Play(0);
        var (picture, isDrawn) = Watch();
        for (int i = 0; i < 40; i++)
            _game.Host.Scroll(new(540, 960), 1);
        _game.Host.RunUntil(() =>
        {
            _game.Host.Picture().Dispose();
            return isDrawn.Value;
        });
        _game.Host.Picture().Dispose();
        var load = _game.Get<ISceneLoader>().LoadMenu();
        _game.Host.RunUntil(() => load.IsCompleted);
        _game.Host.Run(3);
        Assert.False(picture.IsAlive);

        // Tells when a part of the picture is drawn once more.
        (WeakReference, StrongBox<bool>) Watch()
        {
            var picture = (PictureTexture)((Level)_game.Get<ILevel>().GetInstance()).Backgrounds[0].Sprite!.Texture;
            return (new(picture), Listen(picture));
        }

        static StrongBox<bool> Listen(PictureTexture picture)
        {
            var (isDrawn, draw) = (new StrongBox<bool>(), picture.CloseUp!);
            picture.CloseUp = part =>
            {
                isDrawn.Value = true;
                return draw(part);
            };
            return isDrawn;
        }
    }
}
