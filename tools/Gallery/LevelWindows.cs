using Code.Airplane;
using Code.Challenges;
using Code.Core;
using Code.Data;
using Code.Difference;
using Code.Logic;
using Code.Modes;
using Code.Services.Addressables;
using Code.Services.Advertising;
using Code.Services.Audio;
using Code.Services.Localization;
using Code.Services.SceneLoadService;
using Code.Tutorial;
using Code.UI.Element;
using Code.UI.Scroll;
using Code.UI.Windows;
using Mirvane.Foundation;

namespace Roamly.Gallery;

/// <summary>
/// Opens windows of the game as if over a level in which 14 things are left to find, and half of the quiet time.
/// </summary>
sealed class LevelWindows : ILevel, IAdsTimer, IDifferenceProgress, IDifferenceLevelLoader, ILevelLoader, IAdditionalModeTutorial
{
    readonly AddressablesService _content = new();
    readonly Container _container = new();
    readonly WindowFactory _windows;

    /// <summary>Modes whose lists stand on pages.</summary>
    static readonly GameMode[] Modes =
    [
        GameModes.Shipped.In(SceneLoader.Name.Difference)!,
        GameModes.Shipped.In(SceneLoader.Name.Challenge)!,
    ];

    /// <param name="root">What they lie on.</param>
    public LevelWindows(Transform root)
    {
        AppHost.InitializeAsync();
        App.Current.Content.Add([
            .. WindowTemplates.All,
            .. BreakTemplates.All,
            .. HomeTemplates.Of(new()),
            .. Modes.SelectMany(static mode => mode.AllTemplates),
            HomeOpStrip.Template,
            HomeOpElement.Template,
        ]);
        _container.BindInterfaces<AddressablesService>().FromInstance(_content);
        _container.BindInterfaces<AddressableAssetsProvider>().AsSingle();
        _container.BindInterfaces<ElementFactory>().AsSingle();
        _container.BindInterfacesAndSelf<Prefs>().FromInstance(new Prefs(new()));
        _container.BindInterfaces<LocalizationService>().AsSingle();
        _container.BindInstance(new Sound.Settings());
        _container.BindInterfaces<Sound>().AsSingle();
        _container.BindInterfaces<Progress>().AsSingle();
        _container.BindInterfaces<Consumables>().AsSingle();
        _container.BindInterfacesAndSelf<Ads>().AsSingle();
        _container.BindInterfaces<PuppetShow>().AsSingle();
        _container.BindInterfaces<BannerStrip>().AsSingle();
        _container.Bind(typeof(ILevel), typeof(IAdsTimer), typeof(IAdsTimerView)).FromInstance(this);
        _container.Bind(typeof(IDifferenceProgress), typeof(IDifferenceLevelLoader)).FromInstance(this);
        var library = WindowTemplates
            .Entries.Concat(BreakTemplates.Entries)
            .Concat(HomeTemplates.WindowEntries)
            .Concat(Modes.SelectMany(static mode => mode.Windows));
        _windows = new(root, root, _container, new([.. library]), _content);
        StartAsync().Forget();
    }

    public event Action? WakeUp;

    /// <summary>Whether its windows can be opened yet.</summary>
    public bool IsReady { get; private set; }

    public IWindowFactory Windows => _windows;

    public T Get<T>()
        where T : class => _container.Resolve<T>();

    public void Open(Window window)
    {
        if (IsReady)
            _windows.CreateWindow(window, includeSafeArea: false);
    }

    /// <summary>Puts a window on a page, as soon as there is content for it.</summary>
    public async Task FillAsync(SceneObject page, Window window)
    {
        await Step.Until(() => IsReady, default);
        if (page.Exists())
            _windows.CreateWindow(window, page.Transform);
    }

    /// <summary>The places of the journey to look through, as soon as there is content for them.</summary>
    public async Task ShowPlacesAsync(SceneObject on)
    {
        await Step.Until(() => IsReady, default);
        if (!on.Exists())
            return;
        var strip = _container.Resolve<IElementFactory>().Instantiate(new(HomeOpStrip.Template.Key), on.Transform).Result!;
        strip.Get<TemplateContext>()!.Container.Resolve<IPooledScroll>().MoveToPage(0);
    }

    /// <summary>Two levels with differences are won. None of them can be played here.</summary>
    public int GetIter() => 2;

    int IDifferenceProgress.IncreaseIter() => 2;

    void IDifferenceProgress.SaveProgress() { }

    void IDifferenceLevelLoader.LoadLevel(DifferenceLevelDescriptor descriptor) { }

    void ILevelLoader.MainLevelLoad(int iter, Action? beforeLoad, Action? cancel) { }

    void IAdditionalModeTutorial.Trigger() { }

    void ILevelLoader.Play(LevelRequest request, Action? beforeLoad, Action? cancel) { }

    public float GetCurrent() => 48;

    public float GetTotal() => 90;

    public void SetTimer(float seconds) => WakeUp?.Invoke();

    public void AddTime(float seconds) { }

    public string GetGameType() => "roamly";

    public string GetID() => "it_harbour";

    public string GetUID() => "it_harbour";

    public ILevelFacade GetInstance() => throw new NotSupportedException();

    public List<IPickableItem> GetHiddenItems() => [.. new IPickableItem[14]];

    public List<IPickableItem?> GetAllItem() => [.. new IPickableItem?[60]];

    async Task StartAsync()
    {
        await _content.InitializeAsync(default, null);
        ContentData.AddLoader(App.Current.Content);
        foreach (var mode in GameModes.Shipped.All)
            mode.Content?.Invoke(App.Current.Content);
        var load = _content.LoadAssetAsync<ContentData>("content", default);
        await load.WaitForCompletionAsync(default);
        var journey = new CoreConfig(load.Result!.Levels, new LevelMode(null), GameModes.Shipped);
        journey.Initialize();
        _container.BindInterfacesAndSelf<CoreConfig>().FromInstance(journey);
        _container.BindInstance(new DifferenceConfig(load.Result!.DifferenceLevels, Get<ILocalization>()));
        _container.BindInstance(new ChallengeConfig(load.Result!.ChallengeGroups));
        _container.BindInterfaces<ChallengeProgress>().AsSingle();
        _container.BindInstance<ILevelLoader>(this);
        _container.BindInstance<IAdditionalModeTutorial>(this);
        foreach (var hook in _container.ResolveOwn<IInitializable>())
            hook.Initialize();
        IsReady = true;
    }
}
