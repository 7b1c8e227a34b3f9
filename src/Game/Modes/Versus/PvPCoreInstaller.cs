using Code.Core.Generation;
using Code.Installer;
using Code.Services.Advertising;

namespace Code.Core.PvP;

/// <summary>Binds a match.</summary>
sealed class PvPCoreInstaller : SearchInstaller
{
    [Inject]
    readonly PvPCoreConfig _config = null!;

    protected override void BindLevelSave() => Container.BindInterfaces<SavePvPLevelData>().AsSingle();

    protected override void BindLevelLoader() =>
        Container.BindInterfaces<GenerateLevelCoreLoader>().AsSingle().WithArguments(MatchSize.Read()).Eager();

    protected override void BindWinAnimator() => Container.BindInterfaces<WinAnimator>().AsSingle().WithArguments(false);

    protected override void BindReport() { }

    protected override void BindConfig() => Container.Bind<IGameConfig>().FromInstance(_config);

    protected override void BindAds() => Container.BindInterfacesAndSelf<PvPAds>().AsSingle();

    protected override void BindMore()
    {
        Container.Install<PvPData>();
        Container.Install<BotData>();
        Container.BindInterfaces<StartWhenReady>().AsSingle();
    }
}
