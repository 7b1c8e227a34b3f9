using System.Numerics;
using Code.Core;
using Code.Core.Coins;
using Code.Data;
using Code.Input;
using Code.Installer;
using Code.Logic;
using Code.Menu;
using Code.Services.Addressables;
using Code.Services.Audio;
using Code.Services.Localization;
using Code.Services.SceneLoadService;
using Code.Shop;
using Code.UI;
using Code.UI.Windows;
using Code.Utility;
using Mirvane.Foundation;
using Roamly.Engine;
using Roamly.Game.Content.Files;

namespace Code.Tests;

/// <summary>
/// One start of the game, in which levels are played in their real scene, with the real content. Only the home screen and the
/// windows are stood in for.
/// </summary>
sealed class LevelStage : InstallerBase, IDisposable, ISceneLoader
{
    readonly AddressablesService _content = new();

    /// <param name="folder">Where the player's data is kept from start to start.</param>
    public LevelStage(string? folder = null, int width = 1080, int height = 1920)
    {
        Host = new(width, height, folder);
        LevelContent.AddLoaders(Host.App.Content);
        ContentData.AddLoader(Host.App.Content);
        Host.App.Content.Add([.. LevelTemplates.All, .. Enum.GetNames<UI.Windows.Window>().Select(StandIn)]);
        AppHost.InitializeAsync().Wait();
        var start = _content.InitializeAsync(default, null);
        Host.RunUntil(() => start.IsCompletedSuccessfully);
        new SceneObject("project").Add<ProjectContext>(context => context.Installers = [this]);
    }

    public HeadlessHost Host { get; }

    /// <summary>What happened beside the level: windows, and the way home.</summary>
    public List<string> Seen { get; } = [];

    /// <summary>The window that was opened last.</summary>
    public Answer Window => Host.App.World.Scenes.FindAll<Answer>().Last();

    /// <summary>The container of the level.</summary>
    public Container Level { get; private set; } = null!;

    public T Get<T>()
        where T : class => (Level ?? Container).Resolve<T>();

    /// <summary>Plays the level at this place of the order, from when the curtain opens.</summary>
    public void Play(int iter)
    {
        Get<CoreConfig>().SetLevel(iter);
        var scene = Host.App.Content.LoadScene(LevelTemplates.Game.Key);
        Level = scene.Result!.Roots[0].Get<SceneContext>()!.Container;
        Get<IWindowFactory>().OnWindowCreated += window => Seen.Add($"{window}");
        Host.RunUntil(() => Get<ICameraReader>().IsInitialize());
    }

    public void Tap(IPickableItem item) => Tap(((PickableItem)item).Collider.Transform.Position);

    /// <summary>Brings a point of the picture before the camera and taps it.</summary>
    public void Tap(Vector3 place)
    {
        var camera = Get<EnvironmentData>().GameplayCamera;
        Get<ICameraController>().MoveWorldDelta((place - camera.Transform.Position) with { Z = 0 });
        var point = camera.WorldToScreen(place);
        Host.Tap(new(point.X, point.Y));
    }

    public void Dispose() => Host.Dispose();

    public override void InstallBindings()
    {
        Container.BindInterfaces<AddressablesService>().FromInstance(_content);
        Container.Bind<ISceneLoader>().FromInstance(this);
        using var data = _content.LoadAssetAsync<ContentData>(ContentFile.Key, default);
        data.WaitForCompletion();
        Container.Bind<IReadOnlyList<LevelDescriptor>>().FromInstance(data.Result!.Levels);
        BindPlayer();
        BindServices();
        Container.BindInstance(CoinsRemoteData.Read());
        Container.BindInstance(new WindowsLibrary([.. Enum.GetValues<UI.Windows.Window>().Select(Entry)]));
        Container.BindInstance(GameTests.Curtain());
    }

    static Template StandIn(string window) =>
        new(
            "windows/" + window,
            static root => root.Add<TemplateContext>(context => context.Installers = [root.Add<Answer>().Installer]),
            rectangle: true
        );

    static WindowsLibrary.Entry Entry(UI.Windows.Window window) => new(window, new(new($"windows/{window}")));

    void BindPlayer()
    {
        Container.BindInstance(new Prefs.Settings());
        Container.BindInterfacesAndSelf<Prefs>().AsSingle();
        Container.BindInterfacesAndSelf<CoreConfig>().AsSingle();
        Container.BindInterfaces<Progress>().AsSingle();
        Container.BindInterfaces<LevelPack>().AsSingle();
        Container.BindInterfaces<Consumables>().AsSingle();
        Container.Bind<MetaConfig>().AsSingle();
    }

    void BindServices()
    {
        Container.BindInterfaces<LocalizationService>().AsSingle();
        Container.BindInstance(new Sound.Settings());
        Container.BindInterfaces<Sound>().AsSingle();
        Container.BindInterfaces<Vibro>().AsSingle();
        Container.BindInterfaces<SafeArea>().AsSingle();
        Container.Bind<InputActions>().AsSingle();
        Container.BindInterfaces<AvailableHintTracker>().AsSingle();
        Container.Bind<ICoroutineRunner>().FromInstance(new SceneObject("routines").Add<CoroutineRunner>());
    }

    Task ISceneLoader.LoadLevel(int iter) => throw new NotSupportedException();

    Task ISceneLoader.LoadEvent(LevelDescriptor descriptor) => throw new NotSupportedException();

    Task ISceneLoader.LoadMenu()
    {
        Seen.Add("home");
        return Task.CompletedTask;
    }

    Task ISceneLoader.LoadLevel(LevelDescriptor descriptor, SceneLoader.Name name) => throw new NotSupportedException();

    Task ISceneLoader.SilenceLoadMenu(IProgress<float>? progress) => throw new NotSupportedException();

    Task ISceneLoader.SilenceLoadLevel(LevelDescriptor descriptor, SceneLoader.Name name, IProgress<float>? progress) =>
        throw new NotSupportedException();

    /// <summary>A window that answers when the test says so.</summary>
    public sealed class Answer : Component, IDialog
    {
        public Action? Accept,
            Deny;

        public InstallerBase Installer => new Offer(this);

        public void SetAcceptCallback(Action? onAccept) => Accept = onAccept;

        public void SetDenyCallback(Action? onClose) => Deny = onClose;

        sealed class Offer(IDialog dialog) : InstallerBase
        {
            public override void InstallBindings() => Container.BindInstance(dialog);
        }
    }
}
