using Code.Core;
using Code.Data;
using Code.Logic;
using Code.Main;
using Code.Services.Addressables;
using Code.Services.Localization;
using Code.Services.RemoteLoaderService;
using Code.Services.SceneLoadService;
using Code.UI.Windows;
using Mirvane.Foundation;
using Roamly.Engine;

namespace Code.Airplane.Tests;

/// <summary>The home screen with real content and a player who has come some way.</summary>
sealed class HomeStage : IDisposable, ISceneLoader
{
    readonly Container _run = new();

    public HomeStage(int width = 1080, int height = 1920)
    {
        Host = new(width, height);
        AppHost.InitializeAsync();
        ContentData.AddLoader(Host.App.Content);
        var content = new AddressablesService();
        Finish(content.InitializeAsync(default, null));
        using var data = content.LoadAssetAsync<ContentData>("content", default);
        data.WaitForCompletion();
        Config = new(new LocalizationService(), data.Result!.Levels);
        Config.Initialize();
        Prefs = new(new());
        Progress = new(Prefs, Config);
        _run.BindInstance(Prefs);
        _run.BindInstance(Config);
        _run.BindInstance<IProgress>(Progress);
        _run.BindInstance<ISceneLoader>(this);
        _run.BindInstance<IAddressablesService>(content);
        _run.BindInterfaces<LocalizationService>().AsSingle();
        _run.BindInterfaces<CompleteReader>().AsSingle();
        _run.BindInterfaces<LevelPack>().AsSingle();
        _run.BindInstance(new CollectionAssetProvider());
        _run.BindInterfaces<AddressableAssetsProvider>().AsSingle();
    }

    public HeadlessHost Host { get; }
    public Prefs Prefs { get; }
    public CoreConfig Config { get; }
    public Progress Progress { get; }

    /// <summary>The photo in the middle.</summary>
    public LevelHomePhotoFacade Front =>
        Host
            .App.World.Scenes.FindAll<LevelHomePhotoFacade>(includeInactive: false)
            .MinBy(photo => MathF.Abs(photo.Photo.Transform.Position.X - Host.App.Screen.Width / 2))!;

    /// <summary>Levels that were started.</summary>
    public List<string> Started { get; } = [];

    public void Dispose() => Host.Dispose();

    public string NameOf(int page) => new LocalizationService().GetLocalizedString(Config.GetLevel(page).DisplayedName)!;

    public void Finish(Task task)
    {
        Host.RunUntil(() => task.IsCompleted);
        task.GetAwaiter().GetResult();
    }

    public SceneObject Open()
    {
        _run.Bind<ILevelMode>().To<LevelMode>().AsSingle();
        _run.Bind<IAirplane>().To<Airplane>().AsSingle();
        _run.Bind<ILevelLoader>().To<Fake>().AsSingle();
        
        var screen = new SceneObject("screen", rectangle: true);
        screen.Add<Canvas>();
        var windows = new WindowFactory(screen.Transform, screen.Transform, _run, new(), _run.Resolve<IAddressablesService>());
        _run.BindInstance<IWindowFactory>(windows);
        var tab = HomeTemplates.All.First().Create(screen.Transform);
        _run.InjectTree(tab);
        return tab;
    }

    sealed class Fake : ILevelLoader
    {
        public void MainLevelLoad(int iter, Action? beforeLoad, Action? cancel) { }
    }

    Task ISceneLoader.SilenceLoadMenu(IProgress<float>? progress) => throw new NotSupportedException();

    Task ISceneLoader.SilenceLoadLevel(LevelDescriptor descriptor, SceneLoader.Name name, IProgress<float>? progress) =>
        throw new NotSupportedException();

    Task ISceneLoader.LoadMenu() => throw new NotSupportedException();

    Task ISceneLoader.LoadLevel(int iter) => throw new NotSupportedException();

    Task ISceneLoader.LoadEvent(LevelDescriptor descriptor) => throw new NotSupportedException();

    Task ISceneLoader.LoadLevel(LevelDescriptor descriptor, SceneLoader.Name name)
    {
        Started.Add($"{name} {descriptor.ID}");
        return Task.CompletedTask;
    }
}
