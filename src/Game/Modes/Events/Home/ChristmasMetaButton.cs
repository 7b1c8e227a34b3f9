namespace Code.Airplane;

/// <summary>Leads to the calendar with a door for each level.</summary>
public sealed class ChristmasMetaButton : EventButton
{
    public override void Open() => Open(Window.ChristmasEvent);
}
