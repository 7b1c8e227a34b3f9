/*
 * Decides at late start whether to show the first step of the daily tutorial, and if so lays a
 * window over the daily tab. A click on the tab or beside it leads to End, which closes the
 * window.
 */
using static Code.Data.Path.Analytic;

namespace Code.Tutorial;

/// <summary>Points at the tab of the daily pictures while the first place is half finished.</summary>
public sealed class DailyTutorFirst(IWindowFactory windows, IProgress progress, NavigationBar bar, Prefs prefs)
    : ILateInitializable
{
    DailyTutorFirstFacade? _window;
    NavigationButton? _tab;

    public void LateInitialize()
    {
        _tab = bar.GetButton(Path.UI.Tabs.Daily);
        // Goes on only if the tab exists and the first place is begun but not complete; with
        // nothing found yet, the tutorial is marked as done and doesn't start.
        if (_tab == null || progress.GetData(0) is not { Complete: false, FindItem.Count: > 0 })
        {
            prefs.SetDailyTutor();
            return;
        }
        AppHost.Analytics.CreateEvent(Event.DailyTutorStart).Send();
        _window = windows.CreateWindow<DailyTutorFirstFacade>(Window.TutorialDailyFirst, includeSafeArea: false);
        _window.Take(_tab.Rect);
        _window.Shine();
        _window.Beside.Clicked += End;
        _tab.OnClicked += OnClicked;
    }

    void OnClicked(string tab)
    {
        AppHost.Analytics.CreateEvent(Event.DailyTutorStep).Send();
        End();
    }

    void End()
    {
        // The tab belongs to the bar and outlives this step, so the handler has to be taken off
        // it.
        _tab!.OnClicked -= OnClicked;
        _window!.Close();
    }
}
