namespace Code.Installer.Data;

/// <summary>Where windows lie that survive the scenes, and which template belongs to which window.</summary>
public sealed class UIData(GameModes modes) : SettingsData
{
    public GlobalUIInitializationStep.Settings GlobalUISettings { get; init; } =
        new() { RootPrefab = GlobalUI.Root, SafeAreaPrefab = GlobalUI.SafeArea };

    public WindowsLibrary Windows { get; init; } = new([.. GameTemplates.Windows(modes)]);

    public override void InstallBindings()
    {
        Bind(GlobalUISettings);
        Bind(Windows);
    }
}
