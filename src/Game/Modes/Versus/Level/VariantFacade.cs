namespace Code.Core.Generation;

/// <summary>More places for things in a tile. Only one variant of a tile shows in a level.</summary>
public sealed class VariantFacade : Component
{
    public SpawnPoint[] Points = [];
}
