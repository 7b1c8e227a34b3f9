namespace Code.Data;

/// <inheritdoc cref="IEventProgress"/>
public sealed class EventProgress(Prefs prefs, CoreConfig order)
    : SideProgress("event_progress", prefs.GetEventProgress(), prefs.SetEventProgress, order),
        IEventProgress;
