using Code.Core.Generation;
using Code.Installer;
using Code.Services.Advertising;

namespace Code.Core.PvP;

/// <summary>Binds a match.</summary>
sealed class PvPCoreInstaller : SearchInstaller
{
    protected override void BindAds() => Container.BindInterfacesAndSelf<PvPAds>().AsSingle();

    protected override void BindMore() => Container.Install<BotData>();
}
