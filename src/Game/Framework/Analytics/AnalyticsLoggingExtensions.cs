using System.Collections;
using System.Text;

namespace Mirvane.Foundation.Analytics;

/// <summary>Events and properties as text for the log.</summary>
static class AnalyticsLoggingExtensions
{
    const string LineEnd = "\n\r";

    public static void LogAnalyticEvent(this ILogging logging, string prefix, IAnalyticsEvent message)
    {
        var text = new StringBuilder($"{prefix} sending event '{message.Key}' with parameters:{LineEnd}");
        foreach (var (name, value) in message.Parameters)
            text.Append($"{name} - {value}{LineEnd}");
        logging.Log(LoggingModules.Analytics, text.ToString());
    }

    public static void LogSetUserProperty(this ILogging logging, string prefix, string key, object? value) =>
        logging.Log(LoggingModules.Analytics, $"{prefix} setting user property '{key}' with value: {Text(value)}");

    public static void LogAddUserProperty(this ILogging logging, string prefix, string key, object? value) =>
        logging.Log(LoggingModules.Analytics, $"{prefix} adding user property '{key}' with value: {Text(value)}");

    static string Text(object? value)
    {
        if (value is string or not IEnumerable)
            return $"{value}";
        var text = new StringBuilder(LineEnd);
        if (value is IDictionary map)
            foreach (DictionaryEntry entry in map)
                text.Append($"{entry.Key} - {entry.Value}{LineEnd}");
        else
            foreach (object? item in (IEnumerable)value)
                text.Append($"{item}{LineEnd}");
        return text.ToString();
    }
}
