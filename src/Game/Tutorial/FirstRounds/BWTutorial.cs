namespace Code.Tutorial;

/// <summary>How far the player knows pictures without colours.</summary>
public enum BWTutorialStep
{
    Intro = 10,
    Select = 20,
    Info = 30,
    Complete = 99,
}

/// <summary>Shows the first thing that has lost its colours.</summary>
public sealed class BWTutorial(
    ILevel level,
    IItemSelecter selecter,
    IWindowFactory windows,
    IWinObserver winObserver,
    ICameraMover mover,
    Camera camera,
    GameUI hud,
    ILifeEditor? lives,
    Prefs prefs
) : FirstRound(level, selecter, windows, winObserver, mover, camera, hud, lives, Known)
{
    static readonly Steps Known = new((int)BWTutorialStep.Intro, (int)BWTutorialStep.Select, (int)BWTutorialStep.Complete);

    protected override int Step
    {
        get => prefs.GetBWTutorial();
        set => prefs.SetBWTutorial(value);
    }

    protected override Window Greeting => Window.IntroBW;

    protected override Window Praise => Window.CompleteBW;

    protected override void Lead(IPickableItem first) => LeadTo(first, () => Finish(first), Path.Localization.BWTutorialCollect);
}
