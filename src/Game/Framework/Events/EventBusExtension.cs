namespace Mirvane.Foundation;

/// <summary>
/// Subscribes plain methods. To unsubscribe one, pass the same method to the twin of the call that subscribed it.
/// </summary>
public static class EventBusExtension
{
    public static void Subscribe(this IEventBus bus, IEventFilter filter, IEventHandler handler) =>
        bus.Subscribe(new EventSubscriber(filter, handler));

    public static void Unsubscribe(this IEventBus bus, IEventFilter filter, IEventHandler handler) =>
        bus.Unsubscribe(new EventSubscriber(filter, handler));

    public static void Subscribe<TEvent>(this IEventBus bus, IEventFilter filter, Action<TEvent> action) =>
        bus.Subscribe(filter, new ActionEventHandler<TEvent>(action));

    public static void Unsubscribe<TEvent>(this IEventBus bus, IEventFilter filter, Action<TEvent> action) =>
        bus.Unsubscribe(filter, new ActionEventHandler<TEvent>(action));

    public static void SubscribeExact<TEvent>(this IEventBus bus, Action<TEvent> action) =>
        bus.Subscribe(new ExactEventFilter<TEvent>(), action);

    public static void UnsubscribeExact<TEvent>(this IEventBus bus, Action<TEvent> action) =>
        bus.Unsubscribe(new ExactEventFilter<TEvent>(), action);

    public static void SubscribeAssignable<TEvent>(this IEventBus bus, Action<TEvent> action) =>
        bus.Subscribe(new AssignableEventFilter<TEvent>(), action);

    public static void UnsubscribeAssignable<TEvent>(this IEventBus bus, Action<TEvent> action) =>
        bus.Unsubscribe(new AssignableEventFilter<TEvent>(), action);
}
