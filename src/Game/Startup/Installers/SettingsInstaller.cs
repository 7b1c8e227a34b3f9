using Code.Bootstrap;
using Code.Logic;
using Code.Services.Audio;
using Code.UI.Windows;

namespace Code.Installer.Data;

/// <summary>The authored values of the start-up and of the services that live for the whole run.</summary>
public sealed class SettingsInstaller : InstallerBase
{
    public override void InstallBindings()
    {
        Container.BindInstance(new MusicStarter.Settings());
        Container.BindInstance(new Prefs.Settings());
        Container.BindInstance(new Sound.Settings());
        Container.BindInstance(new Music.Settings());
        Container.BindInstance(new ContentDataLoadingStep.Settings());
        Container.BindInstance(new GlobalUIInitializationStep.Settings { RootPrefab = GlobalUI.Root, SafeAreaPrefab = GlobalUI.SafeArea });
        Container.BindInstance(new WindowsLibrary([.. GameTemplates.Windows]));
    }
}
