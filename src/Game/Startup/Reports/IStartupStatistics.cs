namespace Code.Analytic;

/// <summary>Told how the start goes.</summary>
public interface IStartupStatistics
{
    void TrackModuleInitializationComplete(string module, InitializationResult result);

    void TrackModuleInitializationStarted(string module);

    /// <summary>The player sees the first scene.</summary>
    void TrackStartupComplete();
}

/// <summary>Knows how long the start has taken, and its parts.</summary>
public interface IReadOnlyStartupStatistics
{
    TimeSpan StartupDuration { get; }

    IReadOnlyList<InitializationStats> GetModuleStatistics(string module);
}

public enum InitializationResult
{
    Failed,
    Timeout,
    Successful,
}

/// <param name="StartDate">In universal time.</param>
public readonly record struct InitializationStats(DateTime StartDate, TimeSpan Duration, InitializationResult Result);
