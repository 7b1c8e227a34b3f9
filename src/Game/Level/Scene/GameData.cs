namespace Code.Installer.Data;

/// <summary>The settings of a level.</summary>
public sealed class GameData : SettingsData
{
    /// <summary>By this name the configuration knows the scene when it limits the camera.</summary>
    public string GameType { get; init; } = "Game";

    public CameraMover.Settings CameraMover { get; init; } = new();
    public CameraController.Settings CameraController { get; init; } = new();
    public CoreFX.Settings CoreFX { get; init; } = new();
    public WinAnimator.Settings WinAnimator { get; init; } = new();
    public CoreInputSettings InputSettings { get; init; } = new();
    public LevelCoreLoader.Settings LevelCoreLoader { get; init; } = new();

    public override void InstallBindings()
    {
        Bind(Configured<CameraMover.Settings>(static settings => settings.Acceleration = 1e9f) ?? CameraMover);
        Bind(Configured<CameraController.Settings>() ?? CameraController);
        Bind(CoreFX);
        Bind(WinAnimator);
        Bind(InputSettings);
        Bind(LevelCoreLoader);
    }

    /// <summary>The limits from the configuration, if it has some for this scene.</summary>
    T? Configured<T>(Action<T>? complete = null)
        where T : class
    {
        AppHost.RemoteConfig.TryGetValue($"{Path.RemoteConfig.Keys.ZoomPreset}/{GameType}", out T? settings);
        if (settings != null)
            complete?.Invoke(settings);
        return settings;
    }
}
