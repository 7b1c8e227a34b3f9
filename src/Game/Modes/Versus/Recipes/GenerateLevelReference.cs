namespace Code.Core.Generation;

/// <summary>What every level of a match is made of: a frame, and how many tiles of which type go into it.</summary>
/// <param name="TilesRequest">In the order in which they are drawn.</param>
/// <param name="Level">The template of the frame.</param>
public sealed record GenerateLevelReference(IReadOnlyList<SpawnTileRequest> TilesRequest, ContentReference Level);

/// <summary>So many tiles of a type.</summary>
public sealed record SpawnTileRequest(TileType TileType, int Count);
