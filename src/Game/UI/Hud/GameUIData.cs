namespace Code.Installer.Data;

/// <summary>The settings of a level's interface.</summary>
public sealed class GameUIData : SettingsData
{
    public ScrollBar.Settings ScrollBar { get; init; } = new();
    public InfoPanel.Settings InfoPanel { get; init; } = new();
    public ItemPickAnimator.Settings ItemPickAnimator { get; init; } = new();
    public FocusHint.Settings Hint { get; init; } = new();
    public MagnetHint.Settings MagnetHint { get; init; } = new();
    public CompassHint.Settings CompassHint { get; init; } = new();
    public BottomBar.Settings BottomBar { get; init; } = new();
    public TopBar.Settings TopBar { get; init; } = new();

    public override void InstallBindings()
    {
        Bind(ScrollBar);
        Bind(InfoPanel);
        Bind(ItemPickAnimator);
        Bind(Hint);
        Bind(MagnetHint);
        Bind(CompassHint);
        Bind(BottomBar);
        Bind(TopBar);
    }
}
