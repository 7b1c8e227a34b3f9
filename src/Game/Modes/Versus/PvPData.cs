namespace Code.Core.PvP;

/// <summary>The settings of a match.</summary>
public sealed class PvPData : SettingsData
{
    public GenerateLevelCoreLoader.Settings GenerateLevelCoreLoader { get; init; } = new();
    public SearchIconAnimation.Settings SearchIconAnimation { get; init; } = new();

    public override void InstallBindings()
    {
        Bind(GenerateLevelCoreLoader);
        Bind(SearchIconAnimation);
    }
}
