namespace Code.Installer;

/// <summary>Connects the switches of the settings window with the services that they switch.</summary>
public sealed class SettingInstaller(SettingUI view) : InstallerBase
{
    [Inject]
    readonly ISoundEditor _sound = null!;

    [Inject]
    readonly IMusicEditor _music = null!;

    [Inject]
    readonly IVibroEditor _vibro = null!;

    [Inject]
    readonly IBigScale _bigScale = null!;

    public override void InstallBindings()
    {
        Bind(_sound, view.Sound);
        Bind(_music, view.Music);
        Bind(_vibro, view.Vibro);
        if (view.BigScale != null)
            Container.BindInterfaces<BigScaleToggle>().AsSingle().WithArguments(_bigScale, view.BigScale);
        Bind(new FullScreen(), view.FullScreen);
        if (view.Language != null)
            Container.BindInterfaces<LanguageSelector>().AsSingle().WithArguments(view.Language);
    }

    void Bind(IToggleEditor editor, Toggle toggle) =>
        Container.BindInterfaces<SettingToggle>().AsCached().WithArguments(editor, toggle);
}
