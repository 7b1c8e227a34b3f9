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
        Container.BindInstance(
            new Lessons(
                Zoom: AppHost.RemoteConfig.Get<bool>(Path.RemoteConfig.Keys.ZoomTutorial),
                Rule: AppHost.RemoteConfig.Get<bool>(Path.RemoteConfig.Keys.ModeTutorial)
            )
        );
        Container.Bind<OnboardingAnalytic>().AsSingle();
        Container.BindInterfaces<ItemSelecter>().AsSingle();
        Container.BindInterfaces<ZoomChanger>().AsSingle();
        Container.BindInterfaces<BottomBar>().AsSingle();
        Container.BindInterfaces<ModeDescribe>().AsSingle();
        Container.BindInterfaces<HintFocus>().AsSingle();
        Container.BindInterfaces<TutorialStartUp>().AsSingle();
    }

    /// <summary>Those that the configuration can leave out: how to zoom, and what a level can be lost by.</summary>
    public sealed record Lessons(bool Zoom, bool Rule);
}
