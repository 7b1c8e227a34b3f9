namespace Code.Core.PvP;

/// <summary>The rival's countdown. When it runs out, the rival has found something, and somebody must set it again.</summary>
public interface IBotTimer
{
    event Action? WakeUp;

    /// <summary>Begins anew. With 0 or less it never wakes anybody.</summary>
    void SetTime(float seconds);

    /// <summary>Lets it run so many times as fast, from now on.</summary>
    void SetScale(float scale);

    void StopTime();
}

/// <summary>Lets the countdown run. Without it, it stands still and keeps its time.</summary>
public interface IBotTimerLife
{
    void Start();

    void Stop();
}
