using System.Numerics;
using Code.Tests;
using Roamly.Engine;
using Art = Roamly.Illustration.Interface;

namespace Code.Airplane.Tests;

public sealed class CarouselTests
{
    [Fact]
    public void The_journey_goes_on_for_ever_and_only_photos_in_view_exist()
    {
        using var stage = new HomeStage().Open();
        int places = stage.Config.Progression.Count;
        for (int page = 1; page <= 2 * places; page++)
        {
            stage.Turn(1);
            Assert.Equal((page, stage.NameOf(page)), (stage.Front.Iter, stage.Front.LevelLabel.Text));
        }
        Assert.Equal(2 * places, stage.Prefs.GetMetaIter());
        Assert.InRange(stage.Host.App.World.Scenes.FindAll<LevelHomePhotoFacade>().Count(), 3, 6);

        // Far from where the player has come to, one button leads back there.
        stage.Tap(stage.Find<BackButton>().Single());
        stage.Host.Run(90);
        Assert.Equal((0, 0), (stage.Front.Iter, stage.Prefs.GetMetaIter()));
        Assert.Empty(stage.Find<BackButton>());
    }

    [Theory]
    [InlineData(1080, 1920, 1)]
    [InlineData(1920, 1080, 0)]
    public void A_place_is_started_once_by_its_button_or_its_photo(int width, int height, int place)
    {
        using var stage = new HomeStage(width, height);
        stage.Progress.SetIter(1);
        // The player looked ahead before; the visit begins where there is something to play.
        stage.Prefs.SetMetaIter(5);
        stage.Open();
        stage.Turn(place - 1);
        stage.Tap(stage.Find<PlayHomePhotoFacade>().Single().Button);
        stage.Tap(stage.Front.Photo);
        stage.Turn(1);
        stage.Tap(stage.Front.Photo);
        Assert.Equal($"{SceneLoader.Name.Game} {stage.Config.GetLevel(place).ID}", stage.Asked[0]);
        Assert.DoesNotContain(
            stage.Asked.Skip(1),
            asked => asked.StartsWith($"{SceneLoader.Name.Game}", StringComparison.Ordinal)
        );
    }

    /// <summary>The button that plays comes to light where the passport is closed.</summary>
    [Fact]
    public void A_double_click_that_closes_a_window_starts_nothing()
    {
        using var stage = new HomeStage();
        stage.Open();
        stage.Tap(stage.Find<ProfileMenuButton>().Single().Button);
        stage.Host.Run(60);
        var both = stage.OnScreen(stage.Find<PlayHomePhotoFacade>().Single().Button) - new Vector2(0, 55);
        stage.Host.Tap(both);
        stage.Host.Run(12);
        Assert.Empty(stage.Asked);
        stage.Host.Tap(both);
        Assert.Empty(stage.Asked);
        stage.Host.Run(30);
        stage.Host.Tap(both);
        Assert.Single(stage.Asked);
    }

    /// <summary>The cross of the settings comes up where the gear is.</summary>
    [Fact]
    public void A_double_click_that_opens_a_window_leaves_it_open()
    {
        using var game = new PlayedGame(width: 1920, height: 1080);
        var gear = game
            .Host.App.World.Scenes.FindAll<Image>(includeInactive: false)
            .Single(image => Equals(image.Art, new Drawn(Art.RoundButton.Settings)));
        var place = game.Host.App.Renderer.MainCamera!.WorldToScreen(gear.Transform.Position);
        for (int i = 0; i < 2; i++)
        {
            game.Host.Tap(new(place.X, place.Y));
            game.Host.Run(12);
        }
        game.Host.Run(60);
        Assert.NotNull(game.Find<SettingUI>());
    }

    [Fact]
    public void A_tap_on_a_card_beside_the_one_in_front_brings_it_there()
    {
        using var stage = new HomeStage().Open();
        stage.Host.Tap(new(1060, 900));
        stage.Host.Run(90);
        Assert.Equal(1, stage.Front.Iter);
        Assert.Empty(stage.Asked);
    }

