using System.Numerics;
using Code.Airplane;
using Roamly.Engine;
using ModeChooseFacade = Code.UI.ModeChoose.ModeChooseFacade;

namespace Code.Tests;

/// <summary>Places that come again in another form.</summary>
public sealed class FormTests : IDisposable
{
    PlayedGame? _game;

    List<IPickableItem> Hidden => _game!.Get<ILevel>().GetHiddenItems();

    public void Dispose() => _game?.Dispose();

    PlayedGame Start(params string[] arguments)
    {
        _game?.Dispose();
        return _game = new(arguments: arguments);
    }

    [Theory]
    [InlineData("dealt", 0, Mode.Default)]
    [InlineData("hard", 0, Mode.Default)]
    [InlineData("rounds", 2, Mode.Default)]
    [InlineData("rounds", 3, Mode.BW)]
    [InlineData("touches", 0, Mode.Default)]
    [InlineData("touches", 0, Mode.Double)]
    [InlineData("strip", 0, Mode.Double)]
    public void A_level_can_be_won_in_every_form(string form, int iter, Mode mode)
    {
        var game = Start($"config=try/{form}.json");
        // Nobody is asked what they think of the game in the middle of it.
        game.Host.App.Store.Set("rate_us", 1);
        game.Play(iter, mode);
        Assert.Equal(iter == 3 ? 60 : 30, Hidden.Count);
        while (Hidden.Count > 0)
        {
            var item = Hidden[0];
            int left = Hidden.Count;
            game.Tap(item);
            if (mode == Mode.Double)
                game.Tap(Hidden.Last(other => other.Type == item.Type));
            Assert.True(Hidden.Count < left, $"{item.Type} cannot be found at {item.Transform.Position}");
        }
        game.Host.RunUntil(() => game.Windows.Contains(Window.WinWithCoin));
        Assert.Equal(mode == Mode.BW, game.Find<WonPlace>()!.Photo.Look.Print != null);
    }

    /// <summary>
    /// The picture is turned round, other things stand in other places, and all that asks for a thing knows the new one.
    /// </summary>
    [Fact]
    public void A_later_round_is_new_and_always_the_same()
    {
        var game = Start("config=try/rounds.json");
        game.Play(0);
        var before = Hidden.ToDictionary(item => item.UniqueId.Id, item => item.Transform.Position);
        game.Get<IBigScale>().SetActive(true);
        game.Play(2);
        var after = Looks();
        Assert.Equal(before.Keys.Order(), after.Keys.Order());
        Assert.All(Hidden, item => Assert.NotEqual(before[item.UniqueId.Id], item.Transform.Position));
        Assert.Equal(new(-1, 1, 1), game.Get<ILevel>().GetInstance().GetTransform().LocalScale);
        var bar = game.Get<IScrollBar>().Items;
        var looks = Hidden
            .GroupBy(item => item.Type)
            .Select(kind => kind.Select(item => item.Look).Distinct().Single())
            .ToArray();
        Assert.Equal(6, looks.Distinct().Count());
        foreach (var item in Hidden)
        {
            Assert.NotEqual(item.Type, item.Look);
            Assert.Same(
                game.Get<ILevel>().GetInstance().GetCollection().Sprites[item.Type],
                bar[item.Type].GetItemImage().Sprite
            );
            // Upright, larger, perhaps looking the other way, and where it can be tapped.
            Assert.Equal(1.4f, MathF.Abs(item.Transform.Scale.X), .001f);
            Assert.True(item.Icon.Bounds.Contains(((PickableItem)item).Collider.Transform.Position));
        }
        game.Play(2);
        Assert.Equal(after, Looks());

        Dictionary<string, (string, Vector3)> Looks() =>
            Hidden.ToDictionary(item => item.UniqueId.Id, item => (item.Look, item.Transform.Position));
    }

    /// <summary>Mirrored when one comes again, but for pairs and themes, and perhaps without colours.</summary>
    [Theory]
    [InlineData(9)]
    [InlineData(20)]
    [InlineData(23)]
    public void Photos_show_a_place_as_one_finds_it_there(int iter)
    {
        var game = Start();
        game.Get<IProgress>().SetIter(iter);
        game.Get<IAirplane>().SetStartLevelIter(iter);
        game.Get<ISceneLoader>().LoadMenu();
        LevelHomePhotoFacade? photo = null;
        game.Host.RunUntil(() =>
            (photo = game.Host.App.World.Scenes.FindAll<LevelHomePhotoFacade>().FirstOrDefault(photo => photo.Iter == iter))
            != null
        );
        var windows = game.Get<IWindowFactory>();
        windows.CreateWindow(Window.ProgressLockPopup, includeSafeArea: false);
        windows.CreateWindow(Window.ModeChoose, includeSafeArea: true, iter);
        game.Host.RunUntil(() => game.Find<NextPlace>() != null && game.Find<ModeChooseFacade>() != null);
        var rows = game.Find<ModeChooseFacade>()!.Object.GetAllBelow<PhotoLook>().ConvertAll(Seen);
        Assert.Equal([rows[0], rows[0]], [Seen(photo!.Photo), Seen(game.Find<NextPlace>()!.Photo.Look)]);

        foreach (var (form, row) in game.Get<PlaceForms>().At(iter).Zip(rows))
        {
            var load = game.Get<ISceneLoader>().Load(form.Request);
            game.Host.RunUntil(() => load.IsCompleted && game.Get<ICameraReader>().IsInitialize());
            var picture = ((Level)game.Get<ILevel>().GetInstance()).Backgrounds[0];
            Assert.Equal((picture.Transform.Scale.X, picture.SharedMaterial != null), row);
        }

        static (float Side, bool IsGrey) Seen(PhotoLook look) => (look.Picture.Transform.LocalScale.X, look.Print != null);
    }

