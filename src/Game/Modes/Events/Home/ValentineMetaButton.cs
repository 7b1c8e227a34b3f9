namespace Code.Airplane;

/// <summary>Leads to the album with a page for each level.</summary>
public sealed class ValentineMetaButton : EventButton
{
    public override void Open() => Open(Window.ValentineEvent);
}
