namespace Code.Analytic;

public sealed class AppStartupStatistics : IStartupStatistics, IReadOnlyStartupStatistics
{
    readonly Dictionary<string, DateTime> _startDates = [];
    readonly Dictionary<string, List<InitializationStats>> _stats = [];

    public TimeSpan StartupDuration { get; private set; }

    static DateTime Now => Time.Today.ToUniversalTime();

    public void TrackModuleInitializationStarted(string module)
    {
        if (!_startDates.TryAdd(module, Now))
            throw new InvalidOperationException($"Initialization start is already tracked for module '{module}'.");
    }

    public void TrackModuleInitializationComplete(string module, InitializationResult result)
    {
        if (!_startDates.TryGetValue(module, out var start))
            throw new InvalidOperationException(
                $"Cannot track initialization completion for module '{module}', since its start isn't tracked."
            );
        if (!_stats.TryGetValue(module, out var stats))
            _stats[module] = stats = [];
        stats.Add(new(start, Now - start, result));
    }

    public IReadOnlyList<InitializationStats> GetModuleStatistics(string module) => _stats.GetValueOrDefault(module) ?? [];

    public void TrackStartupComplete() => StartupDuration = TimeSpan.FromSeconds(Time.RealNow);
}
