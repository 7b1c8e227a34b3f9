namespace Code.Core;

/// <summary>An item that is harder to find and stands in for another one, whose kind and identifier it has.</summary>
public sealed class PickableItemOverride : PickableItem
{
    public static new readonly Template Template = new("level/item_override", static root => Build<PickableItemOverride>(root));

    public PickableItem OverriddenItem = null!;

    public override UniqueId UniqueId => OverriddenItem.UniqueId;
    public override string Type => OverriddenItem.Type;

    public override void Deactivate()
    {
        OverriddenItem.Deactivate();
        base.Deactivate();
    }
}