    /// <summary>Nobody could say which of them is meant. There are nevertheless as many things as home tells.</summary>
    [Theory]
    [InlineData(11, Mode.Double, "desert", 60)]
    [InlineData(18, Mode.Default, "harbour", 30)]
    [InlineData(23, Mode.Double, "harbour", 30)]
    [InlineData(24, Mode.Default, "fiesta", 60)]
    public void What_a_place_is_full_of_is_not_dealt_there(int iter, Mode mode, string place, int count)
    {
        Start().Play(iter, mode);
        Assert.Equal(count, Hidden.Count);
        Assert.Empty(Hidden.Select(item => item.Look).Intersect(Roamly.Illustration.Atlas.Named(place).FullOf));
    }

    /// <summary>Their scenes have no free places.</summary>
    [Fact]
    public void Things_of_an_event_lie_as_made_whatever_the_configuration_says()
    {
        var made = Lie();
        Assert.Equal(30, made.Length);
        Assert.Equal(made, Lie("config=try/dealt.json"));
        Assert.Equal(made, Lie("config=try/hard.json"));

        (string, Vector3, Vector3)[] Lie(params string[] arguments)
        {
            var game = Start(arguments);
            var level = game.Get<CoreConfig>().GetLevelByUid("ke_camp_evening")!;
            var load = game.Get<ISceneLoader>()
                .Load(
                    new PlaceRequest(game.Get<GameModes>().In(SceneLoader.Name.Event)!, level, int.MaxValue, 1)
                    {
                        IsJourney = false,
                    }
                );
            game.Host.RunUntil(() => load.IsCompleted && game.Get<ICameraReader>().IsInitialize());
            return [.. Hidden.Select(item => (item.UniqueId.Id, item.Transform.Position, item.Transform.Scale)).Order()];
        }
    }

    /// <summary>Also what a later round has brought. The bar keeps its colours.</summary>
    [Fact]
    public void A_grey_place_has_no_colours_and_beside_the_journey_its_own_progress()
    {
        var game = Start("config=try/rounds.json");
        var order = game.Get<CoreConfig>();
        var request = order.Visit(order.GetLevel("fr_square")!, game.Get<GameModes>().For(Mode.BW), reached: 3);
        var load = game.Get<ISceneLoader>().Load(request);
        game.Host.RunUntil(() => load.IsCompleted && game.Get<ICameraReader>().IsInitialize());
        var picture = game.Get<ILevel>().GetInstance().GetTransform().Object;
        Assert.All(
            picture.GetAllBelow<SpriteRenderer>(),
            part => Assert.Equal((1, 1.6f), (part.SharedMaterial![Effect.SwapBlend], part.SharedMaterial[Effect.SwapPower]))
        );
        Assert.InRange(request.Level.ColorSwapMul, 1.05f, 1.6f);
        string found = Hidden[0].UniqueId.Id;
        game.Tap(Hidden[0]);
        Assert.Equal([found], game.Get<IBWProgress>().GetData("fr_square").FindItem);
        Assert.Empty(game.Get<IProgress>().GetData("fr_square").FindItem);
    }

    /// <summary>Its progress lies among that of the journey, under its own name.</summary>
    [Fact]
    public void A_place_under_a_theme_brings_nobody_on()
    {
        var game = Start();
        game.Get<IProgress>().SetIter(5);
        var theme = game.Get<PlaceForms>().At(2)[^1];
        var load = game.Get<ISceneLoader>().Load(theme.Request);
        game.Host.RunUntil(() => load.IsCompleted && game.Get<ICameraReader>().IsInitialize());
        Assert.Equal(60, Hidden.Count);
        game.Tap(Hidden[0]);
        Assert.Single(game.Get<IProgress>().GetData("Apocalypsema_oasis").FindItem);
        while (Hidden.Count > 0)
            game.Tap(Hidden[0]);
        Assert.True(theme.IsWon);
        Assert.Equal(5, game.Get<IProgress>().GetIter());
        Assert.Equal(0, game.Get<IProgress>().GetData("ma_oasis").Loop);
        Assert.False(game.Get<MetaConfig>().IsCompleteAnimation());
    }

    /// <summary>Themes are searched like the journey. What comes again in pairs or in grey is played at leisure.</summary>
    [Fact]
    public void A_place_under_a_theme_is_played_with_lives()
    {
        var game = Start();
        var forms = game.Get<PlaceForms>().At(2);
        Assert.Equal([true, false, false, true], forms.Select(HasLives));

        bool HasLives(PlaceForm form)
        {
            var load = game.Get<ISceneLoader>().Load(form.Request);
            game.Host.RunUntil(() => load.IsCompleted && game.Get<ICameraReader>().IsInitialize());
            return game.Find<LifeFacade>() != null;
        }
    }

    [Fact]
    public void Harder_things_take_free_places()
    {
        var game = Start();
        game.Play(2);
        var before = Hidden.ToDictionary(item => item.UniqueId.Id, item => item.Transform.Position);
        game = Start("config=try/hard.json");
        game.Play(2);
        var harder = Hidden.OfType<PickableItemOverride>().ToArray();
        Assert.InRange(harder.Length, 10, 60);
        Assert.Equal(before.Keys.Order(), Hidden.Select(item => item.UniqueId.Id).Order());
        Assert.All(harder, item => Assert.NotEqual(before[item.UniqueId.Id], item.Transform.Position));
    }
}
