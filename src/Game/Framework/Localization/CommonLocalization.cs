using System.Globalization;

namespace Mirvane.Foundation.Localization;

/// <summary>Asks the registered services; the first that knows a text gives it.</summary>
public sealed class CommonLocalization : ILocalizationService
{
    public bool TryGetValue(CultureInfo culture, string id, bool isBold, out string? value, out Font? font)
    {
        Log($"trying to get value for ID '{id}'");
        foreach (var service in AppHost.ServiceContainer.GetServices<ILocalizationService>() ?? [])
        {
            if (!service!.TryGetValue(culture, id, isBold, out value, out font))
                continue;
            Log($"retrived value '{value}' for ID '{id}'");
            return true;
        }
        (value, font) = (null, null);
        return false;
    }

    static void Log(string text) => AppHost.Logging.Log(LoggingModules.Localization, "[Foundation.Localization] " + text);
}
