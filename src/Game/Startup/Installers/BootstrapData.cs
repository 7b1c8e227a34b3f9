namespace Code.Installer.Data;

/// <summary>The settings of the start-up.</summary>
public sealed class BootstrapData : SettingsData
{
    public MusicStarter.Settings MusicStarterSettings { get; init; } = new();
    public LoadFirstSceneStep.Settings FirstSceneLoadingSettings { get; init; } = new();
    public ContentDataLoadingStep.Settings ContentDataLoadingSettings { get; init; } = new();

    public override void InstallBindings()
    {
        Bind(MusicStarterSettings);
        Bind(FirstSceneLoadingSettings);
        Bind(ContentDataLoadingSettings);
    }
}
