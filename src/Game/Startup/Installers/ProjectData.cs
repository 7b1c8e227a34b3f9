namespace Code.Installer.Data;

/// <summary>The settings of services that live for the whole run.</summary>
public sealed class ProjectData : SettingsData
{
    /// <summary>How the switches of the settings window stand before the player touches them.</summary>
    public Prefs.Settings DefaultSettings { get; init; } = new();

    public Sound.Settings Sound { get; init; } = new();
    public Music.Settings Music { get; init; } = new();
    public PostprocessingController.Settings Postprocessing { get; init; } = new();

    public override void InstallBindings()
    {
        Bind(DefaultSettings);
        Bind(Sound);
        Bind(Music);
        Bind(Postprocessing);
    }
}
