namespace Code.Core.Generation;

/// <summary>A slot for one tile.</summary>
/// <param name="Root">What the tile hangs from.</param>
/// <param name="Layer">Where everything of the tile is sorted.</param>
/// <param name="Perfect">The size for which it was made.</param>
/// <param name="Anchor">Where a tile of another size lies.</param>
public sealed record SpawnTile(TileType Type, Transform Root, SortingLayer Layer, Bounds Perfect, Anchor Anchor);
