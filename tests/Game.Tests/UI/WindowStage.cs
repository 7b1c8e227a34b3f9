using Code.Core.Coins;
using Code.Data;
using Code.Logic;
using Code.Services.Addressables;
using Code.Services.Audio;
using Code.Services.Localization;
using Code.UI;
using Code.UI.Windows;
using Code.Utility;
using Mirvane.Foundation;
using Roamly.Engine;

namespace Code.Tests;

/// <summary>A screen on which the game's windows can open, with the real services behind them.</summary>
sealed class WindowStage : IDisposable
{
    public WindowStage(int width = 1080, int height = 1920, Action<Container>? bind = null)
    {
        Host = new(width, height);
        AppHost.InitializeAsync().Wait();
        var content = new AddressablesService();
        Host.App.Content.Add([.. WindowTemplates.All]);
        var start = content.InitializeAsync(default, null);
        Host.RunUntil(() => start.IsCompleted);
        Container.BindInterfaces<AddressablesService>().FromInstance(content);
        Container.BindInterfacesAndSelf<Prefs>().FromInstance(new Prefs(new()));
        Container.BindInterfaces<Consumables>().AsSingle();
        Container.BindInterfaces<LocalizationService>().AsSingle();
        Container.BindInstance(new Sound.Settings());
        Container.BindInterfaces<Sound>().AsSingle();
        Container.BindInstance(new Music.Settings());
        Container.BindInterfaces<Music>().AsSingle();
        Container.BindInterfaces<Vibro>().AsSingle();
        Container.BindInstance(CoinsRemoteData.Read());
        Container.BindInterfaces<CoinsHandler>().AsSingle();
        Container.Bind<ICoroutineRunner>().FromInstance(new SceneObject("routines").Add<CoroutineRunner>());
        bind?.Invoke(Container);
        var root = new SceneObject("windows", rectangle: true);
        root.Add<Canvas>();
        Windows = new(root.Transform, root.Transform, Container, new([.. WindowTemplates.Entries]), content);
        Container.BindInterfaces<WindowFactory>().FromInstance(Windows);
        foreach (var hook in Container.ResolveOwn<IInitializable>())
            hook.Initialize();
    }

    public HeadlessHost Host { get; }
    public Container Container { get; } = new();
    public WindowFactory Windows { get; }

    public T Get<T>()
        where T : class => Container.Resolve<T>();

    /// <summary>Presses what the player would press, where it lies.</summary>
    public void Tap(Component part)
    {
        var point = part.Transform.Position;
        Host.Tap(new(point.X, point.Y));
    }

    public void Dispose() => Host.Dispose();
}
