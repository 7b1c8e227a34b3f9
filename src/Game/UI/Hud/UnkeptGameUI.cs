namespace Code.UI;

/// <summary>The interface of a level whose finds nobody keeps. Who has found something is asked before it is lost.</summary>
public sealed class UnkeptGameUI : GameUI
{
    ILevel _level = null!;

    void Construct(ILevel level) => _level = level;

    protected override void GoToMenu()
    {
        if (_level.Left < _level.GetAllItem().Count)
            WindowFactory.AskToLeave(base.GoToMenu);
        else
            base.GoToMenu();
    }
}
