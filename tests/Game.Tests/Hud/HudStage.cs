using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>
/// A picture of 40 by 30 units with things in it, under the real interface of a level and with the real input. Only what loads a
/// level, wins it and leaves it is stood in for.
/// </summary>
sealed class HudStage
    : IDisposable,
        ILevel,
        ILevelFacade,
        ISaveProgress,
        IGameConfig,
        IWinObserver,
        ISceneLoader,
        ILifeEditor,
        IRewarded,
        IAvailableHintTracker
{
    readonly List<IPickableItem?> _all = [];
    readonly SceneObject _scene;

    public HudStage(int width = 1080, int height = 1920)
    {
        Host = new(width, height);
        AppHost.InitializeAsync().Wait();
        var content = new AddressablesService();
        Host.App.Content.Add([.. HudTemplates.All, .. Foreign.Select(static window => window.Template)]);
        var start = content.InitializeAsync(default, null);
        Host.RunUntil(() => start.IsCompleted);
        _scene = new("level");
        Cameras = new()
        {
            GameplayCamera = Camera("picture", ~Layers.Mask("UI")),
            UICamera = Camera("interface", Layers.Mask("UI")),
        };
        Cameras.UICamera.Depth = 1;
        Hud = GameHud.Build(
            _scene.Transform,
            Cameras.UICamera,
            [.. GameHud.Search.Where(static part => part is not (LivesPart or ClockPart))]
        );
        Project.BindInterfaces<AddressablesService>().FromInstance(content);
        BindServices();
    }

    public event Action? Win;

    /// <summary>Windows that others build. Here they are empty.</summary>
    static IEnumerable<WindowsLibrary.Entry> Foreign =>
        from window in Enum.GetValues<Window>().Except(HudTemplates.WindowEntries.Select(entry => entry.Type))
        select new WindowsLibrary.Entry(window, new("windows/" + window, Nothing));

    public HeadlessHost Host { get; }
    public EnvironmentData Cameras { get; }
    public GameUIInstaller Hud { get; }
    public Container Project { get; } = new();
    public Container Container { get; private set; } = null!;
    public LevelCollectionData Collection { get; } = new();
    public List<IPickableItem> Hidden { get; } = [];

    /// <summary>What the stand-ins were asked for.</summary>
    public List<string> Asked { get; } = [];

    /// <summary>Clips that run: who wants to know how they end.</summary>
    public Queue<Action<RewardedResult>> Clips { get; } = new();
    public HintType SoldHints { get; set; } = (HintType)15;
    public bool IsCompleted { get; private set; }
    public IConsumables Stock => Project.Resolve<IConsumables>();

    public T Get<T>()
        where T : class => Container.Resolve<T>();

    public InputStage.Thing AddThing(string kind, Vector2 place, bool isFound = false)
    {
        var thing = new SceneObject(kind, _scene.Transform).Add<InputStage.Thing>(thing => thing.Type = kind);
        thing.Transform.Position = new(place, 0);
        var hit = new SceneObject("hit", thing.Transform);
        hit.Add<BoxCollider>(static collider => collider.Size = Vector3.One);
        hit.Add<ClickObserver>().Click += _ => thing.PickTrigger();
        _all.Add(thing);
        if (!isFound)
            Hidden.Add(thing);
        Collection.Sprites.TryAdd(kind, null!);
        return thing;
    }

    /// <summary>Starts the level as its scene does.</summary>
    public HudStage Play()
    {
        Container = Project.CreateChild();
        InstallerBase[] windows = SceneWindowFactoryInstaller.Build(_scene.Transform, Cameras.UICamera);
        foreach (var installer in (InstallerBase[])[.. windows, new LevelInstaller(this), Hud, new CoreInputInstaller()])
            Container.Install(installer);
        Get<IWindowFactory>().OnWindowCreated += window => Asked.Add($"open {window}");
        Get<IWindowFactory>().OnWindowClosed += window => Asked.Add($"close {window}");
        Container.InjectTree(_scene);
        Container.ResolveRoots();
        var hooks = new HookRunner(Container);
        hooks.Initialize();
        Host.Run();
        foreach (var part in Container.ResolveOwn<ILateInitializable>())
            part.LateInitialize();
        Host.Run();
        foreach (var part in Container.ResolveOwn<ILifecycle>())
            part.Play();
        new SceneObject("loop").Add<Loop>(loop => (loop.Hooks, loop.Parts) = (hooks, Container.ResolveOwn<IRefresh>()));
        Host.Run();
        return this;
    }

    /// <summary>The point of the screen at which a thing stands.</summary>
    public Vector2 OnScreen(IPickableItem item)
    {
        var point = Cameras.GameplayCamera.WorldToScreen(item.Transform.Position);
        return new(point.X, point.Y);
    }

    /// <summary>Taps a part of the interface.</summary>
    public void Tap(Component part)
    {
        var point = Cameras.UICamera.WorldToScreen(part.Transform.Position);
        Host.Tap(new(point.X, point.Y));
    }

    public void WinLevel()
    {
        IsCompleted = true;
        Win?.Invoke();
    }

    public void Dispose() => Host.Dispose();

    void BindServices()
    {
        Project.BindInterfacesAndSelf<Prefs>().FromInstance(new Prefs(new()));
        Project.BindInterfaces<Consumables>().AsSingle();
        Project.BindInterfaces<LocalizationService>().AsSingle();
        Project.BindInstance(new Sound.Settings());
        Project.BindInterfaces<Sound>().AsSingle();
        Project.BindInterfaces<Vibro>().AsSingle();
        Project.BindInterfaces<SafeArea>().AsSingle();
        Project.Bind<InputActions>().AsSingle();
        Project.Bind<ICoroutineRunner>().FromInstance(new SceneObject("routines").Add<CoroutineRunner>());
        foreach (var hook in Project.ResolveOwn<IInitializable>())
            hook.Initialize();
        Project.BindInstance(new WindowsLibrary([.. HudTemplates.WindowEntries, .. Foreign]));
    }

    Camera Camera(string name, int layers)
    {
        var camera = new SceneObject(name, _scene.Transform).Add<Camera>(camera => camera.LayerMask = layers);
        camera.Transform.Position = new(0, 0, -10);
        return camera;
    }

    static void Nothing(SceneObject root)
    {
        root.Rect.Stretch();
        var note = root.Add<Note>();
        root.Add<TemplateContext>(context => context.Installers = [note.Installer]);
    }

    void ISaveProgress.SaveItem(IPickableItem item) { }

    void ISaveProgress.SaveLevel() { }

    string ILevel.GetGameType() => "roamly";

    string ILevel.GetID() => "stage";

    string ILevel.GetUID() => "stage";

    ILevelFacade ILevel.GetInstance() => this;

    List<IPickableItem> ILevel.GetHiddenItems() => Hidden;

    List<IPickableItem?> ILevel.GetAllItem() => _all;

    Transform ILevelFacade.GetTransform() => _scene.Transform;

    IReadOnlyList<IPickableItem> ILevelFacade.GetItems() => Hidden;

    Bounds ILevelFacade.GetBounds() => new(Vector3.Zero, new(20.48f, 15.36f, 0));

    LevelCollectionData ILevelFacade.GetCollection() => Collection;

    string IGameConfig.GetId() => "stage";

    string IGameConfig.GetName() => "Harbour Town";

    int IGameConfig.GetLevelIter(string uid) => 1;

    Task ISceneLoader.LoadMenu()
    {
        Asked.Add("home");
        return Task.CompletedTask;
    }

    Task ISceneLoader.Load(LevelRequest request) => throw new NotSupportedException();

    Task ISceneLoader.SilenceLoadMenu(IProgress<float>? progress) => throw new NotSupportedException();

    Task ISceneLoader.SilenceLoad(LevelRequest request, IProgress<float>? progress) => throw new NotSupportedException();

    void ILifeEditor.Start() => Asked.Add("lives run");

    void ILifeEditor.Stop() => Asked.Add("lives rest");

    void IRewarded.ShowRewarded(string placement, Action<RewardedResult> onResult)
    {
        Asked.Add(placement);
        Clips.Enqueue(onResult);
    }

    HintType IAvailableHintTracker.GetAvailableHints() => SoldHints;

    /// <summary>Knows with what a window was opened, and can be answered.</summary>
    public sealed class Note : Component, IDialog
    {
        public Container Container { get; private set; } = null!;
        public Action? Accept { get; private set; }
        public InstallerBase Installer => new Binding(this);

        public void SetAcceptCallback(Action? onAccept) => Accept = onAccept;

        public void SetDenyCallback(Action? onClose) { }

        void Construct(Container container) => Container = container;

        sealed class Binding(Note note) : InstallerBase
        {
            public override void InstallBindings() => Container.BindInstance<IDialog>(note);
        }
    }

    /// <summary>What the installers of a level bind besides its interface.</summary>
    sealed class LevelInstaller(HudStage stage) : InstallerBase
    {
        public override void InstallBindings()
        {
            foreach (var role in typeof(HudStage).GetInterfaces().Except([typeof(IDisposable)]))
                Container.Bind(role).FromInstance(stage);
            Container.BindInstance(stage.Cameras);
            Container.BindInstance(stage.Cameras.GameplayCamera);
            Container.BindInstance(new CameraController.Settings());
            Container.BindInstance(new CameraMover.Settings());
            Container.BindInstance(new CoreInputSettings());
            Container.Install<GameUIData>();
            Container.BindInterfaces<Items>().AsSingle();
            Container.BindInterfacesAndSelf<CompassHint>().AsSingle();
            Container.BindInterfacesAndSelf<MagnetHint>().AsSingle();
            Container.BindInterfacesAndSelf<FocusHint>().AsSingle();
            Container.BindInterfacesAndSelf<Hint>().AsSingle();
            Container.BindInterfaces<ItemPickAnimator>().AsSingle();
        }
    }

    sealed class Loop : Component
    {
        public HookRunner Hooks = null!;
        public List<IRefresh> Parts = [];

        protected override void OnUpdate()
        {
            Hooks.Tick();
            foreach (var part in Parts)
                part.Refresh();
        }
    }
}
