namespace Mirvane.Foundation;

/// <inheritdoc cref="IEventBus"/>
public sealed class EventBus : IEventBus
{
    readonly List<IEventSubscriber> _subscribers = [];

    public void Subscribe(IEventSubscriber subscriber) => _subscribers.Add(subscriber);

    public void Unsubscribe(IEventSubscriber subscriber) => _subscribers.Remove(subscriber);

    public void Publish<TEvent>(TEvent message)
    {
        foreach (var subscriber in _subscribers.ToArray())
            if (subscriber.HandlesEvent<TEvent>())
                subscriber.HandleEvent(message);
    }

    public Task PublishAsync<TEvent>(TEvent message)
    {
        return Task.WhenAll(_subscribers.ToArray().Where(subscriber => subscriber.HandlesEvent<TEvent>()).Select(Deliver));

        async Task Deliver(IEventSubscriber subscriber)
        {
            await Step.NextFrame();
            subscriber.HandleEvent(message);
        }
    }
}
