using Code.Tests;
using Roamly.Engine;
using Roamly.Game.Tests;

namespace Code.Airplane.Tests;

/// <summary>
/// The home screen with real content. Only what lies around it is stood in for: the curtain, the way to other scenes, and
/// windows of other areas.
/// </summary>
sealed class HomeStage : IDisposable, ISceneLoader
{
    readonly Container _run = new();
    readonly AddressablesService _content = new();

    /// <param name="isNew">Whether the player has yet to be shown around.</param>
    /// <param name="more">Levels that there are besides those that are shipped.</param>
    public HomeStage(int width = 1080, int height = 1920, bool isNew = false, params string[] more)
    {
        Host.App.Screen.Resize(width, height);
        Finish(AppHost.InitializeAsync());
        ContentData.AddLoader(Host.App.Content);
        Host.App.Content.Add([
            .. HomeTemplates.Of(Modes),
            .. Modes.All.SelectMany(mode => mode.AllTemplates),
            .. Foreign.Select(static window => window.Template),
        ]);
        Finish(_content.InitializeAsync(default, null));
        using var data = _content.LoadAssetAsync<ContentData>("content", default);
        data.WaitForCompletion();
        var known = data.Result!.Levels;
        Config = new([.. known, .. more.Select(uid => known[^1] with { UID = uid, ID = uid })], new LevelMode(null), Modes);
        Config.Initialize();
        FirstTrip.Take();
        Prefs = new(new());
        if (!isNew)
            ShowAround();
        Progress = new(Prefs, Config);
        Bind();
        new HookRunner(_run).Initialize();
        Host.App.Composition.SceneParents = [_run];
    }

    /// <summary>Windows that others build.</summary>
    static IEnumerable<WindowsLibrary.Entry> Foreign =>
        from window in new[] { Window.Settings, Window.ProgressLockPopup, Window.TouchBlocker }
        select new WindowsLibrary.Entry(window, new($"{window}", Cover));

    public HeadlessHost Host { get; } = new();

    /// <summary>What the game offers to its scenes.</summary>
    public Container Services => _run;
    public Prefs Prefs { get; }
    public CoreConfig Config { get; }
    public Progress Progress { get; }
    public MetaConfig Meta { get; } = new();
    public LoaderCurtainAnimator Curtain { get; } = MakeCurtain();

    /// <summary>The photo in the middle.</summary>
    public LevelHomePhotoFacade Front =>
        Find<LevelHomePhotoFacade>().MinBy(photo => MathF.Abs(OnScreen(photo.Photo).X - Host.App.Screen.Width / 2))!;

    /// <summary>Windows that are open besides the tabs, and levels that were started.</summary>
    public List<string> Asked { get; } = [];

    /// <summary>The level that was started last.</summary>
    public PlaceRequest? Started { get; private set; }

    /// <summary>
    /// The journey, and a second mode for its pictures without colours. The way into matches needs more of the game than there is
    /// here.
    /// </summary>
    public GameModes Modes { get; } =
        new([
            .. GameModes.Shipped.All.Where(static mode => mode.Scene != SceneLoader.Name.PvP),
            new(SceneLoader.Name.BlackAndWhite, "grey") { Plays = static mode => mode == Mode.BW },
        ]);

    /// <summary>Opens the scene behind the closed curtain, and waits until that has opened.</summary>
    public HomeStage Open()
    {
        Curtain.PlayShow();
        Host.RunUntil(() => Curtain.State == LoaderCurtainAnimator.AnimatorState.Idle);
        _content.LoadSceneAsync(nameof(SceneLoader.Name.Airplane), default).WaitForCompletion();
        var windows = Find<SceneContext>().Single().Container.Resolve<IWindowFactory>();
        var tabs = Modes.All.Select(static mode => mode.Tab?.Invoke()?.Window).ToArray();
        windows.OnWindowCreated += window => Asked.AddRange(tabs.Contains(window) ? [] : [$"{window}"]);
        windows.OnWindowClosed += window => Asked.Remove($"{window}");
        Host.RunUntil(() => Curtain.State == LoaderCurtainAnimator.AnimatorState.Wait);
        return this;
    }

    public IEnumerable<T> Find<T>()
        where T : class => Host.App.World.Scenes.FindAll<T>(includeInactive: false);

    public System.Numerics.Vector2 OnScreen(Component part)
    {
        var point = Host.App.Renderer.MainCamera!.WorldToScreen(part.Transform.Position);
        return new(point.X, point.Y);
    }

