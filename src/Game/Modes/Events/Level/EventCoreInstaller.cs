namespace Code.UI.Event;

/// <summary>Binds a level of an event.</summary>
public sealed class EventCoreInstaller : SearchInstaller
{
    [Inject]
    readonly IEventProgress _progress = null!;

    protected override IProgress OwnProgress => _progress;

    /// <summary>It has no free places for anything else.</summary>
    protected override bool IsAsMade => true;
}
