namespace Mirvane.Foundation.Analytics;

/// <summary>Takes events to where they are counted.</summary>
public interface IAnalyticsService
{
    void SendEvent(IAnalyticsEvent message);
}

/// <summary>Remembers what players have in common.</summary>
public interface IAnalyticsUserPropertiesService
{
    void SetUserProperty<T>(string key, T value);
    void AddUserProperty<T>(string key, T value);
}
