namespace Mirvane.Foundation.RemoteConfig;

/// <summary>Asks the registered sources; the first that knows a value gives it.</summary>
public sealed class CommonRemoteConfig : IRemoteConfig
{
    public bool TryGetValue<T>(string key, out T? value)
    {
        AppHost.Logging.Log(LoggingModules.RemoteConfig, $"[Foundation.RemoteConfig] requesting remote value for key '{key}'");
        foreach (var service in AppHost.ServiceContainer.GetServices<IRemoteConfigService>() ?? [])
            if (service!.TryGetValue(key, out value))
                return true;
        value = default;
        return false;
    }
}
