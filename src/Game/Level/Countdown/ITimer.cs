namespace Code.Daily;

/// <summary>The time that is left in a level against the clock.</summary>
public interface ITimer
{
    /// <summary>There is none left. It has stopped.</summary>
    event Action? OnTimeOut;

    event Action? OnChanged;

    TimeSpan AvailableTime { get; }

    /// <summary>What fills the whole bar.</summary>
    TimeSpan TotalTime { get; }

    void Start();

    void Stop();

    /// <summary>Begins anew with so much time.</summary>
    void Reset(TimeSpan time);

    void Add(TimeSpan time);
}
