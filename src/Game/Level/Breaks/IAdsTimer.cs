namespace Code.Services.Advertising;

/// <summary>How long it is quiet.</summary>
public interface IAdsTimerView
{
    /// <summary>Seconds that are left.</summary>
    float GetCurrent();

    /// <summary>Seconds that there were in the beginning.</summary>
    float GetTotal();
}

/// <summary>Counts the seconds in which the player searches. At zero it stops until it gets new ones.</summary>
public interface IAdsTimer : IAdsTimerView
{
    event Action WakeUp;

    void SetTimer(float seconds);

    void AddTime(float seconds);
}