    [Fact]
    public void A_place_without_colours_has_a_scene_of_its_own_and_counts_for_the_journey()
    {
        using var stage = new HomeStage();
        stage.Config.SetProgression(["it_harbour_BW", "no_market"]);
        stage.Open();
        stage.Tap(stage.Front.Photo);
        Assert.Equal([$"{SceneLoader.Name.BlackAndWhite} it_harbour_BW"], stage.Asked);
        Assert.True(stage.Started!.IsJourney);
    }

    [Fact]
    public void A_place_that_comes_again_in_another_mode_differs_by_more_than_a_colour()
    {
        using var stage = new HomeStage();
        stage.Config.SetProgression(["it_harbour", "it_harbour_Double", "it_harbour_BW"]);
        stage.Open();
        var frames = new HashSet<Art.PhotoFrame>();
        for (int i = 0; i < 3; i++, stage.Turn(1))
            frames.Add((Art.PhotoFrame)((Drawn)stage.Front.Photo.Frame.Art!).Drawing with { Mat = default });
        Assert.Equal(3, frames.Count);
    }

    [Fact]
    public void Levels_can_be_started_in_other_scenes_also_beside_the_journey()
    {
        using var stage = new HomeStage().Open();
        var tracked = new List<string>();
        PelloqManager.Instance.Tracking.Sink = tracked.Add;
        var loader = stage.Find<SceneContext>().Single().Container.Resolve<ILevelLoader>();
        var market = stage.Config.GetLevel(1);
        int prepared = 0;

        var order = stage.Config;
        loader.Play(order.At(3, new(SceneLoader.Name.GamePart, "roamly")), () => prepared++);
        Assert.Equal((3, order.GetLevel(3)), (stage.Started!.Iter, stage.Started.Level));
        loader.Play(order.At(5, stage.Modes.For(Mode.Default), market), () => prepared++);
        Assert.Equal((5, market), (stage.Started.Iter, stage.Started.Level));
        loader.Play(order.At(0, new(SceneLoader.Name.Event, "roamly"), market));

        Assert.Equal(2, prepared);
        Assert.Equal([$"GamePart {order.GetLevel(3).ID}", "Game no_market", "Event no_market"], stage.Asked);
        Assert.Contains("""play_tap | {"level_id":"no_market","level_number":2,"game_type":16}""", tracked[^1]);
    }

    [Theory]
    [InlineData("hint_v1", "3 1")]
    [InlineData("coins_v1", "0")]
    [InlineData("old", "")]
    public void The_top_bar_counts_what_the_configuration_says(string version, string counts)
    {
        using var stage = new HomeStage();
        PelloqManager.Instance.Config.Record = new()
        {
            meta_top_bar_version = version,
            shop_offers = """
                [
                    {"CoinPriceID":"a","Items":[{"Type":8,"Count":1},{"Type":16,"Count":1}]},
                    {"RewardedPlacement":"b","Items":[{"Type":1,"Count":1}]}
                ]
                """,
        };
        var shop = new AvailableHintTracker(AppHost.RemoteConfig.GetOffers("shop_offers"));
        stage.Services.BindInstance<IAvailableHintTracker>(shop);
        foreach (var (type, count) in ((HintType, int)[])[(HintType.Magnifier, 3), (HintType.Magnet, 2), (HintType.Timer, 1)])
            stage.Services.Resolve<IConsumables>().AddHints(type, count, HintPrice.Free);
        stage.Open();
        Assert.Equal(counts, string.Join(' ', stage.Find<StockCounter>().Select(counter => counter.Amount.Text)));
    }

