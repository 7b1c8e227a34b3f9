namespace Code.Core.PvP;

/// <inheritdoc cref="IBotTimer"/>
public sealed class BotTimer(MatchClock clock) : IBotTimer, IBotTimerLife, ITickable
{
    bool _isActive;
    float _time,
        _scale = 1;

    public event Action? WakeUp;

    public void SetTime(float seconds) => _time = seconds;

    public void SetScale(float scale) => _scale = scale;

    public void StopTime() => _time = 0;

    public void Start() => _isActive = true;

    public void Stop() => _isActive = false;

    public void Tick()
    {
        if (!_isActive || _time <= 0)
            return;
        _time -= clock.Delta * _scale;
        if (_time <= 0)
            WakeUp?.Invoke();
    }
}
