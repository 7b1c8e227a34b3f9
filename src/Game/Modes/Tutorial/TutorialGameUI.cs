namespace Code.Tutorial;

/// <summary>
/// The first picture cannot be left before everything is found: there is no home yet to which anybody would want to go.
/// </summary>
public sealed class TutorialGameUI
{
    public TutorialGameUI(GameUI hud) => hud.Close.Object.IsActive = false;
}
