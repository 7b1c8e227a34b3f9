namespace Code.Daily;

/// <summary>Counts down while it runs. When that is so, <see cref="TimeLimit"/> decides.</summary>
public sealed class Timer : ITimer, ITickable
{
    float _availableTime,
        _totalTime;
    bool _isActive;

    public event Action? OnTimeOut,
        OnChanged;

    public TimeSpan AvailableTime => Whole(_availableTime);

    public TimeSpan TotalTime => Whole(_totalTime);

    public void Start() => _isActive = true;

    public void Stop() => _isActive = false;

    public void Reset(TimeSpan time)
    {
        _availableTime = _totalTime = Seconds(time);
        OnChanged?.Invoke();
    }

    public void Add(TimeSpan time)
    {
        _availableTime += Seconds(time);
        _totalTime = Math.Max(_totalTime, _availableTime);
        OnChanged?.Invoke();
    }

    public void Tick()
    {
        if (!_isActive)
            return;
        if (_availableTime > 0 && Time.Delta > 0)
        {
            _availableTime = Math.Max(0, _availableTime - Time.Delta);
            OnChanged?.Invoke();
        }
        if (_availableTime > 0)
            return;
        _isActive = false;
        OnTimeOut?.Invoke();
    }

    static float Seconds(TimeSpan time) => Math.Max(0, (float)time.TotalSeconds);

    /// <summary>In whole milliseconds.</summary>
    static TimeSpan Whole(float seconds) => new((long)(seconds * 1000.0 + .5) * TimeSpan.TicksPerMillisecond);
}
