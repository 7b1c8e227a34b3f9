using System.Collections;
using System.Globalization;
using Code.Airplane;

namespace Code.UI.Event.Football;

/// <summary>Counts down to the end of an event.</summary>
public sealed class TimerFacade : Component
{
    ILocalization _texts = null!;
    ICoroutineRunner _routines = null!;
    DateTime _end;
    string _dayFormat = "";
    bool _isRunning;

    public Label Timer = null!;

    /// <summary>The text that shows days and hours.</summary>
    public string FormatDayKey = "";

    /// <summary>Raised every second once the event is over.</summary>
    public event Action? TimeOut;

    public void Construct(ILocalization texts, ICoroutineRunner routines, EventData data) =>
        (_texts, _routines, _end) = (texts, routines, data.End);

    protected override void OnFirstFrame()
    {
        _isRunning = true;
        _texts.OnChangeLanguage += ChooseFormat;
        ChooseFormat();
        _routines.StartCoroutine(Tick(), this);
    }

    protected override void OnDestroyed()
    {
        if (!_isRunning)
            return;
        _isRunning = false;
        _routines.StopAllCoroutinesForTarget(this);
        _texts.OnChangeLanguage -= ChooseFormat;
    }

    void ChooseFormat()
    {
        if (_end - Time.Today >= TimeSpan.FromDays(1))
            _dayFormat = _texts.GetLocalizedString(FormatDayKey) ?? "{0}d {1}h";
    }

    IEnumerator Tick()
    {
        while (_isRunning)
        {
            Refresh();
            yield return new Routine.Seconds(1);
        }
    }

    void Refresh()
    {
        var left = _end - Time.Today;
        if (left <= TimeSpan.Zero)
            TimeOut?.Invoke();
        else
            Timer.Text =
                left.Days > 0
                    ? string.Format(CultureInfo.InvariantCulture, _dayFormat, left.Days, left.Hours)
                    : left.ToString(@"hh\:mm\:ss", CultureInfo.InvariantCulture);
    }
}
