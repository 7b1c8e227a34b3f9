/*
 * Opens a window over the calendar's play button and waits for a click there or beside it. Both
 * ways end in End, which marks the tutorial as done.
 */
using static Code.Data.Path.Analytic;

namespace Code.Tutorial;

/// <summary>Points at the button that starts the picture of a day.</summary>
public sealed class DailyTutorSecond(IWindowFactory windows, CalendarFacade calendar, Prefs prefs) : IInitializable
{
    DailyTutorFacade? _window;

    public void Initialize()
    {
        _window = windows.CreateWindow<DailyTutorFacade>(Window.TutorialDailySecond, includeSafeArea: false);
        _window.Take(calendar.Play.Rect);
        _window.Shine();
        _window.Beside.Clicked += End;
        calendar.Play.Clicked += OnClicked;
    }

    /// <summary>
    /// Only a click on the button counts as completing the tutorial; one beside it goes straight to
    /// End and sends no event.
    /// </summary>
    void OnClicked()
    {
        AppHost.Analytics.CreateEvent(Event.DailyTutorComplete).Send();
        End();
    }

    void End()
    {
        calendar.Play.Clicked -= OnClicked;
        _window!.Close();
        prefs.SetDailyTutor();
    }
}
