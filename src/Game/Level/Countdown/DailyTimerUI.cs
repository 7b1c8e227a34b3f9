namespace Code.Daily.UI;

/// <summary>Shows on the clock of a level how much time is left.</summary>
public sealed class DailyTimerUI(ITimer timer, DailyTimerFacade facade) : IInitializable, IDisposable
{
    public void Initialize()
    {
        UpdateView();
        timer.OnChanged += UpdateView;
    }

    public void Dispose() => timer.OnChanged -= UpdateView;

    void UpdateView() => facade.Clock.Show(timer.AvailableTime.TotalSeconds, timer.TotalTime.TotalSeconds);
}
