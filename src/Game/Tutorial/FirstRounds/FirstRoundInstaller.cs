using Code.Installer.Data;

namespace Code.Tutorial;

/// <summary>Binds the guided finds of a level, and who leads to them.</summary>
abstract class FirstRoundInstaller<T> : SettingsData
    where T : FirstRound
{
    public sealed override void InstallBindings()
    {
        Bind(new ItemSelecter.Settings());
        Container.BindInterfaces<ItemSelecter>().AsSingle();
        Container.BindInterfaces<T>().AsSingle();
    }
}

sealed class DoubleTutorialInstaller : FirstRoundInstaller<DoubleTutor>;

sealed class BWTutorialInstaller : FirstRoundInstaller<BWTutorial>;
