namespace Code.Core.PvP;

/// <summary>Tells once that there is somebody to race. It stays while a match is on its way, which may come to nothing.</summary>
public sealed class PvPIntroWindow : Component
{
    public PopUp PopUp = null!;

    public Button Agree = null!;

    public void Construct(IPvPLevelLoader loader)
    {
        Agree.Clicked += () => loader.StartLevel(null, skipSearch: false, withAI: false, onBeforeLoad: null);
        PopUp.Window.Close!.Clicked += () => PopUp.Close();
    }
}
