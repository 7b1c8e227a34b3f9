namespace Mirvane.Foundation;

/// <summary>The parts of the framework that write to the log, combinable.</summary>
[Flags]
public enum LoggingModules
{
    Custom = 1,
    AppHost = 2,
    Analytics = 4,
    Advertising = 8,
    RemoteConfig = 32,
    Identification = 64,
    Localization = 128,
}
