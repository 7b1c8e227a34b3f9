namespace Code.Services.Advertising;

/// <summary>
/// <inheritdoc cref="IAdsTimer"/> Only those seconds count in which the level is played, in a window that the player looks at,
/// with no other window over it. Unless the configuration says otherwise, the next level goes on where this one ends.
/// </summary>
public sealed class AdsTimer(IWindowFactory windows, IGlobalWindowFactory? questions, Prefs prefs, BreakRules rules)
    : IAdsTimer,
        ILifecycle,
        IInitializable,
        ITickable
{
    float _left,
        _total;
    int _saved;
    bool _isPlaying,
        _isRunning;

    public event Action? WakeUp;

    public float GetCurrent() => _left;

    public float GetTotal() => _total;

    public void Initialize()
    {
        SetTimer(rules.QuietTime);
        if (!rules.ForgetsRest)
            _left = Math.Max(1, prefs.GetStaminaTimer() is > 0 and var rest ? rest : rules.QuietTime);
    }

    public void Play() => _isPlaying = true;

    public void Stop() => _isPlaying = false;

    public void SetTimer(float seconds)
    {
        _left = _total = seconds;
        _isRunning = true;
    }

    public void AddTime(float seconds)
    {
        _left += MathF.Max(0, seconds);
        _isRunning = true;
        Save();
    }

    public void Tick()
    {
        if (!_isRunning)
            return;
        if (_isPlaying && App.Current.HasFocus && windows.ActiveWindowsCount == 0 && questions is not { ActiveWindowsCount: > 0 })
        {
            _left -= Time.Delta;
            Save();
        }
        if (_left > 0)
            return;
        _isRunning = false;
        WakeUp?.Invoke();
    }

    /// <summary>Whole seconds will do.</summary>
    void Save()
    {
        int rest = (int)MathF.Ceiling(_left);
        if (rules.ForgetsRest || rest == _saved)
            return;
        _saved = rest;
        prefs.SetStaminaTimer(rest);
    }
}
