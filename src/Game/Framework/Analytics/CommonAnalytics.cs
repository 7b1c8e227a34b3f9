namespace Mirvane.Foundation.Analytics;

/// <summary>Writes everything to the log and passes it on to all registered services.</summary>
public sealed class CommonAnalytics : IAnalytics
{
    const string Prefix = "[Foundation.Analytics]";

    public IAnalyticsEventBuilder CreateEvent(string key) => new GenericAnalyticsEventBuilder(this, key);

    public void SendEvent(IAnalyticsEvent message)
    {
        AppHost.Logging.LogAnalyticEvent(Prefix, message);
        foreach (var service in AppHost.ServiceContainer.GetServices<IAnalyticsService>() ?? [])
            service!.SendEvent(message);
    }

    public void SetUserProperty<T>(string key, T value)
    {
        AppHost.Logging.LogSetUserProperty(Prefix, key, value);
        foreach (var service in AppHost.ServiceContainer.GetServices<IAnalyticsUserPropertiesService>() ?? [])
            service!.SetUserProperty(key, value);
    }

    public void AddUserProperty<T>(string key, T value)
    {
        AppHost.Logging.LogAddUserProperty(Prefix, key, value);
        foreach (var service in AppHost.ServiceContainer.GetServices<IAnalyticsUserPropertiesService>() ?? [])
            service!.AddUserProperty(key, value);
    }
}
