using System.Numerics;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>
/// A match with its real rules and its real rival, at ten frames a second. What belongs to picture and windows is stood in for:
/// the player is somebody who finds a thing when the test says so.
/// </summary>
sealed class MatchStage
    : IDisposable,
        ILevel,
        IPickObserver,
        IPickObserverUser,
        IPvPGameStart,
        IPvPConnection,
        IAds,
        IRemoteConfig
{
    const int Items = 20;

    static readonly Template LostWindow = new("windows/lost", static root => root.Rect.Stretch());

    readonly Container _container = new();
    readonly HookRunner _hooks;
    readonly List<IPickableItem> _hidden;
    readonly List<IPickableItem?> _all;
    bool _isLocked;

    /// <param name="stats">How fast the player was in won matches, if there were any.</param>
    public MatchStage(BotType rival = BotType.V_3, bool withAI = false, PvPStatsData? stats = null, BotData? settings = null)
    {
        AppHost.RemoteConfig = this;
        AppHost.Configure();
        Host.App.Store.Set("pvp_bot", rival.ToString());
        Prefs = new(new());
        if (stats != null)
            Prefs.SetPvPGameStats(stats);
        _hidden = [.. Enumerable.Range(0, Items).Select(static _ => new SceneObject("thing").Add<InputStage.Thing>())];
        _all = [.. _hidden];
        var config = new PvPCoreConfig();
        config.SetLevelData(null!, new(), new(), withAI);
        foreach (var role in GetType().GetInterfaces().Except([typeof(IDisposable), typeof(IRemoteConfig)]))
            _container.Bind(role).FromInstance(this);
        _container.BindInstance(config);
        _container.BindInterfacesAndSelf<Prefs>().FromInstance(Prefs);
        _container.Bind<IWindowFactory>().FromInstance(OpenWindows());
        _container.BindInterfaces<PvPGame>().AsSingle();
        _container.BindInterfaces<SavePvPLevelData>().AsSingle();
        _container.BindInterfaces<WinObserver>().AsSingle();
        _container.BindInterfaces<PvPStateTracker>().AsSingle();
        _container.Install(settings ?? new());
        var label = new SceneObject("score", rectangle: true).Add<Label>();
        _container.Install(new BotInstaller(label.Object.Add<BotGameFacade>(facade => facade.Count = label)));
        _hooks = new(_container);
        Begin();
    }

    public event Action? GameStart,
        ConnectionRecovered;
    public event Action<IPickableItem>? Pick;

    event Action<Vector3>? IPickObserver.Miss
    {
        add { }
        remove { }
    }

    public HeadlessHost Host { get; } = new();
    public Prefs Prefs { get; }
    public PvPProgressData Saved => Prefs.GetPvPProgress();
    public bool IsAdActive { get; set; }

    public bool HasConnection
    {
        get;
        set
        {
            field = value;
            if (value)
                ConnectionRecovered?.Invoke();
        }
    } = true;

    /// <summary>Seconds since the race has begun.</summary>
    public double Clock { get; private set; }

    public int Own => Get<IPlayerTracker>().GetScore();
    public int Other => Get<IBotTracker>().GetScore();
    public bool IsWon => Get<IWinObserver>().IsCompleted;
    public bool IsLost { get; private set; }

    public T Get<T>()
        where T : class => _container.Resolve<T>();

    public MatchStage Race()
    {
        GameStart?.Invoke();
        return this;
    }

    /// <summary>Lets time pass until then, or until the match is over.</summary>
    public void Run(double seconds)
    {
        for (double end = Clock + seconds; Clock < end && !IsWon && !IsLost; Clock += .1)
            Host.App.Frame(.1);
    }

    /// <summary>The player finds something, if they may.</summary>
    public void Find()
    {
        if (_isLocked || _hidden.Count == 0)
            return;
        PickObject(_hidden[0]);
    }

    public void PickObject(IPickableItem item)
    {
        _hidden.Remove(item);
        Pick?.Invoke(item);
    }

    public void Dispose()
    {
        _hooks.Dispose();
        Host.Dispose();
    }

    WindowFactory OpenWindows()
    {
        var content = new AddressablesService();
        Host.App.Content.Add([LostWindow]);
        var start = content.InitializeAsync(default, null);
        Host.RunUntil(() => start.IsCompleted);
        var root = new SceneObject("windows", rectangle: true).Transform;
        var library = new WindowsLibrary([new(Window.LosePvP, LostWindow)]);
        var windows = new WindowFactory(root, root, _container, library, content);
        windows.OnWindowCreated += window => IsLost |= window == Window.LosePvP;
        return windows;
    }

    void Begin()
    {
        _hooks.Initialize();
        foreach (var part in _container.ResolveOwn<ILateInitializable>())
            part.LateInitialize();
        foreach (var part in _container.ResolveOwn<ISceneLoadCompleted>())
            part.CompleteLoadScene();
        foreach (var part in _container.ResolveOwn<ILifecycle>())
            part.Play();
        foreach (var part in _container.ResolveOwn<ILatePlay>())
            part.LatePlay();
        new SceneObject("loop").Add<Loop>(loop => loop.Hooks = _hooks);
    }

    void IPickObserverUser.Play() => _isLocked = false;

    void IPickObserverUser.Stop() => _isLocked = true;

    void IPvPConnection.UpdateConnection() { }

    bool IRemoteConfig.TryGetValue<T>(string key, out T? value)
        where T : default
    {
        value = key == "pvp_item_count" ? (T)(object)Items : default;
        return value != null;
    }

    string ILevel.GetGameType() => "roamly";

    string ILevel.GetID() => "stage";

    string ILevel.GetUID() => "stage";

    ILevelFacade ILevel.GetInstance() => throw new NotSupportedException();

    List<IPickableItem> ILevel.GetHiddenItems() => _hidden;

    List<IPickableItem?> ILevel.GetAllItem() => _all;

    sealed class Loop : Component
    {
        public HookRunner Hooks = null!;

        protected override void OnUpdate() => Hooks.Tick();
    }
}
