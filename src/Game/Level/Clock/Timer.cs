namespace Code.Core.Timer;

/// <summary>Counts down while the player searches: neither behind a window nor while another program is in front.</summary>
public sealed class Timer(IApplicationFocusObserver focusObserver, IWindowFactory windowFactory, IGlobalWindowFactory? questions)
    : IInitializable,
        IDisposable,
        ITickable,
        ILifecycle,
        ITimer
{
    double _timer;
    bool _hasFocus,
        _active;

    public event Action? WakeUp;

    public void Initialize() => focusObserver.ChangeApplicationFocus += ChangeFocus;

    public void Dispose() => focusObserver.ChangeApplicationFocus -= ChangeFocus;

    public void Play() => _hasFocus = true;

    public void Stop() => _hasFocus = false;

    public double GetTotalSeconds() => _timer;

    /// <summary>Questions of the whole game, such as that of a full disk, cover the level as well.</summary>
    public bool IsActive() =>
        _active && _hasFocus && windowFactory.ActiveWindowsCount == 0 && questions is not { ActiveWindowsCount: > 0 };

    public void AddTime(double seconds)
    {
        _active = true;
        _timer += Math.Max(0, seconds);
    }

    public void RemoveTime(double seconds) => _timer = Math.Max(_timer - Math.Max(0, seconds), 0);

    public void ChangeFocus(bool hasFocus) => _hasFocus = hasFocus;

    public void Tick()
    {
        if (!IsActive())
            return;
        _timer -= Time.Delta;
        if (_timer > 0)
            return;
        _active = false;
        WakeUp?.Invoke();
    }
}