    public void Tap(Component part) => Host.Tap(OnScreen(part));

    public void Press(Key key)
    {
        Host.App.RawInput.Report(new(RawKind.KeyPressed, Key: key));
        Host.Run(60);
    }

    /// <summary>Turns the wheel over the carousel, and waits until it stands.</summary>
    public void Turn(int pages)
    {
        for (int i = 0; i < Math.Abs(pages); i++)
            Host.Scroll(new(Host.App.Screen.Width / 2, 1000), -Math.Sign(pages));
        Host.Run(90);
    }

    public string NameOf(int page) => new LocalizationService().GetLocalizedString(Config.GetLevel(page).DisplayedName)!;

    public void Finish(Task task)
    {
        Host.RunUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    public void Dispose() => Host.Dispose();

    void ShowAround()
    {
        Prefs.CompletePlayTutor();
        var history = new OfferRequestData();
        foreach (var window in (Window[])[Window.ProfileHighlight, Window.DoubleIntro, Window.BWIntro])
            history.UpdatePrefData(window, new());
    }

    void Bind()
    {
        _run.BindInterfacesAndSelf<Prefs>().FromInstance(Prefs);
        _run.BindInstance(Config);
        _run.BindInstance(Modes);
        _run.BindInstance<IProgress>(Progress);
        _run.BindInstance(Meta);
        _run.BindInstance(new DailyConfig([], Prefs));
        _run.BindInterfaces<DailyProgress>().AsSingle();
        _run.BindInstance(Curtain);
        _run.BindInstance<ISceneLoader>(this);
        _run.BindInstance<IAddressablesService>(_content);
        _run.BindInterfaces<LocalizationService>().AsSingle();
        _run.BindInterfaces<CompleteReader>().AsSingle();
        _run.BindInterfaces<LevelMode>().AsSingle();
        _run.Bind<IDoubleProgress>().To<DoubleProgress>().AsSingle();
        _run.Bind<IBWProgress>().To<BWProgress>().AsSingle();
        _run.BindInterfaces<LevelPack>().AsSingle();
        _run.BindInterfaces<UI.Element.ElementFactory>().AsSingle();
        _run.BindInterfaces<Consumables>().AsSingle();
        _run.BindInterfaces<SafeArea>().AsSingle();
        _run.BindInstance(new Sound.Settings());
        _run.BindInterfaces<Sound>().AsSingle();
        _run.BindInstance(new ProfileSpriteReferenceProvider.Settings());
        _run.BindInterfaces<ProfileSpriteReferenceProvider>().AsSingle();
        _run.BindInterfaces<ProfileName>().AsSingle();
        _run.BindInstance(new CollectionAssetProvider());
        _run.BindInterfaces<AddressableAssetsProvider>().AsSingle();
        _run.Bind<IConnectivityService, IStorageInfo>().FromInstance(new FakeContent());
        _run.BindInterfaces<DownloadRequestsPrioritizer>().AsSingle();
        _run.BindInterfaces<AddressablesContentDownloader>().AsSingle();
        _run.BindInstance(
            new WindowsLibrary([.. HomeTemplates.WindowEntries, .. Modes.All.SelectMany(mode => mode.Windows), .. Foreign])
        );
    }

    static void Cover(SceneObject window)
    {
        window.Rect.Stretch();
        window.Add<Blocker>();
    }

    static LoaderCurtainAnimator MakeCurtain()
    {
        var thing = new SceneObject("curtain");
        var curtain = thing.Add<LoaderCurtainAnimator>();
        curtain.Animator = thing.Add<StateMachine>(static machine =>
        {
            machine.Add("wait").On("show", "show");
            machine.Add("show", new Clip().Call(.1f, static () => { })).Then("idle");
            machine.Add("idle").On("hide", "hide").Ignore("show");
            machine.Add("hide", new Clip().Call(.1f, static () => { })).Then("wait");
        });
        return curtain;
    }

    Task ISceneLoader.SilenceLoadMenu(IProgress<float>? progress) => throw new NotSupportedException();

    Task ISceneLoader.SilenceLoad(LevelRequest request, IProgress<float>? progress) => throw new NotSupportedException();

    Task ISceneLoader.LoadMenu() => throw new NotSupportedException();

    Task ISceneLoader.Load(LevelRequest request)
    {
        Asked.Add($"{request.Mode.Scene} {((PlaceRequest)request).Level.ID}");
        Started = (PlaceRequest)request;
        return Task.CompletedTask;
    }
}
