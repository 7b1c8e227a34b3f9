namespace Code.Core.PvP;

/// <summary>Binds a match.</summary>
sealed class PvPCoreInstaller : SearchInstaller
{
    [Inject]
    readonly PvPCoreConfig _config = null!;

    protected override void BindLevelSave()
    {
        Container.BindInterfaces<PvPGame>().AsSingle();
        Container.BindInterfaces<SavePvPLevelData>().AsSingle();
    }

    protected override void BindLevelLoader() =>
        Container.BindInterfaces<GenerateLevelCoreLoader>().AsSingle().WithArguments(MatchSize.Read()).Eager();

    protected override void BindWinAnimator()
    {
        BindIncome(Path.Coin.Incomes.PvPWinDefault);
        Container
            .BindInterfaces<WinAnimator>()
            .AsSingle()
            .WithArguments(false, new WinAnimator.Settings { Win = Window.WinPvP, ClosesOthers = true });
    }

    protected override void BindReport() { }

    protected override void BindConfig() => Container.Bind<IGameConfig>().FromInstance(_config);

    protected override void BindAds() => Container.BindInterfacesAndSelf<PvPAds>().AsSingle();

    protected override void BindMore()
    {
        Container.Install<PvPData>();
        Container.Install<BotData>();
        Container.BindInterfaces<PvPStateTracker>().AsSingle();
        Container.BindInterfaces<PvPConnection>().AsSingle();
        Container.BindInterfaces<PvPSound>().AsSingle();
        Container.BindInterfaces<PvPCoreAnalytic>().AsSingle();
        Container.Install<CurtainEventsInstaller>();
    }
}
