namespace Mirvane.Foundation;

/// <summary>A filter with a handler. Two that are made of equal parts are equal, which is how one is found again.</summary>
sealed record EventSubscriber(IEventFilter Filter, IEventHandler Handler) : IEventSubscriber
{
    public bool HandlesEvent<TEvent>() => Filter.HandlesEvent<TEvent>();

    public void HandleEvent<TEvent>(TEvent message)
    {
        if (Handler is ISimpleEventHandler simple)
            simple.HandleEvent(message);
        else if (Handler is IGenericEventHandler<TEvent> fitting)
            fitting.HandleEvent(message);
        else
            throw new InvalidOperationException($"Unsupported event handler for event of type '{typeof(TEvent).FullName}'");
    }
}

/// <summary>Lets exactly this type through.</summary>
public sealed record ExactEventFilter<TEvent> : IEventFilter
{
    public bool HandlesEvent<TCheck>() => typeof(TCheck) == typeof(TEvent);
}

/// <summary>Lets this type and all that derive from it through.</summary>
public sealed record AssignableEventFilter<TEvent> : IEventFilter
{
    public bool HandlesEvent<TCheck>() => typeof(TCheck).IsAssignableTo(typeof(TEvent));
}

public sealed record ActionEventHandler<TEvent>(Action<TEvent>? Action) : IGenericEventHandler<TEvent>
{
    public void HandleEvent(TEvent message) => Action?.Invoke(message);
}
