using Code.Tutorial;
using Keys = Code.Data.Path.RemoteConfig.Keys;

namespace Code.Daily;

/// <summary>Binds a daily picture.</summary>
sealed class DailyInstaller : SearchInstaller
{
    [Inject]
    readonly Prefs _prefs = null!;

    /// <summary>Without a limit there is a clock that never runs, and nobody is offered time.</summary>
    public static bool HasLimit => Limit > 0;

    static int Limit => AppHost.RemoteConfig.Get<int>(Keys.DailyTimeLimit);

    static int Bonus => AppHost.RemoteConfig.Get<int>(Keys.DailyBonusTime);

    protected override void BindLevelSave() => Container.BindInterfaces<DailySaveLevelData>().AsSingle();

    protected override void BindLevelLoader() => Container.BindInterfaces<DailyCoreLoader>().AsSingle();

    protected override void BindHints()
    {
        Container.BindInterfaces<Timer>().AsSingle();
        if (HasLimit)
            Container.BindInterfaces<TimerHint>().AsSingle().WithArguments(TimeSpan.FromSeconds(Bonus));
        Container.BindInterfacesAndSelf<CompassHint>().AsSingle();
        Container.BindInterfaces<DailyMagnetHint>().AsSingle().WithArguments(new DailyMagnetHint.Settings());
        Container.BindInterfacesAndSelf<FocusHint>().AsSingle();
        Container.BindInterfacesAndSelf<Hint>().AsSingle();
    }

    protected override void BindReport() => Container.BindInterfacesAndSelf<DailyCoreAnalytic>().AsSingle();

    protected override void BindFlights() => Container.BindInterfaces<DailyItemPickAnimator>().AsSingle();

    protected override void BindConfig() => Container.BindInterfaces<DailyLevelName>().AsSingle();

    protected override void BindAds() => Container.BindInterfaces<AdsOnWin>().AsSingle();

    protected override void BindMore()
    {
        BindItemSelecter();
        if (!HasLimit)
            return;
        Container.BindInterfaces<DailyTimerController>().AsSingle().WithArguments(new DailyTimerController.Times(Limit, Bonus));
        Container.Install<CurtainEventsInstaller>();
    }

    /// <summary>Whoever has never played a daily picture gets help with its first thing.</summary>
    void BindItemSelecter()
    {
        if (!_prefs.GetDailyCollectTutor())
            return;
        Container.Install<GuidedFindInstaller>();
        Container.BindInterfacesAndSelf<DailyItemSelecter>().AsSingle().WithArguments(HasLimit);
    }
}
