using Code.Services.Audio;
using Code.UI.Windows;

namespace Code.Installer;

/// <summary>Connects the switches of the settings window with the services that they switch.</summary>
public sealed class SettingInstaller(SettingUI view) : InstallerBase
{
    [Inject]
    public ISoundEditor SoundEditor { get; private set; } = null!;

    [Inject]
    public IMusicEditor MusicEditor { get; private set; } = null!;

    [Inject]
    public IVibroEditor VibroEditor { get; private set; } = null!;

    public override void InstallBindings()
    {
        Bind(SoundEditor, view.Sound);
        Bind(MusicEditor, view.Music);
        Bind(VibroEditor, view.Vibro);
    }

    void Bind(IToggleEditor editor, Toggle toggle) =>
        Container.BindInterfaces<SettingToggle>().AsCached().WithArguments(editor, toggle);
}
