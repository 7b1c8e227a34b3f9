using Code.Tutorial;
using BottomBar = Code.Tutorial.BottomBar;

namespace Code.Installer;

/// <summary>Binds the lessons, as long as the player has not been through them.</summary>
public sealed class CoreTutorialInstaller : InstallerBase
{
    [Inject]
    readonly Prefs _prefs = null!;

    public override void InstallBindings()
    {
        if (_prefs.IsCompletedAllTutorial())
            return;
        Container.Bind<OnboardingAnalytic>().AsSingle();
        Container.BindInterfaces<ItemSelecter>().AsSingle();
        Container.BindInterfaces<ZoomChanger>().AsSingle();
        Container.BindInterfaces<BottomBar>().AsSingle();
        Container.BindInterfaces<ModeDescribe>().AsSingle();
        Container.BindInterfaces<HintFocus>().AsSingle();
        Container.BindInterfaces<TutorialStartUp>().AsSingle();
    }
}
