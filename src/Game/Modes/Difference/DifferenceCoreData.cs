namespace Code.Difference;

/// <summary>The settings of a level with differences.</summary>
sealed class DifferenceCoreData : SettingsData
{
    public DifferenceCameraController.Settings CameraSettings { get; init; } = new();
    public DifferenceInput.Settings InputSettings { get; init; } = new();
    public CoreInputSettings InputSettingsV2 { get; init; } = new();

    /// <summary>How the pictures glide on after a drag: as in the journey.</summary>
    public CameraMover.Settings Glide { get; init; } = new();

    public DifferenceItemSelector.Settings DifferenceItemSelector { get; init; } = new();
    public DifferenceErrorHandler.Settings DifferenceErrorHandler { get; init; } = new();
    public DifferenceFocusHint.Settings DifferenceFocusHint { get; init; } = new();

    public override void InstallBindings()
    {
        Bind(CameraSettings);
        Bind(InputSettings);
        Bind(InputSettingsV2);
        Bind(Glide);
        Bind(DifferenceItemSelector);
        Bind(DifferenceErrorHandler);
        Bind(DifferenceFocusHint);
    }
}
