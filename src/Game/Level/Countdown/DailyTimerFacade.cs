namespace Code.Daily.Facades;

/// <summary>The clock in the interface of a level.</summary>
public sealed class DailyTimerFacade : Component
{
    public ClockLook Clock = null!;

    public static DailyTimerFacade Build(SceneObject on, Place bar, Place icon)
    {
        var clock = on.Clock(bar, icon);
        clock.IsTicking = true;
        return clock.Object.Add<DailyTimerFacade>(facade => facade.Clock = clock);
    }
}
