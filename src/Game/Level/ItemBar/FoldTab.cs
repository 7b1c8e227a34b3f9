namespace Code.UI.Element;

/// <summary>Folds the tray away at a press on its tab, and back.</summary>
public sealed class FoldTab(Button tab, GameUI hud, IBottomBarEditor bar) : IInitializable
{
    public void Initialize() => hud.Answer(tab, bar.Toggle);
}
