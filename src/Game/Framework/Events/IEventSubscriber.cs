namespace Mirvane.Foundation;

public interface IEventSubscriber
{
    bool HandlesEvent<TEvent>();
    void HandleEvent<TEvent>(TEvent message);
}

/// <summary>Decides by an event's type who hears it.</summary>
public interface IEventFilter
{
    bool HandlesEvent<TCheck>();
}

public interface IEventHandler;

/// <summary>Handles events of one type, and of all that derive from it.</summary>
public interface IGenericEventHandler<in TEvent> : IEventHandler
{
    void HandleEvent(TEvent message);
}

/// <summary>Handles events of any type.</summary>
public interface ISimpleEventHandler : IEventHandler
{
    void HandleEvent<TEvent>(TEvent message);
}
