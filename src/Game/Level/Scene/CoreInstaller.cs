using Code.Core;
using Code.Core.Life;
using Code.Data;
using Code.Logic;
using Code.Services.Advertising;
using Mirvane.Foundation;

namespace Code.Installer;

/// <summary>
/// Binds a level of the journey. Its parts begin, work and end in the order in which they stand here.
/// </summary>
public sealed class CoreInstaller : InstallerBase
{
    /// <summary>The rule that counts lives, as the configuration calls it.</summary>
    const string Life = "Life";

    [Inject]
    public CoreConfig Config { get; private set; } = null!;

    public override void InstallBindings()
    {
        Container.BindInterfaces<Game>().AsSingle();
        Container.BindInterfaces<SaveLevelData>().AsSingle().WithArguments(true);
        BindLevelLoader();
        BindHints();
        Container.BindInterfaces<Items>().AsSingle();
        Container.BindInterfaces<WinObserver>().AsSingle();
        Container.BindInterfaces<WinAnimator>().AsSingle();
        Container.BindInterfaces<CoreFX>().AsSingle().Eager();
        Container.BindInterfaces<ItemPickAnimator>().AsSingle();
        Container.Bind<IGameConfig>().FromInstance(Config);
        Container.BindInterfaces<CoreAdsDummy>().AsSingle();
        if (Remote<string>(Path.RemoteConfig.Keys.RoamlyMode) == Life)
            Container.BindInterfaces<LifeLogic>().AsSingle();
    }

    void BindLevelLoader() =>
        Container
            .BindInterfaces<LevelCoreLoader>()
            .AsSingle()
            .WithArguments(
                Remote<LevelQuality>(Path.RemoteConfig.Keys.LevelQuality),
                Remote<string>(Path.RemoteConfig.Keys.LevelItemPlace) ?? Path.RemoteConfig.ItemPlace.Old
            );

    void BindHints()
    {
        if (Remote<string>(Path.RemoteConfig.Keys.HintAvailable) == Path.RemoteConfig.ALL)
        {
            Container.BindInterfacesAndSelf<CompassHint>().AsSingle();
            Container.BindInterfacesAndSelf<MagnetHint>().AsSingle();
        }
        Container.BindInterfacesAndSelf<FocusHint>().AsSingle();
        Container.BindInterfacesAndSelf<Hint>().AsSingle();
    }

    static T? Remote<T>(string key)
    {
        AppHost.RemoteConfig.TryGetValue(key, out T? value);
        return value;
    }
}
