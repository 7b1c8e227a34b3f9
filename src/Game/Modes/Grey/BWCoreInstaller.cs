using Code.Tutorial;

namespace Code.Core.BWMode;

/// <summary>Binds a level without colours.</summary>
public sealed class BWCoreInstaller : SearchInstaller
{
    [Inject]
    readonly IBWProgress _progress = null!;

    protected override IProgress OwnProgress => _progress;

    protected override string GroupPlacement => Path.Ads.Placements.Interstitial.BlackAndWhiteGroupCollected;

    protected override void BindMore()
    {
        base.BindMore();
        Container.BindInterfaces<BWColorize>().AsSingle();
        Container.Install<BWTutorialInstaller>();
    }
}
