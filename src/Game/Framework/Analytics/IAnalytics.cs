namespace Mirvane.Foundation.Analytics;

/// <summary>Reports how the game is played.</summary>
public interface IAnalytics
{
    /// <summary>Begins an event; it goes out when it is sent.</summary>
    IAnalyticsEventBuilder CreateEvent(string key);

    void SendEvent(IAnalyticsEvent message);

    void SetUserProperty<T>(string key, T value);

    /// <summary>Adds to a property that counts.</summary>
    void AddUserProperty<T>(string key, T value);
}