    [Fact]
    public void The_home_screen_opens_also_without_its_view()
    {
        using var host = new HeadlessHost();
        var thing = new SceneObject("harbour", rectangle: true) { IsActive = false };
        var harbour = thing.Add<Scenery>(static view =>
            view.Layers = static _ => throw new InvalidOperationException("No paint.")
        );
        var background = new Background(new(harbour, harbour, harbour), new NoTabs());
        host.RunUntil(() => background.InitializeAsync(default, null).IsCompletedSuccessfully);
        Assert.True(background.Ready.IsCompletedSuccessfully);
    }

    [Fact]
    public void A_place_ahead_says_what_must_be_finished_first()
    {
        using var stage = new HomeStage().Open();
        stage.Host.Drag(new(900, 900), new(500, 900));
        stage.Host.Run(60);
        stage.Press(Key.Right);
        stage.Press(Key.Left);
        Assert.Equal((1, true), (stage.Front.Iter, stage.Front.Photo.IsLocked));
        Assert.Equal($"Finish {stage.NameOf(0)} first", stage.Front.Condition!.Text);

        var play = stage.Find<PlayHomePhotoFacade>().Single();
        stage.Tap(play.LockedButton);
        Assert.Equal([nameof(Window.ProgressLockPopup)], stage.Asked);

        // Keys reach no button that lies behind a window.
        stage.Press(Key.Left);
        Assert.Equal(1, stage.Front.Iter);
    }

    [Fact]
    public void A_photo_shows_what_was_found_and_what_was_finished_on_this_pass()
    {
        using var stage = new HomeStage();
        int places = stage.Config.Progression.Count;
        stage.Progress.GetData(0)!.Loop = 1;
        stage.Progress.GetData(1)!.FindItem.AddRange(["a", "b", "c"]);
        stage.Progress.SetIter(places);
        stage.Prefs.SetMetaIter(0);
        stage.Open();
        Assert.Equal((true, 1f, "30/30"), Look());
        stage.Turn(1);
        Assert.Equal((false, 3f / stage.Config.GetLevel(1).ItemsCount, "3/45"), Look());
        stage.Turn(places - 1);
        Assert.Equal((false, 0f, "0/30"), Look());

        (bool, float, string) Look() =>
            (stage.Front.Stamp.Object.IsActive, stage.Front.Progress.Value, stage.Front.Progress.Label!.Text);
    }

    [Fact]
    public void After_a_win_the_journey_goes_on_to_the_next_place_and_unlocks_it()
    {
        using var stage = new HomeStage();
        stage.Progress.GetData(0)!.Loop = 1;
        stage.Progress.SetIter(1);
        stage.Prefs.SetMetaIter(1);
        stage.Meta.SetCompleteAnimation(0);
        stage.Open();
        Assert.Equal([nameof(Window.TouchBlocker)], stage.Asked);
        Assert.Equal(0, stage.Front.Iter);
        var next = stage.Find<LevelHomePhotoFacade>().Single(photo => photo.Iter == 1);
        Assert.Equal((true, false), (next.Photo.IsLocked, next.Condition!.Object.IsActive));

        stage.Host.RunUntil(() => !stage.Meta.IsCompleteAnimation());
        Assert.Empty(stage.Asked);
        Assert.Equal((1, false), (stage.Front.Iter, stage.Front.Photo.IsLocked));
        stage.Host.Run(30);
        stage.Tap(stage.Find<PlayHomePhotoFacade>().Single().Button);
        Assert.Equal([$"{SceneLoader.Name.Game} {stage.Config.GetLevel(1).ID}"], stage.Asked);
        Assert.Equal(1, stage.Prefs.GetMetaIter());
    }

    /// <summary>A home screen without tabs.</summary>
    sealed class NoTabs : INavigator
    {
        event Action<string>? INavigator.OnOpened
        {
            add { }
            remove { }
        }

        string? INavigator.OpenedID => null;
        SceneObject? INavigator.DailyNotification => null;
        SceneObject? INavigator.ShopNotification => null;

        bool INavigator.Open(string id) => false;

        void INavigator.OpenNavLockTab(string name, string description, float positionX) { }
    }
}
