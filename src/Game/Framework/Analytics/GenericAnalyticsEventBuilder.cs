namespace Mirvane.Foundation.Analytics;

sealed class GenericAnalyticsEventBuilder(IAnalytics analytics, string key) : IAnalyticsEventBuilder
{
    readonly GenericAnalyticsEvent _event = new(key);

    public IAnalyticsEventBuilder AddParameter(string name, object? value)
    {
        _event.AddParameter(name, value);
        return this;
    }

    public void Send() => analytics.SendEvent(_event);

    sealed class GenericAnalyticsEvent(string key) : IAnalyticsEvent
    {
        readonly Dictionary<string, object?> _parameters = [];

        public string Key { get; } = key;
        public IReadOnlyDictionary<string, object?> Parameters => _parameters;

        public void AddParameter(string name, object? value) => _parameters.Add(name, value);
    }
}
