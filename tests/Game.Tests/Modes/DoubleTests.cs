using System.Numerics;
using Code.Airplane;
using Roamly.Engine;
using Path = System.IO.Path;

namespace Code.Tests;

public sealed class DoubleTests : IDisposable
{
    /// <summary>Harbour Town, where everything is there twice.</summary>
    const int Place = 5;

    readonly string _folder = Directory.CreateTempSubdirectory("pairs").FullName;
    PlayedGame _game;

    public DoubleTests() => _game = new(_folder);

    List<IPickableItem> Hidden => _game.Get<ILevel>().GetHiddenItems();

    IPickableItem? Chosen => _game.Get<IDoubleItemCollectReader>().Item;

    ProgressData Saved => _game.Get<IProgress>().GetData("it_harbour_Double");

    public void Dispose()
    {
        _game.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    IPickableItem TwinOf(IPickableItem item) => Hidden.Single(other => other != item && other.Type == item.Type);

    void Restart()
    {
        _game.Dispose();
        _game = new(_folder);
    }

    [Fact]
    public void Two_taps_find_a_pair()
    {
        _game.Play(Place, Mode.Double);
        Assert.Equal(30, Hidden.Count);
        _game.Get<IBigScale>().SetActive(true);
        var (first, other) = (Hidden[0], Hidden[2]);
        var (twin, size) = (TwinOf(first), first.Transform.LocalScale);
        Assert.Equal(1.4f, size.X, .001f);

        _game.Tap(first);
        _game.Tap(first);
        _game.Host.Run(10);
        Assert.Equal(first, Chosen);
        Assert.NotNull(_game.Find<PairMark>());
        Assert.NotEqual(size, first.Transform.LocalScale);
        Assert.Equal(SortingLayer.Item, first.Icon.SortingLayer);
        _game.Tap(other);
        _game.Host.Run(2);
        Assert.Equal((other, size), (Chosen, first.Transform.LocalScale));
        Assert.Equal(SortingLayer.Default, first.Icon.SortingLayer);
        Assert.Equal(30, Hidden.Count);

        _game.Tap(first);
        _game.Tap(twin);
        Assert.Null(Chosen);
        Assert.Equal([first.UniqueId.Id, twin.UniqueId.Id], Saved.FindItem);
        Assert.DoesNotContain(Hidden, item => item.Type == first.Type);
        // So soon, since nobody waits for the last pair before the win.
        _game.Host.Run(36);
        Assert.False(first.Transform.Object.IsActive || twin.Transform.Object.IsActive);
        Assert.Null(_game.Find<PairMark>());
        Assert.Equal("2/2", ((ItemUI)_game.Get<IScrollBar>().Items[first.Type]).Look.Count.Text);
    }

    /// <summary>Half a pair cannot have been found, nor what hides here only in another form of the place.</summary>
    [Fact]
    public void A_level_goes_on_with_whole_pairs_and_can_be_won()
    {
        _game.Play(Place, Mode.Double);
        string[] kinds = [.. Hidden.Select(item => item.Type).Distinct()];
        var places = Hidden.ToDictionary(item => item.UniqueId.Id, item => item.Transform.Position);
        Saved.FindItem.AddRange([$"{kinds[0]}_1", $"{kinds[1]}_2", $"{kinds[1]}_1", "it_harbour_1234"]);
        _game.Get<IProgress>().SaveProgress();
        Restart();
        _game.Play(Place, Mode.Double);
        Assert.Equal([$"{kinds[1]}_2", $"{kinds[1]}_1"], Saved.FindItem);
        Assert.Equal(28, Hidden.Count);
        Assert.All(Hidden, item => Assert.Equal(places[item.UniqueId.Id], item.Transform.Position));
        while (Hidden.Count > 0)
        {
            var twin = TwinOf(Hidden[0]);
            _game.Tap(Hidden[0]);
            _game.Tap(twin);
        }
        _game.Host.RunUntil(() => _game.Windows.Contains(Window.WinWithCoin));
        // The last pair may still be on its way into the bar.
        _game.Host.Run(60);
        Assert.All(_game.Get<IScrollBar>().Items.Values, cell => Assert.Equal("2/2", ((ItemUI)cell).Look.Count.Text));
        Assert.Equal((true, 1, Place + 1), (Saved.Complete, Saved.Loop, _game.Get<IProgress>().GetIter()));
        Assert.False(_game.Get<IDoubleProgress>().TryGetData("it_harbour_Double", out _));
    }

    [Fact]
    public void Hints_know_pairs()
    {
        _game.Play(Place, Mode.Double);
        var first = Hidden[0];
        var twin = TwinOf(first);
        _game.Tap(first);
        _game.Get<IFocusHint>().Use();
        new Traveller(_game).Press(_game.Find<HintFacade>()!.Button);
        _game.Host.RunUntil(() => !Hidden.Contains(twin));
        _game.Host.Run(90);

        _game.Tap(Hidden[0]);
        int before = Hidden.Count;
        _game.Get<IMagnetHint>().Use();
        _game.Host.RunUntil(() => !_game.Get<IMagnetHint>().IsActive);
        Assert.Equal(before - 4, Hidden.Count);
        Assert.All(Hidden.GroupBy(item => item.Type), kind => Assert.Equal(2, kind.Count()));
        var bubbles = _game.Host.App.World.Scenes.FindAll<InfoPanelFacade>().ToArray();
        Assert.Equal(2, bubbles.Length);
        Assert.False(bubbles[0].Covers(bubbles[1].Bubble.Transform.Position));
        _game.Host.Run(60);
        Assert.Equal(3, _game.Get<IScrollBar>().Items.Values.Count(cell => ((ItemUI)cell).Look.Count.Text == "2/2"));
    }

    /// <summary>Neither lives nor the journey are touched, a win is remembered by its round, and home the journey goes on.</summary>
    [Fact]
    public void Beside_the_journey_pairs_have_their_own_progress()
    {
        var order = _game.Get<CoreConfig>();
        int reached = order.Progression.Count + 3;
        _game.Get<IProgress>().SetIter(reached);
        _game.Get<IAirplane>().SetStartLevelIter(order.Progression.Count);
        var request = order.Visit(order.GetLevel(0), _game.Get<GameModes>().For(Mode.Double), reached);
        var load = _game.Get<ISceneLoader>().Load(request);
        _game.Host.RunUntil(() => load.IsCompleted && _game.Get<ICameraReader>().IsInitialize());
        Assert.Null(_game.Find<SceneContext>()!.Container.TryResolve<ILifeEditor>());
        while (Hidden.Count > 0)
            _game.Get<IPickObserverUser>().PickObject(Chosen == null ? Hidden[0] : TwinOf(Chosen));
        var own = _game.Get<IDoubleProgress>().GetData("it_harbour");
        Assert.Equal((true, 2, 0), (own.Complete, own.Loop, own.FindItem.Count));
        Assert.False(_game.Get<IProgress>().GetData("it_harbour").Complete);
        Assert.Equal(reached, _game.Get<IProgress>().GetIter());
        new Traveller(_game).Press("Collect");
        _game.Host.RunUntil(() => _game.Find<Pager>()?.CurrentPage == reached);
        Restart();
        Assert.Equal(2, _game.Get<IDoubleProgress>().GetData("it_harbour").Loop);
    }

    /// <summary>The journey comes three times to each place before the game deals them itself.</summary>
    [Theory]
    [InlineData(Place)]
    [InlineData(11)]
    [InlineData(15)]
    public void People_have_chosen_where_they_lie(int place)
    {
        int round = _game.Get<CoreConfig>().Progression.Count;
        for (int visit = 0; visit < 3; visit++)
        {
            _game.Play(place + visit * round, Mode.Double);
            Assert.All(Hidden, item => Assert.Equal(item.Type, HomeOf(item).ID));
        }
        _game.Play(place + 3 * round, Mode.Double);
        Assert.All(Hidden, item => Assert.Equal("", HomeOf(item).ID));
    }

    /// <summary>Beside the journey, things of another collection hide there, and only some are in both.</summary>
    [Fact]
    public void What_nobody_has_chosen_a_place_for_keeps_away_from_the_rest()
    {
        var order = _game.Get<CoreConfig>();
        int fiesta = order.Progression.Count + 6;
        var pairs = order.Visit(order.GetLevel(fiesta), _game.Get<GameModes>().For(Mode.Double), reached: fiesta);
        var load = _game.Get<ISceneLoader>().Load(pairs);
        _game.Host.RunUntil(() => load.IsCompleted && _game.Get<ICameraReader>().IsInitialize());
        Assert.Equal(60, Hidden.Count);
        var kept = Hidden.Select(HomeOf).Where(home => home.ID != "").ToArray();
        Assert.InRange(kept.Length, 2, Hidden.Count - 2);
        Assert.All(Hidden.Select(HomeOf).Except(kept), home => Assert.DoesNotContain(kept, home.Touches));
    }

    static SpawnPoint HomeOf(IPickableItem item) => item.Transform.Parent!.Object.Get<SpawnPoint>()!;
}
