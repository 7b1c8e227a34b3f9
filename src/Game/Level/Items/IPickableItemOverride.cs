namespace Code.Core;

/// <summary>Stands in for another item.</summary>
public interface IPickableItemOverride
{
    IPickableItem OverriddenItem { get; }
}
