namespace Code.Airplane;

public interface IEventController
{
    /// <summary>Does what a tap on the event's button would do, if it is on.</summary>
    void TriggerEvent(Event kind);
}
