namespace Code.Core;

/// <summary>Gives a level against the clock more time. Other hints can work meanwhile.</summary>
public sealed class TimerHint(ITimer timer, TimeSpan seconds) : ITimerHint
{
    public bool IsActive => false;

    public void Use() => timer.Add(seconds);
}
