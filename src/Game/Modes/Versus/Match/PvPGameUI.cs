namespace Code.Core.PvP;

/// <summary>The interface of a match. It asks before the player leaves.</summary>
public sealed class PvPGameUI : GameUI
{
    protected override void GoToMenu() =>
        WindowFactory.CreateWindow<IDialog>(Window.PvPReturn, includeSafeArea: false).SetDenyCallback(() => base.GoToMenu());
}
