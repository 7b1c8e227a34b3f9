namespace Code;

/// <summary>Tells an item from all others, also in saved games.</summary>
public sealed class UniqueId : Component
{
    public string Id = "";
}
