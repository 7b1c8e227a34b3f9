namespace Code.Daily;

/// <summary>The clock of daily pictures and challenges: the time that is left, to which a player can add some.</summary>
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
