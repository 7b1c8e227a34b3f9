using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>A picture of 40 by 30 units with a camera and the real input of a level, played by a hand.</summary>
sealed class InputStage : IDisposable, ILevel, ILevelFacade, ISaveProgress, IRemoteConfig, IBottomBarSize, IVibro
{
    readonly HookRunner _hooks;
    readonly string _version;
    readonly bool _isExact;

    public InputStage(
        string version = "v2_2",
        bool isExact = true,
        int width = 1080,
        int height = 1920,
        Vector2? picture = null,
        string missStyle = "cloud_v1"
    )
    {
        (_version, _isExact) = (version, isExact);
        Host = new(width, height);
        AppHost.RemoteConfig = this;
        AppHost.Configure();
        Size = picture ?? new(40, 30);
        Camera = new SceneObject("camera").Add<Camera>();
        Camera.Transform.Position = new(0, 0, -10);
        var container = Container;
        foreach (var role in (Type[])[typeof(ILevel), typeof(ISaveProgress), typeof(IBottomBarSize), typeof(IVibro)])
            container.Bind(role).FromInstance(this);
        container.BindInstance(Camera);
        container.BindInstance(new CameraController.Settings());
        container.BindInstance(new CameraMover.Settings());
        container.BindInstance(new CoreInputSettings());
        container.BindInstance(new TopBar.Settings());
        container.Bind<InputActions>().AsSingle();
        container.BindInterfaces<SafeArea>().AsSingle();
        container.BindInterfaces<TopBar>().AsSingle();
        container.Install<CoreInputInstaller>();
        container.BindInstance(new CoreFX.Settings());
        container.BindInterfaces<CoreFX>().AsSingle().WithArguments(missStyle);
        _hooks = new(container);
        Get<IPickObserver>().Pick += item => Heard.Add($"found {item.Type}, {Hidden.Count} left");
        Get<IPickObserver>().Miss += point => Heard.Add($"missed {point.X} {point.Y}");
        Get<ICoreObserver>().RightClick += () => Heard.Add("right");
        Get<ICoreObserver>().MissClick += point => Heard.Add($"wrong {point.X} {point.Y}");
    }

    public HeadlessHost Host { get; }
    public Container Container { get; } = new();
    public Camera Camera { get; }
    public Vector2 Size { get; }
    public List<IPickableItem> Hidden { get; } = [];
    public List<string> Heard { get; } = [];
    public List<HapticType> Felt { get; } = [];
    public float BarHeight { get; set; } = 280;
    public Vector2 Middle => Host.App.Screen.Size / 2;

    /// <summary>Starts the level as its loop does.</summary>
    public InputStage Play()
    {
        _hooks.Initialize();
        foreach (var part in Container.ResolveOwn<ILifecycle>())
            part.Play();
        new SceneObject("loop").Add<Loop>(loop => (loop.Hooks, loop.Parts) = (_hooks, Container.ResolveOwn<IRefresh>()));
        Host.Run();
        return this;
    }

    public T Get<T>()
        where T : class => Container.Resolve<T>();

    /// <summary>The point of the picture under a point of the screen.</summary>
    public Vector2 Under(Vector2 point)
    {
        var world = Camera.ScreenToWorld(new(point, 0));
        return new(world.X, world.Y);
    }

    public Vector2 OnScreen(Vector2 world)
    {
        var point = Camera.WorldToScreen(new(world, 0));
        return new(point.X, point.Y);
    }

    public Thing AddThing(string type, Vector3 position, float size = 1)
    {
        var thing = new SceneObject(type).Add<Thing>(thing => thing.Type = type);
        thing.Transform.Position = position;
        var hit = new SceneObject("hit", thing.Transform);
        hit.Add<BoxCollider>(collider => collider.Size = new(size, size, 1));
        var observer = hit.Add<ClickObserver>(static taps => taps.HearsPresses = InputVersion.IsHeardByThings);
        observer.Click += isOverUI =>
        {
            if (!isOverUI)
                thing.PickTrigger();
        };
        Hidden.Add(thing);
        return thing;
    }

    public void Dispose()
    {
        foreach (var part in Container.ResolveOwn<ILifecycle>())
            part.Stop();
        _hooks.Dispose();
        Host.Dispose();
    }

    bool IRemoteConfig.TryGetValue<T>(string key, out T? value)
        where T : default
    {
        object? found = key switch
        {
            "input_version" => _version,
            "is_use_exact_collaider" => _isExact,
            _ => null,
        };
        value = (T?)found;
        return found != null;
    }

    void ISaveProgress.SaveItem(IPickableItem item) { }

    void ISaveProgress.SaveLevel() { }

    void IVibro.Play(HapticType type) => Felt.Add(type);

    float IBottomBarSize.GetHeight() => BarHeight;

    Vector2 IBottomBarSize.Follow(Vector2 point) => point;

    string ILevel.GetGameType() => "roamly";

    string ILevel.GetID() => "stage";

    string ILevel.GetUID() => "stage";

    ILevelFacade ILevel.GetInstance() => this;

    List<IPickableItem> ILevel.GetHiddenItems() => Hidden;

    List<IPickableItem?> ILevel.GetAllItem() => [.. Hidden];

    Transform ILevelFacade.GetTransform() => Camera.Transform;

    IReadOnlyList<IPickableItem> ILevelFacade.GetItems() => Hidden;

    Bounds ILevelFacade.GetBounds() => new(Vector3.Zero, new(Size / 2, 0));

    LevelCollectionData ILevelFacade.GetCollection() => new();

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

    internal sealed class Thing : Component, IPickableItem
    {
        public event Action<IPickableItem>? Pick;

        public UniqueId UniqueId => throw new NotSupportedException();
        public ClipPlayer Shine => field ??= Object.Add<ClipPlayer>();
        public SpriteRenderer Icon => field ??= Object.Add<SpriteRenderer>();
        public string Type { get; set; } = "";

        public void Activate() => Object.IsActive = true;

        public void Deactivate() => Object.IsActive = false;

        public void PickTrigger() => Pick?.Invoke(this);

        public void ScaleCollider(float factor) { }

        public void SetCompleteState() { }

        public void SetLayer(int layer) { }
    }
}
