namespace Code.Core.PvP;

/// <summary>The level of a match. Who plays it stands in the record of the match.</summary>
public sealed record VersusRequest(GenerateLevelData Level) : LevelRequest(VersusMode.Mode)
{
    public override GenerateLevelData Level { get; } = Level;

    /// <summary>The search that still covers the scene, if the match follows on one.</summary>
    public SearchWindowFacade? Search { get; init; }
}
