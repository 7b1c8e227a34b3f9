using Code.Analytic;
using Code.Core;
using Code.Core.Life;
using Code.Data;
using Code.Logic;
using Code.Services.Advertising;
using Mirvane.Foundation;

namespace Code.Installer;

/// <summary>
/// Binds a level in which things are searched. Its parts begin, work and end in the order of the steps; a mode replaces steps,
/// never their order.
/// </summary>
public class SearchInstaller : InstallerBase
{
    /// <summary>The rule that counts lives, as the configuration calls it.</summary>
    const string Life = "Life";

    [Inject]
    protected LevelRequest Request { get; private set; } = null!;

    public sealed override void InstallBindings()
    {
        Container.BindInterfaces<Game>().AsSingle();
        BindSave();
        BindLevel();
        BindHints();
        BindItems();
        BindWin();
        Container.BindInterfaces<CoreFX>().AsSingle().Eager();
        BindReport();
        BindFlights();
        BindConfig();
        BindAds();
        BindRule();
    }

    protected virtual void BindSave() => Container.BindInterfaces<SaveLevelData>().AsSingle().WithArguments(true);

    protected virtual void BindLevel() =>
        Container
            .BindInterfaces<LevelCoreLoader>()
            .AsSingle()
            .WithArguments(
                Remote<LevelQuality>(Path.RemoteConfig.Keys.LevelQuality),
                Remote<string>(Path.RemoteConfig.Keys.LevelItemPlace) ?? Path.RemoteConfig.ItemPlace.Old
            );

    protected virtual void BindHints()
    {
        if (HasAllHints)
        {
            Container.BindInterfacesAndSelf<CompassHint>().AsSingle();
            Container.BindInterfacesAndSelf<MagnetHint>().AsSingle();
        }
        Container.BindInterfacesAndSelf<FocusHint>().AsSingle();
        Container.BindInterfacesAndSelf<Hint>().AsSingle();
    }

    protected virtual void BindItems() => Container.BindInterfaces<Items>().AsSingle();

    protected virtual void BindWin()
    {
        Container.BindInterfaces<WinObserver>().AsSingle();
        Container.BindInterfaces<WinAnimator>().AsSingle();
    }

    protected virtual void BindReport() => Container.BindInterfaces<CoreAnalytic>().AsSingle();

    protected virtual void BindFlights() => Container.BindInterfaces<ItemPickAnimator>().AsSingle();

    protected virtual void BindConfig() => Container.BindInterfaces<PlacedLevel>().AsSingle();

    protected virtual void BindAds() => Container.BindInterfaces<CoreAdsDummy>().AsSingle();

    protected virtual void BindRule()
    {
        if (Remote<string>(Path.RemoteConfig.Keys.RoamlyMode) == Life)
            Container.BindInterfaces<LifeLogic>().AsSingle();
    }

    protected static bool HasAllHints => Remote<string>(Path.RemoteConfig.Keys.HintAvailable) == Path.RemoteConfig.ALL;

    protected static T? Remote<T>(string key)
    {
        AppHost.RemoteConfig.TryGetValue(key, out T? value);
        return value;
    }
}
