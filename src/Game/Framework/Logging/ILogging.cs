namespace Mirvane.Foundation;

public interface ILogging
{
    void Log(string text);
}

public static class LoggingExtensions
{
    /// <summary>Writes a line if the settings let this module speak.</summary>
    public static void Log(this ILogging logging, LoggingModules module, string text)
    {
        if (AppHostSettings.Instance.IsModuleLoggingEnabled(module))
            logging.Log(text);
    }
}
