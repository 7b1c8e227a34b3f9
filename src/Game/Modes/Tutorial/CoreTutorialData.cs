using Code.Tutorial;
using BottomBar = Code.Tutorial.BottomBar;

namespace Code.Installer.Data;

/// <summary>The settings of the lessons.</summary>
public sealed class CoreTutorialData : SettingsData
{
    public ItemSelecter.Settings ItemSelecter { get; init; } = new();
    public ZoomChanger.Settings ZoomChanger { get; init; } = new();
    public BottomBar.Settings BottomBar { get; init; } = new();
    public HintFocus.Settings HintFocus { get; init; } = new();

    public override void InstallBindings()
    {
        Bind(ItemSelecter);
        Bind(ZoomChanger);
        Bind(BottomBar);
        Bind(HintFocus);
    }
}
