using Code.Airplane;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>
/// A screen on which the game's windows can open, with the real services behind them, as if over a level of 60 things. Only the
/// way to other scenes and the clips are stood in for.
/// </summary>
sealed class WindowStage : IDisposable, ILevel, ISceneLoader, IRewarded
{
    public WindowStage(int width = 1080, int height = 1920, CoinsRemoteData? coins = null)
    {
        Host = new(width, height);
        AppHost.InitializeAsync().Wait();
        var content = new AddressablesService();
        Host.App.Content.Add([.. WindowTemplates.All, .. ShopTemplates.All]);
        var start = content.InitializeAsync(default, null);
        Host.RunUntil(() => start.IsCompleted);
        Container.BindInterfaces<AddressablesService>().FromInstance(content);
        Container.BindInterfaces<AddressableAssetsProvider>().AsSingle();
        Container.BindInterfacesAndSelf<Prefs>().FromInstance(new Prefs(new()));
        Container.BindInterfaces<Consumables>().AsSingle();
        Container.BindInterfaces<LocalizationService>().AsSingle();
        Container.BindInstance(new Sound.Settings());
        Container.BindInterfaces<Sound>().AsSingle();
        Container.BindInstance(new Music.Settings());
        Container.BindInterfaces<Music>().AsSingle();
        Container.BindInterfaces<Vibro>().AsSingle();
        Container.BindInterfaces<BigScaleMode>().AsSingle().WithArguments(140);
        Container.BindInstance(coins ?? CoinsRemoteData.Read());
        Container.BindInterfaces<CoinsHandler>().AsSingle();
        Container.Bind<MusicBreak>().AsSingle();
        Container.BindInterfaces<CoreAdsDummy>().AsSingle();
        Container.BindInterfaces<PuppetShow>().AsSingle();
        Container.Bind(typeof(ILevel), typeof(ISceneLoader), typeof(IRewarded)).FromInstance(this);
        var places = new CoreConfig(
            [.. new[] { "it_harbour", "no_market" }.Select(Place)],
            new LevelMode(null),
            GameModes.Shipped
        );
        places.SetProgression([]);
        Container.BindInterfacesAndSelf<CoreConfig>().FromInstance(places);
        Container.Bind<LevelRequest, PlaceRequest>().FromInstance(places.At(0, new(default, "roamly")));
        Container.BindInterfaces<PlacedLevel>().AsSingle();
        Container.BindInterfaces<Progress>().AsSingle();
        var root = new SceneObject("windows", rectangle: true);
        root.Add<Canvas>();
        var library = new WindowsLibrary([.. WindowTemplates.Entries, .. ShopTemplates.Entries]);
        Windows = new(root.Transform, root.Transform, Container, library, content);
        Container.BindInterfaces<WindowFactory>().FromInstance(Windows);
        foreach (var hook in Container.ResolveOwn<IInitializable>())
            hook.Initialize();
    }

    public HeadlessHost Host { get; }
    public Container Container { get; } = new();
    public WindowFactory Windows { get; }

    /// <summary>What the stand-ins were asked for.</summary>
    public List<string> Asked { get; } = [];

    /// <summary>Clips that run: who wants to know how they end.</summary>
    public Queue<Action<RewardedResult>> Clips { get; } = new();

    public T Get<T>()
        where T : class => Container.Resolve<T>();

    /// <summary>Presses what the player would press, where it lies.</summary>
    public void Tap(Component part)
    {
        var point = part.Transform.Position;
        Host.Tap(new(point.X, point.Y));
    }

    public void Dispose() => Host.Dispose();

    static LevelDescriptor Place(string id) =>
        new()
        {
            UID = id,
            ID = id,
            DisplayedName = id,
            Preview = new("previews/" + id),
        };

    string ILevel.GetGameType() => "roamly";

    string ILevel.GetID() => "it_harbour";

    string ILevel.GetUID() => "it_harbour";

    /// <summary>Nothing is drawn behind the windows.</summary>
    ILevelFacade ILevel.GetInstance() => null!;

    List<IPickableItem> ILevel.GetHiddenItems() => [];

    List<IPickableItem?> ILevel.GetAllItem() => [.. new IPickableItem?[60]];

    Task ISceneLoader.LoadMenu()
    {
        Asked.Add("home");
        return Task.CompletedTask;
    }

    Task ISceneLoader.SilenceLoadMenu(IProgress<float>? progress) => throw new NotSupportedException();

    Task ISceneLoader.SilenceLoad(LevelRequest request, IProgress<float>? progress) => throw new NotSupportedException();

    Task ISceneLoader.Load(LevelRequest request) => throw new NotSupportedException();

    void IRewarded.ShowRewarded(string placement, Action<RewardedResult> onResult)
    {
        Asked.Add(placement);
        Clips.Enqueue(onResult);
    }
}
