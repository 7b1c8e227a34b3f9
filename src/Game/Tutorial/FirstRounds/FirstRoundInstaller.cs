namespace Code.Tutorial;

/// <summary>Binds who leads to the first finds of a way to play.</summary>
abstract class FirstRoundInstaller<T> : InstallerBase
    where T : FirstRound
{
    public sealed override void InstallBindings()
    {
        Container.Install<GuidedFindInstaller>();
        Container.BindInterfaces<T>().AsSingle();
    }
}

sealed class DoubleTutorialInstaller : FirstRoundInstaller<DoubleTutor>;

sealed class BWTutorialInstaller : FirstRoundInstaller<BWTutorial>;
