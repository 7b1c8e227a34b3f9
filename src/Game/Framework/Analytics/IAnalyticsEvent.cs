namespace Mirvane.Foundation.Analytics;

public interface IAnalyticsEvent
{
    string Key { get; }

    /// <summary>In the order in which they were added.</summary>
    IReadOnlyDictionary<string, object?> Parameters { get; }
}

public interface IAnalyticsEventBuilder
{
    /// <summary>A name can be added once.</summary>
    IAnalyticsEventBuilder AddParameter(string name, object? value);

    void Send();
}
