namespace Code.Core.PvP;

/// <summary>The settings of the search.</summary>
public sealed class SearchWindowData : SettingsData
{
    public SearchWindowAnimator.Settings SearchWindowAnimator { get; init; } = new();
    public SearchWindow.Settings SearchWindow { get; init; } = new();

    public override void InstallBindings()
    {
        Bind(SearchWindowAnimator);
        Bind(SearchWindow);
    }
}
