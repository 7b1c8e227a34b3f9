namespace Code.Core.SniperMode;

/// <summary>The settings of a search with the spyglass.</summary>
public sealed class SniperModeData : SettingsData
{
    public JoystickWorldMover.Settings JoystickWorldMover { get; init; } = new();
    public SniperDecoration.Settings SniperDecoration { get; init; } = new();
    public ItemAutoCollect.Settings ItemAutoCollect { get; init; } = new();

    public override void InstallBindings()
    {
        Bind(JoystickWorldMover);
        Bind(SniperDecoration);
        Bind(ItemAutoCollect);
    }
}
