using Code.UI.Event.Football;

namespace Code.Modes.Events;

/// <summary>The pill in windows of events that says how long they are still on.</summary>
static class SeasonClock
{
    public static void Build(SceneObject on, float y)
    {
        var left = on.Stock(Art.Icons.Timer, Place.Around(Art.Vista.Column / 2, y, 320, 66), Words.Plain(""), 36).Amount;
        left.Object.Add<TimerFacade>(timer => (timer.Timer, timer.FormatDayKey) = (left, "ui_time_left"));
    }
}
