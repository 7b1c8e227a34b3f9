namespace Mirvane.Foundation;

/// <summary>
/// Tells services of the framework what has happened. Who hears an event is decided by the type under which it is published.
/// </summary>
public interface IEventBus
{
    void Subscribe(IEventSubscriber subscriber);

    /// <summary>Removes the first equal subscriber.</summary>
    void Unsubscribe(IEventSubscriber subscriber);

    /// <summary>Calls everybody who is subscribed now, one after the other; an error ends the round.</summary>
    void Publish<TEvent>(TEvent message);

    /// <summary>Calls everybody who is subscribed now in the next frame, and ends when all have been.</summary>
    Task PublishAsync<TEvent>(TEvent message);
}
