using Code.Tutorial;

namespace Code.Airplane;

/// <summary>What all layouts of the home tab have in common. Parts start in the order of their bindings.</summary>
abstract class HomeLayoutInstaller : InstallerBase
{
    [Inject]
    readonly Prefs _prefs = null!;

    [Inject]
    readonly MetaConfig _visits = null!;

    /// <summary>Who comes from a place that was won has found the way into it.</summary>
    bool ShowsPlay => _prefs.GetPlayTutor() && !_visits.IsCompleteAnimation();

    bool AsksForRating =>
        AppHost.RemoteConfig.Get<string>(Path.RemoteConfig.Keys.ReviewPlacement) == Path.RemoteConfig.ReviewPlacement.WinScreen
        && !_prefs.WasRateUsShown();

    public sealed override void InstallBindings()
    {
        Container.Install(new AirplaneData());
        Container
            .Bind<AdditionalModes>()
            .AsSingle()
            .WithArguments(AppHost.RemoteConfig.Get<int>(Path.RemoteConfig.Keys.IsEnableAdditionalMode));
        Container.Bind<FoundReader>().AsSingle();
        InstallLayout();
        if (ShowsPlay)
            Container.BindInterfaces<PlayTutor>().AsSingle();
        Container.BindInterfaces<AdditionalModeTutorial>().AsSingle();
        if (AsksForRating)
            Container.BindInterfaces<RateUsDemonstrator>().AsSingle();
        Container.BindInterfaces<Menu>().AsSingle();
        Container.BindInterfaces<MenuOpenObserver>().AsSingle();
        Container.BindInterfaces<WindowOrganizer>().AsSingle().WithArguments(_prefs.IsCompletedAllTutorial() && !ShowsPlay);
        Container.Install<LateInitializeInstaller>();
    }

    /// <summary>Binds how the places of the journey are shown, started and celebrated.</summary>
    protected abstract void InstallLayout();
}
