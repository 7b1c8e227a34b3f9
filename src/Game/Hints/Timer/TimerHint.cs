namespace Code.Core;

/// <summary>Gives a level against the clock more time. Other hints can work meanwhile.</summary>
public sealed class TimerHint(ITimer timer, TimeSpan seconds) : ITimerHint
{
    public bool IsActive => false;

    /// <summary>It is done at once, so a double click would use up two.</summary>
    public void Use()
    {
        timer.Add(seconds);
        SecondTap.Catch();
    }
}
