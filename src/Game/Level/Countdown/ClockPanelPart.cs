namespace Code.Daily.UI;

/// <summary>The panel at the top with the clock in the place of what is found, if the level has a limit.</summary>
public sealed class ClockPanelPart(bool hasLimit) : PanelPart
{
    DailyTimerFacade _clock = null!;

    protected override void BuildProgress(SceneObject panel)
    {
        if (hasLimit)
            _clock = DailyTimerFacade.Build(panel, (232, 98, 654, 50), Place.Around(226, 120, 86, 86));
        else
            base.BuildProgress(panel);
    }

    protected override void BindProgress()
    {
        if (hasLimit)
            Container.BindInterfaces<DailyTimerUI>().AsSingle().WithArguments(_clock);
        else
            base.BindProgress();
    }
}
