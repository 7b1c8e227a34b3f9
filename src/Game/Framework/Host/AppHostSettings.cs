namespace Mirvane.Foundation;

/// <summary>What the host starts with.</summary>
public sealed class AppHostSettings
{
    static readonly PerApp<AppHostSettings> Running = new(() => new());

    public static AppHostSettings Instance => Running.Value;

    /// <summary>Run one after the other when the host is initialized.</summary>
    public List<IInitializer> Initializers { get; } = [new PelloqServicesInitializer()];

    /// <summary>Whose lines reach the log.</summary>
    public LoggingModules DebugLoggingMask { get; set; }

    public bool IsModuleLoggingEnabled(LoggingModules module) => (module & DebugLoggingMask) != 0;
}
