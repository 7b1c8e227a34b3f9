namespace Code.Tutorial;

/// <summary>How far the player knows pairs.</summary>
public enum DoubleTutorStep
{
    Intro = 10,
    First = 20,
    Second = 30,
    Info = 40,
    Complete = 99,
}

/// <summary>Shows the first pair: a thing, and then its twin.</summary>
public sealed class DoubleTutor(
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
    static readonly Steps Known = new((int)DoubleTutorStep.Intro, (int)DoubleTutorStep.First, (int)DoubleTutorStep.Complete);

    readonly ILevel _level = level;

    protected override int Step
    {
        get => prefs.GetDoubleTutor();
        set => prefs.SetDoubleTutor(value);
    }

    protected override Window Greeting => Window.IntroDouble;

    protected override Window Praise => Window.CompleteDouble;

    protected override void Lead(IPickableItem first) =>
        LeadTo(first, () => LeadToTwin(first), Path.Localization.DoubleTutorialCollectFirst);

    void LeadToTwin(IPickableItem first)
    {
        var twin = _level.GetHiddenItems().Find(item => item != first && item.Type == first.Type);
        if (twin != null)
            LeadTo(twin, () => Finish(twin), Path.Localization.DoubleTutorialCollectSecond);
        else
            Finish(first);
    }
}
